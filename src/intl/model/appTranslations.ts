/*
 * Holds the app's own messages in English and German and finds them by key and locale. Each entry
 * is a pair whose order matters: the lookup picks a position, so a swapped pair would show German
 * to everyone except those who use German. Texts can contain placeholders such as {$value} and
 * {$length}, which are returned unfilled. Both texts of an entry need the same placeholder names,
 * because the caller gets only one of them and can't tell which. A new message needs nothing but a
 * new entry, as the lookup knows no key by name.
 */
import type { Locale } from './locales';

/** Messages that the service has no translation for. Languages other than German get the English. */
const APP_TRANSLATIONS: Readonly<Record<string, readonly [english: string, german: string]>> = {
  app_location_search_failed: [
    'The search for places is currently unavailable.',
    'Die Ortssuche ist zurzeit nicht verfügbar.',
  ],
  app_change_unconfirmed: [
    'The change has not been confirmed yet.',
    'Die Änderung wurde noch nicht bestätigt.',
  ],
  app_charging_stations_failed: [
    'The charging stations could not be loaded.',
    'Die Ladestationen konnten nicht geladen werden.',
  ],
  app_enlarge_map: ['Enlarge map', 'Karte vergrößern'],
  app_fit_map: ['Recentre map', 'Karte zentrieren'],
  app_maptype_apple: ['Apple', 'Apple'],
  app_markers_left_out: [
    'Not all markers are shown. Zoom in or use the search.',
    'Nicht alle Markierungen sind zu sehen. Zoomen Sie hinein oder nutzen Sie die Suche.',
  ],
  app_session_expired: [
    'Your session has expired. Please log in again.',
    'Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an.',
  ],
  app_show_all_vehicles: ['Show all vehicles', 'Alle Fahrzeuge anzeigen'],
  app_vehicle_search_failed: [
    'The search for vehicles is currently unavailable.',
    'Die Fahrzeugsuche ist zurzeit nicht verfügbar.',
  ],
  app_vehicles_failed: [
    'The vehicles could not be loaded. Tap to try again.',
    'Die Fahrzeuge konnten nicht geladen werden. Zum Wiederholen tippen.',
  ],
  app_push_previous_user: [
    'This device is still registered for the previous user’s notifications. Check your connection. If this message stays, ask them to sign in and out again.',
    'Dieses Gerät ist noch für die Benachrichtigungen des vorherigen Benutzers registriert. Prüfen Sie Ihre Verbindung. Bleibt diese Meldung, bitten Sie ihn, sich noch einmal an- und abzumelden.',
  ],
  app_mark_as_read: ['Mark as read', 'Als gelesen markieren'],
  app_message_unconfirmed: [
    'Sending was not confirmed. Check the conversation before you send the message again.',
    'Das Senden wurde nicht bestätigt. Prüfen Sie die Unterhaltung, bevor Sie die Nachricht erneut senden.',
  ],
  app_messages_reports_left_unread: [
    'Status and order reports are marked as read in their conversation.',
    'Status- und Auftragsmeldungen werden in ihrer Unterhaltung als gelesen markiert.',
  ],
  app_messages_show_newest: ['Show the newest message', 'Neueste Nachricht anzeigen'],
  app_messages_truncated: [
    'Only the newest messages could be loaded.',
    'Es konnten nur die neuesten Nachrichten geladen werden.',
  ],
  app_no_map_provider: [
    'No map is available for your account on this device.',
    'Für Ihr Konto ist auf diesem Gerät keine Karte verfügbar.',
  ],
  app_open_in_maps_app: ['Open in maps app', 'In Karten-App öffnen'],
  app_open_street_view: ['Open street view', 'Straßenansicht öffnen'],
  app_order_call_contact: ['Call the contact', 'Kontakt anrufen'],
  app_order_save_failed: [
    'The order could not be saved.',
    'Der Auftrag konnte nicht gespeichert werden.',
  ],
  app_order_save_unconfirmed: [
    'The order may have been saved, but this could not be confirmed. Please try again.',
    'Der Auftrag wurde möglicherweise gespeichert, die Bestätigung fehlt aber. Bitte versuchen Sie es erneut.',
  ],
  app_notification_gone: ['This notification no longer exists', 'Diese Meldung gibt es nicht mehr'],
  app_notifications_acknowledge_listed: ['Acknowledge listed', 'Angezeigte bestätigen'],
  app_notifications_resolve_listed: ['Resolve listed', 'Angezeigte erledigen'],
  app_notifications_more_left: [
    'Only the listed notifications were changed. There may be more.',
    'Nur die angezeigten Meldungen wurden geändert. Es kann weitere geben.',
  ],
  app_notifications_outdated: [
    'The list could not be updated. Notifications may be missing.',
    'Die Liste konnte nicht aktualisiert werden. Es können Meldungen fehlen.',
  ],
  app_open_order: ['Open order', 'Auftrag öffnen'],
  app_order_gone: ['This order no longer exists', 'Diesen Auftrag gibt es nicht mehr'],
  app_allowance_available: ['available', 'verfügbar'],
  app_allowance_used: ['used', 'verbraucht'],
  app_trace: ['Trace', 'Spur'],
  app_address_gone: ['This address no longer exists', 'Diese Adresse gibt es nicht mehr'],
  app_address_part_too_long: [
    '“{$value}” is longer than {$length} characters. Please choose another place.',
    '„{$value}“ ist länger als {$length} Zeichen. Bitte wählen Sie einen anderen Ort.',
  ],
  app_call_number: ['Call {$value}', '{$value} anrufen'],
  app_send_email_to: ['Send an email to {$value}', 'E-Mail an {$value} senden'],
  app_list_truncated: [
    'Not all entries could be loaded. Choose a shorter period to see the rest.',
    'Es konnten nicht alle Einträge geladen werden. Wählen Sie einen kürzeren Zeitraum.',
  ],
};

/**
 * Returns undefined for a key that is not in the table, so a caller can tell a missing message
 * from a text. The check with Object.hasOwn matters for keys such as 'toString': plain indexing
 * would find the function that objects inherit and take a character count for a message list. Only
 * exactly 'de-DE' selects index 1, and any other locale gets index 0. For example, 'app_trace'
 * gives 'Spur' for 'de-DE' and 'Trace' for 'fr-FR'. A further language would therefore need a
 * third position in the pairs and a new case here.
 */
export const findAppTranslation = (key: string, locale: Locale): string | undefined =>
  Object.hasOwn(APP_TRANSLATIONS, key)
    ? APP_TRANSLATIONS[key]?.[locale === 'de-DE' ? 1 : 0]
    : undefined;
