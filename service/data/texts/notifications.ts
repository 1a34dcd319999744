/*
 * Supplies the texts for the list of notifications and for the events reported there, as pairs of
 * English and German. The list has its own labels for filters, actions and levels. The event texts
 * have numeric message types in their keys and are grouped by subject, with placeholders for the
 * details of the single event.
 */
import type { Texts } from './types.ts';

/**
 * A placeholder can name a format after a comma, as in `{$eta,time}` or `{$state,stringcode}`. The
 * format belongs to the token and must be the same in both languages, or the placeholder test
 * fails. Texts such as `rv_msgtype_80001070` are identical in both because they consist of
 * placeholders and punctuation alone. The external notification is the exception: English uses
 * `{$en}` and German `{$de}`, so the test leaves that key out. Several events, such as 'Possible
 * accident' and 'Device has stopped reporting', have the same wording as their push setting;
 * change both together.
 */
export const notificationTexts: Texts = {
  cvl_notifications_table_empty: ['No notifications found', 'Keine Meldungen gefunden'],
  cvl_notifications_type_all: ['All notifications', 'Alle Meldungen'],
  cvl_notifications_type_resolved: ['Resolved notifications', 'Erledigte Meldungen'],
  cvl_notifications_type_unresolved: ['Open notifications', 'Offene Meldungen'],
  mdx_event: ['Event', 'Ereignis'],
  mdx_external_notification_prefix: ['External notification', 'Externe Meldung'],
  mdx_notifications_action_by: ['{$time} by {$user}', '{$time} von {$user}'],
  mdx_notifications_actions_acknowledge: ['Acknowledge', 'Bestätigen'],
  mdx_notifications_actions_acknowledge_all: ['Acknowledge all', 'Alle bestätigen'],
  mdx_notifications_actions_resolve: ['Resolve', 'Erledigen'],
  mdx_notifications_actions_resolve_all: ['Resolve all', 'Alle erledigen'],
  mdx_notifications_empty: ['No open notifications', 'Keine offenen Meldungen'],
  mdx_notifications_solved: ['Resolved', 'Erledigt'],

  rv_eventlevel: ['Level', 'Stufe'],
  mdx_notifications_event_level_alarm1: ['Alarm 1', 'Alarm 1'],
  mdx_notifications_event_level_alarm2: ['Alarm 2', 'Alarm 2'],
  mdx_notifications_event_level_alarm3: ['Alarm 3', 'Alarm 3'],
  mdx_notifications_event_level_message: ['Message', 'Nachricht'],
  mdx_notifications_event_level_notice: ['Notice', 'Hinweis'],
  mdx_notifications_event_level_warning: ['Warning', 'Warnung'],

  // Areas
  rv_msgtype_50000428: ['Entered the area {$area}', 'Gebiet {$area} erreicht'],
  rv_msgtype_50000429: ['Left the area {$area}', 'Gebiet {$area} verlassen'],
  // Orders
  rv_msgtype_110000760: [
    'Order {$order}: {$state,stringcode}',
    'Auftrag {$order}: {$state,stringcode}',
  ],
  rv_msgtype_110000761: [
    'Order {$order}: arrival expected at {$eta,time}',
    'Auftrag {$order}: Ankunft voraussichtlich um {$eta,time}',
  ],
  // Vehicle and device security
  rv_msgtype_51100427: ['Moved with the ignition off', 'Bei ausgeschalteter Zündung bewegt'],
  rv_msgtype_61100532: ['Device disconnected from power', 'Gerät von der Stromversorgung getrennt'],
  rv_msgtype_80000810: ['Possible accident', 'Möglicher Unfall'],
  rv_msgtype_80001090: ['Unexpected movement', 'Unerwartete Bewegung'],
  rv_msgtype_80002110: ['Device has stopped reporting', 'Gerät meldet sich nicht mehr'],
  // Driving style
  rv_msgtype_80000820: ['Harsh braking', 'Starke Bremsung'],
  rv_msgtype_80000830: ['Sharp cornering', 'Scharfe Kurvenfahrt'],
  rv_msgtype_80000840: ['Speeding', 'Geschwindigkeit überschritten'],
  // Driving times
  rv_msgtype_80001070: [
    '{$drivername}: {$infringement,stringcode}',
    '{$drivername}: {$infringement,stringcode}',
  ],
  // Tyres
  rv_msgtype_80001093: [
    'Axle {$axle}, {$wheel}: {$issue,stringcode}',
    'Achse {$axle}, {$wheel}: {$issue,stringcode}',
  ],
  rv_msgtype_80001097: ['Axle {$axle}: {$issue,stringcode}', 'Achse {$axle}: {$issue,stringcode}'],
  rv_msgtype_80001098: ['Axle {$axle}: {$issue,stringcode}', 'Achse {$axle}: {$issue,stringcode}'],
  rv_msgtype_80001110: [
    'Tyre problem on axle {$axle} is getting worse',
    'Reifenproblem an Achse {$axle} verschlimmert sich',
  ],
  // External notifications, which carry one text per language
  rv_msgtype_80001020: ['{$en}', '{$de}'],
};
