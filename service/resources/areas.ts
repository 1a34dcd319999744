import { defineResource } from '../core/resource.ts';
import { bend, move, type Position } from '../world/geometry.ts';
import { townNamed } from '../world/region.ts';

const round = (centre: Position, radius: number, corners: number, first = 45): Position[] =>
  Array.from({ length: corners }, (_, index) =>
    move(centre, first + (index * 360) / corners, radius),
  );

const middleOf = (name: string): Position => townNamed(name).position;

const common = {
  activeStatus: 'ACTIVE',
  geofencingNotificationType: 'ENTER_LEAVE',
  eventLevelEnter: 'NOTICE',
  eventLevelLeave: 'WARNING',
  scheduledDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  schedules: [],
  speedProfiles: [],
};

/** One of each shape. */
export const areas = defineResource({
  name: 'areas',
  key: 'areaId',
  permissions: ['areas'],
  records: () =>
    [
      { name: 'Hafen Kiel', type: 'CIRCLE', position: middleOf('Kiel'), radius: 1800 },
      {
        name: 'Umweltzone Hamburg',
        type: 'POLYGON',
        positionNodes: round(middleOf('Hamburg'), 5000, 7),
      },
      {
        name: 'Gewerbepark Neumünster',
        type: 'RECTANGLE',
        positionNodes: round(middleOf('Neumünster'), 1500, 4),
      },
      {
        name: 'Trasse Lübeck–Eutin',
        type: 'CORRIDOR',
        width: 800,
        positionNodes: bend(middleOf('Lübeck'), middleOf('Eutin'), 0.08, 8),
      },
    ].map(({ name, ...areaDefinition }, index) => ({
      areaId: `r${index + 1}`,
      number: String(index + 1),
      name,
      areaDefinition,
      ...common,
    })),
});
