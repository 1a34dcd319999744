import { CONTROL_FLAGS, type ControlFlag, hasControlFlags } from './controlFlags';

/** A record of the service that says itself what the user may do with it. */
export interface RecordWithRights {
  readonly controlFlags?: readonly string[] | null;
}

/** Makes the question whether all of these rights are granted on a record. */
export const createRecordRight =
  (...required: readonly ControlFlag[]) =>
  (record: RecordWithRights | null | undefined): boolean =>
    hasControlFlags(required, record?.controlFlags);

const { DEVICE_HEARTBEAT_SUPPORT, SEND_MESSAGE, SEND_ORDER, VIEW_OBJECT, VIEW_TPMS_DATA } =
  CONTROL_FLAGS;

export const hasObjectDeviceHeartbeatSupportControlFlag =
  createRecordRight(DEVICE_HEARTBEAT_SUPPORT);
export const hasObjectSendMessageControlFlag = createRecordRight(SEND_MESSAGE);
export const hasObjectSendOrderControlFlag = createRecordRight(SEND_ORDER);
export const hasObjectViewTpmsDataControlFlag = createRecordRight(VIEW_TPMS_DATA);
export const hasObjectViewTrackControlFlag = createRecordRight(
  VIEW_OBJECT,
  CONTROL_FLAGS.VIEW_TRACK,
);
