import { getPowerStateAsync } from 'expo-battery';
import { openURL } from '@/platform/links';
import { sendFeedback } from './sendFeedback';

jest.mock('@/platform/links');
jest.mock('expo-battery', () => ({
  ...jest.requireActual('expo-battery'),
  getBatteryLevelAsync: async () => 0.85,
  getPowerStateAsync: jest.fn(),
}));

test('includes the device diagnostics, leaving unavailable ones blank', async () => {
  jest.mocked(getPowerStateAsync).mockRejectedValue(new Error('no battery'));
  await sendFeedback('ada & co?');
  const link = new URL(jest.mocked(openURL).mock.calls[0]?.[0] ?? '');
  const body = link.searchParams.get('body') ?? '';
  expect(link.protocol).toBe('mailto:');
  expect(link.searchParams.get('subject')).toBe('ROVANTA Mobile');
  expect(body).toMatch(/^\n\n\n {4}\[Diagnostic data\]\n\n {4}User@Account: ada & co\?\n/);
  expect(body).toContain('    Battery level: 0.85\n');
  expect(body).toContain('    Power state: \n');
  expect(body).toMatch(/\n {4}Is tablet: (true|false)\n {4}$/);
});
