import { defaultTheme as theme } from '@/theme/defaultTheme';
import { getObjectMarkerColor, getObjectMarkerContrastColor, withAlpha } from './markerColors';

const DARK = theme.objectMarkerContrastColorSelected;

test.each([
  [{ isSelected: true, objectIsAsset: true }, theme.objectMarkerColorSelected, DARK],
  [{ markerSettingColorOption: 'white', objectIsAsset: true }, theme.objectMarkerColorYellow, DARK],
  [{ markerSettingColorOption: 'white' }, '#FFFFFF', theme.objectMarkerContrastColor],
  [{ markerSettingColor: 'orange' }, theme.objectMarkerColorOrange, DARK],
  [{}, theme.objectMarkerColorRed, '#FFFFFF'],
] as const)('a label with %j is %s with text in %s', (changes, color, contrast) => {
  const options = {
    markerSettingColor: 'red',
    markerSettingColorOption: 'sameAsPoints',
    theme,
    ...changes,
  } as const;
  expect([getObjectMarkerColor(options), getObjectMarkerContrastColor(options)]).toEqual([
    color,
    contrast,
  ]);
});

test.each([
  ['#00A2bd', 'rgba(0,162,189, 0.4)'],
  ['#acf', 'rgba(170,204,255, 0.4)'],
  ['rgba(0, 0, 0, 0.3)', undefined],
])('%s becomes %s', (color, expected) => {
  expect(withAlpha(color, 0.4)).toBe(expected);
});
