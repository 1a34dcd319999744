/*
 * Supplies the texts for conversations and messages, as pairs of English and German, including the
 * criteria by which conversations can be sorted.
 */
import type { Texts } from './types.ts';

/**
 * The two `rv_orderstate` texts are in lower case in both languages, unlike 'Received' and 'Read'
 * among the order texts, so the two sets are not interchangeable. The prefix for an order ends
 * with its colon and has no space after it; whatever follows has to bring its own. In
 * `cvl_characters_left` the number opens the English text but stands in the middle of the German
 * one, which is why the whole phrase is one text instead of a number with a label attached.
 */
export const messageTexts: Texts = {
  cvl_characters_left: ['{$charsLeft} characters left', 'Noch {$charsLeft} Zeichen'],
  cvl_message_sorting_description: [
    'Conversations are sorted by the first criterion. Each further one decides between equals.',
    'Unterhaltungen sind nach dem ersten Kriterium sortiert. Bei Gleichstand entscheidet das nächste.',
  ],
  cvl_message_sorting_type_newestmessages: ['Newest message', 'Neueste Nachricht'],
  cvl_message_sorting_type_objectlabel: ['Vehicle', 'Fahrzeug'],
  cvl_message_sorting_type_unreadmessages: ['Unread messages', 'Ungelesene Nachrichten'],
  cvl_message_type: ['Type', 'Art'],
  cvl_messages_status_sent: ['sent', 'gesendet'],
  cvl_new_chat: ['New conversation', 'Neue Unterhaltung'],
  cvl_new_message: ['New message', 'Neue Nachricht'],
  cvl_no_messages_available: ['No messages', 'Keine Nachrichten'],
  cvl_show_order: ['Show order', 'Auftrag anzeigen'],
  cvl_textmessages_read_write_not_available: [
    'You are not allowed to read or write messages',
    'Sie dürfen keine Nachrichten lesen oder schreiben',
  ],
  mdx_messages_actions_mark_all_read: ['Mark all as read', 'Alle als gelesen markieren'],
  rv_msgtype_111100749_prefix: ['Order {$order}:', 'Auftrag {$order}:'],
  rv_orderstate_101: ['received', 'empfangen'],
  rv_orderstate_102: ['read', 'gelesen'],
};
