import { CONTROL_FLAGS, type ControlFlag, hasControlFlags } from './controlFlags';

/** A record of the service that says itself what the user may do with it. */
export interface RecordWithPermissions {
  readonly controlFlags?: readonly string[] | null;
}

/** Makes the question whether all of these rights are granted on a record. */
export const createRecordPermissionCheck =
  (...required: readonly ControlFlag[]) =>
  (record: RecordWithPermissions | null | undefined): boolean =>
    hasControlFlags(required, record?.controlFlags);

const { DEVICE_HEARTBEAT_SUPPORT, SEND_MESSAGE, SEND_ORDER, VIEW_OBJECT, VIEW_TPMS_DATA } =
  CONTROL_FLAGS;

export const hasObjectDeviceHeartbeatSupportControlFlag =
  createRecordPermissionCheck(DEVICE_HEARTBEAT_SUPPORT);
export const hasObjectSendMessageControlFlag = createRecordPermissionCheck(SEND_MESSAGE);
export const hasObjectSendOrderControlFlag = createRecordPermissionCheck(SEND_ORDER);
export const hasObjectViewTpmsDataControlFlag = createRecordPermissionCheck(VIEW_TPMS_DATA);
export const hasObjectViewTrackControlFlag = createRecordPermissionCheck(
  VIEW_OBJECT,
  CONTROL_FLAGS.VIEW_TRACK,
);
