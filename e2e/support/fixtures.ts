import { join } from 'node:path';
import { type BrowserContext, test as base, type Page } from '@playwright/test';
import { findChromium } from '../../scripts/support/install.mjs';
import { type DemoService, startDemoService } from './demoService.ts';
import { serveFolder } from './webServer.ts';

export { expect } from '@playwright/test';

const BUILD = join(import.meta.dirname, '../../dist/e2e');

/** Where the test build looks for the demo service. */
const SERVICE_ADDRESS = 'localhost:8791';

const VIEWPORTS = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1180, height: 820 },
};

export interface AppOptions {
  viewport?: keyof typeof VIEWPORTS;
  /** How many vehicles and assets the account has. */
  fleet?: number;
  locale?: string;
}

interface TestFixtures {
  /** Opens the app as it starts on a new device. */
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
  // The build knows one address; each worker's browser finds its own service there.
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
    await use(async ({ viewport = 'phone', fleet, locale = 'en-GB' } = {}) => {
      await service.reset({ fleet });
      const context = await browser.newContext({
        ...contextOptions,
        hasTouch: true,
        locale,
        timezoneId: 'Europe/Berlin',
        viewport: VIEWPORTS[viewport],
      });
      contexts.push(context);
      const page = await context.newPage();
      await page.goto(appUrl);
      return page;
    });
    for (const context of contexts) await context.close();
  },
});

/** Fills in the sign-in form for `user@account` and sends it off. */
export async function submitSignIn(page: Page, login: string, password: string): Promise<void> {
  const at = login.lastIndexOf('@');
  await page.getByTestId('input_login_account-name').fill(login.slice(at + 1));
  await page.getByTestId('input_login_username').fill(login.slice(0, at));
  await page.getByTestId('input_login_password').fill(password);
  await page.getByTestId('switch-toggle-button-terms-and-conditions').check();
  await page.getByTestId('button-continue').click();
}

/** Signs in `user@account` and answers what a new user is asked. */
export async function signIn(page: Page, login = 'anna@demo'): Promise<void> {
  await submitSignIn(page, login, 'demo');
  await page.getByTestId('initial-permission_okay-button').click();
}
