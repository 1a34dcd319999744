import { Circle, Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import { SvgIcon } from '@/ui/icons/SvgIcon';

const DESKTOP =
  'M78 6H242A8 8 0 0 1 250 14V106A8 8 0 0 1 242 114H78A8 8 0 0 1 70 106V14A8 8 0 0 1 78 6Z';
const DESKTOP_FOOT = 'M160 114V134M124 134H196';
const TERMINAL =
  'M12 78H88A6 6 0 0 1 94 84V128A6 6 0 0 1 88 134H12A6 6 0 0 1 6 128V84A6 6 0 0 1 12 78Z';
const TERMINAL_LINES = 'M20 94H56M20 106H80M20 118H68';
const PHONE =
  'M232 58H266A7 7 0 0 1 273 65V127A7 7 0 0 1 266 134H232A7 7 0 0 1 225 127V65A7 7 0 0 1 232 58Z';
const PHONE_BUTTON = 'M244 125H254';
const VEHICLE_UNIT =
  'M288 108H312A4 4 0 0 1 316 112V130A4 4 0 0 1 312 134H288A4 4 0 0 1 284 130V112A4 4 0 0 1 288 108Z';
const VEHICLE_UNIT_ANTENNA = 'M300 108V90M291 84A12 12 0 0 1 309 84M295 122H305';
const ROADS = 'M70 44L124 30L176 58L250 40M124 30L138 6M176 58L160 114';
const ROUTE = 'M97 37L124 30L176 58L213 49';
const PHONE_ROUTE = 'M238 106L249 96L243 84L258 76';

/**
 * An illustration of the product's devices: desktop, driver terminal, phone and in-vehicle unit.
 */
export function ProductPicture() {
  const theme = useTheme();
  const outline = {
    fill: theme.authViewBackgroundColor,
    stroke: theme.rovantaMobileIconFill3,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    strokeWidth: 4,
  } as const;
  const line = { ...outline, fill: 'none' };
  const road = { ...line, strokeOpacity: 0.2 };
  const route = { ...line, stroke: theme.buttonPrimaryBackgroundColor };
  const destination = { fill: theme.rovantaMobileIconFill2, r: 5 };
  return (
    <SvgIcon height="100%" viewBox="0 0 320 140" width="100%">
      <Path {...outline} d={DESKTOP} />
      <Path {...road} d={ROADS} />
      <Path {...route} d={ROUTE} />
      <Circle {...destination} cx={213} cy={49} />
      <Path {...line} d={DESKTOP_FOOT} />
      <Path {...outline} d={TERMINAL} />
      <Path {...road} d={TERMINAL_LINES} />
      <Path {...outline} d={PHONE} />
      <Path {...route} d={PHONE_ROUTE} />
      <Circle {...destination} cx={258} cy={76} />
      <Path {...line} d={PHONE_BUTTON} />
      <Path {...outline} d={VEHICLE_UNIT} />
      <Path {...line} d={VEHICLE_UNIT_ANTENNA} />
    </SvgIcon>
  );
}
