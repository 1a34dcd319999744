import type { MapStyleRule } from '@/platform/map/types';

const BIG_STONE = '#17263c';
const BRIGHT_GRAY = '#38414e';
const COFFEE = '#746855';
const EBONY_CLAY = '#242f3e';
const EBONY_CLAY_1 = '#212a37';
const EBONY_CLAY_2 = '#1f2835';
const GRAY_CHATEAU = '#9ca5b3';
const LAUREL = '#6b9a76';
const NEW_ORLEANS = '#f3d19c';
const OUTER_SPACE = '#263c3f';
const OXFORD_BLUE = '#2f3948';
const SHUTTLE_GRAY = '#515c6d';
const WHISKEY = '#d59563';

const paint = (featureType: string, elementType: string, color: string): MapStyleRule => ({
  ...(featureType ? { featureType } : {}),
  elementType,
  stylers: [{ color }],
});
const hide = (featureType: string): MapStyleRule => ({
  featureType,
  stylers: [{ visibility: 'off' }],
});

const RULES = [
  paint('', 'geometry', EBONY_CLAY),
  paint('', 'labels.text.fill', COFFEE),
  paint('', 'labels.text.stroke', EBONY_CLAY),
  hide('administrative'),
  paint('administrative.locality', 'labels.text.fill', WHISKEY),
  paint('poi', 'labels.text.fill', WHISKEY),
  hide('poi'),
  paint('poi.park', 'geometry', OUTER_SPACE),
  paint('poi.park', 'labels.text.fill', LAUREL),
  paint('road', 'geometry', BRIGHT_GRAY),
  paint('road', 'geometry.stroke', EBONY_CLAY_1),
  paint('road', 'labels.text.fill', GRAY_CHATEAU),
  paint('road.highway', 'geometry', COFFEE),
  paint('road.highway', 'geometry.stroke', EBONY_CLAY_2),
  paint('road.highway', 'labels.text.fill', NEW_ORLEANS),
  paint('transit', 'geometry', OXFORD_BLUE),
  paint('transit.station', 'labels.text.fill', WHISKEY),
  paint('water', 'geometry', BIG_STONE),
  paint('water', 'labels.text.fill', SHUTTLE_GRAY),
  paint('water', 'labels.text.stroke', BIG_STONE),
];

/** The night colours and the hiding of points of interest, for Google's engine. */
export const getCustomMapStyle = (isDark: boolean, showsPointsOfInterest: boolean) =>
  RULES.filter(({ stylers }) =>
    stylers.some((styler) => 'color' in styler) ? isDark : !showsPointsOfInterest,
  );
