/*
 * Supplies the texts for push notifications, as pairs of English and German. One part labels the
 * settings, where each topic can be described and switched on. The other part belongs to the
 * welcome wizard, which leads through the same topics step by step, and to the messages shown at
 * its end.
 */
import type { Texts } from './types.ts';

/**
 * The wizard keys contain the step number, so moving a step means renaming its keys. Step 1 has
 * just a headline and a subline; steps 2 to 8 add a call to action, and steps 3, 4 and 6 also a
 * description. The daily amount has a key each for singular and plural, so the caller must choose:
 * 1 needs `notification_per_day`, 3 needs `notifications_per_day`. `{$privacy_policy}` stands
 * inside a sentence, where the German 'in unserer' calls for a feminine noun such as
 * 'Datenschutzerklärung'. `{$show_welcome_wizard}` stands as a phrase of its own after the
 * question.
 */
export const pushTexts: Texts = {
  // Settings
  cvl_allow_notifications: ['Notify me', 'Benachrichtigen'],
  cvl_enabled_for: ['For', 'Für'],
  cvl_open_system_settings: ['Open system settings', 'Systemeinstellungen öffnen'],
  cvl_settings_push_notifications_area_fencing: ['Areas', 'Gebiete'],
  cvl_settings_push_notifications_asset_movement: ['Unexpected movement', 'Unerwartete Bewegung'],
  cvl_settings_push_notifications_assets: ['Assets', 'Assets'],
  cvl_settings_push_notifications_crash_detection: ['Possible accident', 'Möglicher Unfall'],
  cvl_settings_push_notifications_enable_general: [
    'Allow push notifications',
    'Push-Benachrichtigungen erlauben',
  ],
  cvl_settings_push_notifications_enable_general_desc: [
    'Hear about what matters in your fleet, even while the app is closed. How we handle your data is explained in our {$privacy_policy}.',
    'Erfahren Sie, was in Ihrer Flotte wichtig ist, auch wenn die App geschlossen ist. Wie wir mit Ihren Daten umgehen, steht in unserer {$privacy_policy}.',
  ],
  cvl_settings_push_notifications_enable_status_messages: ['Status messages', 'Statusnachrichten'],
  cvl_settings_push_notifications_enable_text_messages: ['Text messages', 'Textnachrichten'],
  cvl_settings_push_notifications_general: ['General', 'Allgemein'],
  cvl_settings_push_notifications_general_description: [
    'Be warned when a vehicle or its device may be in trouble.',
    'Lassen Sie sich warnen, wenn mit einem Fahrzeug oder seinem Gerät etwas nicht stimmt.',
  ],
  cvl_settings_push_notifications_messages: ['Messages', 'Nachrichten'],
  cvl_settings_push_notifications_missed_heartbeat: [
    'Device has stopped reporting',
    'Gerät meldet sich nicht mehr',
  ],
  cvl_settings_push_notifications_need_help: [
    'Not sure what you need? {$show_welcome_wizard}',
    'Nicht sicher, was Sie brauchen? {$show_welcome_wizard}',
  ],
  cvl_settings_push_notifications_need_help_link: ['Start the guide', 'Assistenten starten'],
  cvl_settings_push_notifications_not_available: [
    'Notifications are turned off',
    'Benachrichtigungen sind ausgeschaltet',
  ],
  cvl_settings_push_notifications_not_available_desc: [
    'Your device does not let this app send notifications. You can change this in the system settings.',
    'Ihr Gerät erlaubt dieser App keine Benachrichtigungen. Das können Sie in den Systemeinstellungen ändern.',
  ],
  cvl_settings_push_notifications_order_arrival: ['Arrival time', 'Ankunftszeit'],
  cvl_settings_push_notifications_order_status: ['Order status', 'Auftragsstatus'],
  cvl_settings_push_notifications_orders: ['Orders', 'Aufträge'],
  cvl_settings_push_notifications_power_disconnected: [
    'Device disconnected from power',
    'Gerät von der Stromversorgung getrennt',
  ],
  cvl_settings_push_notifications_rdt: ['Driving times', 'Lenkzeiten'],
  cvl_settings_push_notifications_rdt_infringement: ['Infringements', 'Verstöße'],
  cvl_settings_push_notifications_status_messages_description: [
    'Status reports that drivers send from their terminal',
    'Statusmeldungen, die Fahrer mit ihrem Terminal senden',
  ],
  cvl_settings_push_notifications_textual_messages_description: [
    'Messages that drivers write to you',
    'Nachrichten, die Fahrer Ihnen schreiben',
  ],
  cvl_settings_push_notifications_theft: ['Possible theft', 'Möglicher Diebstahl'],
  cvl_settings_push_notifications_title: ['Push notifications', 'Push-Benachrichtigungen'],
  cvl_settings_push_notifications_tpms: ['Tyre pressure', 'Reifendruck'],
  cvl_settings_push_notifications_tpms_event: ['Tyre problems', 'Reifenprobleme'],

  // Welcome wizard
  'cvl_welcome_wizard_2-5_step1_headline': ['Stay in the picture', 'Bleiben Sie im Bild'],
  'cvl_welcome_wizard_2-5_step1_subline': [
    'Choose what you want to be notified about. You can change it at any time in the settings.',
    'Wählen Sie, worüber Sie benachrichtigt werden möchten. In den Einstellungen können Sie das jederzeit ändern.',
  ],
  'cvl_welcome_wizard_2-5_step2_call_to_action': [
    'Notify me about messages',
    'Über Nachrichten benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step2_headline': ['Messages', 'Nachrichten'],
  'cvl_welcome_wizard_2-5_step2_subline': [
    'Read what your drivers write as soon as they send it.',
    'Lesen Sie sofort, was Ihre Fahrer Ihnen schreiben.',
  ],
  'cvl_welcome_wizard_2-5_step3_call_to_action': [
    'Notify me about areas',
    'Über Gebiete benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step3_description': [
    'You draw your areas in ROVANTA on the web.',
    'Ihre Gebiete zeichnen Sie in ROVANTA im Web.',
  ],
  'cvl_welcome_wizard_2-5_step3_headline': ['Areas', 'Gebiete'],
  'cvl_welcome_wizard_2-5_step3_subline': [
    'Know when a vehicle reaches or leaves one of your areas.',
    'Erfahren Sie, wenn ein Fahrzeug eines Ihrer Gebiete erreicht oder verlässt.',
  ],
  'cvl_welcome_wizard_2-5_step4_call_to_action': [
    'Notify me about orders',
    'Über Aufträge benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step4_description': [
    'Orders report their progress when they are sent to a driver terminal.',
    'Aufträge melden ihren Fortschritt, wenn sie an ein Fahrerterminal gesendet wurden.',
  ],
  'cvl_welcome_wizard_2-5_step4_headline': ['Orders', 'Aufträge'],
  'cvl_welcome_wizard_2-5_step4_subline': [
    'Follow how your orders progress and when your vehicles arrive.',
    'Verfolgen Sie, wie Ihre Aufträge vorankommen und wann Ihre Fahrzeuge eintreffen.',
  ],
  'cvl_welcome_wizard_2-5_step5_call_to_action': [
    'Notify me about driving times',
    'Über Lenkzeiten benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step5_headline': ['Driving times', 'Lenkzeiten'],
  'cvl_welcome_wizard_2-5_step5_subline': [
    'Find out at once when a driver breaks the rules on driving and rest times.',
    'Erfahren Sie sofort, wenn ein Fahrer gegen Lenk- und Ruhezeiten verstößt.',
  ],
  'cvl_welcome_wizard_2-5_step6_call_to_action': [
    'Notify me about assets',
    'Über Assets benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step6_description': [
    'This works for assets whose motion alert is on. You find it in their details.',
    'Das gilt für Assets mit eingeschaltetem Bewegungsalarm. Sie finden ihn in den Details des Assets.',
  ],
  'cvl_welcome_wizard_2-5_step6_headline': ['Assets', 'Assets'],
  'cvl_welcome_wizard_2-5_step6_subline': [
    'Notice when a trailer or a machine moves that should stand still.',
    'Merken Sie, wenn sich ein Anhänger oder eine Maschine bewegt, die stehen sollte.',
  ],
  'cvl_welcome_wizard_2-5_step7_call_to_action': [
    'Notify me about tyres',
    'Über Reifen benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step7_headline': ['Tyre pressure', 'Reifendruck'],
  'cvl_welcome_wizard_2-5_step7_subline': [
    'Deal with tyre problems before they stop a vehicle.',
    'Beheben Sie Reifenprobleme, bevor ein Fahrzeug liegen bleibt.',
  ],
  'cvl_welcome_wizard_2-5_step8_call_to_action': [
    'Notify me about dangers',
    'Bei Gefahr benachrichtigen',
  ],
  'cvl_welcome_wizard_2-5_step8_headline': [
    'Accident, theft, breakdown',
    'Unfall, Diebstahl, Ausfall',
  ],
  'cvl_welcome_wizard_2-5_step8_subline': [
    'React quickly when a vehicle or its device may be in trouble.',
    'Reagieren Sie schnell, wenn mit einem Fahrzeug oder seinem Gerät etwas nicht stimmt.',
  ],
  cvl_welcome_wizard_notification_per_day: [
    'About {$perDay} notification a day',
    'Etwa {$perDay} Benachrichtigung am Tag',
  ],
  cvl_welcome_wizard_notifications_per_day: [
    'About {$perDay} notifications a day',
    'Etwa {$perDay} Benachrichtigungen am Tag',
  ],
  cvl_welcome_wizard_toast: [
    'All set. You can change your notifications in the settings.',
    'Alles bereit. Ihre Benachrichtigungen können Sie in den Einstellungen ändern.',
  ],
  cvl_welcome_wizard_toast_no_topics_enabled: [
    'You will receive no notifications. You can turn them on in the settings.',
    'Sie erhalten keine Benachrichtigungen. In den Einstellungen können Sie sie einschalten.',
  ],
};
