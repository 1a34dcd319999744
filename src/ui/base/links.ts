import { buildSettings } from '@/core/buildSettings';
import { getLocaleForURL } from '@/intl/model/deviceLocale';
import { getCurrentLocale } from '@/intl/model/dictionary';
import { openURL } from '@/platform/links';

/** Opens a page of the company website in the user's language. */
const openPage = (path: string) => (): Promise<void> =>
  openURL(`${buildSettings.websiteUrl}/${getLocaleForURL()}/${path}`);

export const openCopyrightLink = openPage('rovanta/legal/copyright-notices/');
export const openPrivacyLink = openPage('rovanta/legal/privacy/');
export const openProductsLink = openPage('rovanta/products/rovanta');
export const openTermsAndConditionsLink = openPage('rovanta/legal/terms/');

export const openCustomerSupportLink = (): Promise<void> =>
  openURL(`${buildSettings.helpUrl}/${getLocaleForURL()}/contact/?locale=${getCurrentLocale()}`);
