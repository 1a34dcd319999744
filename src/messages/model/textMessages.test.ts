import { getTextMessageTime } from './textMessages';

const times = {
  acknowledgeTime: 'acknowledged',
  creationTime: 'created',
  lastModifiedTime: 'modified',
  readTime: 'read',
};

test.each([
  ['created', 'DISPATCHER', 'SENT', 'TEXT'],
  ['acknowledged', 'DISPATCHER', 'RECEIVED', 'TEXT'],
  ['read', 'DISPATCHER', 'READ', 'TEXT'],
  ['created', 'UNIT', 'RECEIVED', 'TEXT'],
  ['read', 'UNIT', 'READ', 'TEXT'],
  ['created', 'UNIT', 'READ', 'ORDER_STATUS'],
  ['modified', 'UNIT', undefined, 'TEXT'],
  ['modified', undefined, 'READ', 'TEXT'],
] as const)('shows when it was %s: %s %s %s', (expected, sender, status, type) => {
  const message = { ...times, ...(sender && { sender: { type: sender } }), status, type };
  expect(getTextMessageTime(message)).toBe(expected);
});
