import { buildSettings } from '@/core/buildSettings';
import { getLocaleForURL } from '@/intl/model/deviceLocale';
import { getCurrentLocale } from '@/intl/model/dictionary';
import type { Locale } from '@/intl/model/locales';
import { openURL } from '@/platform/links';

/** Opens a page of the company website in the user's language. */
const openPage =
  (path: string) =>
  (locale: Locale = getCurrentLocale()): Promise<void> =>
    openURL(`${buildSettings.websiteUrl}/${getLocaleForURL(locale)}/${path}`);

export const openCopyrightLink = openPage('rovanta/legal/copyright-notices/');
export const openPrivacyLink = openPage('rovanta/legal/privacy/');
export const openProductsLink = openPage('rovanta/products/rovanta');
export const openTermsAndConditionsLink = openPage('rovanta/legal/terms/');

export const openCustomerSupportLink = (locale: Locale = getCurrentLocale()): Promise<void> =>
  openURL(`${buildSettings.helpUrl}/${getLocaleForURL(locale)}/contact/?locale=${locale}`);
