/*
 * Validates country and subdivision codes by pattern and describes countries with their federal
 * states. The patterns check only the form of a code, so 'XX' passes as a country.
 */
import * as v from 'valibot';
import * as s from './schema';

/** A two-letter country code. */
export const iso3166CountryPropType = v.nullish(
  v.pipe(v.string(), v.regex(/^(?:[A-Z]{2})?$/, 'not an ISO 3166 country code')),
);

/** A subdivision code without the country prefix. */
export const iso3166SubdivisionPropType = v.nullish(
  v.pipe(v.string(), v.regex(/^(?:[A-Z]{2,3})?$/, 'not an ISO 3166 subdivision code')),
);

export const federalStatePropType = s.record({
  code: s.required(s.text),
  stringCode: s.required(s.text),
});
export type FederalState = s.RecordOf<typeof federalStatePropType>;

/**
 * `isoCode` is plain required text, so the two-letter pattern above is not applied to it.
 */
export const countryPropType = s.record({
  countryCode: s.text,
  federalStates: s.listOf(federalStatePropType),
  isoCode: s.required(s.text),
  stringCode: s.required(s.text),
});
export type Country = s.RecordOf<typeof countryPropType>;
