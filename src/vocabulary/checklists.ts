/*
 * Describes a checklist and the items nested in it. An item keeps its own flags and position,
 * while its category, icon and names sit in a nested `definition`.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const ChecklistItemCategory = { INTERNAL: 'INTERNAL', EXTERNAL: 'EXTERNAL' } as const;
export type ChecklistItemCategory = ValueOf<typeof ChecklistItemCategory>;

/**
 * No item field is required, so `{}` passes as an item. The checklist does require its `items`
 * list, though an empty list is enough.
 */
export const checklistItemPropType = s.record({
  definition: s.record({
    category: s.oneOf(ChecklistItemCategory),
    icon: s.record({ id: s.number, name: s.text, url: s.text }),
    id: s.number,
    name: s.text,
    stringCode: s.text,
  }),
  mandatory: s.boolean,
  position: s.number,
  vehicleNotRoadworthy: s.boolean,
});
export type ChecklistItem = s.RecordOf<typeof checklistItemPropType>;

/** Unlike most records, checklists and their items have numeric IDs. */
export const checklistPropType = s.record({
  accountId: s.required(s.number),
  id: s.required(s.number),
  items: s.required(s.listOf(checklistItemPropType)),
  lastModificationTime: s.required(s.time),
  name: s.required(s.text),
  type: s.required(s.record({ id: s.number, name: s.text, stringCode: s.text })),
  version: s.required(s.number),
});
export type Checklist = s.RecordOf<typeof checklistPropType>;
