import { combineSlices } from '@/core/defineSlice';
import { appSlice, changeAppMode } from '@/core/state/app';
import { changeDarkMode, selectDarkModeEnabled, themeSlice } from './theme';

const environment = process.env.EXPO_PUBLIC_ENVIRONMENT;
afterEach(() => {
  process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
});

test.each([
  ['TEST', 'light', 'dark', false],
  ['TEST', 'dark', 'light', true],
  ['TEST', 'system', 'light', false],
  ['TEST', 'system', 'dark', true],
  ['PRODUCTION', 'dark', 'dark', false],
] as const)(
  'a %s build set to "%s" on a %s device is dark: %s',
  (build, choice, device, isDark) => {
    process.env.EXPO_PUBLIC_ENVIRONMENT = build;
    const reduce = combineSlices([appSlice, themeSlice]);
    const state = reduce(reduce(undefined, changeAppMode(device)), changeDarkMode(choice));
    expect(selectDarkModeEnabled({ ...state })).toBe(isDark);
  },
);
