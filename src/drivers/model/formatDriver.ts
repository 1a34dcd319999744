import { combineStrings, isString } from '@/core/strings';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import { getPhoneUrl } from '@/platform/phone';
import { type Driver, DriverRoles, ObjectDriverAssignmentTypes } from '@/vocabulary/drivers';
import type { MaybeDriver, PRIVATE_FIELDS } from './drivers';

const { MDASH } = HTML_ENTITIES;

const DRIVER_ROLE_STRINGCODES: Readonly<Record<DriverRoles, string>> = {
  [DriverRoles.CO_DRIVER]: 'cvl_co_driver',
  [DriverRoles.DRIVER]: 'mdx_driver',
  [DriverRoles.WORKER]: 'cvl_worker',
};

const formatDriverProperty =
  (field: Exclude<keyof Driver, (typeof PRIVATE_FIELDS)[number]>) =>
  (driver: MaybeDriver, fallback: string = MDASH): string => {
    const value = driver?.[field];
    return (isString(value) && value.trim()) || fallback;
  };

export const formatDriverCitizenServiceNumber = formatDriverProperty('citizenServiceNumber');
export const formatDriverCompany = formatDriverProperty('company');
export const formatDriverDescription = formatDriverProperty('description');
export const formatDriverMobilePhone = formatDriverProperty('mobilePhone');
export const formatDriverName = formatDriverProperty('name');
export const formatDriverNumber = formatDriverProperty('number');

/** Empty if there is no number to dial. */
export const formatDriverMobilePhoneUrl = (driver: MaybeDriver): string =>
  getPhoneUrl(formatDriverMobilePhone(driver, ''));

/** "Co-driver (manually assigned)" */
export function formatDriverRole(driver: MaybeDriver, fallback: string = MDASH): string {
  const assignment = driver?.objectAssignment;
  const roleKey = assignment && DRIVER_ROLE_STRINGCODES[assignment.driverRole];
  if (!roleKey) return fallback;
  const isManual = assignment.driverAssignmentType === ObjectDriverAssignmentTypes.MANUAL;
  return combineStrings([
    translate(roleKey),
    isManual && `(${translate('cvl_driver_assignment_manual')})`,
  ]);
}
