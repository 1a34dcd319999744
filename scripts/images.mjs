/** Generates the app icons, splash images and favicon: `node scripts/images.mjs`. */
import { chromium } from '@playwright/test';
import {
  EMBLEM_DESTINATION,
  EMBLEM_ROAD_WIDTH,
  EMBLEM_ROADS,
  EMBLEM_SIZE,
} from '../src/ui/icons/emblemShapes.ts';
import { findChromium } from './support/install.mjs';

const RED = '#FA1400';
const SLATE = { from: '#455560', to: '#293338' };

/** `share` is the emblem's size as a fraction of the image's. */
function draw({ size, share, roads, destination = RED, isOnSlate = false, corner = 0 }) {
  const side = EMBLEM_SIZE / share;
  const margin = (side - EMBLEM_SIZE) / 2;
  const { cx, cy, r } = EMBLEM_DESTINATION;
  const background = `
    <linearGradient id="slate" x2="0" y2="1">
      <stop stop-color="${SLATE.from}"/><stop offset="1" stop-color="${SLATE.to}"/>
    </linearGradient>
    <rect x="${-margin}" y="${-margin}" width="${side}" height="${side}" rx="${corner * side}" fill="url(#slate)"/>`;
  return `
    <svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}"
      viewBox="${-margin} ${-margin} ${side} ${side}">
      ${isOnSlate ? background : ''}
      <path d="${EMBLEM_ROADS.join('')}" fill="none" stroke="${roads}"
        stroke-width="${EMBLEM_ROAD_WIDTH}" stroke-linecap="round"/>
      <circle cx="${cx}" cy="${cy}" r="${r}" fill="${destination}"/>
    </svg>`;
}

const IMAGES = {
  icon: draw({ size: 1024, share: 0.62, roads: 'white', isOnSlate: true }),
  // Android masks icons to its own shapes; only the inner two thirds are always visible.
  'adaptive-icon': draw({ size: 1024, share: 0.42, roads: 'white' }),
  'adaptive-icon-monochrome': draw({
    size: 1024,
    share: 0.42,
    roads: 'white',
    destination: 'white',
  }),
  // Android uses only the shape, in the status bar.
  'notification-icon': draw({ size: 96, share: 0.9, roads: 'white', destination: 'white' }),
  splash: draw({ size: 512, share: 1, roads: SLATE.to }),
  'splash-dark': draw({ size: 512, share: 1, roads: 'white' }),
  favicon: draw({ size: 192, share: 0.7, roads: 'white', isOnSlate: true, corner: 0.2 }),
};

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
for (const [name, svg] of Object.entries(IMAGES)) {
  await page.setContent(`<body style="margin:0">${svg}`);
  await page.locator('svg').screenshot({ path: `assets/${name}.png`, omitBackground: true });
  console.log(`assets/${name}.png`);
}
await browser.close();
