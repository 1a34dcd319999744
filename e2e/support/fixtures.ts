import { join } from 'node:path';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { findChromium } from '../../scripts/support/install.mjs';
import type { WorldOptions } from '../../service/world/world.ts';
import { type DemoService, startDemoService } from './demoService.ts';
import { serveFolder } from './webServer.ts';

export { expect };

const BUILD = join(import.meta.dirname, '../../dist/e2e');

/** The demo service address compiled into the test build. */
const SERVICE_ADDRESS = 'localhost:8791';

// The demo service runs in this process, and must agree with the browser on when a day begins.
const TIME_ZONE = 'Europe/Berlin';
process.env.TZ = TIME_ZONE;

const VIEWPORTS = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1180, height: 820 },
};

/** `fleet`, `drivers`, `addresses`, `messages`, `events` and `orders` set the record counts. */
export interface AppOptions extends Partial<WorldOptions> {
  /** Runs before the app loads, for listeners that must not miss its start. */
  prepare?: (page: Page) => unknown;
  viewport?: keyof typeof VIEWPORTS;
  locale?: string;
}

interface TestFixtures {
  /** Opens the app in a fresh browser context, with empty storage. */
  openApp: (options?: AppOptions) => Promise<Page>;
}

interface WorkerFixtures {
  service: DemoService;
  appUrl: string;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  service: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names out of the pattern
    async ({}, use) => {
      const service = await startDemoService();
      await use(service);
      await service.close();
    },
    { scope: 'worker' },
  ],
  appUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names out of the pattern
    async ({}, use) => {
      const server = await serveFolder(BUILD);
      await use(server.url);
      server.close();
    },
    { scope: 'worker' },
  ],
  // The build has one fixed address, so map it to this worker's own service.
  launchOptions: [
    ({ service }, use) =>
      use({
        executablePath: findChromium(),
        args: [`--host-resolver-rules=MAP ${SERVICE_ADDRESS} 127.0.0.1:${service.port}`],
      }),
    { scope: 'worker' },
  ],
  openApp: async ({ appUrl, browser, contextOptions, service }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async ({ viewport = 'phone', locale = 'en-GB', prepare, ...world } = {}) => {
      await service.reset(world);
      const context = await browser.newContext({
        ...contextOptions,
        hasTouch: true,
        locale,
        timezoneId: TIME_ZONE,
        viewport: VIEWPORTS[viewport],
      });
      contexts.push(context);
      const page = await context.newPage();
      await prepare?.(page);
      await page.goto(appUrl);
      return page;
    });
    for (const context of contexts) await context.close();
  },
});

/** Hidden screens stay mounted, so a test ID alone can match several elements. */
export const getVisible = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true });

/**
 * Searches the visible list and presses the first row found. It waits for the results, because the app
 * ignores a press on a row that is being replaced.
 */
export async function pickBySearch(page: Page, rowTestId: string, text: string) {
  const rows = getVisible(page, rowTestId);
  await getVisible(page, 'searchBar-input').fill(text);
  await expect(rows.filter({ hasText: text }).first()).toBeVisible();
  await expect(rows.filter({ hasNotText: text })).toHaveCount(0);
  await rows.first().click();
}

/** Fills in and submits the sign-in form for `user@account`. */
export async function submitSignIn(page: Page, login: string, password: string): Promise<void> {
  const at = login.lastIndexOf('@');
  await page.getByTestId('input_login_account-name').fill(login.slice(at + 1));
  await page.getByTestId('input_login_username').fill(login.slice(0, at));
  await page.getByTestId('input_login_password').fill(password);
  await page.getByTestId('switch-toggle-button-terms-and-conditions').check();
  await page.getByTestId('button-continue').click();
}

/** Signs in as `user@account` and dismisses the first-run consent prompt. */
export async function signIn(page: Page, login = 'anna@demo'): Promise<void> {
  await submitSignIn(page, login, 'demo');
  await page.getByTestId('initial-permission_okay-button').click();
}

/** Opens a module from the tab bar, or from "more" if it has no tab of its own. */
export async function openModule(page: Page, moduleName: string): Promise<void> {
  const more = page.getByTestId('tab-bar-button-more');
  const tab = page.getByTestId(`tab-bar-button-${moduleName}`);
  await more.waitFor();
  if (await tab.isVisible()) return tab.click();
  await more.click();
  const entry = moduleName === 'objects' ? 'vehicles' : moduleName;
  await page.getByTestId(`more-navigation-list-item-${entry}`).click();
}
