/*
 * Checks the values of the address form and returns a translated message for each field at fault,
 * so an empty object means that no rule was broken. Lengths come first and the other rules after
 * them, and a later message replaces an earlier one: with an overlong street and no valid
 * position, only the message about the position remains.
 */
import { isValidString } from '@/core/strings';
import { translate } from '@/intl/model/translate';
import { isValidPosition } from '@/vocabulary/positions';
import type { Address } from './addresses';
import { type AddressValues, MAX_LENGTHS, type TextField } from './addressForm';
import { isValidEmail } from './email';
import { getRadiusLimits, isValidRadius } from './radius';

/** The message for each invalid field. */
export type AddressErrors = Partial<Record<TextField | 'position' | 'radius', string>>;

/** These come with the position and have no field of their own, so its row reports them. */
const PLACE_FIELDS: readonly TextField[] = ['street', 'zip', 'city', 'federalState'];

const isTextField = (field: string): field is TextField => field in MAX_LENGTHS;
const TEXT_FIELDS = Object.keys(MAX_LENGTHS).filter(isTextField);

export function validateAddress(
  values: AddressValues,
  useMetricSystem: boolean,
  stored?: Address,
): AddressErrors {
  const errors: AddressErrors = {};
  for (const field of TEXT_FIELDS) {
    const value = values[field] ?? '';
    const length = MAX_LENGTHS[field];
    // A text of exactly the maximum length passes.
    if (value.length <= length) continue;
    // These fields share one message, so of several overlong parts the last one checked is
    // reported.
    if (PLACE_FIELDS.includes(field)) {
      errors.position = translate('app_address_part_too_long', { length, value });
    } else {
      errors[field] = translate('cvl_error_hint_length', { length });
    }
  }

  const { email, name1, position, radius } = values;
  if (!name1) errors.name1 = translate('cvl_error_hint_name1');
  // The service may have stored one that the rule refuses, such as info@müller.de.
  if (email && email !== stored?.email && !isValidEmail(email)) {
    errors.email = translate('cvl_validation_email');
  }
  if (!isValidPosition(position)) errors.position = translate('cvl_position_invalid');
  // A radius that is still a number is in metres and was not typed, so only text is checked
  // against the limits.
  if (isValidString(radius) && !isValidRadius(radius, useMetricSystem)) {
    const limits = getRadiusLimits(useMetricSystem);
    errors.radius = translate('cvl_addresses_edit_error_hint_radius', limits);
  }
  return errors;
}
