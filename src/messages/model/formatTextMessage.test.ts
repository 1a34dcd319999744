import type { TextMessage } from '@/vocabulary/messages';
import { formatMessageTime, formatTextMessageText, type People } from './formatTextMessage';

jest.mock('@/intl/model/formatDates', () => ({ formatDateTime: (time: string) => time }));
jest.mock('@/intl/model/translate', () => ({
  translate: (key: string, values?: { order: string }) =>
    ({
      cvl_messages_status_sent: 'sent',
      rv_msgtype_111100749_prefix: `Order ${values?.order}:`,
      rv_orderstate_101: 'received',
      rv_orderstate_102: 'read',
    })[key] ?? key,
}));

const driver = { driverId: 'd', type: 'UNIT' } as const;
const me = { type: 'DISPATCHER', userId: 'me' } as const;
const colleague = { type: 'DISPATCHER', userId: 'u' } as const;
const everyone: People = {
  drivers: { d: { name: 'Jan' } },
  meUserId: 'me',
  users: { u: { realName: 'Bea', state: 'ACTIVE', userId: 'u', userName: 'bea' } },
};
const nobody: People = { drivers: {}, users: {} };

test.each<[string, Partial<TextMessage>, People]>([
  ['Sent: 1', { receiver: driver, sender: me, status: 'SENT' }, everyone],
  ['Received: 2 – Bea', { receiver: driver, sender: colleague, status: 'RECEIVED' }, everyone],
  ['Sent: 1', { sender: colleague, status: 'SENT' }, {}],
  ['Sent: 1 – mdx_user', { sender: colleague, status: 'SENT' }, nobody],
  ['Read: 3 – Jan', { receiver: driver, sender: me, status: 'READ' }, everyone],
  ['Read: 3 – cvl_driver-unknown', { receiver: driver, sender: me, status: 'READ' }, {}],
  ['Received: 1 – mdx_driver', { sender: driver, status: 'RECEIVED' }, nobody],
  ['Read: 3 – Bea', { receiver: colleague, sender: driver, status: 'READ' }, everyone],
  ['Sent: 1 – Jan', { sender: driver, status: 'READ', type: 'ORDER_STATUS' }, everyone],
  ['', { sender: driver }, everyone],
])('time line "%s"', (expected, message, people) => {
  const times = { acknowledgeTime: '2', creationTime: '1', readTime: '3' };
  expect(formatMessageTime({ ...times, type: 'TEXT', ...message }, people)).toBe(expected);
});

test.each<[string, Partial<TextMessage>, string]>([
  ['—', { text: '', type: 'TEXT' }, ''],
  ['7', JSON.parse('{ "text": 7, "type": "TEXT" }'), ''],
  ['Loading', { statusText: 'Loading', text: '', type: 'TEXT_STATUS' }, ''],
  ['Order 77: Done at 4', { statusText: 'Done', text: 'at 4', type: 'ORDER_STATUS' }, '77'],
  ['Order: Done', { statusText: 'Done', type: 'ORDER_STATUS' }, ''],
])('text "%s"', (expected, message, orderNumber) => {
  expect(formatTextMessageText(message, orderNumber)).toBe(expected);
});
