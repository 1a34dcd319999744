import { CONTROL_FLAGS, type ControlFlag, hasControlFlags } from './controlFlags';

/** An API record that carries its own control flags. */
export interface RecordWithPermissions {
  readonly controlFlags?: readonly string[] | null;
}

/** Creates a predicate that checks whether a record grants all the given flags. */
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
/** For an output or an object's motion detection. */
export const hasPerformObjectFunctionsControlFlag = createRecordPermissionCheck(
  CONTROL_FLAGS.PERFORM_OBJECT_FUNCTIONS,
);
