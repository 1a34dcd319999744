/*
 * Supplies the texts for orders, as pairs of English and German, from the list and its filters to
 * the details, the form and the confirmations. The states follow an order through pickup, delivery
 * or service. None of these texts has a placeholder, so they can be shown as they are.
 */
import type { Texts } from './types.ts';

/**
 * The state keys are easy to mix up. `delivery_started` means the vehicle is on the way, whereas
 * `delivery_start` means unloading has begun. Pickup and service use `begin` for that second step,
 * so `pickup_begin` is 'Loading' and `pickup_started` is 'On the way to pickup'. Keys with a
 * hyphen or a space need quotes, and the space in 'mdx_orders_filtertype_not yet started' is part
 * of the key. Each type has a short form and one ending in `_order`; for `unknown` these differ,
 * 'Other' and 'Order'. The hint on the disabled assignment is about orders, although its key
 * starts with `cvl_addresses`.
 */
export const orderTexts: Texts = {
  mdx_order: ['Order', 'Auftrag'],
  mdx_orders_new: ['New order', 'Neuer Auftrag'],

  // List
  'cvl_orders-none-for-filter': ['No orders found', 'Keine Aufträge gefunden'],
  'cvl_orders_not-supported-warning': [
    'This vehicle cannot receive orders',
    'Dieses Fahrzeug kann keine Aufträge empfangen',
  ],
  mdx_active_order: ['In progress', 'In Arbeit'],
  mdx_finished_orders: ['Finished', 'Erledigt'],
  mdx_orders_ontime: ['On time', 'Pünktlich'],
  mdx_pending_orders: ['Pending', 'Ausstehend'],

  // Filter
  mdx_orders_filtertype_cancelled: ['Cancelled', 'Abgebrochen'],
  mdx_orders_filtertype_delayed: ['Off schedule', 'Nicht im Zeitplan'],
  mdx_orders_filtertype_finished: ['Finished', 'Erledigt'],
  mdx_orders_filtertype_in_process: ['In progress', 'In Arbeit'],
  'mdx_orders_filtertype_not yet started': ['Not started', 'Nicht begonnen'],
  mdx_orders_filtertype_not_yet_assigned: ['Not assigned', 'Nicht zugewiesen'],
  mdx_orders_filtertype_not_yet_sent: ['Not sent', 'Nicht gesendet'],
  mdx_orders_filtertype_on_time: ['On time', 'Pünktlich'],
  mdx_orders_workflow_status: ['Status', 'Status'],

  // States
  mdx_orders_state: ['Status', 'Status'],
  mdx_orders_state_accepted: ['Accepted', 'Angenommen'],
  mdx_orders_state_cancelled: ['Cancelled', 'Abgebrochen'],
  mdx_orders_state_completed: ['Completed', 'Abgeschlossen'],
  mdx_orders_state_delivery_arrival: ['Arrived for delivery', 'Zur Lieferung eingetroffen'],
  mdx_orders_state_delivery_completed: ['Delivery completed', 'Lieferung abgeschlossen'],
  mdx_orders_state_delivery_departed: ['Left after delivery', 'Nach Lieferung abgefahren'],
  mdx_orders_state_delivery_start: ['Unloading', 'Wird entladen'],
  mdx_orders_state_delivery_started: ['On the way to delivery', 'Unterwegs zur Lieferung'],
  mdx_orders_state_discarded: ['Discarded', 'Verworfen'],
  mdx_orders_state_pickup_arrival: ['Arrived for pickup', 'Zur Abholung eingetroffen'],
  mdx_orders_state_pickup_begin: ['Loading', 'Wird beladen'],
  mdx_orders_state_pickup_completed: ['Pickup completed', 'Abholung abgeschlossen'],
  mdx_orders_state_pickup_departed: ['Left after pickup', 'Nach Abholung abgefahren'],
  mdx_orders_state_pickup_started: ['On the way to pickup', 'Unterwegs zur Abholung'],
  mdx_orders_state_read: ['Read', 'Gelesen'],
  mdx_orders_state_received: ['Received', 'Empfangen'],
  mdx_orders_state_rejected: ['Rejected', 'Abgelehnt'],
  mdx_orders_state_resumed: ['Resumed', 'Fortgesetzt'],
  mdx_orders_state_sent: ['Sent', 'Gesendet'],
  mdx_orders_state_service_arrival: ['Arrived for service', 'Zum Service eingetroffen'],
  mdx_orders_state_service_begin: ['Service in progress', 'Service läuft'],
  mdx_orders_state_service_completed: ['Service completed', 'Service abgeschlossen'],
  mdx_orders_state_service_departed: ['Left after service', 'Nach Service abgefahren'],
  mdx_orders_state_service_started: ['On the way to service', 'Unterwegs zum Service'],
  mdx_orders_state_suspended: ['Suspended', 'Unterbrochen'],
  mdx_orders_state_unsent: ['Not sent', 'Nicht gesendet'],

  // Types
  mdx_orders_type: ['Type', 'Art'],
  mdx_orders_type_delivery: ['Delivery', 'Lieferung'],
  mdx_orders_type_delivery_order: ['Delivery order', 'Lieferauftrag'],
  mdx_orders_type_pickup: ['Pickup', 'Abholung'],
  mdx_orders_type_pickup_order: ['Pickup order', 'Abholauftrag'],
  mdx_orders_type_service: ['Service', 'Service'],
  mdx_orders_type_service_order: ['Service order', 'Serviceauftrag'],
  mdx_orders_type_unknown: ['Other', 'Sonstige'],
  mdx_orders_type_unknown_order: ['Order', 'Auftrag'],

  // Details
  mdx_orders_assigned_vehicle: ['Assigned vehicle', 'Zugewiesenes Fahrzeug'],
  mdx_orders_current_driver: ['Current driver', 'Aktueller Fahrer'],
  mdx_orders_details_eta: ['Estimated arrival', 'Erwartete Ankunft'],
  mdx_orders_details_planned: ['Planned arrival', 'Geplante Ankunft'],
  mdx_orders_details_text: ['Order text', 'Auftragstext'],
  mdx_orders_details_tolerance: ['Tolerance', 'Toleranz'],
  mdx_orders_edit_order_time_window: ['Time window', 'Zeitfenster'],
  mdx_orders_edit_order_tolerance_none: ['None', 'Keine'],
  mdx_orders_planned_date: ['Planned arrival', 'Geplante Ankunft'],
  mdx_orders_updated: ['Last change', 'Letzte Änderung'],

  // Actions
  cvl_cancel_order_confirmation: [
    'The driver terminal will be told that the order is cancelled.',
    'Dem Fahrerterminal wird gemeldet, dass der Auftrag abgebrochen ist.',
  ],
  cvl_cancel_order_confirmation_title: ['Cancel order?', 'Auftrag abbrechen?'],
  cvl_delete_order_confirmation: [
    'The order will be deleted for good.',
    'Der Auftrag wird endgültig gelöscht.',
  ],
  cvl_delete_order_confirmation_title: ['Delete order?', 'Auftrag löschen?'],
  cvl_orders_cancel_on_driver_terminal: ['Cancel order', 'Auftrag abbrechen'],

  // Form
  cvl_addresses_edit_section_assignment_disabled_hint: [
    'The vehicle cannot be changed once the order is sent.',
    'Nach dem Senden lässt sich das Fahrzeug nicht mehr ändern.',
  ],
  cvl_no_vehicle_assigned: ['No vehicle assigned', 'Kein Fahrzeug zugewiesen'],
  cvl_order_missing_vehicle: [
    'Please choose a vehicle before you send the order.',
    'Bitte wählen Sie ein Fahrzeug, bevor Sie den Auftrag senden.',
  ],
  'cvl_orders_contact-name': ['Contact', 'Kontakt'],
  'cvl_orders_contact-phone': ['Phone', 'Telefon'],
  mdx_all_day: ['All day', 'Ganztägig'],
  mdx_location_search_field_placeholder: ['Choose a destination', 'Ziel auswählen'],
  mdx_orders_edit_order_number: ['Order number', 'Auftragsnummer'],
  mdx_orders_edit_order_text: ['Order text', 'Auftragstext'],
};
