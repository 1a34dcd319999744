/*
 * Serves four fixed address groups that do not depend on the world. The first three ids match the
 * groups of the generated sites and must stay equal to them; `leer` starts without members.
 */
import { defineResource } from '../core/resource.ts';

export const addressGroups = defineResource({
  name: 'addressGroups',
  key: 'addressGroupId',
  permissions: ['viewAddressGroup'],
  records: () => [
    { addressGroupId: 'Kunden', addressGroupName: 'Kunden', addressGroupInfo: '' },
    { addressGroupId: 'Depots', addressGroupName: 'Depots', addressGroupInfo: 'Eigene Höfe' },
    { addressGroupId: 'Werkstätten', addressGroupName: 'Werkstätten', addressGroupInfo: '' },
    { addressGroupId: 'leer', addressGroupName: 'Messen (noch leer)', addressGroupInfo: '' },
  ],
});
