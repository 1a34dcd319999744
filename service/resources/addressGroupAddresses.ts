/*
 * Links addresses to address groups, one record per pair. The initial pairs come from the group of
 * each address in the world; the two routes then add or remove pairs in batches.
 */
import * as v from 'valibot';
import { defineResource, write } from '../core/resource.ts';

const memberships = v.array(v.strictObject({ addressGroupId: v.string(), addressId: v.string() }));
type Membership = v.InferOutput<typeof memberships>[number];

/**
 * Deriving the key from the pair, such as `Depots-a7`, lets unassigning find a record without a
 * search and gives a repeated assignment the same key.
 */
const idOf = ({ addressGroupId, addressId }: Membership): string =>
  `${addressGroupId}-${addressId}`;

export const addressGroupAddresses = defineResource({
  name: 'addressGroupAddresses',
  key: 'addressGroupAddressId',
  permissions: ['viewAddressGroup'],
  records: (world) =>
    // Every ninth address is in no group.
    world.addresses
      .filter((_, index) => index % 9 !== 8)
      .map(({ addressId, group }) => ({ addressId, addressGroupId: group }))
      .map((member) => ({ ...member, addressGroupAddressId: idOf(member) })),
  routes: {
    'POST /assign': write(['editAddressGroup'], memberships, ({ records }, members) =>
      members.map((member) => records.put({ ...member, addressGroupAddressId: idOf(member) })),
    ),
    'POST /unassign': write(['editAddressGroup'], memberships, ({ records }, members) => {
      for (const member of members) records.remove(idOf(member));
      return [];
    }),
  },
});
