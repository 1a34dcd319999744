/*
 * Serves the address book: sites of the generated world become records, and the routes create,
 * change and delete them. A change passes up to three checks before anything is written: the body
 * against the schema, the address's own flags, and the uniqueness of its number. Deleting also
 * clears the group memberships that point to the address.
 */
import * as v from 'valibot';
import type { Row } from '../core/collection.ts';
import { HttpError } from '../core/httpError.ts';
import { equals } from '../core/query.ts';
import type { Call } from '../core/resource.ts';
import { defineResource, found, grants, write } from '../core/resource.ts';
import type { SiteGroup } from '../world/names.ts';
import type { Site } from '../world/world.ts';

const COLOR_BY_GROUP: Record<SiteGroup, string> = {
  Kunden: 'brightblue',
  Depots: 'dullorange',
  Werkstätten: 'darkred',
};
const PERMISSIONS = ['editAddress', 'deleteAddress'];

/**
 * Its flags permit deletion, yet the DELETE route refuses it with a 400.
 */
const UNDELETABLE = 'a7';
/**
 * Spread last in `addressOf`, so these replace whole fields. With its empty flags, `a6` is
 * read-only: changing or deleting it ends in a 403.
 */
const SPECIAL_CASES: Readonly<Record<string, Row>> = {
  a4: {
    name3: 'Backstube',
    contact: 'Gesa Möller',
    telMobile: '+49 (0)171 5550104',
    telPrivate: '+49 (0)4321 555904',
    fax: '+49 (0)4321 555804',
    email: 'bestellung+nord@moeller.example',
  },
  a6: { controlFlags: [] },
  // Older records name their colour differently, or by its index.
  a8: { color: 'dark-blue' },
  a10: { color: '60' },
};

function addressOf({ addressId, name1, name2, group, town, street, house, position }: Site) {
  // The digits of the id drive the variations: `a7` gets number 5007, an office line ending in
  // 555107 and, unless it is a depot, a radius of 150 + 3 * 50 = 300.
  const index = Number(addressId.slice(1));
  const isDepot = group === 'Depots';
  return {
    addressId,
    number: String(5000 + index),
    name1,
    name2,
    name3: '',
    street: `${street.name} ${house}`,
    zip: town.zip,
    city: town.name,
    federalState: town.name === 'Hamburg' ? 'HH' : 'SH',
    countryCode: 'DE',
    position,
    radius: isDepot ? 400 : 150 + (index % 4) * 50,
    color: COLOR_BY_GROUP[group],
    visible: index % 11 !== 0,
    contact: isDepot ? 'Disposition' : '',
    telOffice: `+49 (0)${town.phone.slice(1)} 555${100 + index}`,
    telMobile: '',
    telPrivate: '',
    fax: '',
    email: isDepot ? `depot${index}@nordkueste.example` : '',
    info: index % 5 === 0 ? 'Anlieferung nur bis 16 Uhr, Zufahrt über den Hof' : '',
    controlFlags: PERMISSIONS,
    ...SPECIAL_CASES[addressId],
  };
}

/**
 * The field may be left out or empty, but not null.
 */
const text = (longest: number) => v.optional(v.pipe(v.string(), v.maxLength(longest)));
const fields = {
  number: text(20),
  name1: text(50),
  name2: text(50),
  name3: text(50),
  info: text(4000),
  street: text(50),
  zip: text(10),
  city: text(50),
  federalState: text(50),
  countryCode: text(2),
  mapcode: text(50),
  color: text(30),
  contact: text(50),
  telOffice: text(30),
  telMobile: text(30),
  telPrivate: text(30),
  fax: text(30),
  email: text(254),
  // The imperial limits, 3 ft and 6562 ft, lie just outside 1 to 2000 m.
  radius: v.optional(v.pipe(v.number(), v.minValue(0.9), v.maxValue(2001))),
  visible: v.optional(v.boolean()),
  position: v.optional(v.strictObject({ latitude: v.number(), longitude: v.number() })),
};

/**
 * Checks the flags of the single address, in addition to the permissions that the route itself
 * asks for.
 */
function permitted(call: Call, flag: string): Row {
  const address = found(call);
  if (!grants(address, flag)) throw new HttpError(403, 'This address is read-only.');
  return address;
}

/**
 * Numbers must be unique, but any count of addresses may have none. An update passes its own id,
 * so that keeping the same number is no conflict.
 */
function refuseTakenNumber({ records }: Call, number: string | undefined, addressId?: string) {
  if (!number) return;
  for (const address of records.all()) {
    if (address.number === number && address.addressId !== addressId) {
      throw new HttpError(409, `The number ${number} is taken.`);
    }
  }
}

export const addresses = defineResource({
  name: 'addresses',
  key: 'addressId',
  permissions: ['viewAddress'],
  filters: { addressId: equals('addressId') },
  records: (world) => world.addresses.map(addressOf),
  routes: {
    'POST ': write(['insertAddress'], v.strictObject(fields), (call, address) => {
      refuseTakenNumber(call, address.number);
      // The order of the spread matters: sent values override the defaults, and the new id comes
      // last. `controlFlags` is not among the accepted fields, so new addresses always start with
      // both permissions.
      return call.records.put({
        color: 'brightblue',
        radius: 250,
        visible: true,
        controlFlags: PERMISSIONS,
        ...address,
        addressId: call.records.nextId('new'),
      });
    }),
    'PUT /:id': write(
      ['editAddress'],
      v.strictObject({ ...fields, addressId: v.string() }),
      (call, { addressId, ...changes }) => {
        // Both checks throw before the patch, so a refused change leaves the record as it was.
        permitted(call, 'editAddress');
        refuseTakenNumber(call, changes.number, addressId);
        return call.records.patch(call.params.id ?? '', changes);
      },
    ),
    'DELETE /:id': {
      permissions: ['deleteAddress'],
      handle(call) {
        const { addressId } = permitted(call, 'deleteAddress');
        if (addressId === UNDELETABLE) {
          throw new HttpError(
            400,
            'This address is part of a planned route and cannot be deleted.',
          );
        }
        const { store } = call;
        // Memberships go before the address, so none is left pointing to a missing one. The copy
        // keeps the loop independent of the removals made inside it.
        for (const member of [...store.records('addressGroupAddresses').all()]) {
          if (member.addressId !== addressId) continue;
          store.records('addressGroupAddresses').remove(String(member.addressGroupAddressId));
        }
        call.records.remove(String(addressId));
        return {};
      },
    },
  },
});
