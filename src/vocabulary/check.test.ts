/*
 * Runs the mismatch check against a small parcel schema and captures its warnings through a log
 * sink that is added before and removed after each test. The set of mismatches already reported
 * lives in the checker's module and is not cleared between tests. Each test therefore uses its own
 * resource name, since a reused one could stay silent because of an earlier test.
 */
import { addLogSink } from '@/core/logger';
import { warnAboutSchemaMismatches } from './check';
import * as s from './schema';

const parcelPropType = s.record({
  code: s.text,
  contents: s.listOf(s.record({ weight: s.number })),
  owner: s.anyOf(s.id, s.number),
  position: s.record({ latitude: s.required(s.number) }),
  sentAt: s.time,
  size: s.oneOf({ SMALL: 'small', LARGE: 'large' }),
});

const warnings: unknown[] = [];
let removeSink: () => void;
beforeEach(() => {
  warnings.length = 0;
  removeSink = addLogSink((_level, parts) => warnings.push(...parts));
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => removeSink());

test('warns once per field and issue type, without logging free-form values', () => {
  const body = [
    { code: null, contents: [], unknownField: 1, sentAt: '2026-01-01T10:00:00Z', owner: 7 },
    { code: 4711, contents: [{ weight: '1' }, { weight: '2' }], size: 'huge' },
    { code: 4712, position: {}, sentAt: 'Monday 1', owner: true },
    { position: [], contents: {} },
  ];
  const copy = structuredClone(body);

  warnAboutSchemaMismatches(parcelPropType, 'parcels', body);
  // The second pass must add nothing, because every mismatch in this body has been recorded by the
  // first.
  warnAboutSchemaMismatches(parcelPropType, 'parcels', body);

  // Within a record the warnings follow the field order of the schema, not of the body. The second
  // weight and the code 4712 are left out as repeats.
  expect(warnings).toEqual([
    'Records: parcels.code is not string',
    'Records: parcels.contents.*.weight is not number',
    'Records: parcels.size has the unknown value "huge"',
    'Records: parcels.owner is not one of the allowed types',
    'Records: parcels.position.latitude is missing',
    'Records: parcels.sentAt is not an ISO 8601 time',
    'Records: parcels.contents is not Array',
    'Records: parcels.position is not a record',
  ]);
  expect(body).toEqual(copy);
});

test('checks only the first records of a long list, and accepts a single record', () => {
  const mismatch = { size: 'huge' };
  // The mismatch sits at index 50, just past the 50 records that are checked.
  warnAboutSchemaMismatches(parcelPropType, 'longList', [...Array(50).fill({}), mismatch]);
  expect(warnings).toEqual([]);
  warnAboutSchemaMismatches(parcelPropType, 'single', mismatch);
  expect(warnings).toHaveLength(1);
});

test('logs nothing outside development builds', () => {
  const environment = process.env.EXPO_PUBLIC_ENVIRONMENT;
  process.env.EXPO_PUBLIC_ENVIRONMENT = 'PRODUCTION';
  warnAboutSchemaMismatches(parcelPropType, 'production', { size: 'huge' });
  // Put back before the assertion, so that a failing expectation cannot skip it.
  process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
  expect(warnings).toEqual([]);
});
