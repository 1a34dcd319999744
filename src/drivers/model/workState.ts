import { isValidString } from '@/core/strings';
import { type DateValue, getTimeInMs } from '@/intl/model/dates';
import { formatDateTime } from '@/intl/model/formatDates';
import { formatDurationMs } from '@/intl/model/formatDurations';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import { DeviceTypes } from '@/vocabulary/devices';
import { type CurrentWorkState, WorkStateDevices, WorkStates } from '@/vocabulary/workStates';

export type MaybeWorkState = CurrentWorkState | null | undefined;

export const isPaused = (record: MaybeWorkState): boolean => record?.workState === WorkStates.PAUSE;

export const formatWorkStateName = (workState: string): string =>
  translate(`cvl_driver_work_state_${workState.toLowerCase()}`);

/** "since 08:15 (1 h 5 min)". The device's clock may be behind the service's. */
function formatSince(time: DateValue): string {
  const elapsed = formatDurationMs(Math.abs(Date.now() - getTimeInMs(time)), ['h', 'm']);
  return elapsed && `${translate('cvl_since')} ${formatDateTime(time)} (${elapsed})`;
}

/** "Driving since 08:15 (1 h 5 min)", or an empty string if the start is unknown. */
export function formatWorkState(record: MaybeWorkState): string {
  if (!record || !isValidString(record.workState)) return HTML_ENTITIES.MDASH;
  const since = formatSince(record.workStateEventTime);
  return since && `${formatWorkStateName(record.workState)} ${since}`;
}

const DEVICE_NAMES: Readonly<Partial<Record<DeviceTypes, string>>> = {
  [DeviceTypes.PND]: 'cvl_driver_terminal',
  [DeviceTypes.TACHOGRAPH]: 'cvl_general_tachograph',
};

/** "Activity (tachograph)", or just "Activity" if the state does not identify the device. */
export function formatActivityStatus({ isWorkStateValid, workState }: CurrentWorkState): string {
  const device = isWorkStateValid && WorkStateDevices[workState];
  const name = device && DEVICE_NAMES[device];
  return name
    ? translate('cvl_driver_working_time_status_from_device', { device: translate(name) })
    : translate('cvl_activity');
}
