import { box, circle } from '@/ui/icons/outlines';
import type { ObjectTypes } from '@/vocabulary/objectTypes';

/** A side view facing right, on a 48×48 canvas. Layers are listed back to front. */
export interface Shape {
  /** Parts with a fixed colour: loads, booms, ladders. */
  neutral?: string;
  /** Parts in the object's colour. */
  body: string;
  /** Tyres, tracks, frames. */
  dark?: string;
  /** Windows, hubs, lettering. */
  light?: string;
  /** The lights of emergency vehicles. */
  signal?: string;
}

type Layers = Partial<Shape>;

const LAYERS = ['neutral', 'body', 'dark', 'light', 'signal'] as const;

/** Merges parts into a single path per layer. */
function assemble(...parts: Layers[]): Shape {
  const shape: Shape = { body: '' };
  for (const layer of LAYERS) {
    const path = parts.map((part) => part[layer] ?? '').join('');
    if (path) shape[layer] = path;
  }
  return shape;
}

const GROUND = 37;

const wheels = (radius: number, ...places: number[]): Layers => ({
  dark: places.map((x) => circle(x, GROUND - radius, radius)).join(''),
  light: places.map((x) => circle(x, GROUND - radius, radius * 0.4)).join(''),
});

const SEDAN: Layers = {
  body: 'M3.5 33v-5.5c0-2 1-3 3-3.4l6.5-1.1 5-5.6c1.3-1.4 2.3-1.9 4.2-1.9h7.3c1.9 0 3 .6 4.3 1.9l5.2 5.2 4 1c1.7.5 2.5 1.5 2.5 3.3V33z',
  light: 'M15.5 23l3.5-4c.8-.9 1.4-1.2 2.5-1.2H24V23zM26 17.8h3.3c1.1 0 1.8.3 2.6 1.1L36 23H26z',
};
const SEDAN_WHEELS = wheels(4, 12.5, 36);
const VAN_BODY =
  'M3 33V16a2 2 0 0 1 2-2h22.5c3 0 4.8 1 6.4 3.4l3.6 5.6 4.5 1.5c1.7.6 2.5 1.7 2.5 3.5v5z';
const VAN: Layers = {
  body: VAN_BODY,
  light: 'M27 17h1.5c1.7 0 2.8.7 3.8 2.2l2.5 3.8H27z',
};
const VAN_WHEELS = wheels(4, 11.5, 36.5);
const TALL_VAN: Layers = {
  body: 'M2.5 33V12a2 2 0 0 1 2-2h23c3 0 5 1.2 6.6 4l4 7.5 4.9 1.8c1.6.6 2.5 1.7 2.5 3.4V33z',
  light: 'M28 13.5h.5c1.7 0 2.7.8 3.6 2.4L35 21.5h-7z',
};

const cab = (x: number): Layers => ({
  body: `M${x} 33V17a2 2 0 0 1 2-2h5.3a2 2 0 0 1 1.9 1.3l2.2 6.4V33z`,
  light: `M${x + 4} 17.7h3.2l1.7 5h-4.9z`,
});
const frame = (from: number, to: number): Layers => ({ dark: box(from, 31, to - from, 2.5) });
const truck = (...load: Layers[]) =>
  assemble(...load, cab(33.5), frame(3, 44), wheels(3.7, 10, 38.5));
const heavyTruck = (...load: Layers[]) =>
  assemble(...load, cab(33.5), frame(3, 44), wheels(3.7, 8, 16.5, 38.5));
const articulated = (load: Layers, ...axles: number[]) =>
  assemble(load, cab(34.5), frame(3, 45), wheels(3.2, ...axles, 29, 40));

const BOX: Layers = { body: box(3, 11, 29, 19.5, 1.5) };
const LOW_BOX: Layers = { body: box(3, 14, 29, 16.5, 1.5) };
const FLATBED: Layers = { body: box(3, 25.5, 29, 5, 1) };
const PALLETS: Layers = { neutral: `${box(5, 18, 11, 7.5)}${box(18, 15, 11, 10.5)}` };
const TOW_ARM: Layers = { dark: 'M30 26 8 12l-3 9h2.5l2-5.5L26 26z' };
const BOOM: Layers = {
  neutral: 'M6 22 28 8.5l1.5 2.5L9 25.5H6z',
  dark: 'M28 5h1.8v5h8.4V5H40v7H28z',
};

const TRACKS: Layers = {
  dark: box(4, 30, 27, 7, 3.5),
  light: circle(8.5, 33.5, 1.5) + circle(17.5, 33.5, 1.5) + circle(26.5, 33.5, 1.5),
};

/** For objects that are pictured as their tracking device. */
const device = (width: number, lights: number): Shape => ({
  body: box(24 - width / 2, 14, width, 20, 3),
  dark: box(24 - width / 2 + 3.5, 17.5, width - 7, 7, 1),
  light: Array.from({ length: lights }, (_, index) =>
    circle(24 + (index - (lights - 1) / 2) * 5, 29.5, 1.4),
  ).join(''),
});

export const SHAPES: Readonly<Record<ObjectTypes, Shape>> = {
  // Cars and vans
  car: assemble(SEDAN, SEDAN_WHEELS),
  car_station_wagon: assemble(
    {
      body: 'M3.5 33v-8c0-1 .2-1.6.7-2.4l2.8-4.7c.8-1.4 1.8-1.9 3.5-1.9h19c1.9 0 3 .6 4.3 1.9l5.2 5.2 4 1c1.7.5 2.5 1.5 2.5 3.3V33z',
      light:
        'M8 23l2.3-4c.4-.7.8-1 1.6-1H15v5zM17 18h7.5v5H17zM26.5 18h2.8c1.1 0 1.8.3 2.6 1.1L36 23h-9.5z',
    },
    SEDAN_WHEELS,
  ),
  suv: assemble(
    {
      body: 'M3 32v-7.5c0-1.6.8-2.6 2.3-3l1.7-.4 2.3-5.6c.6-1.5 1.6-2.2 3.2-2.2h16c1.7 0 2.8.6 3.8 2l4.3 5.7 5.4 1.2c1.7.4 2.5 1.5 2.5 3.2V32z',
      light: 'M10.5 21l1.7-4.3c.2-.6.6-.9 1.3-.9H18V21zM20 15.8h7.7c1 0 1.6.4 2.2 1.2l3 4H20z',
    },
    wheels(4.7, 12, 36),
  ),
  smart: assemble(
    {
      body: 'M10.5 33V22.5c0-5 3-8 8-8h5.5c3.2 0 5.3 1.2 7 3.8l3 4.5 2.3.9c1.6.6 2.2 1.7 2.2 3.3v6z',
      light: 'M14.5 22.5c0-3.3 1.5-5 4.5-5h1.5v5zM22.5 17.5h1.3c2.2 0 3.4.7 4.7 2.6l1.6 2.4h-7.6z',
    },
    wheels(4, 17, 32.5),
  ),
  pickup: assemble(
    {
      body: 'M3 33v-9.5h16.5V17a2 2 0 0 1 2-2h7c1.8 0 2.9.6 4 1.9l4.6 5.3 5 1.2c1.7.4 2.4 1.5 2.4 3.2V33z',
      light: 'M22.5 17.8h5.8c.9 0 1.5.3 2.1 1l3 3.6H22.5z',
    },
    SEDAN_WHEELS,
  ),
  caddy: assemble(
    {
      body: 'M3.5 33V18c0-2 1-3 3-3h18c2.5 0 4 .8 5.5 2.7l4.5 5.3 6 1.5c1.8.5 2.5 1.5 2.5 3.3V33z',
      light: 'M20.5 18h3.8c1.4 0 2.3.4 3.2 1.5l2.9 3.5h-9.9z',
    },
    SEDAN_WHEELS,
  ),
  van: assemble(VAN, VAN_WHEELS),
  multivan: assemble(VAN, { light: 'M6 17h9v6H6zM17 17h8v6h-8z' }, VAN_WHEELS),
  sprinter: assemble(TALL_VAN, VAN_WHEELS),
  taxi: assemble(
    SEDAN,
    {
      dark: `${box(20.5, 12.5, 8, 3, 1)}M7 27h3v2H7zM13 27h3v2h-3zM19 27h3v2h-3zM25 27h3v2h-3zM31 27h3v2h-3z`,
    },
    SEDAN_WHEELS,
  ),
  taxi_uk: assemble(
    {
      body: 'M3.5 33v-6c0-2 .8-3 2.5-3.4l1.8-.4 1.4-6.4c.4-2 1.6-2.8 3.6-2.8h13.5c2.3 0 3.8.8 5 2.8l3.4 6 6.3 1.4c1.9.4 3 1.6 3 3.5V33z',
      light: `${box(17, 11.5, 6, 2)}M11 22.5l1-4.8c.1-.7.5-1 1.2-1h4.3v5.8zM19.5 16.7h6c1.2 0 1.9.4 2.5 1.4l2.5 4.4h-11z`,
    },
    SEDAN_WHEELS,
  ),
  police: assemble(
    SEDAN,
    { light: box(5, 27, 38, 2), signal: box(21, 12.5, 7, 3, 1) },
    SEDAN_WHEELS,
  ),
  ambulance: assemble(
    TALL_VAN,
    {
      light: box(3.5, 26.5, 40, 2),
      signal: `${box(22, 7, 7, 3, 1)}M12.5 13.5h4v3.5H20v4h-3.5v3.5h-4V21H9v-4h3.5z`,
    },
    VAN_WHEELS,
  ),

  // Two- and three-wheelers
  ape: assemble(
    {
      body: 'M24.5 32V18a2.5 2.5 0 0 1 2.5-2.5h5.5c1.6 0 2.5.6 3 2l3 8c1.5.6 2 1.5 2 3V32zM6 21.5h17v8H6z',
      dark: box(6, 29.5, 20, 2.5),
      light: 'M28 18.5h4l2 5.5h-6z',
    },
    wheels(3.7, 13, 36),
  ),
  bike: assemble(
    {
      body: 'M14 22.5l9 1.5c1-3 3-4.5 6-4.5h4l-2 6-6 7h-8z',
      dark: 'M9 20.5h11c1.5 0 2.5 1 2.5 2.5L12 24zM27 13.5h6.5l5 17-2 1-4.7-15.5H27zM12 30l14 1.5v2L12 32z',
    },
    wheels(5.5, 11, 37.5),
  ),
  vespa: assemble(
    {
      body: 'M8.5 31c0-6 3.5-9.5 9.5-9.5h6V28h5.5l3.3-12.5 3.2.8L32.5 31z',
      dark: `${box(12, 18.5, 13, 3.2, 1.6)}M31 12h6.5v2.5H34l3.5 17-2 .5-3.8-18z`,
    },
    wheels(4.5, 15, 37),
  ),

  // Buses and trains
  bus: assemble(
    {
      body: box(2, 10, 44, 23, 3),
      light: [5, 12.5, 20, 27.5].map((x) => box(x, 14, 6, 7, 1)).join('') + box(36.5, 14, 7, 10, 1),
    },
    wheels(4, 11, 35.5),
  ),
  train: assemble(
    {
      body: 'M2.5 31V12a2 2 0 0 1 2-2H30c8 0 15.5 8 15.5 17v4z',
      light: `${box(6, 14, 6, 6, 1)}${box(14.5, 14, 6, 6, 1)}M31 14c4.5.6 7.6 3.2 9.3 7H31z`,
    },
    { dark: box(2, 37, 44, 1.5) },
    wheels(3.2, 8.5, 16.5, 30, 38),
  ),

  // Trucks
  lighttruck: assemble(
    { body: box(7, 14, 24, 16.5, 1.5) },
    cab(32),
    frame(7, 43),
    wheels(3.7, 14, 37),
  ),
  light_truck_pallet: assemble(
    { body: box(7, 25.5, 24, 5, 1), neutral: box(10, 17, 10, 8.5) },
    cab(32),
    frame(7, 43),
    wheels(3.7, 14, 37),
  ),
  multicar: assemble(
    { body: box(8, 23, 20, 7.5, 1) },
    cab(29.5),
    frame(8, 40),
    wheels(3.7, 14, 35),
  ),
  medium_truck: truck(LOW_BOX),
  truck: truck(BOX),
  heavy_truck: heavyTruck(BOX),
  heavyweight_truck: heavyTruck(BOX, {
    light: [9, 15, 21, 27].map((x) => box(x, 13, 1, 15.5)).join(''),
  }),
  heavytruck_us: assemble(
    {
      body: `${box(2, 12, 25.5, 18.5, 1.5)}M29.5 33V16a2 2 0 0 1 2-2h3.7a2 2 0 0 1 1.9 1.3l2.4 6.7 4.8 1c1.2.3 1.7 1 1.7 2.2V33z`,
      dark: box(27.8, 8, 1.5, 23),
      light: 'M33 17h2.5l2 5H33z',
    },
    frame(2, 45),
    wheels(3.5, 7, 15, 31, 40.5),
  ),
  truck_trailer: articulated({ body: box(2, 11, 31, 18.5, 1) }, 7, 14),
  heavyweight_truck_trailer: articulated({ body: box(2, 9, 31, 20.5, 1) }, 6, 13, 20),
  truck_with_trailer: assemble(
    { body: box(1.5, 14, 16, 16, 1) + box(20, 14, 14, 16, 1) },
    cab(35),
    frame(2, 45.5),
    wheels(3.2, 5.5, 13.5, 24, 40.5),
  ),
  pallet_truck: truck(FLATBED, PALLETS),
  tanker_truck: heavyTruck({ body: box(3, 14, 29, 15.5, 7.5), light: box(8, 21, 19, 1.5) }),
  concrete_lorry: heavyTruck({
    body: 'M4 21l5-6.5 13-3.5c4 0 8.5 4 9.5 8.5l-1.5 6-12 4H8z',
    light: 'M12.5 13.5l3.5-.9 5 16-3.8 1.2z',
    dark: 'M3 14h6l-3 5z',
  }),
  garbage_truck: heavyTruck({
    body: 'M11 11h21v19.5H5L2.5 24z',
    dark: 'M2.5 24l6-9h2v9z',
    light: [17, 22, 27].map((x) => box(x, 13.5, 1, 14.5)).join(''),
  }),
  dump_truck: truck({
    body: 'M2.5 17H32v10l-3 3.5H6z',
    light: [11, 17, 23].map((x) => box(x, 19, 1, 9)).join(''),
  }),
  dump_truck_open: truck({
    body: 'M3 26L23 6l8 7.5-11 14L7 30.5z',
    dark: 'M25 31l-2.5-9 2-.6L27.5 31z',
  }),
  deposit_tipper: truck({
    neutral: 'M9 18h19l-4 10.5H13z',
    dark: 'M4 31l4-17h16v2.2H9.8L6.5 31z',
    body: box(3, 28, 29, 2.5),
  }),
  truck_loader_arm: truck(FLATBED, { dark: 'M27 26V13.5L13 10l-1 6h-2l1.3-8.6L29.5 12v14z' }),
  truck_wrecker: heavyTruck(FLATBED, TOW_ARM),
  wrecker: assemble(
    { body: box(7, 25.5, 24, 5, 1) },
    TOW_ARM,
    cab(32),
    frame(7, 43),
    wheels(3.7, 14, 37),
  ),
  boom_lift_truck: truck(FLATBED, BOOM),
  street_sweeper: assemble(
    {
      body: 'M7 30.5V17a3 3 0 0 1 3-3h17v16.5z',
      dark: circle(23.5, 33.5, 3.5),
      light: box(10, 18, 12, 1.5),
    },
    cab(28.5),
    frame(7, 39),
    wheels(3.7, 12, 35),
  ),
  firetruck: truck(
    {
      body: box(3, 15, 29, 15.5, 1.5),
      light: [6, 14.5, 23].map((x) => box(x, 19, 6.5, 8, 0.5)).join(''),
    },
    {
      neutral: `${box(2, 10, 31, 1.5)}${box(2, 13.5, 31, 1.5)}${[5, 11, 17, 23, 29].map((x) => box(x, 10, 1.5, 4)).join('')}`,
    },
    { signal: box(35, 12, 5, 3, 1) },
  ),
  trailer: assemble(
    { body: box(3, 10, 42, 20, 1.5), dark: box(37, 30, 2, 7) },
    frame(3, 45),
    wheels(3.7, 9, 17.5),
  ),

  // Machines
  crane: heavyTruck({
    neutral: 'M8 24L40 4l1.5 2.3L14 27z',
    dark: 'M39.8 5.5h1.4v8h-1.4z',
    body: box(3, 25, 29, 5.5, 1) + box(6, 19, 9, 7, 1),
  }),
  boom_lift: assemble(
    { body: 'M7 32v-5a2 2 0 0 1 2-2h5L28 10.5l2.2 2.1L19 25h11a2 2 0 0 1 2 2v5z' },
    { dark: 'M28 4h1.8v6.5h9.4V4H41v9H28z' },
    wheels(4, 12.5, 27.5),
  ),
  excavator: assemble(
    {
      body: 'M5 29.5V21a2 2 0 0 1 2-2h7v-7a2 2 0 0 1 2-2h6.5a2 2 0 0 1 2 1.7L25.5 19 34 8.5l3.5 1L43.5 23l-2.7 1.2L35 13l-7.5 13v3.5z',
      light: 'M16.5 12.5h5.5l1 7h-6.5z',
    },
    { dark: 'M39 23.5l6-1.5c1 4-.5 8-4 10l-5-1.5z' },
    TRACKS,
  ),
  loader: assemble(
    {
      body: 'M4 30v-7a2 2 0 0 1 2-2h9v-8.5a2 2 0 0 1 2-2h7a2 2 0 0 1 2 1.7L27.3 21h4.2l9 7-1.7 2.2-6-4.2V30z',
      light: 'M17.5 13h5.5l1 7.5h-6.5z',
      dark: 'M38.5 24l2.5-2 5 13.5h-9z',
    },
    wheels(5.5, 11.5, 28),
  ),
  telescopic_handler: assemble(
    {
      body: 'M5 31v-7l4-2L40 8l1.3 2.8L28 18.5V31z',
      light: box(14, 21.5, 8.5, 6, 1),
      dark: 'M39.5 8.5h2V19H47v2h-7.5z',
    },
    wheels(5, 11, 27),
  ),
  tractor: assemble(
    {
      body: 'M9 26V13.5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 1.7L24.3 21H38a3.5 3.5 0 0 1 3.5 3.5V32H18z',
      light: 'M12 14.5h8l1.2 6.5H12z',
      dark: box(32, 12, 2, 9),
    },
    wheels(8, 13, 13),
    wheels(5, 36.5),
  ),

  // Boats
  barge: {
    neutral: 'M6 26l5-6 5 3 6-5 6 8z',
    body: `M2 26h44l-4.5 9h-35z${box(34, 16, 8, 10, 1)}`,
    light: box(36, 18.5, 4, 3.5, 0.5),
    dark: box(5, 33, 37, 2),
  },
  containership: {
    neutral: box(12, 12, 8, 6) + box(21, 18.5, 8, 6) + box(30, 12, 8, 6),
    body: `M2 25.5h44L41 36H7z${box(12, 18.5, 8, 6)}${box(21, 12, 8, 6)}${box(30, 18.5, 8, 6)}`,
    dark: box(4, 12, 6.5, 13, 1),
    light: box(5.5, 14, 3.5, 3),
  },
  yacht: {
    neutral: 'M25 6l14 18H25zM22.5 10v14H11z',
    body: 'M4 26.5h40c-1 5-4 8.5-8 8.5H13c-4.5 0-7.5-3-9-8.5z',
    dark: box(23, 4, 1.5, 22.5),
  },

  // Devices
  orbLITE: device(20, 1),
  vx12: device(24, 1),
  vx34: device(28, 2),
  vx56: device(32, 3),
  vx78: device(36, 4),
  link: device(26, 2),
  phone: {
    body: box(14, 5, 20, 38, 3.5),
    light: box(16.5, 10, 15, 25, 0.5),
    dark: circle(24, 39, 1.5),
  },
  tablet: {
    body: box(4, 10, 40, 28, 3),
    light: box(7, 13, 31, 22, 0.5),
    dark: circle(41, 24, 1.3),
  },
};
