import { walkDispatcherDay } from './support/dispatcherDay.ts';
import { expect, signIn, test } from './support/fixtures.ts';

/** In an ARIA snapshot, a control's name follows its role in quotes. */
const UNNAMED_CONTROL = /- (button|checkbox|link|radio|searchbox|switch|tab|textbox)(:| \[|$)/;
const MISSING_TRANSLATION = /### .+ ###/;

test("a dispatcher's day has no console errors, missing translations or unnamed controls", async ({
  openApp,
  service,
}) => {
  test.slow();
  const problems: string[] = [];
  const page = await openApp({
    locale: 'de-DE',
    prepare: (blank) =>
      blank
        .on('pageerror', (error) => problems.push(`uncaught: ${error.message}`))
        .on('console', (message) => {
          const type = message.type();
          if (type === 'error' || type === 'warning') problems.push(`${type}: ${message.text()}`);
        }),
  });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');

  await walkDispatcherDay({
    page,
    service,
    onScreen: async (name) => {
      for (const line of (await page.locator('body').ariaSnapshot()).split('\n')) {
        if (UNNAMED_CONTROL.test(line) || MISSING_TRANSLATION.test(line)) {
          problems.push(`${name}: ${line.trim()}`);
        }
      }
    },
  });
  expect(problems).toEqual([]);
});
