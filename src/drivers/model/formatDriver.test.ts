import { configureI18n } from '@/intl/model/dictionary';
import type { CurrentDriverObjectAssignment, Driver } from '@/vocabulary/drivers';
import { formatDriverMobilePhoneUrl, formatDriverName, formatDriverRole } from './formatDriver';

const assigned = (fields: Partial<CurrentDriverObjectAssignment>): Driver => ({
  objectAssignment: {
    driverAssignmentModifyTime: '2026-01-01T00:00:00Z',
    driverAssignmentType: 'DEVICE',
    driverRole: 'DRIVER',
    objectId: '1',
    ...fields,
  },
});

test('a role is marked when it was assigned by hand', () => {
  configureI18n({
    locale: 'en-GB',
    translations: {
      'en-GB': {
        cvl_co_driver: 'Co-driver',
        cvl_driver_assignment_manual: 'manual',
        mdx_driver: 'Driver',
      },
    },
  });
  expect(formatDriverRole(assigned({}))).toBe('Driver');
  expect(
    formatDriverRole(assigned({ driverAssignmentType: 'MANUAL', driverRole: 'CO_DRIVER' })),
  ).toBe('Co-driver (manual)');
  expect(formatDriverRole({})).toBe('—');
});

test('blank fields give the fallback, and only a real number can be dialled', () => {
  expect(formatDriverName({ name: '  ' })).toBe('—');
  expect(formatDriverName(undefined, '')).toBe('');
  expect(formatDriverMobilePhoneUrl({ mobilePhone: '+49 (0)170 12' })).toMatch(
    /^tel:\/*\+4917012$/,
  );
  expect(formatDriverMobilePhoneUrl({ mobilePhone: 'none' })).toBe('');
});
