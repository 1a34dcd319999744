/*
 * Checks the served translations against the app's sources and its built-in defaults. The first
 * test scans the source files for quoted translation keys and looks each one up. The others
 * compare the placeholders of both languages and make sure the served texts agree with the
 * defaults. They work on the merged result, so they cover the text modules together.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findAppTranslation } from '@/intl/model/appTranslations';
import { DEFAULT_TRANSLATIONS } from '@/intl/model/defaultTranslations';
import translations from './texts.ts';

const source = join(__dirname, '../../src');
const { 'en-GB': english, 'de-DE': german } = translations;

/** Control flags and analytics events have names that look like translation keys. */
const HOLDS_OTHER_NAMES = /\.test\.tsx?$|^vocabulary|analytics|trackEvent/i;

// A key counts when a whole quoted string starts with one of the four prefixes, followed by an
// underscore, and the closing quote equals the opening one. Hyphens and spaces are allowed inside,
// so 'cvl_orders_contact-name' is found. A template such as `rv_country_${code}` is not, because
// the dollar sign ends the match before the closing quote. Keys put together at run time are thus
// outside this test.
test('every translation key that the app uses has a text', () => {
  const missing = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !HOLDS_OTHER_NAMES.test(file))
    .flatMap((file) =>
      Array.from(
        readFileSync(join(source, file), 'utf8').matchAll(
          /(['"`])((?:app|cvl|mdx|rv)_[\w\- ]*\w)\1/g,
        ),
        ([, , key = '']) => ({ file, key }),
      ),
    )
    .filter(({ key }) => !(key in english || findAppTranslation(key, 'en-GB')));
  // Comparing with an empty list, rather than checking a length, makes a failure print each
  // missing key with the file that uses it.
  expect(missing).toEqual([]);
});

// Placeholders are sorted because word order may differ between languages. The whole token is
// compared, including a format: '{$eta,time}' and '{$eta}' do not match. A placeholder used twice
// in one language must also appear twice in the other.
test('both languages use the same placeholders', () => {
  const placeholders = (text = '') => (text.match(/\{\$[^}]+\}/g) ?? []).sort();
  // This key deliberately uses a different placeholder in each language.
  const { rv_msgtype_80001020: _, ...others } = english;
  for (const [key, text] of Object.entries(others)) {
    // The key is part of both compared values, so that a failure names the text concerned.
    expect([key, placeholders(german[key])]).toEqual([key, placeholders(text)]);
  }
});

// The match is one-way: each default must be served with the same wording, while the served texts
// may contain further keys. Changing a text that also has a default means changing it in both
// places.
test("the served translations match the app's built-in defaults", () => {
  expect(english).toMatchObject(DEFAULT_TRANSLATIONS['en-GB']);
  expect(german).toMatchObject(DEFAULT_TRANSLATIONS['de-DE']);
});
