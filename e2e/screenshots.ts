/** `npm run screenshots` makes the README's picture from the demo. */
import { join } from 'node:path';
import { walkDispatcherDay } from './support/dispatcherDay.ts';
import { signIn, test } from './support/fixtures.ts';

const OUTPUT = join(import.meta.dirname, '../docs/screens.png');
/**
 * Names as `walkDispatcherDay` reports them. Their order here is the order in the picture,
 * whatever the order of the walk.
 */
const SCREENS = ['map-sheet', 'tyres', 'conversation', 'orders', 'driving-times'];
/** In milliseconds: long enough for animations to end and map tiles to arrive. */
const SETTLE_TIME = 4000;

/**
 * As an inline box, `main` is only as wide as its images, so a screenshot of it has no empty
 * margin on the right.
 */
const STYLE = `
  main { display: inline-flex; gap: 24px; padding: 2px }
  img { border: 2px solid #8a959c; border-radius: 20px }
`;

test('docs/screens.png', async ({ browser, openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await signIn(page);

  const images = new Map<string, string>();
  await walkDispatcherDay({
    page,
    service,
    onScreen: async (name) => {
      // Screens that are not needed return at once and so cost no settling time.
      if (!SCREENS.includes(name)) return;
      await page.waitForTimeout(SETTLE_TIME);
      images.set(name, (await page.screenshot()).toString('base64'));
    },
  });

  const sheet = await browser.newPage({ viewport: { width: 2400, height: 1000 } });
  // Data URLs carry the images inside the page, so no intermediate files are written.
  const row = SCREENS.map((name) => `<img src="data:image/png;base64,${images.get(name)}">`);
  await sheet.setContent(`<style>${STYLE}</style><main>${row.join('')}</main>`);
  // Leaves out the page's white background, so the gaps between the screens are transparent.
  await sheet.locator('main').screenshot({ omitBackground: true, path: OUTPUT });
});
