/*
 * Holds the sign-in, connection, help and terms texts of thirteen locales as plain objects built
 * once, when the module loads. The `english` object sets the list of keys: `BuiltInTable` is
 * derived from it, and the other language objects are declared with that type.
 * `DEFAULT_TRANSLATIONS` then ties each locale to one table, with American English made from
 * `english` plus two replaced texts. `Translations` is the looser shape that `configureIntl`
 * accepts from its caller, where languages and keys may be absent. Some texts hold a `{$name}`
 * token, and the phrase written to fit there has its own key.
 */
import type { Locale } from './locales';

/** One language's translations by key. */
export type TranslationTable = Readonly<Record<string, string>>;
/**
 * `Partial` lets a caller supply just some languages, and a table may hold just some keys: `{
 * 'de-DE': { cvl_cancel: 'Abbrechen' } }` is a valid value. Code that reads it has to allow for an
 * absent locale and an absent key. The keys inside a table are plain strings here, so a misspelt
 * one still compiles, unlike in the built-in tables. `configureIntl` compares this value by
 * reference, so new texts must arrive in a new object; editing the old one in place is not seen as
 * a change, while a fresh object with equal contents is.
 */
export type Translations = Readonly<Partial<Record<Locale, TranslationTable>>>;

/**
 * Has no type annotation because `BuiltInTable` needs its exact keys; typed as `TranslationTable`,
 * it would widen `keyof typeof english` to `string`, and gaps in the other languages would
 * compile. A key added here makes those tables fail to compile until each has it, while 'en-US'
 * receives it through its spread. That spread comes before the two American texts, so 'Please
 * login' becomes 'Please log in'; in the reverse order the text from here would win. The compiler
 * checks keys but not the `{$…}` tokens inside texts, so a renamed token has to be changed in
 * every language.
 */
const english = {
  cvl_account_name_contains_spaces:
    'Your account name contains spaces, please make sure this is intended.',
  'cvl_back-to-login': 'Back to login',
  cvl_cancel: 'Cancel',
  cvl_caps_lock_is_disabled: 'Caps lock is disabled',
  cvl_continue_with_login: 'Login with ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    "Your password and account name doesn't contain any unnecessary blank spaces",
  cvl_having_problems_logging_in: 'Having problems logging in?',
  cvl_here_on_our_website: 'here on our website',
  cvl_login: 'Login',
  'cvl_login-credentials-incorrect':
    'These credentials do not seem to be correct. Please try again.',
  'cvl_login-rovanta-account-name': 'ROVANTA account name',
  cvl_login_welcome: 'Welcome! Please login to your account.',
  'cvl_no-internet-connection': 'No internet connection',
  cvl_not_sure_what_this_app_is_for: 'What is ROVANTA?',
  cvl_orders_send: 'Send',
  cvl_password_contains_spaces: 'Your password contains spaces, please make sure this is intended.',
  cvl_please_check_your_internet_connection: 'Please check your internet connection.',
  cvl_please_ensure_that: 'Please ensure that:',
  cvl_reset_password: 'Reset password',
  cvl_reset_your_password: 'reset your password',
  cvl_service_unavailable: 'The service cannot be reached at the moment. Please try again later.',
  'cvl_terms-and-condition_btn-text': 'I have read and agree to these Terms & Conditions.',
  'cvl_terms-and-condition_text':
    'In order to start using ROVANTA, please first agree to our {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'Terms and Conditions',
  'cvl_terms-and-condition_title': 'Terms and Conditions',
  cvl_logout: 'Log out',
  cvl_try_again: 'Try again',
  cvl_user_name_contains_spaces:
    'Your user name contains spaces, please make sure this is intended.',
  cvl_username: 'Username',
  cvl_what_this_app_is_for_1:
    'This app is only relevant for subscribers of the ROVANTA fleet management solution. Please ensure your ROVANTA user rights are set up with the appropriate access in order to effectively manage your fleet operations while on the go.',
  cvl_what_this_app_is_for_2:
    'If you’re not currently a ROVANTA customer and want to learn more about this award-winning fleet management solution, please visit {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'You can also {$reset_your_password}.',
  rv_account_name: 'Account name',
  rv_password: 'Password',
};

/** Makes the compiler check that every language has the same keys. */
type BuiltInTable = Readonly<Record<keyof typeof english, string>>;

/**
 * The annotation checks both directions: leaving out a key is an error, and so is a key that
 * `english` lacks, since this is an object literal. Phrases that go into other sentences are
 * written in lower case and in the form the sentence needs. 'obnovit své heslo' is an infinitive
 * that completes 'Můžete také …', while the separate label 'Obnovit heslo' starts with a capital.
 * Likewise 'obchodní podmínky' follows 'naše' inside the terms sentence, and the title repeats it
 * as 'Obchodní podmínky'. 'Četl(a)' covers a male and a female reader, because the Czech past
 * tense shows gender.
 */
const czech: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Název vašeho účtu obsahuje mezery, ujistěte se prosím, že je to záměr.',
  'cvl_back-to-login': 'Zpět na přihlášení',
  cvl_cancel: 'Zrušit',
  cvl_caps_lock_is_disabled: 'Je vypnutá klávesa Caps Lock',
  cvl_continue_with_login: 'Přihlásit se přes ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'Vaše heslo ani název účtu neobsahují zbytečné mezery',
  cvl_having_problems_logging_in: 'Máte potíže s přihlášením?',
  cvl_here_on_our_website: 'zde na našem webu',
  cvl_login: 'Přihlásit se',
  'cvl_login-credentials-incorrect':
    'Tyto přihlašovací údaje zřejmě nejsou správné. Zkuste to prosím znovu.',
  'cvl_login-rovanta-account-name': 'Název účtu ROVANTA',
  cvl_login_welcome: 'Vítejte! Přihlaste se prosím ke svému účtu.',
  'cvl_no-internet-connection': 'Žádné připojení k internetu',
  cvl_not_sure_what_this_app_is_for: 'Co je ROVANTA?',
  cvl_orders_send: 'Odeslat',
  cvl_password_contains_spaces: 'Vaše heslo obsahuje mezery, ujistěte se prosím, že je to záměr.',
  cvl_please_check_your_internet_connection: 'Zkontrolujte prosím připojení k internetu.',
  cvl_please_ensure_that: 'Ujistěte se prosím, že:',
  cvl_reset_password: 'Obnovit heslo',
  cvl_reset_your_password: 'obnovit své heslo',
  cvl_service_unavailable: 'Služba je momentálně nedostupná. Zkuste to prosím později.',
  'cvl_terms-and-condition_btn-text': 'Četl(a) jsem tyto obchodní podmínky a souhlasím s nimi.',
  'cvl_terms-and-condition_text':
    'Než začnete ROVANTA používat, odsouhlaste prosím naše {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'obchodní podmínky',
  'cvl_terms-and-condition_title': 'Obchodní podmínky',
  cvl_logout: 'Odhlásit se',
  cvl_try_again: 'Zkusit znovu',
  cvl_user_name_contains_spaces:
    'Vaše uživatelské jméno obsahuje mezery, ujistěte se prosím, že je to záměr.',
  cvl_username: 'Uživatelské jméno',
  cvl_what_this_app_is_for_1:
    'Tato aplikace je určena pouze předplatitelům řešení ROVANTA pro správu vozového parku. Ujistěte se prosím, že vaše uživatelská práva v systému ROVANTA zahrnují potřebný přístup, abyste mohli svůj vozový park efektivně řídit i na cestách.',
  cvl_what_this_app_is_for_2:
    'Pokud ještě nejste zákazníkem ROVANTA a chcete se o tomto oceňovaném řešení pro správu vozového parku dozvědět více, navštivte {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Můžete také {$reset_your_password}.',
  rv_account_name: 'Název účtu',
  rv_password: 'Heslo',
};

/**
 * 'ikke indeholder' in `cvl_credentials_do_not_contain_white_space` has the word order of a Danish
 * subordinate clause, because the text reads on from 'Kontrollér, at:' in
 * `cvl_please_ensure_that`. As a sentence on its own it would need 'indeholder ikke', so changing
 * either text means checking the other. The two reset texts differ for a like reason: 'Nulstil
 * adgangskode' is an imperative that stands alone, while 'nulstille din adgangskode' is the
 * infinitive needed after 'Du kan også'. With its token filled, that sentence reads 'Du kan også
 * nulstille din adgangskode.', and the full stop comes from the outer text, so the inner phrase
 * has none.
 */
const danish: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Dit kontonavn indeholder mellemrum. Kontrollér, at det er tilsigtet.',
  'cvl_back-to-login': 'Tilbage til login',
  cvl_cancel: 'Annuller',
  cvl_caps_lock_is_disabled: 'Caps Lock er slået fra',
  cvl_continue_with_login: 'Log ind med ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'Din adgangskode og dit kontonavn ikke indeholder unødvendige mellemrum',
  cvl_having_problems_logging_in: 'Har du problemer med at logge ind?',
  cvl_here_on_our_website: 'her på vores websted',
  cvl_login: 'Log ind',
  'cvl_login-credentials-incorrect':
    'Disse loginoplysninger ser ikke ud til at være korrekte. Prøv igen.',
  'cvl_login-rovanta-account-name': 'ROVANTA-kontonavn',
  cvl_login_welcome: 'Velkommen! Log ind på din konto.',
  'cvl_no-internet-connection': 'Ingen internetforbindelse',
  cvl_not_sure_what_this_app_is_for: 'Hvad er ROVANTA?',
  cvl_orders_send: 'Send',
  cvl_password_contains_spaces:
    'Din adgangskode indeholder mellemrum. Kontrollér, at det er tilsigtet.',
  cvl_please_check_your_internet_connection: 'Kontrollér din internetforbindelse.',
  cvl_please_ensure_that: 'Kontrollér, at:',
  cvl_reset_password: 'Nulstil adgangskode',
  cvl_reset_your_password: 'nulstille din adgangskode',
  cvl_service_unavailable: 'Tjenesten kan ikke nås i øjeblikket. Prøv igen senere.',
  'cvl_terms-and-condition_btn-text': 'Jeg har læst og accepterer disse vilkår og betingelser.',
  'cvl_terms-and-condition_text':
    'Før du kan bruge ROVANTA, skal du acceptere vores {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'vilkår og betingelser',
  'cvl_terms-and-condition_title': 'Vilkår og betingelser',
  cvl_logout: 'Log ud',
  cvl_try_again: 'Prøv igen',
  cvl_user_name_contains_spaces:
    'Dit brugernavn indeholder mellemrum. Kontrollér, at det er tilsigtet.',
  cvl_username: 'Brugernavn',
  cvl_what_this_app_is_for_1:
    'Denne app er kun relevant for abonnenter på flådestyringsløsningen ROVANTA. Kontrollér, at dine brugerrettigheder i ROVANTA giver den nødvendige adgang, så du kan styre din flåde effektivt, når du er på farten.',
  cvl_what_this_app_is_for_2:
    'Hvis du endnu ikke er kunde hos ROVANTA og vil vide mere om denne prisbelønnede flådestyringsløsning, kan du besøge {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Du kan også {$reset_your_password}.',
  rv_account_name: 'Kontonavn',
  rv_password: 'Adgangskode',
};

/**
 * The link phrase and the title can't share one text here. In `cvl_terms-and-condition_text` the
 * verb 'zustimmen' takes the dative, so the phrase is 'Allgemeinen Geschäftsbedingungen' with an
 * n, while the title has the nominative 'Allgemeine Geschäftsbedingungen'. That verb also splits,
 * which leaves 'zu' after the token: '… unseren Allgemeinen Geschäftsbedingungen zu.' The token is
 * therefore not at the end of the sentence, as it is in English, and appending the link to the
 * text would garble it. 'Bitte stellen Sie Folgendes sicher:' is complete in itself, so the
 * conditions are full sentences such as 'Die Feststelltaste ist ausgeschaltet'.
 */
const german: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Ihr Kontoname enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  'cvl_back-to-login': 'Zurück zur Anmeldung',
  cvl_cancel: 'Abbrechen',
  cvl_caps_lock_is_disabled: 'Die Feststelltaste ist ausgeschaltet',
  cvl_continue_with_login: 'Mit ROVANTA anmelden',
  cvl_credentials_do_not_contain_white_space:
    'Ihr Passwort und Ihr Kontoname enthalten keine unnötigen Leerzeichen',
  cvl_having_problems_logging_in: 'Probleme bei der Anmeldung?',
  cvl_here_on_our_website: 'hier auf unserer Website',
  cvl_login: 'Anmelden',
  'cvl_login-credentials-incorrect':
    'Diese Zugangsdaten scheinen nicht zu stimmen. Bitte versuchen Sie es erneut.',
  'cvl_login-rovanta-account-name': 'ROVANTA-Kontoname',
  cvl_login_welcome: 'Willkommen! Bitte melden Sie sich bei Ihrem Konto an.',
  'cvl_no-internet-connection': 'Keine Internetverbindung',
  cvl_not_sure_what_this_app_is_for: 'Was ist ROVANTA?',
  cvl_orders_send: 'Senden',
  cvl_password_contains_spaces:
    'Ihr Passwort enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  cvl_please_check_your_internet_connection: 'Bitte prüfen Sie Ihre Internetverbindung.',
  cvl_please_ensure_that: 'Bitte stellen Sie Folgendes sicher:',
  cvl_reset_password: 'Passwort zurücksetzen',
  cvl_reset_your_password: 'Ihr Passwort zurücksetzen',
  cvl_service_unavailable:
    'Der Dienst ist momentan nicht erreichbar. Bitte versuchen Sie es später erneut.',
  'cvl_terms-and-condition_btn-text':
    'Ich habe diese Allgemeinen Geschäftsbedingungen gelesen und stimme ihnen zu.',
  'cvl_terms-and-condition_text':
    'Um ROVANTA zu nutzen, stimmen Sie bitte zuerst unseren {$terms_and_conditions} zu.',
  'cvl_terms-and-condition_text-link': 'Allgemeinen Geschäftsbedingungen',
  'cvl_terms-and-condition_title': 'Allgemeine Geschäftsbedingungen',
  cvl_logout: 'Abmelden',
  cvl_try_again: 'Erneut versuchen',
  cvl_user_name_contains_spaces:
    'Ihr Benutzername enthält Leerzeichen. Bitte prüfen Sie, ob das beabsichtigt ist.',
  cvl_username: 'Benutzername',
  cvl_what_this_app_is_for_1:
    'Diese App ist nur für Abonnenten der Flottenmanagementlösung ROVANTA bestimmt. Bitte stellen Sie sicher, dass Ihre ROVANTA-Benutzerrechte den nötigen Zugriff umfassen, damit Sie Ihre Flotte auch unterwegs effizient steuern können.',
  cvl_what_this_app_is_for_2:
    'Wenn Sie noch kein ROVANTA-Kunde sind und mehr über diese preisgekrönte Flottenmanagementlösung erfahren möchten, besuchen Sie bitte {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Sie können auch {$reset_your_password}.',
  rv_account_name: 'Kontoname',
  rv_password: 'Passwort',
};

/**
 * 'nuestros' in the terms sentence is masculine plural to agree with 'términos y condiciones', so
 * a link phrase of another gender or number needs a change in both texts. 'restablecer su
 * contraseña' is an infinitive that follows 'También puede', giving 'También puede restablecer su
 * contraseña.'; the label 'Restablecer contraseña' uses the same verb but stands alone. The
 * opening marks in '¿Qué es …?' and '¡Bienvenido!' belong to Spanish spelling and are part of the
 * strings. The texts address the user as 'usted', which shows in forms such as 'Inicie' and
 * 'Compruebe'; new entries need the same form to match.
 */
const spanish: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'El nombre de su cuenta contiene espacios; compruebe que sea correcto.',
  'cvl_back-to-login': 'Volver al inicio de sesión',
  cvl_cancel: 'Cancelar',
  cvl_caps_lock_is_disabled: 'El bloqueo de mayúsculas está desactivado',
  cvl_continue_with_login: 'Iniciar sesión con ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'La contraseña y el nombre de la cuenta no contienen espacios innecesarios',
  cvl_having_problems_logging_in: '¿Tiene problemas para iniciar sesión?',
  cvl_here_on_our_website: 'aquí, en nuestro sitio web',
  cvl_login: 'Iniciar sesión',
  'cvl_login-credentials-incorrect': 'Estas credenciales no parecen correctas. Inténtelo de nuevo.',
  'cvl_login-rovanta-account-name': 'Nombre de cuenta de ROVANTA',
  cvl_login_welcome: '¡Bienvenido! Inicie sesión en su cuenta.',
  'cvl_no-internet-connection': 'Sin conexión a Internet',
  cvl_not_sure_what_this_app_is_for: '¿Qué es ROVANTA?',
  cvl_orders_send: 'Enviar',
  cvl_password_contains_spaces: 'Su contraseña contiene espacios; compruebe que sea correcto.',
  cvl_please_check_your_internet_connection: 'Compruebe su conexión a Internet.',
  cvl_please_ensure_that: 'Asegúrese de que:',
  cvl_reset_password: 'Restablecer contraseña',
  cvl_reset_your_password: 'restablecer su contraseña',
  cvl_service_unavailable:
    'No se puede acceder al servicio en este momento. Inténtelo de nuevo más tarde.',
  'cvl_terms-and-condition_btn-text': 'He leído y acepto estos términos y condiciones.',
  'cvl_terms-and-condition_text':
    'Para empezar a usar ROVANTA, acepte primero nuestros {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'términos y condiciones',
  'cvl_terms-and-condition_title': 'Términos y condiciones',
  cvl_logout: 'Cerrar sesión',
  cvl_try_again: 'Intentar de nuevo',
  cvl_user_name_contains_spaces:
    'Su nombre de usuario contiene espacios; compruebe que sea correcto.',
  cvl_username: 'Nombre de usuario',
  cvl_what_this_app_is_for_1:
    'Esta aplicación está destinada únicamente a los suscriptores de la solución de gestión de flotas ROVANTA. Asegúrese de que sus derechos de usuario de ROVANTA incluyan el acceso adecuado para gestionar su flota con eficacia mientras se desplaza.',
  cvl_what_this_app_is_for_2:
    'Si todavía no es cliente de ROVANTA y desea obtener más información sobre esta galardonada solución de gestión de flotas, visite {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'También puede {$reset_your_password}.',
  rv_account_name: 'Nombre de cuenta',
  rv_password: 'Contraseña',
};

/**
 * The apostrophes are typographic ones, as in 'd’utilisateur', so they don't end the single-quoted
 * strings; a straight apostrophe typed in their place would have to be escaped. French puts a
 * space before a question mark, exclamation mark and colon, as in 'Bienvenue !', and those spaces
 * belong to the text. 'Veuillez vérifier les points suivants :' is a closed heading, so the
 * conditions can be full sentences and need no 'que' to join them. In the terms sentence the link
 * phrase has no article of its own, because 'nos' takes that place: 'nos conditions générales'.
 */
const french: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Le nom de votre compte contient des espaces, veuillez vérifier que cela est voulu.',
  'cvl_back-to-login': 'Retour à la connexion',
  cvl_cancel: 'Annuler',
  cvl_caps_lock_is_disabled: 'Le verrouillage des majuscules est désactivé',
  cvl_continue_with_login: 'Se connecter avec ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'Votre mot de passe et le nom de votre compte ne contiennent pas d’espaces superflus',
  cvl_having_problems_logging_in: 'Des difficultés pour vous connecter ?',
  cvl_here_on_our_website: 'ici, sur notre site web',
  cvl_login: 'Se connecter',
  'cvl_login-credentials-incorrect':
    'Ces identifiants ne semblent pas corrects. Veuillez réessayer.',
  'cvl_login-rovanta-account-name': 'Nom de compte ROVANTA',
  cvl_login_welcome: 'Bienvenue ! Veuillez vous connecter à votre compte.',
  'cvl_no-internet-connection': 'Pas de connexion Internet',
  cvl_not_sure_what_this_app_is_for: 'Qu’est-ce que ROVANTA ?',
  cvl_orders_send: 'Envoyer',
  cvl_password_contains_spaces:
    'Votre mot de passe contient des espaces, veuillez vérifier que cela est voulu.',
  cvl_please_check_your_internet_connection: 'Veuillez vérifier votre connexion Internet.',
  cvl_please_ensure_that: 'Veuillez vérifier les points suivants :',
  cvl_reset_password: 'Réinitialiser le mot de passe',
  cvl_reset_your_password: 'réinitialiser votre mot de passe',
  cvl_service_unavailable:
    'Le service est inaccessible pour le moment. Veuillez réessayer plus tard.',
  'cvl_terms-and-condition_btn-text': 'J’ai lu et j’accepte ces conditions générales.',
  'cvl_terms-and-condition_text':
    'Pour commencer à utiliser ROVANTA, veuillez d’abord accepter nos {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'conditions générales',
  'cvl_terms-and-condition_title': 'Conditions générales',
  cvl_logout: 'Se déconnecter',
  cvl_try_again: 'Réessayer',
  cvl_user_name_contains_spaces:
    'Votre nom d’utilisateur contient des espaces, veuillez vérifier que cela est voulu.',
  cvl_username: 'Nom d’utilisateur',
  cvl_what_this_app_is_for_1:
    'Cette application s’adresse uniquement aux abonnés de la solution de gestion de flotte ROVANTA. Veuillez vérifier que vos droits d’utilisateur ROVANTA comprennent les accès nécessaires pour gérer efficacement votre flotte lors de vos déplacements.',
  cvl_what_this_app_is_for_2:
    'Si vous n’êtes pas encore client de ROVANTA et souhaitez en savoir plus sur cette solution de gestion de flotte primée, rendez-vous sur {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Vous pouvez également {$reset_your_password}.',
  rv_account_name: 'Nom du compte',
  rv_password: 'Mot de passe',
};

/**
 * Hungarian marks the object with a suffix, and the terms sentence avoids inflecting the inserted
 * phrase by putting it after a colon: '… fogadja el a következőt: Szerződési feltételek.' So the
 * link phrase keeps its base form and capital and equals the title, while
 * `cvl_terms-and-condition_btn-text` builds the object into its own sentence as 'feltételeket'.
 * 'visszaállíthatja a jelszavát' is a finite verb with its object, not an infinitive: the '-hat-'
 * in it already says 'can', so the outer text is just 'Emellett {$reset_your_password}.' Replacing
 * it with an infinitive would leave that sentence without its 'you can'.
 */
const hungarian: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'A fióknév szóközt tartalmaz. Kérjük, ellenőrizze, hogy ez szándékos-e.',
  'cvl_back-to-login': 'Vissza a bejelentkezéshez',
  cvl_cancel: 'Mégse',
  cvl_caps_lock_is_disabled: 'A Caps Lock ki van kapcsolva',
  cvl_continue_with_login: 'Bejelentkezés ROVANTA-fiókkal',
  cvl_credentials_do_not_contain_white_space:
    'A jelszó és a fióknév nem tartalmaz felesleges szóközt',
  cvl_having_problems_logging_in: 'Nem sikerül bejelentkezni?',
  cvl_here_on_our_website: 'itt, a webhelyünkön',
  cvl_login: 'Bejelentkezés',
  'cvl_login-credentials-incorrect':
    'Ezek a bejelentkezési adatok nem tűnnek helyesnek. Kérjük, próbálja újra.',
  'cvl_login-rovanta-account-name': 'ROVANTA-fióknév',
  cvl_login_welcome: 'Üdvözöljük! Kérjük, jelentkezzen be a fiókjába.',
  'cvl_no-internet-connection': 'Nincs internetkapcsolat',
  cvl_not_sure_what_this_app_is_for: 'Mi az a ROVANTA?',
  cvl_orders_send: 'Küldés',
  cvl_password_contains_spaces:
    'A jelszó szóközt tartalmaz. Kérjük, ellenőrizze, hogy ez szándékos-e.',
  cvl_please_check_your_internet_connection: 'Kérjük, ellenőrizze az internetkapcsolatot.',
  cvl_please_ensure_that: 'Kérjük, ellenőrizze a következőket:',
  cvl_reset_password: 'Jelszó visszaállítása',
  cvl_reset_your_password: 'visszaállíthatja a jelszavát',
  cvl_service_unavailable: 'A szolgáltatás jelenleg nem érhető el. Kérjük, próbálja újra később.',
  'cvl_terms-and-condition_btn-text': 'Elolvastam és elfogadom ezeket a szerződési feltételeket.',
  'cvl_terms-and-condition_text':
    'A ROVANTA használatának megkezdéséhez először fogadja el a következőt: {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'Szerződési feltételek',
  'cvl_terms-and-condition_title': 'Szerződési feltételek',
  cvl_logout: 'Kijelentkezés',
  cvl_try_again: 'Újra',
  cvl_user_name_contains_spaces:
    'A felhasználónév szóközt tartalmaz. Kérjük, ellenőrizze, hogy ez szándékos-e.',
  cvl_username: 'Felhasználónév',
  cvl_what_this_app_is_for_1:
    'Ez az alkalmazás kizárólag a ROVANTA flottakezelési megoldás előfizetőinek szól. Kérjük, ellenőrizze, hogy ROVANTA felhasználói jogosultságai biztosítják-e a szükséges hozzáférést, hogy útközben is hatékonyan kezelhesse flottáját.',
  cvl_what_this_app_is_for_2:
    'Ha még nem ROVANTA-ügyfél, és többet szeretne megtudni erről a díjnyertes flottakezelési megoldásról, látogasson el ide: {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Emellett {$reset_your_password}.',
  rv_account_name: 'Fióknév',
  rv_password: 'Jelszó',
};

/**
 * 'sia' and 'non contengano' are subjunctives, which 'Verificare che:' in `cvl_please_ensure_that`
 * calls for. The two conditions are thus clauses that depend on that heading: together they read
 * 'Verificare che: Il blocco delle maiuscole sia disattivato'. As statements on their own they
 * would need 'è' and 'non contengono'. 'reimpostare la password' is the infinitive that completes
 * 'È anche possibile …', while the label 'Reimposta password' is an imperative. 'Password' is the
 * usual Italian word, so its match with the English text is not a gap. The terms phrase follows 'i
 * nostri', which already holds the article.
 */
const italian: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Il nome dell’account contiene spazi: verificare che sia intenzionale.',
  'cvl_back-to-login': 'Torna all’accesso',
  cvl_cancel: 'Annulla',
  cvl_caps_lock_is_disabled: 'Il blocco delle maiuscole sia disattivato',
  cvl_continue_with_login: 'Accedi con ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'La password e il nome dell’account non contengano spazi superflui',
  cvl_having_problems_logging_in: 'Problemi di accesso?',
  cvl_here_on_our_website: 'qui sul nostro sito web',
  cvl_login: 'Accedi',
  'cvl_login-credentials-incorrect': 'Queste credenziali non sembrano corrette. Riprovare.',
  'cvl_login-rovanta-account-name': 'Nome account ROVANTA',
  cvl_login_welcome: 'Benvenuto! Accedi al tuo account.',
  'cvl_no-internet-connection': 'Nessuna connessione a Internet',
  cvl_not_sure_what_this_app_is_for: 'Che cos’è ROVANTA?',
  cvl_orders_send: 'Invia',
  cvl_password_contains_spaces: 'La password contiene spazi: verificare che sia intenzionale.',
  cvl_please_check_your_internet_connection: 'Verificare la connessione a Internet.',
  cvl_please_ensure_that: 'Verificare che:',
  cvl_reset_password: 'Reimposta password',
  cvl_reset_your_password: 'reimpostare la password',
  cvl_service_unavailable: 'Il servizio non è al momento raggiungibile. Riprovare più tardi.',
  'cvl_terms-and-condition_btn-text': 'Ho letto e accetto questi termini e condizioni.',
  'cvl_terms-and-condition_text':
    'Per iniziare a usare ROVANTA, accettare prima i nostri {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'termini e condizioni',
  'cvl_terms-and-condition_title': 'Termini e condizioni',
  cvl_logout: 'Esci',
  cvl_try_again: 'Riprova',
  cvl_user_name_contains_spaces: 'Il nome utente contiene spazi: verificare che sia intenzionale.',
  cvl_username: 'Nome utente',
  cvl_what_this_app_is_for_1:
    'Questa app è destinata esclusivamente agli abbonati alla soluzione di gestione della flotta ROVANTA. Verificare che i propri diritti utente ROVANTA prevedano l’accesso necessario per gestire la flotta in modo efficiente anche in viaggio.',
  cvl_what_this_app_is_for_2:
    'Se non si è ancora clienti ROVANTA e si desiderano maggiori informazioni su questa pluripremiata soluzione di gestione della flotta, visitare {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'È anche possibile {$reset_your_password}.',
  rv_account_name: 'Nome account',
  rv_password: 'Password',
};

/**
 * The terms token stands in the middle here: 'Ga eerst akkoord met onze algemene voorwaarden om …
 * te kunnen gebruiken.' Words follow the phrase, so it stays in lower case and has no closing
 * punctuation. 'uw wachtwoord opnieuw instellen' puts the object before the infinitive, the order
 * Dutch needs after 'U kunt ook'. The label 'Wachtwoord opnieuw instellen' leaves out 'uw'.
 * `cvl_what_this_app_is_for_2` is a question followed by a request, where English has one 'if'
 * sentence; the website token sits in the request, after 'Ga dan naar'. Compounds that start with
 * the product name take a hyphen.
 */
const dutch: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Uw accountnaam bevat spaties. Controleer of dit de bedoeling is.',
  'cvl_back-to-login': 'Terug naar aanmelden',
  cvl_cancel: 'Annuleren',
  cvl_caps_lock_is_disabled: 'Caps Lock is uitgeschakeld',
  cvl_continue_with_login: 'Aanmelden met ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'Uw wachtwoord en accountnaam geen onnodige spaties bevatten',
  cvl_having_problems_logging_in: 'Problemen met aanmelden?',
  cvl_here_on_our_website: 'hier op onze website',
  cvl_login: 'Aanmelden',
  'cvl_login-credentials-incorrect':
    'Deze aanmeldgegevens lijken niet te kloppen. Probeer het opnieuw.',
  'cvl_login-rovanta-account-name': 'ROVANTA-accountnaam',
  cvl_login_welcome: 'Welkom! Meld u aan bij uw account.',
  'cvl_no-internet-connection': 'Geen internetverbinding',
  cvl_not_sure_what_this_app_is_for: 'Wat is ROVANTA?',
  cvl_orders_send: 'Verzenden',
  cvl_password_contains_spaces: 'Uw wachtwoord bevat spaties. Controleer of dit de bedoeling is.',
  cvl_please_check_your_internet_connection: 'Controleer uw internetverbinding.',
  cvl_please_ensure_that: 'Controleer het volgende:',
  cvl_reset_password: 'Wachtwoord opnieuw instellen',
  cvl_reset_your_password: 'uw wachtwoord opnieuw instellen',
  cvl_service_unavailable: 'De service is momenteel niet bereikbaar. Probeer het later opnieuw.',
  'cvl_terms-and-condition_btn-text':
    'Ik heb deze algemene voorwaarden gelezen en ga ermee akkoord.',
  'cvl_terms-and-condition_text':
    'Ga eerst akkoord met onze {$terms_and_conditions} om ROVANTA te kunnen gebruiken.',
  'cvl_terms-and-condition_text-link': 'algemene voorwaarden',
  'cvl_terms-and-condition_title': 'Algemene voorwaarden',
  cvl_logout: 'Uitloggen',
  cvl_try_again: 'Opnieuw proberen',
  cvl_user_name_contains_spaces:
    'Uw gebruikersnaam bevat spaties. Controleer of dit de bedoeling is.',
  cvl_username: 'Gebruikersnaam',
  cvl_what_this_app_is_for_1:
    'Deze app is alleen bedoeld voor abonnees van de fleetmanagementoplossing ROVANTA. Controleer of uw ROVANTA-gebruikersrechten de juiste toegang geven om uw wagenpark ook onderweg efficiënt te beheren.',
  cvl_what_this_app_is_for_2:
    'Bent u nog geen klant van ROVANTA en wilt u meer weten over deze bekroonde fleetmanagementoplossing? Ga dan naar {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'U kunt ook {$reset_your_password}.',
  rv_account_name: 'Accountnaam',
  rv_password: 'Wachtwoord',
};

/**
 * 'regulamin' is singular, unlike 'terms and conditions' in English, so the words around it are
 * singular too: 'nasz' before the token and 'niniejszy' in `cvl_terms-and-condition_btn-text`. Its
 * object form is the same as its base form, which lets the phrase fit 'zaakceptuj najpierw nasz
 * regulamin' unchanged and differ from the title by its first letter alone. A plural phrase would
 * need 'nasze' in the outer sentence. 'Przeczytałem(-am)' gives the masculine and feminine ending,
 * since the user speaks in the first person past. After 'Możesz też' comes the infinitive
 * 'zresetować hasło'; the label 'Zresetuj hasło' is the imperative.
 */
const polish: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Nazwa konta zawiera spacje. Upewnij się, że jest to zamierzone.',
  'cvl_back-to-login': 'Wróć do logowania',
  cvl_cancel: 'Anuluj',
  cvl_caps_lock_is_disabled: 'Klawisz Caps Lock jest wyłączony',
  cvl_continue_with_login: 'Zaloguj się przez ROVANTA',
  cvl_credentials_do_not_contain_white_space: 'Hasło i nazwa konta nie zawierają zbędnych spacji',
  cvl_having_problems_logging_in: 'Masz problemy z logowaniem?',
  cvl_here_on_our_website: 'tutaj, na naszej stronie internetowej',
  cvl_login: 'Zaloguj się',
  'cvl_login-credentials-incorrect':
    'Te dane logowania wydają się nieprawidłowe. Spróbuj ponownie.',
  'cvl_login-rovanta-account-name': 'Nazwa konta ROVANTA',
  cvl_login_welcome: 'Witamy! Zaloguj się na swoje konto.',
  'cvl_no-internet-connection': 'Brak połączenia z internetem',
  cvl_not_sure_what_this_app_is_for: 'Czym jest ROVANTA?',
  cvl_orders_send: 'Wyślij',
  cvl_password_contains_spaces: 'Hasło zawiera spacje. Upewnij się, że jest to zamierzone.',
  cvl_please_check_your_internet_connection: 'Sprawdź połączenie z internetem.',
  cvl_please_ensure_that: 'Upewnij się, że:',
  cvl_reset_password: 'Zresetuj hasło',
  cvl_reset_your_password: 'zresetować hasło',
  cvl_service_unavailable: 'Usługa jest obecnie niedostępna. Spróbuj ponownie później.',
  'cvl_terms-and-condition_btn-text': 'Przeczytałem(-am) i akceptuję niniejszy regulamin.',
  'cvl_terms-and-condition_text':
    'Aby rozpocząć korzystanie z ROVANTA, zaakceptuj najpierw nasz {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'regulamin',
  'cvl_terms-and-condition_title': 'Regulamin',
  cvl_logout: 'Wyloguj się',
  cvl_try_again: 'Spróbuj ponownie',
  cvl_user_name_contains_spaces:
    'Nazwa użytkownika zawiera spacje. Upewnij się, że jest to zamierzone.',
  cvl_username: 'Nazwa użytkownika',
  cvl_what_this_app_is_for_1:
    'Ta aplikacja jest przeznaczona wyłącznie dla subskrybentów rozwiązania ROVANTA do zarządzania flotą. Upewnij się, że Twoje uprawnienia użytkownika ROVANTA zapewniają odpowiedni dostęp, aby skutecznie zarządzać flotą także w podróży.',
  cvl_what_this_app_is_for_2:
    'Jeśli nie jesteś jeszcze klientem ROVANTA i chcesz dowiedzieć się więcej o tym wielokrotnie nagradzanym rozwiązaniu do zarządzania flotą, odwiedź {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Możesz też {$reset_your_password}.',
  rv_account_name: 'Nazwa konta',
  rv_password: 'Hasło',
};

/**
 * This is European Portuguese, as its 'pt-PT' entry in `DEFAULT_TRANSLATIONS` requires:
 * 'palavra-passe', 'utilizador' and 'iniciar sessão' are the words used in Portugal, where
 * Brazilian texts would have 'senha' and 'usuário'. Text copied from a Brazilian source would
 * therefore not match the rest. Where the product name has an article it is feminine, as in 'O que
 * é a …?' and 'utilizar a …'. The link phrase follows 'os nossos', which already holds the article
 * and agrees with 'termos'. 'repor a sua palavra-passe' is an infinitive, so the filled sentence
 * reads 'Também pode repor a sua palavra-passe.'
 */
const portuguese: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'O nome da sua conta contém espaços; verifique se é intencional.',
  'cvl_back-to-login': 'Voltar ao início de sessão',
  cvl_cancel: 'Cancelar',
  cvl_caps_lock_is_disabled: 'A tecla Caps Lock está desativada',
  cvl_continue_with_login: 'Iniciar sessão com ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'A palavra-passe e o nome da conta não contêm espaços desnecessários',
  cvl_having_problems_logging_in: 'Problemas ao iniciar sessão?',
  cvl_here_on_our_website: 'aqui, no nosso website',
  cvl_login: 'Iniciar sessão',
  'cvl_login-credentials-incorrect':
    'Estas credenciais não parecem estar corretas. Tente novamente.',
  'cvl_login-rovanta-account-name': 'Nome da conta ROVANTA',
  cvl_login_welcome: 'Bem-vindo! Inicie sessão na sua conta.',
  'cvl_no-internet-connection': 'Sem ligação à Internet',
  cvl_not_sure_what_this_app_is_for: 'O que é a ROVANTA?',
  cvl_orders_send: 'Enviar',
  cvl_password_contains_spaces: 'A sua palavra-passe contém espaços; verifique se é intencional.',
  cvl_please_check_your_internet_connection: 'Verifique a sua ligação à Internet.',
  cvl_please_ensure_that: 'Certifique-se de que:',
  cvl_reset_password: 'Repor palavra-passe',
  cvl_reset_your_password: 'repor a sua palavra-passe',
  cvl_service_unavailable:
    'De momento, não é possível aceder ao serviço. Tente novamente mais tarde.',
  'cvl_terms-and-condition_btn-text': 'Li e aceito estes termos e condições.',
  'cvl_terms-and-condition_text':
    'Para começar a utilizar a ROVANTA, aceite primeiro os nossos {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'termos e condições',
  'cvl_terms-and-condition_title': 'Termos e condições',
  cvl_logout: 'Terminar sessão',
  cvl_try_again: 'Tentar novamente',
  cvl_user_name_contains_spaces:
    'O seu nome de utilizador contém espaços; verifique se é intencional.',
  cvl_username: 'Nome de utilizador',
  cvl_what_this_app_is_for_1:
    'Esta aplicação destina-se apenas a subscritores da solução de gestão de frotas ROVANTA. Certifique-se de que os seus direitos de utilizador ROVANTA incluem o acesso adequado para gerir a sua frota de forma eficaz em qualquer lugar.',
  cvl_what_this_app_is_for_2:
    'Se ainda não é cliente ROVANTA e pretende saber mais sobre esta premiada solução de gestão de frotas, visite {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Também pode {$reset_your_password}.',
  rv_account_name: 'Nome da conta',
  rv_password: 'Palavra-passe',
};

/**
 * 'inte innehåller' puts the negation before the verb, as Swedish does in a clause after 'att', so
 * the credentials text reads on from 'Kontrollera att:'; a sentence of its own would have
 * 'innehåller inte'. 'återställa ditt lösenord' is the infinitive for 'Du kan också', and
 * 'Återställ lösenord' the imperative for the label. Adding a language takes a new `Locale`
 * member, a table like this and an entry in `DEFAULT_TRANSLATIONS`, whose `Record<Locale, …>` type
 * refuses to compile while a locale has none. `DATE_FORMATS` is indexed by locale too, in
 * `configureUnits`, so it needs a pattern for it.
 */
const swedish: BuiltInTable = {
  cvl_account_name_contains_spaces:
    'Ditt kontonamn innehåller mellanslag. Kontrollera att det är avsiktligt.',
  'cvl_back-to-login': 'Tillbaka till inloggningen',
  cvl_cancel: 'Avbryt',
  cvl_caps_lock_is_disabled: 'Caps Lock är avstängt',
  cvl_continue_with_login: 'Logga in med ROVANTA',
  cvl_credentials_do_not_contain_white_space:
    'Ditt lösenord och kontonamn inte innehåller onödiga mellanslag',
  cvl_having_problems_logging_in: 'Har du problem med att logga in?',
  cvl_here_on_our_website: 'här på vår webbplats',
  cvl_login: 'Logga in',
  'cvl_login-credentials-incorrect':
    'De här inloggningsuppgifterna verkar inte stämma. Försök igen.',
  'cvl_login-rovanta-account-name': 'ROVANTA-kontonamn',
  cvl_login_welcome: 'Välkommen! Logga in på ditt konto.',
  'cvl_no-internet-connection': 'Ingen internetanslutning',
  cvl_not_sure_what_this_app_is_for: 'Vad är ROVANTA?',
  cvl_orders_send: 'Skicka',
  cvl_password_contains_spaces:
    'Ditt lösenord innehåller mellanslag. Kontrollera att det är avsiktligt.',
  cvl_please_check_your_internet_connection: 'Kontrollera din internetanslutning.',
  cvl_please_ensure_that: 'Kontrollera att:',
  cvl_reset_password: 'Återställ lösenord',
  cvl_reset_your_password: 'återställa ditt lösenord',
  cvl_service_unavailable: 'Det går inte att nå tjänsten just nu. Försök igen senare.',
  'cvl_terms-and-condition_btn-text': 'Jag har läst och godkänner dessa allmänna villkor.',
  'cvl_terms-and-condition_text':
    'Innan du kan använda ROVANTA behöver du godkänna våra {$terms_and_conditions}.',
  'cvl_terms-and-condition_text-link': 'allmänna villkor',
  'cvl_terms-and-condition_title': 'Allmänna villkor',
  cvl_logout: 'Logga ut',
  cvl_try_again: 'Försök igen',
  cvl_user_name_contains_spaces:
    'Ditt användarnamn innehåller mellanslag. Kontrollera att det är avsiktligt.',
  cvl_username: 'Användarnamn',
  cvl_what_this_app_is_for_1:
    'Den här appen är endast avsedd för prenumeranter på vagnparkslösningen ROVANTA. Kontrollera att dina användarrättigheter i ROVANTA ger den åtkomst som krävs för att hantera din vagnpark effektivt även på språng.',
  cvl_what_this_app_is_for_2:
    'Om du ännu inte är kund hos ROVANTA och vill veta mer om den här prisbelönta vagnparkslösningen kan du besöka {$here_on_our_website}.',
  cvl_you_can_also_reset_your_password: 'Du kan också {$reset_your_password}.',
  rv_account_name: 'Kontonamn',
  rv_password: 'Lösenord',
};

/** Built-in translations, available before any have been fetched. */
export const DEFAULT_TRANSLATIONS: Readonly<Record<Locale, BuiltInTable>> = {
  'cs-CZ': czech,
  'da-DK': danish,
  'de-DE': german,
  'en-GB': english,
  'en-US': {
    ...english,
    cvl_continue_with_login: 'Log in with ROVANTA',
    cvl_login_welcome: 'Welcome! Please log in to your account.',
  },
  'es-ES': spanish,
  'fr-FR': french,
  'hu-HU': hungarian,
  'it-IT': italian,
  'nl-NL': dutch,
  'pl-PL': polish,
  'pt-PT': portuguese,
  'sv-SE': swedish,
};
