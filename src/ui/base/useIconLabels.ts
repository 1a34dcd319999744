import { useSyncExternalStore } from 'react';
import { getCurrentLocale } from '@/intl/model/dictionary';
import type { Locale } from '@/intl/model/locales';
import { subscribeToIntl } from '@/intl/model/revision';

const ENGLISH = { clear: 'Clear text', close: 'Close', showPassword: 'Show password' };

/** Built in because the server's translations have no keys for these. */
const LABELS: Readonly<Record<Locale, typeof ENGLISH>> = {
  'cs-CZ': { clear: 'Vymazat text', close: 'Zavřít', showPassword: 'Zobrazit heslo' },
  'da-DK': { clear: 'Ryd tekst', close: 'Luk', showPassword: 'Vis adgangskode' },
  'de-DE': { clear: 'Text löschen', close: 'Schließen', showPassword: 'Passwort anzeigen' },
  'en-GB': ENGLISH,
  'en-US': ENGLISH,
  'es-ES': { clear: 'Borrar texto', close: 'Cerrar', showPassword: 'Mostrar contraseña' },
  'fr-FR': { clear: 'Effacer le texte', close: 'Fermer', showPassword: 'Afficher le mot de passe' },
  'hu-HU': { clear: 'Szöveg törlése', close: 'Bezárás', showPassword: 'Jelszó megjelenítése' },
  'it-IT': { clear: 'Cancella testo', close: 'Chiudi', showPassword: 'Mostra password' },
  'nl-NL': { clear: 'Tekst wissen', close: 'Sluiten', showPassword: 'Wachtwoord tonen' },
  'pl-PL': { clear: 'Wyczyść tekst', close: 'Zamknij', showPassword: 'Pokaż hasło' },
  'pt-PT': { clear: 'Limpar texto', close: 'Fechar', showPassword: 'Mostrar palavra-passe' },
  'sv-SE': { clear: 'Rensa text', close: 'Stäng', showPassword: 'Visa lösenord' },
};

const getLabels = () => LABELS[getCurrentLocale()];

/** Accessibility labels for icon-only controls. */
export const useIconLabels = () => useSyncExternalStore(subscribeToIntl, getLabels, getLabels);
