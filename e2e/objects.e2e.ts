/*
 * Takes one list of 3000 vehicles through search, filter, sorting, details and scrolling, in a
 * single test whose steps build on each other. The vehicle named Quartz is prepared so that each
 * step has a known result, and the filter and sorting set early on stay active to the end. The
 * locator helpers look elements up at each use.
 */
import type { Page } from '@playwright/test';
import { expect, openModule, signIn, test } from './support/fixtures.ts';

const getRows = (page: Page) => page.getByTestId('objects-list-item');
const getSearch = (page: Page) => page.getByTestId('searchBar-input');
const getSwitch = (page: Page, text: string) =>
  page.getByTestId('label-button').filter({ hasText: text }).first();

const readScroll = (page: Page) =>
  page.getByTestId('objects-list').evaluate(({ scrollTop }) => scrollTop);

test('searches, filters, sorts and opens a vehicle in a fleet of thousands', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ fleet: 3000 });
  await service.setTraffic({ moving: false });
  // The values make this vehicle count as driving and give it a licence plate that comes first
  // once the list is sorted.
  await service.changeRecord('objects', '1042', {
    licensePlate: 'A AA 1',
    name: 'Quartz',
    ignitionOn: true,
    standStill: false,
  });
  await signIn(page);
  await openModule(page, 'objects');
  await expect(getRows(page).first()).toBeVisible({ timeout: 30_000 });

  // The letters stand at the end of "Quartz", so the search has to match inside a word.
  await getSearch(page).pressSequentially('rtz', { delay: 40 });
  await expect(getRows(page)).toHaveText([/Quartz/]);
  // Loops over the three letters just to press Backspace three times.
  for (const _ of 'rtz') await page.keyboard.press('Backspace', { delay: 200 });
  await expect(getSearch(page)).toHaveValue('');

  await page.getByTestId('searchBar-filterButton').click();
  // The number of driving vehicles is taken from the switch's own label, then expected on the
  // button and in the list header.
  const count = /\d+/.exec(await getSwitch(page, 'Driving').innerText())?.[0];
  await getSwitch(page, 'Driving').click();
  await page.getByRole('switch', { name: 'Assets' }).click();
  await expect(page.getByTestId('button-show')).toContainText(`(${count}/3000)`);

  await page.getByTestId('styled-text-tab-options').click();
  await page.getByTestId('sortable-group-card-button-up-1').click();
  await page.getByTestId('button-show').click();
  await expect(page.getByTestId('header-counter')).toContainText(`(${count}/`);
  await expect(getRows(page).first()).toContainText('Quartz');

  await getRows(page).first().click();
  await expect(page.getByTestId('image-header')).toContainText('Quartz');
  await page.getByTestId('image-header-back-icon').click();
  await expect(getRows(page).first()).toContainText('Quartz');

  // Returning from a vehicle's details or another module restores the scroll position.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  await expect.poll(() => readScroll(page)).toBe(5000);
  // Rows far out of view leave the DOM. Waiting for that ensures that the list has rendered its
  // new position.
  await page.getByText('Quartz').waitFor({ state: 'detached' });
  // Clicks a point and not a row's locator, which could scroll the list first and spoil the
  // comparison.
  await page.mouse.click(200, 400);
  await page.getByTestId('image-header-back-icon').click();
  await expect(getSearch(page)).toBeVisible();
  expect(await readScroll(page)).toBe(5000);
  await openModule(page, 'map');
  await openModule(page, 'objects');
  await expect(getSearch(page)).toBeVisible();
  expect(await readScroll(page)).toBe(5000);
  // Tapping the tab of the module that is already open scrolls its list to the top.
  await page.getByTestId('tab-bar-button-objects').click();
  await expect.poll(() => readScroll(page)).toBe(0);

  // When scrolled to the top, a newly inserted first row is visible immediately.
  const driving = await service.getRecord('objects', '1042');
  // Copying the driving vehicle makes the new one pass the same filter, and "A AA 0" sorts just
  // before "A AA 1".
  await service.putRecord('objects', 'new', {
    ...driving,
    licensePlate: 'A AA 0',
    name: 'Newcomer',
    objectId: 'new',
  });
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  // This assertion does not scroll, so the row must be on screen by itself.
  await expect(page.getByText('Newcomer')).toBeInViewport();
});
