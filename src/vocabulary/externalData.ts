/*
 * Describes data that plugins attach to objects, with its links and translated texts, and the
 * options for sharing external data. Nearly every visible text is a translation record rather than
 * a plain string, so a reader has to pick a locale before showing it. `v` is used directly where a
 * rule is special to this data, such as the pattern for locale keys.
 */
import * as v from 'valibot';
import * as s from './schema';

/** Translations of one string, keyed by locale. */
export const translationPropType = v.nullish(
  v.pipe(
    s.notAList,
    v.record(
      v.pipe(v.string(), v.regex(/^[a-z]{2}-[A-Z]{2}$/, 'Keys should be locale strings.')),
      v.string('Translations should be strings.'),
    ),
  ),
);
/**
 * A record such as `{ 'en-GB': 'Speed' }` passes, while the keys `en` and `en_GB` fail the
 * pattern. The list check comes first because an empty list has no keys for the pattern to reject.
 */
export type Translation = s.RecordOf<typeof translationPropType>;

/**
 * `href` is a translation as well, so the target of a link can differ by locale.
 */
export const externalLinkPropType = s.record({
  description: translationPropType,
  href: s.required(translationPropType),
  title: translationPropType,
});
export type ExternalLink = s.RecordOf<typeof externalLinkPropType>;

/** Third-party data about an object, as groups of named values. */
export const externalDataPropType = s.record({
  data: s.listOf(
    s.listOf(
      s.record({
        icon: s.number,
        name: s.required(translationPropType),
        value: translationPropType,
      }),
    ),
  ),
  externalLinks: s.record({ name: translationPropType, value: s.listOf(externalLinkPropType) }),
  title: s.required(translationPropType),
  version: s.required(s.text),
});
/**
 * The outer list of `data` holds the groups and each inner list holds the values of one group. An
 * entry must have a `name` but may lack a `value`.
 */
export type ExternalData = s.RecordOf<typeof externalDataPropType>;

/**
 * `lastModifiedChange` may be null or undefined as well as `UPDATE` or `DELETE`, so a reader has
 * to handle a record that doesn't say what changed.
 */
export const externalObjectDataPropType = s.record({
  externalData: externalDataPropType,
  lastModified: s.number,
  lastModifiedChange: v.nullish(v.picklist(['UPDATE', 'DELETE'])),
  objectId: s.id,
  pluginId: s.id,
});
export type ExternalObjectData = s.RecordOf<typeof externalObjectDataPropType>;

export const externalDataSharingOptionsPropType = s.record({
  optionId: s.text,
  optionName: s.text,
  optionStringCode: s.text,
});
export type ExternalDataSharingOptions = s.RecordOf<typeof externalDataSharingOptionsPropType>;

export const externalDataSharingPropType = s.record({
  contractId: s.text,
  dataSharingId: s.text,
  dataSharingProviderId: s.text,
  externalDataSharingOptions: s.listOf(externalDataSharingOptionsPropType),
  featureMetaDataId: s.text,
  genericExternalRef1: s.text,
  genericExternalRef2: s.text,
  recurringCustomerBookingId: s.text,
});
export type ExternalDataSharing = s.RecordOf<typeof externalDataSharingPropType>;
