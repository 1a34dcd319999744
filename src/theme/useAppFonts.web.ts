/*
 * Registers the web fonts with the browser and tells the caller when rendering can start. Each
 * family consists of several files, one per script, and the Unicode ranges let the browser pick
 * the files that a text needs. The first mounted hook starts the loading; later ones wait for the
 * same promise, which settles after two seconds at the latest.
 */
import ranges from '@fontsource/noto-sans/unicode.json';
import { useEffect, useState } from 'react';
import { FONT_FAMILY } from './fonts';

/**
 * Taken from the keys of the JSON file, so a script without a range cannot be added to FONTS.
 */
type Script = keyof typeof ranges;

/**
 * The same data with plain string keys, because Object.entries below returns its keys as strings.
 */
const UNICODE_RANGES: Readonly<Record<string, string>> = ranges;

/**
 * The native fonts, subset by script, so that the browser downloads a few kilobytes instead of two
 * megabytes. Montserrat has no Greek glyphs, so those come from Noto Sans.
 */
const FONTS: Record<string, Partial<Record<Script, string>>> = {
  [FONT_FAMILY.MONTSERRAT]: {
    latin: require('@fontsource/montserrat/files/montserrat-latin-400-normal.woff2'),
    'latin-ext': require('@fontsource/montserrat/files/montserrat-latin-ext-400-normal.woff2'),
    cyrillic: require('@fontsource/montserrat/files/montserrat-cyrillic-400-normal.woff2'),
    greek: require('@fontsource/noto-sans/files/noto-sans-greek-400-normal.woff2'),
  },
  [FONT_FAMILY.MONTSERRAT_SEMI_BOLD]: {
    latin: require('@fontsource/montserrat/files/montserrat-latin-600-normal.woff2'),
    'latin-ext': require('@fontsource/montserrat/files/montserrat-latin-ext-600-normal.woff2'),
    cyrillic: require('@fontsource/montserrat/files/montserrat-cyrillic-600-normal.woff2'),
    greek: require('@fontsource/noto-sans/files/noto-sans-greek-700-normal.woff2'),
  },
  [FONT_FAMILY.MONTSERRAT_BOLD]: {
    latin: require('@fontsource/montserrat/files/montserrat-latin-700-normal.woff2'),
    'latin-ext': require('@fontsource/montserrat/files/montserrat-latin-ext-700-normal.woff2'),
    cyrillic: require('@fontsource/montserrat/files/montserrat-cyrillic-700-normal.woff2'),
    greek: require('@fontsource/noto-sans/files/noto-sans-greek-700-normal.woff2'),
  },
  [FONT_FAMILY.NOTOSANS]: {
    latin: require('@fontsource/noto-sans/files/noto-sans-latin-400-normal.woff2'),
    'latin-ext': require('@fontsource/noto-sans/files/noto-sans-latin-ext-400-normal.woff2'),
    cyrillic: require('@fontsource/noto-sans/files/noto-sans-cyrillic-400-normal.woff2'),
    greek: require('@fontsource/noto-sans/files/noto-sans-greek-400-normal.woff2'),
  },
  [FONT_FAMILY.NOTOSANS_BOLD]: {
    latin: require('@fontsource/noto-sans/files/noto-sans-latin-700-normal.woff2'),
    'latin-ext': require('@fontsource/noto-sans/files/noto-sans-latin-ext-700-normal.woff2'),
    cyrillic: require('@fontsource/noto-sans/files/noto-sans-cyrillic-700-normal.woff2'),
    greek: require('@fontsource/noto-sans/files/noto-sans-greek-700-normal.woff2'),
  },
};

/** After this many milliseconds the app starts with the system font and swaps once fonts load. */
const FONT_TIMEOUT = 2000;

/**
 * Shared by all uses of the hook, so that remounting does not add the font faces to the document
 * again.
 */
let loading: Promise<unknown> | undefined;

function loadFonts(): Promise<unknown> {
  for (const [family, files] of Object.entries(FONTS)) {
    for (const [script, url] of Object.entries(files)) {
      const unicodeRange = UNICODE_RANGES[script];
      // The browser tries the sources in order, so a file that cannot be fetched falls back to an
      // installed Arial or Roboto.
      const source = `url(${url}), local("Arial"), local("Roboto")`;
      // Adding a face does not download it yet. Faces of one family differ only in their range and
      // complement each other.
      document.fonts.add(new FontFace(family, source, { unicodeRange, display: 'swap' }));
    }
  }
  // Without a sample text, load() tests with a space, so faces whose range lacks it are not
  // awaited and load when a text needs them. allSettled keeps one failed family from rejecting the
  // race.
  return Promise.race([
    Promise.allSettled(Object.keys(FONTS).map((family) => document.fonts.load(`1em "${family}"`))),
    new Promise((resolve) => setTimeout(resolve, FONT_TIMEOUT)),
  ]);
}

export function useAppFonts(): boolean {
  const [isReady, setIsReady] = useState(false);
  // Effects run only in the browser after mounting, so document is not touched while rendering on
  // a server.
  useEffect(() => {
    loading ??= loadFonts();
    loading.then(() => setIsReady(true));
  }, []);
  return isReady;
}
