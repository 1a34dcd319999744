import { registerRootComponent } from 'expo';
import { configureIntl } from '@/intl/model/configureIntl';
import { DEFAULT_LOCALE, doesLocaleUseMetricSystem, isValidLocale } from '@/intl/model/locales';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { ThemeContext } from '@/theme/ThemeContext';
import { getThemeObjectToUse } from '@/theme/themes';
import texts from '../../../service/data/texts';
import { Gallery } from './Gallery';

const options = new URLSearchParams(window.location.search);
const wanted = options.get('locale');
const locale = isValidLocale(wanted) ? wanted : DEFAULT_LOCALE;
const table = locale === 'de-DE' ? texts['de-DE'] : texts['en-GB'];
configureIntl({
  locale,
  translations: { [locale]: table },
  useMetricSystem: doesLocaleUseMetricSystem(locale),
});

/** Simulates a device's font scale setting, which browsers lack. */
function enlarge(theme: Theme, scale: number): Theme {
  const fonts = Object.entries(theme.fonts).map(([name, font]) => [
    name,
    { ...font, fontSize: font.fontSize * scale, lineHeight: font.lineHeight * scale },
  ]);
  return {
    ...theme,
    fonts: Object.fromEntries(fonts),
    formValueFontSize: `${px(theme.formValueFontSize) * scale}px`,
  };
}

const theme = enlarge(
  getThemeObjectToUse(options.get('theme') ?? '', options.has('dark')),
  Number(options.get('letters') ?? 1),
);

/** A separate entry point, not bundled with the app; see `scripts/gallery.mjs`. */
registerRootComponent(() => (
  <ThemeContext value={theme}>
    <Gallery section={window.location.hash.slice(1)} />
  </ThemeContext>
));
