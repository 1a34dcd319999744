/*
 * Merges the text modules into one table and splits it into a dictionary per language. In the
 * modules each key has a pair of texts, which keeps both languages side by side for editing.
 * Readers of the default export get the opposite shape, first the locale and then the key. This
 * happens once, when the module loads.
 */
import { addressTexts } from './texts/addresses.ts';
import { countryTexts } from './texts/countries.ts';
import { driverTexts } from './texts/drivers.ts';
import { generalTexts } from './texts/general.ts';
import { mapTexts } from './texts/map.ts';
import { messageTexts } from './texts/messages.ts';
import { notificationTexts } from './texts/notifications.ts';
import { orderTexts } from './texts/orders.ts';
import { pushTexts } from './texts/push.ts';
import { settingsTexts } from './texts/settings.ts';
import { signInTexts } from './texts/signIn.ts';
import { tripTexts } from './texts/trips.ts';
import type { Texts } from './texts/types.ts';
import { unitTexts } from './texts/units.ts';
import { vehicleTexts } from './texts/vehicles.ts';

/**
 * Keys share one namespace across the modules. If two modules define the same key, the one spread
 * later wins without an error, so look for an existing key before adding one.
 */
const texts: Texts = {
  ...addressTexts,
  ...countryTexts,
  ...driverTexts,
  ...generalTexts,
  ...mapTexts,
  ...messageTexts,
  ...notificationTexts,
  ...orderTexts,
  ...pushTexts,
  ...settingsTexts,
  ...signInTexts,
  ...tripTexts,
  ...unitTexts,
  ...vehicleTexts,
};

/**
 * Picks one position from each pair: 0 is English and 1 is German. For example, `cvl_address:
 * ['Address', 'Adresse']` becomes 'Address' under 'en-GB' and 'Adresse' under 'de-DE'. Swapping a
 * pair by mistake would put each text into the wrong language.
 */
const inLanguage = (language: 0 | 1): Record<string, string> =>
  Object.fromEntries(Object.entries(texts).map(([key, pair]) => [key, pair[language]]));

/** All translations, by locale and key. */
const translations = { 'en-GB': inLanguage(0), 'de-DE': inLanguage(1) };

export default translations;
