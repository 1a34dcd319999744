/*
 * Supplies the texts for viewing and editing addresses, as pairs of English and German. They cover
 * the contact details, the hints of the form and the names of the colours an address can have.
 */
import type { Texts } from './types.ts';

export const addressTexts: Texts = {
  cvl_address: ['Address', 'Adresse'],
  cvl_address_actions_delete_confirmation: [
    'Delete this address for good?',
    'Diese Adresse endgültig löschen?',
  ],
  cvl_address_colors: ['Colour', 'Farbe'],
  cvl_address_email: ['Email', 'E-Mail'],
  cvl_address_fax: ['Fax', 'Fax'],
  cvl_address_groups: ['Address groups', 'Adressgruppen'],
  cvl_address_office: ['Office phone', 'Telefon (Büro)'],
  cvl_address_radius: ['Radius', 'Radius'],
  cvl_address_tel_mobile: ['Mobile phone', 'Telefon (mobil)'],
  cvl_address_tel_private: ['Private phone', 'Telefon (privat)'],
  cvl_addresses_display_in_map: ['Show on map', 'Auf Karte anzeigen'],
  cvl_addresses_new_address: ['New address', 'Neue Adresse'],
  cvl_new_address: ['New address', 'Neue Adresse'],
  cvl_no_addresses: ['No addresses', 'Keine Adressen'],
  cvl_no_countries_available: ['No countries found', 'Keine Länder gefunden'],
  cvl_unassigned_addresses_group_name: ['Addresses without a group', 'Adressen ohne Gruppe'],

  // Form
  cvl_addresses_edit_error_hint_number_already_exists: [
    'Another address already has the number {$number}.',
    'Die Nummer {$number} gehört bereits zu einer anderen Adresse.',
  ],
  cvl_addresses_edit_error_hint_radius: [
    'Please enter a radius from {$min} to {$max}.',
    'Bitte geben Sie einen Radius von {$min} bis {$max} ein.',
  ],
  cvl_addresses_edit_name: ['Name', 'Name'],
  cvl_addresses_edit_name_affix_1: ['Name, line 2', 'Name, Zeile 2'],
  cvl_addresses_edit_name_affix_2: ['Name, line 3', 'Name, Zeile 3'],
  cvl_addresses_edit_radius_text: [
    'A vehicle within this distance is shown at the address.',
    'Ein Fahrzeug in diesem Umkreis wird an der Adresse angezeigt.',
  ],
  cvl_error_hint_name1: ['Please enter a name.', 'Bitte geben Sie einen Namen ein.'],

  // Colours, named by appearance rather than by key
  cvl_address_color_aquamarine: ['Mint', 'Mint'],
  cvl_address_color_dark_cyan: ['Teal', 'Petrol'],
  cvl_address_color_dark_green: ['Dark green', 'Dunkelgrün'],
  cvl_address_color_deep_sky_blue: ['Light blue', 'Hellblau'],
  cvl_address_color_firebrick: ['Dark red', 'Dunkelrot'],
  cvl_address_color_grey: ['Grey', 'Grau'],
  cvl_address_color_lime_green: ['Green', 'Grün'],
  cvl_address_color_lime_green_200: ['Light green', 'Hellgrün'],
  cvl_address_color_magenta: ['Pink', 'Pink'],
  cvl_address_color_navy: ['Dark blue', 'Dunkelblau'],
  cvl_address_color_orange: ['Orange', 'Orange'],
  cvl_address_color_orange_200: ['Light orange', 'Hellorange'],
  cvl_address_color_purple: ['Purple', 'Lila'],
  cvl_address_color_sierra: ['Brown', 'Braun'],
  cvl_address_color_steel_blue: ['Blue', 'Blau'],
  cvl_address_color_tomato: ['Red', 'Rot'],
  cvl_address_color_white: ['White', 'Weiß'],
  cvl_address_color_yellow_old: ['Yellow', 'Gelb'],
};
