/*
 * Labels an input or output port and its on or off state. Unknown types and states give an empty
 * string.
 */
import { isPositiveNumber } from '@/core/numbers';
import { translate } from '@/intl/model/translate';
import { IO_PORT_STATES, IO_PORT_TYPES, type ObjectInput } from '@/vocabulary/objectPorts';

export function formatPortLabel({ index, type }: ObjectInput): string {
  // Indexes count from zero and labels from one. A missing index is read as 0, which passes the
  // check below and gives input 1; a negative one drops the number.
  const position = index ?? 0;
  switch (type) {
    case IO_PORT_TYPES.PTO:
      return translate('cvl_power_take_off');
    case IO_PORT_TYPES.OUTPUT:
      return translate('cvl_output');
    case IO_PORT_TYPES.INPUT:
      return isPositiveNumber(position)
        ? translate('cvl_input_with_index', { index: position + 1 })
        : translate('cvl_input');
    default:
      return '';
  }
}

export function formatPortState({ state }: ObjectInput): string {
  if (state === IO_PORT_STATES.ON) return translate('cvl_on');
  return state === IO_PORT_STATES.OFF ? translate('cvl_off') : '';
}
