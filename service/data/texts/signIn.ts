import type { Texts } from './types.ts';

/** The app also bundles these, because it needs them before sign-in. */
export const signInTexts: Texts = {
  cvl_account_name_contains_spaces: [
    'Your account name contains spaces, please make sure this is intended.',
    'Ihr Kontoname enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  ],
  'cvl_back-to-login': ['Back to login', 'Zurück zur Anmeldung'],
  cvl_cancel: ['Cancel', 'Abbrechen'],
  cvl_caps_lock_is_disabled: ['Caps lock is disabled', 'Die Feststelltaste ist ausgeschaltet'],
  cvl_continue_with_login: ['Login with ROVANTA', 'Mit ROVANTA anmelden'],
  cvl_credentials_do_not_contain_white_space: [
    "Your password and account name doesn't contain any unnecessary blank spaces",
    'Ihr Passwort und Ihr Kontoname enthalten keine unnötigen Leerzeichen',
  ],
  cvl_having_problems_logging_in: ['Having problems logging in?', 'Probleme bei der Anmeldung?'],
  cvl_here_on_our_website: ['here on our website', 'hier auf unserer Website'],
  cvl_login: ['Login', 'Anmelden'],
  'cvl_login-credentials-incorrect': [
    'These credentials do not seem to be correct. Please try again.',
    'Diese Zugangsdaten scheinen nicht zu stimmen. Bitte versuchen Sie es erneut.',
  ],
  'cvl_login-rovanta-account-name': ['ROVANTA account name', 'ROVANTA-Kontoname'],
  cvl_login_welcome: [
    'Welcome! Please login to your account.',
    'Willkommen! Bitte melden Sie sich bei Ihrem Konto an.',
  ],
  'cvl_no-internet-connection': ['No internet connection', 'Keine Internetverbindung'],
  cvl_not_sure_what_this_app_is_for: ['What is ROVANTA?', 'Was ist ROVANTA?'],
  cvl_orders_send: ['Send', 'Senden'],
  cvl_password_contains_spaces: [
    'Your password contains spaces, please make sure this is intended.',
    'Ihr Passwort enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  ],
  cvl_please_check_your_internet_connection: [
    'Please check your internet connection.',
    'Bitte prüfen Sie Ihre Internetverbindung.',
  ],
  cvl_please_ensure_that: ['Please ensure that:', 'Bitte stellen Sie Folgendes sicher:'],
  cvl_reset_password: ['Reset password', 'Passwort zurücksetzen'],
  cvl_reset_your_password: ['reset your password', 'Ihr Passwort zurücksetzen'],
  cvl_service_unavailable: [
    'The service cannot be reached at the moment. Please try again later.',
    'Der Dienst ist momentan nicht erreichbar. Bitte versuchen Sie es später erneut.',
  ],
  'cvl_terms-and-condition_btn-text': [
    'I have read and agree to these Terms & Conditions.',
    'Ich habe diese Allgemeinen Geschäftsbedingungen gelesen und stimme ihnen zu.',
  ],
  'cvl_terms-and-condition_text': [
    'In order to start using ROVANTA, please first agree to our {$terms_and_conditions}.',
    'Um ROVANTA zu nutzen, stimmen Sie bitte zuerst unseren {$terms_and_conditions} zu.',
  ],
  'cvl_terms-and-condition_text-link': ['Terms and Conditions', 'Allgemeinen Geschäftsbedingungen'],
  'cvl_terms-and-condition_title': ['Terms and Conditions', 'Allgemeine Geschäftsbedingungen'],
  cvl_try_again: ['Try again', 'Erneut versuchen'],
  cvl_user_name_contains_spaces: [
    'Your user name contains spaces, please make sure this is intended.',
    'Ihr Benutzername enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  ],
  cvl_username: ['Username', 'Benutzername'],
  cvl_what_this_app_is_for_1: [
    'This app is only relevant for subscribers of the ROVANTA fleet management solution. Please ensure your ROVANTA user rights are set up with the appropriate access in order to effectively manage your fleet operations while on the go.',
    'Diese App ist nur für Abonnenten der Flottenmanagementlösung ROVANTA bestimmt. Bitte stellen Sie sicher, dass Ihre ROVANTA-Benutzerrechte den nötigen Zugriff umfassen, damit Sie Ihre Flotte auch unterwegs effizient steuern können.',
  ],
  cvl_what_this_app_is_for_2: [
    'If you’re not currently a ROVANTA customer and want to learn more about this award-winning fleet management solution, please visit {$here_on_our_website}.',
    'Wenn Sie noch kein ROVANTA-Kunde sind und mehr über diese preisgekrönte Flottenmanagementlösung erfahren möchten, besuchen Sie bitte {$here_on_our_website}.',
  ],
  cvl_you_can_also_reset_your_password: [
    'You can also {$reset_your_password}.',
    'Sie können auch {$reset_your_password}.',
  ],
  rv_account_name: ['Account name', 'Kontoname'],
  rv_password: ['Password', 'Passwort'],
};
