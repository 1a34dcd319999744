/*
 * Loads the native font files through expo-font and tells the caller when rendering can start.
 */
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { NotoSans_400Regular } from '@expo-google-fonts/noto-sans/400Regular';
import { NotoSans_700Bold } from '@expo-google-fonts/noto-sans/700Bold';
import { useFonts } from 'expo-font';
import { FONT_FAMILY } from './fonts';

/**
 * The keys are the family names under which the fonts are registered, so styles must use the same
 * FONT_FAMILY values.
 */
const FONTS = {
  [FONT_FAMILY.MONTSERRAT]: Montserrat_400Regular,
  [FONT_FAMILY.MONTSERRAT_SEMI_BOLD]: Montserrat_600SemiBold,
  [FONT_FAMILY.MONTSERRAT_BOLD]: Montserrat_700Bold,
  [FONT_FAMILY.NOTOSANS]: NotoSans_400Regular,
  [FONT_FAMILY.NOTOSANS_BOLD]: NotoSans_700Bold,
};

/** True once the fonts have loaded or failed to load; on failure the system font is used. */
export function useAppFonts(): boolean {
  // The error stays null until loading fails. Without checking it, a failed font would keep the
  // result false forever.
  const [areLoaded, error] = useFonts(FONTS);
  return areLoaded || error !== null;
}
