/*
 * Checks the texts that users read for an event: its message, its location and who resolved it.
 * Small made-up translations replace the real ones, so the expected strings depend only on the
 * formatting rules. Tables of cases pair each expected text with the event fields that lead to it.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import type { Locale } from '@/intl/model/locales';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  formatObjectEventLocation,
  formatObjectEventMessage,
  formatObjectEventResolutionStatus,
} from './formatObjectEvent';

const texts = {
  mdx_external_notification_prefix: 'External',
  mdx_notifications_action_by: '{$time} by {$user}',
  mdx_position_unavailable: 'nowhere',
  rv_locationtype_1: 'near {$city}',
  rv_msgtype_7: 'Left {$area}',
  rv_msgtype_8: 'Order {$order}: done',
  rv_msgtype_80001020: 'in {$us}{$fr}',
};
/**
 * The locales share the same texts, so differences between the results come from the choice of
 * language in the parameters.
 */
const translations = { 'en-GB': texts, 'en-US': texts, 'fr-FR': texts };
const configure = (locale: Locale) =>
  configureIntl({ locale, translations, useMetricSystem: true });

const createEvent = (fields: Partial<ObjectEvent>): ObjectEvent => ({
  acknowledged: false,
  currentEventLevel: 'NOTICE',
  eventId: '1',
  eventTime: '2020-12-17T10:00:00Z',
  objectId: 'a',
  originalEventLevel: 'NOTICE',
  resolved: false,
  ...fields,
});

beforeEach(() => configure('en-GB'));

// The cases include an order without a number, whose gap before the colon must close, and a count
// without a message. A count of 0 adds nothing, which leaves the dash.
test.each<[string, Partial<ObjectEvent>]>([
  ['Left Kiel', { eventMessage: { type: '7', params: { area: 'Kiel' } } }],
  ['Order: done', { eventMessage: { type: '8', params: { order: '', orderId: 'r1' } } }],
  [
    '4° too warm (3x)',
    { eventMessage: { text: '$d° too warm', params: { d: '4' } }, repeatCount: 3 },
  ],
  ['Own text', { eventMessage: { text: 'Own text', type: '80001020', params: { en: 'no' } } }],
  ['(2x)', { eventMessage: {}, repeatCount: 2 }],
  ['—', { repeatCount: 0 }],
])('formats the message as "%s"', (expected, fields) => {
  expect(formatObjectEventMessage(createEvent(fields))).toBe(expected);
});

// The reader's own language comes first, then the one named in `d`, then the first text there is.
// In the fourth case neither `fr` nor `it` has a text, so `Hi` is used.
test.each<[string, Locale, Record<string, string> | undefined]>([
  ['External: in Hi', 'en-US', { us: 'Hi', d: 'de', de: 'Hallo' }],
  ['External: Hallo', 'en-US', { en: 'Hi', d: 'de', de: 'Hallo' }],
  ['External: in Salut', 'fr-FR', { fr: 'Salut' }],
  ['External: Hi', 'fr-FR', { en: 'Hi', de: 'Hallo', d: 'it' }],
  ['—', 'fr-FR', undefined],
])('formats an external notification as "%s" in %s', (expected, locale, params) => {
  configure(locale);
  const eventMessage = { params, type: '80001020' };
  expect(formatObjectEventMessage(createEvent({ eventMessage }))).toBe(expected);
});

const positionDescription = { params: { city: 'Kiel' }, type: '1' };
const locationDescription = { address: ' Main St 1 ' };

// A known address wins over the location, and the location over the position. A location with an
// empty address still counts, so the third case gives '' instead of "near Kiel".
test.each<[string, Partial<ObjectEvent>]>([
  ['Depot', { addressId: 'known', locationDescription }],
  ['Main St 1', { addressId: 'unknown', locationDescription, positionDescription }],
  ['', { locationDescription: { address: '' }, positionDescription }],
  ['near Kiel', { positionDescription }],
  ['nowhere', {}],
])('formats the event location as "%s"', (expected, fields) => {
  const formatKnownAddress = (id: unknown) => (id === 'known' ? 'Depot' : '');
  expect(formatObjectEventLocation(createEvent(fields), formatKnownAddress)).toBe(expected);
});

test('names the user who resolved an event, if known', () => {
  const users = { u1: { realName: '', state: 'ACTIVE', userId: 'u1', userName: 'anna' } } as const;
  // Built from local time (month 11 is December), so the formatted hour is 10:00 in whatever time
  // zone the test runs.
  const time = new Date(2020, 11, 17, 10).toISOString();
  const format = (userId: string) =>
    formatObjectEventResolutionStatus(createEvent({ resolution: { time, userId } }), users, '');
  expect(format('u1')).toBe('17/12/2020 10:00 by anna');
  expect(format('u2')).toBe('17/12/2020 10:00');
  // `JSON.parse` returns `any`, which lets a resolution without a time past the type check.
  for (const fields of [{}, JSON.parse('{ "resolution": {} }')])
    expect(formatObjectEventResolutionStatus(createEvent(fields), users, '')).toBe('');
});
