import type { Locator, Page } from '@playwright/test';
import { expect, pickBySearch, signIn, test } from './support/fixtures.ts';
import { readStorage } from './support/storage.ts';

const getTop = async (locator: Locator) => Math.round((await locator.boundingBox())?.y ?? -1);

async function drag(page: Page, from: Locator, dx: number, dy: number) {
  // Waits for the element to come to rest.
  await from.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await from.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + dx, y + height / 2 + dy, { steps: 8 });
  await page.mouse.up();
}

async function search(page: Page, term: string) {
  await page.getByTestId('search-button').click();
  await page.getByTestId('searchBar-input').fill(term);
}

test('fits a late fleet, zooms into a cluster, and steps through a vehicle’s sheet', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  // Two vehicles in one yard, far from the rest of the fleet.
  const park = (id: string, name: string, longitude: number) =>
    service.changeRecord('objects', id, { name, position: { latitude: 50.1, longitude } });
  await park('1002', '<b>Quartz</b>', 8.68);
  await park('1004', 'Basalt', 8.681);
  await service.addFault({ path: '/api/objects', kind: 'stall' });
  await signIn(page);
  await expect(page.getByTestId('map-control-button-fit-map-to-markers')).toBeDisabled();
  // On a short screen there is little room to fit them.
  await page.setViewportSize({ width: 390, height: 400 });
  await service.clearFaults();

  await page.locator('#object-marker-cluster-1002').click();
  await expect(page.locator('#object-marker-1004')).toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.locator('#object-marker-1002').click();
  const sheet = page.getByTestId('object-overlay');
  const header = sheet.getByTestId('image-header');
  const marker = page.locator('#object-marker-1002-selected');
  await expect(marker).toContainText('<b>Quartz</b>');
  await sheet.getByTestId('object-compact-view').hover();
  expect(await getTop(marker)).toBeLessThan((await getTop(sheet)) - 100);

  await drag(page, header, 0, -100);
  await expect(sheet.getByTestId('object-details-view')).toBeVisible();
  await expect.poll(() => getTop(sheet)).toBe(0);
  await page.getByTestId('tab-bar-button-map').click();
  await expect(sheet.getByTestId('object-details-view')).toHaveCount(0);
  await drag(page, header, 0, 80);
  await expect(sheet).toHaveCount(0);

  // Wait until the yard's region is saved.
  await expect.poll(() => readStorage(page)).toMatch(/mapRegion[^}]*latitude\\":50\.[01]/);
  await page.reload();
  await expect(page.locator('#object-marker-1002')).toBeInViewport();
  await expect(page.locator('#object-marker-1004')).toBeInViewport();

  // A double click zooms, and leaves the selection alone.
  await page.locator('#object-marker-1002').click();
  await sheet.getByTestId('object-compact-view').hover();
  await page.mouse.dblclick(50, 250);
  await header.click();
  await expect(sheet.getByTestId('object-details-view')).toBeVisible();
});

test('finds places by search and by long press, saves one, and says when the search fails', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await signIn(page);

  await service.addFault({ path: '/search/*', kind: 'status', status: 503, times: 99 });
  await search(page, 'kie');
  await expect(page.getByTestId('list-notice')).toContainText('unavailable');
  await service.clearFaults();
  await page.getByTestId('searchBar-input').fill('Husum');
  await page.getByTestId('locations-list-item').first().click();
  const location = page.getByTestId('location-overlay');
  await location.getByTestId('image-header').click();
  await location.getByTestId('card-button-open-streetview-location').click();
  const streetView = page.getByTestId('map-details-street-view-screen');
  await expect(streetView.getByTestId('image-header')).toContainText('Husum');
  await streetView.getByTestId('image-header-back-icon').click();
  await expect(location.getByTestId('location-location-card')).toBeVisible();

  await page.mouse.click(1000, 600, { delay: 800 });
  const point = page.getByTestId('point-on-map-overlay');
  await expect(location).toHaveCount(0);
  await expect(point.getByTestId('button-insert-order')).toBeEnabled();
  await expect(page.getByTestId('point-on-map-marker')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(point).toHaveCount(0);
  await expect(page.getByTestId('point-on-map-marker')).toHaveCount(0);

  // The sheet slides under the finger, which must not press it when lifted.
  const finger = { x: 200, y: 640 };
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.dispatchTouchEvent', { touchPoints: [finger], type: 'touchStart' });
  await expect.poll(() => getTop(point)).toBeLessThan(finger.y - 20);
  await touch.send('Input.dispatchTouchEvent', { touchPoints: [], type: 'touchEnd' });
  await point.getByTestId('image-header').click();
  const handle = point.getByTestId('bottom-sheet-handle');
  await expect(handle).toHaveAccessibleName('Show less');

  await handle.click();
  await search(page, 'Husum');
  await page.getByTestId('locations-list-item').first().click();
  await location.getByTestId('button-insert-address').click();
  await page.getByTestId('button-save').click();
  await expect(page.getByTestId('address-overlay')).toContainText('Husum');
});

test('a selected vehicle moves the map once, and takes its button along when it is deleted', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  const rename = (name: string) => service.changeRecord('objects', '1002', { name });
  await rename('Quartz');
  await signIn(page);
  await page.getByTestId('search-button').click();
  await expect(page.getByTestId('tab-bar')).toHaveCount(0);
  await pickBySearch(page, 'objects-list-item', 'Quartz');
  // It returns after the map has centred on the choice.
  await page.getByTestId('tab-bar').waitFor();
  const marker = page.locator('#object-marker-1002-selected');
  await drag(page, page.getByTestId('main-map'), 0, -150);
  await marker.hover();
  const top = await getTop(marker);

  // The search hides it, and shows it again.
  await rename('Basalt');
  await expect(marker).toHaveCount(0);
  await rename('Quartz');
  await expect(marker).toHaveCount(1);
  await page.waitForTimeout(500);
  expect(await getTop(marker)).toBe(top);

  const button = page.getByTestId('map-control-button-fit-map-to-marker');
  await expect(button).toBeVisible();
  await service.removeRecord('objects', '1002');
  await expect(button).toHaveCount(0);
});
