/*
 * Supplies the interface wording for trips, trip types and standstills, as plain data with no
 * logic. Each key leads to a pair with English first and German second.
 */
import type { Texts } from './types.ts';

/**
 * The type accepts any string as a key, so a misspelt key still compiles here. A pair that lacks
 * one of its two languages does not.
 */
export const tripTexts: Texts = {
  cvl_no_standstills: ['No standstills', 'Keine Stillstände'],
  cvl_purpose: ['Purpose', 'Zweck'],
  cvl_show_large_data_dialog_text: [
    'This period holds a great many positions. Showing them all may slow down the app.',
    'Dieser Zeitraum umfasst sehr viele Positionen. Sie alle anzuzeigen, kann die App verlangsamen.',
  ],
  cvl_standstills: ['Standstills', 'Stillstände'],
  cvl_trip_mode: ['Trip type', 'Fahrtart'],
  cvl_trip_mode_business: ['Business', 'Geschäftlich'],
  cvl_trip_mode_commute: ['Commute', 'Arbeitsweg'],
  cvl_trip_mode_correction: ['Odometer correction', 'Korrektur des Kilometerstands'],
  cvl_trip_mode_private: ['Private', 'Privat'],
  cvl_trip_mode_unknown: ['Unknown', 'Unbekannt'],
  cvl_trip_mode_waytowork: ['Way to work', 'Weg zur Arbeit'],
  mdx_arrival: ['Arrival', 'Ankunft'],
  mdx_departure: ['Departure', 'Abfahrt'],
  mdx_trip: ['Trip', 'Fahrt'],
  mdx_trips: ['Trips', 'Fahrten'],
  mdx_trips_table_empty: ['No trips in this period', 'Keine Fahrten in diesem Zeitraum'],
};
