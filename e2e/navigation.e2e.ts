/*
 * End-to-end checks of moving through the app: address, title, browser history, scroll position,
 * offline use and what gets loaded before sign-in. Each test gets its page from `openApp`, and all
 * but the sign-in form test then call `signIn`. `getRows` and `getTab` return locators that are
 * looked up afresh at each use, so they stay valid across reloads and screen changes.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './support/fixtures.ts';
import { readStorage } from './support/storage.ts';

const getRows = (page: Page) => page.getByTestId('objects-list-item');
const getTab = (page: Page, name: string) => page.getByTestId(`tab-bar-button-${name}`);

test('the URL, title and browser history follow navigation, even across a reload', async ({
  openApp,
}) => {
  const page = await openApp();
  await signIn(page);
  await getTab(page, 'objects').click();
  await expect(page).toHaveTitle('Vehicles – ROVANTA.mobile');

  await getRows(page).first().click();
  await expect(page).toHaveURL(/\/objects\/details$/);
  // The details screen has no tab bar, so its return after Back shows that the list screen is
  // really active again.
  await expect(page.getByTestId('tab-bar')).toHaveCount(0);
  await page.goBack();
  await expect(getTab(page, 'objects')).toBeVisible();
  await expect(getRows(page).first()).toBeVisible();
  await page.goForward();
  await expect(page.getByTestId('image-header')).toBeVisible();

  // A reload does not keep the details screen: the address falls back from `/objects/details` to
  // the module's `/objects/main`.
  await page.reload();
  await expect(page).toHaveURL(/\/objects\/main$/);
  await expect(getRows(page).first()).toBeVisible();

  await getTab(page, 'more').click();
  await page.getByTestId('more-navigation-list-item-about').click();
  await expect(page).toHaveTitle('More – ROVANTA.mobile');
  // The reload opens the menu again, so Back must skip the menu's earlier history entry.
  await page.reload();
  await expect(page).toHaveURL(/\/more\/main$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/objects\/main$/);
  await expect(getRows(page).first()).toBeVisible();

  await getTab(page, 'more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  await expect(page.getByTestId('input_login_password')).toBeVisible();
  // Once signed out, Back must not lead into the screens of the ended session.
  await page.goBack();
  await expect(page.getByTestId('input_login_password')).toBeVisible();
});

test('a hidden list of thousands stays idle and keeps its scroll position', async ({ openApp }) => {
  const page = await openApp({ fleet: 3000 });
  await signIn(page);
  await getTab(page, 'objects').click();
  await expect(getRows(page).first()).toBeVisible({ timeout: 30_000 });
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  const list = page.getByTestId('objects-list');
  // Called twice: polled after the wheel, because `wheel` returns before the scrolling has
  // finished, and read once after the return, when the position must already be right.
  const readScroll = () => list.evaluate(({ scrollTop }) => scrollTop);
  await expect.poll(readScroll).toBe(5000);

  await getTab(page, 'more').click();
  await expect(list).toBeHidden();
  await page.waitForTimeout(1000);
  // `count` includes hidden elements, so fewer than 100 of the 3000 rows may be in the DOM after a
  // second in the background.
  expect(await getRows(page).count()).toBeLessThan(100);
  await getTab(page, 'objects').click();
  await expect(list).toBeVisible();
  expect(await readScroll()).toBe(5000);
});

/** Resolves when no further script has arrived for two seconds. */
async function waitForScripts(page: Page): Promise<void> {
  // Gives true when a script finishes and false when the two seconds run out, because the
  // timeout's rejection is turned into a value.
  const isScriptLoading = () =>
    page
      .waitForEvent('requestfinished', {
        predicate: (request) => request.resourceType() === 'script',
        timeout: 2000,
      })
      .then(
        () => true,
        () => false,
      );
  // The condition does the waiting, and each pass opens a new two-second window. With scripts
  // finishing at 0.5 s and 1.8 s, the third pass times out at 3.8 s.
  while (await isScriptLoading());
}

test('screens that were never visited open without the network', async ({ openApp }) => {
  const page = await openApp();
  await signIn(page);
  await getTab(page, 'objects').click();
  await expect(getRows(page).first()).toBeVisible();
  await waitForScripts(page);
  // Going offline any earlier could cut off scripts still on their way, and the screens below
  // would then fail to open.
  await page.context().setOffline(true);

  await getRows(page).first().click();
  await page.getByTestId('image-header-back-icon').click();
  await getTab(page, 'more').click();
  await page.getByTestId('more-navigation-list-item-about').click();
  await expect(page.getByTestId('header-back-icon')).toBeVisible();
});

test('the sign-in form needs no script beyond those of the page', async ({ appUrl, openApp }) => {
  const page = await openApp();
  const html = await (await page.request.get(appUrl)).text();
  // Scripts named in the page's HTML pass and any other is aborted, so a form that needed a later
  // script would not appear. Only the path is compared, without host or query.
  await page.route('**/*.js', (route) =>
    html.includes(new URL(route.request().url()).pathname) ? route.continue() : route.abort(),
  );
  // The route affects only requests made after it was set, so the page has to load again.
  await page.reload();
  await expect(page.getByTestId('input_login_password')).toBeVisible();
});

test('a URL with a doubled slash opens its module', async ({ appUrl, openApp }) => {
  const page = await openApp();
  await signIn(page);
  // Wait until the session is saved.
  await expect.poll(() => readStorage(page)).toContain('anna@demo');
  // `goto` loads the page anew and drops everything in memory, so the app can only be signed in
  // through what it stored. Resolved as a relative URL, `//more/main` would name a host called
  // `more`.
  await page.goto(`${appUrl}//more/main`);
  await expect(page.getByTestId('more-navigation-list-item-about')).toBeVisible();
  // The address must be corrected to a single slash too, not just understood.
  await expect(page).toHaveURL(`${appUrl}/more/main`);
});
