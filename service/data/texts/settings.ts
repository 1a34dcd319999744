/*
 * Supplies the texts for the settings, as pairs of English and German. They range from usage data,
 * the order of the navigation and units to appearance, information about the app and the request
 * for a rating.
 */
import type { Texts } from './types.ts';

/**
 * Several options are spread over keys that belong together. For marking messages as read, `_off`
 * does not read 'Off' but describes the alternative, 'Mark as read by hand', so each text has to
 * make sense on its own. Dark mode has a third choice besides on and off, which follows the
 * device. In the navigation the key `objects` is labelled 'Vehicles'. 'privacy policy' is in lower
 * case because it is worded to stand inside a sentence, while its German counterpart is a noun and
 * keeps its capital. The quotation marks around “More” and „Mehr“ follow the habits of each
 * language, and being typographic they need no escaping.
 */
export const settingsTexts: Texts = {
  // General
  cvl_improvements_title: ['Help us improve', 'Helfen Sie uns, besser zu werden'],
  'cvl_improvements_btn-text': ['Share usage data', 'Nutzungsdaten teilen'],
  cvl_improvements_text: [
    'Let us see how you use the app, so that we can make it better. Read more in our {$privacy_policy}.',
    'Zeigen Sie uns, wie Sie die App nutzen, damit wir sie verbessern können. Mehr dazu in unserer {$privacy_policy}.',
  ],
  'cvl_improvements_text-link': ['privacy policy', 'Datenschutzerklärung'],
  cvl_navigation_sorting_description: [
    'The first entries have a button of their own at the bottom of the screen. The others are under “More”.',
    'Die ersten Einträge haben eine eigene Schaltfläche am unteren Rand. Die übrigen finden Sie unter „Mehr“.',
  ],
  cvl_navigation_sorting_type_addresses: ['Addresses', 'Adressen'],
  cvl_navigation_sorting_type_drivers: ['Drivers', 'Fahrer'],
  cvl_navigation_sorting_type_map: ['Map', 'Karte'],
  cvl_navigation_sorting_type_messages: ['Messages', 'Nachrichten'],
  cvl_navigation_sorting_type_notifications: ['Notifications', 'Meldungen'],
  cvl_navigation_sorting_type_objects: ['Vehicles', 'Fahrzeuge'],
  cvl_navigation_sorting_type_orders: ['Orders', 'Aufträge'],
  cvl_navigation_sorting_type_settings: ['Settings', 'Einstellungen'],
  cvl_settings_general_title: ['General', 'Allgemein'],
  cvl_settings_navigation_title: ['Navigation', 'Navigation'],
  'mdx_settings_distance-and-speed': ['Distance and speed', 'Strecke und Geschwindigkeit'],
  mdx_settings_units_imperial_system_text: ['Imperial (mi, mph)', 'Imperial (mi, mph)'],
  mdx_settings_units_metric_system_text: ['Metric (km, km/h)', 'Metrisch (km, km/h)'],
  mdx_units: ['Units', 'Einheiten'],
  rv_reporting_fuel_score: ['Fuel consumption', 'Kraftstoffverbrauch'],

  // Appearance and messages
  cvl_automatically_mark_as_read_off: ['Mark as read by hand', 'Von Hand als gelesen markieren'],
  cvl_automatically_mark_as_read_on: [
    'Mark as read when opened',
    'Beim Öffnen als gelesen markieren',
  ],
  cvl_dark_mode: ['Dark mode', 'Dunkles Design'],
  cvl_dark_mode_off: ['Off', 'Aus'],
  cvl_dark_mode_on: ['On', 'Ein'],
  cvl_dark_mode_system: ['Same as device', 'Wie das Gerät'],
  cvl_read_status: ['New messages', 'Neue Nachrichten'],

  // More
  cvl_app_version: ['Version', 'Version'],
  cvl_logout: ['Log out', 'Abmelden'],
  cvl_rate_us_menu: ['Rate the app', 'App bewerten'],
  cvl_send_feedback: ['Send feedback', 'Feedback senden'],
  cvl_third_party_libraries: ['Third-party licences', 'Lizenzen Dritter'],
  mdx_about: ['About', 'Über die App'],
  mdx_copyright: ['Copyright', 'Urheberrecht'],
  'mdx_terms-and-conditions': ['Terms and Conditions', 'Allgemeine Geschäftsbedingungen'],

  // App rating
  cvl_rate_ask_later_desc: [
    'No problem, we will ask again later.',
    'Kein Problem, wir fragen später noch einmal.',
  ],
  cvl_rate_feedback_description: [
    'Tell us what you miss or what gets in your way.',
    'Sagen Sie uns, was Ihnen fehlt oder was Sie stört.',
  ],
  cvl_rate_feedback_header: ['What can we do better?', 'Was können wir besser machen?'],
  cvl_rate_feedback_submit: ['Send', 'Senden'],
  cvl_rate_feedback_submitted_message: [
    'Thank you! Your feedback helps us to improve the app.',
    'Vielen Dank! Ihr Feedback hilft uns, die App zu verbessern.',
  ],
  cvl_rate_info: ['Do you like working with this app?', 'Arbeiten Sie gern mit dieser App?'],
  cvl_rate_later: ['Later', 'Später'],
  cvl_rate_never_ask_again: ['Don’t ask again', 'Nicht mehr fragen'],
};
