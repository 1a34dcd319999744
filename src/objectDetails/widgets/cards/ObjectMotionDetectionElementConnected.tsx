/*
 * Shows one object's motion detection setting as a labelled row with a switch. The record, its
 * load status and any pending change come from the store, and useObjectRequests asks for the data.
 * A toggle only dispatches changeMotionDetection; the row keeps no state of its own and moves when
 * the store does.
 */
import { useDispatch, useSelector } from 'react-redux';
import { hasPerformObjectFunctionsControlFlag } from '@/account/model/recordPermissions';
import { useIntl } from '@/intl/model/useIntl';
import {
  changeMotionDetection,
  createSelectMotionDetectionStatus,
  createSelectObjectMotionDetectionByObjectId,
  createSelectPendingMotionDetection,
  objectMotionDetectionsResource,
} from '@/objects/state/objectMotionDetections';
import { useObjectRequests } from '@/objects/widgets/useObjectRequests';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { CommandSwitch } from './CommandSwitch';

/**
 * Held at module level so that each render passes useObjectRequests the same array.
 */
const RESOURCES = [objectMotionDetectionsResource];

interface MotionDetectionProps {
  objectId: string;
  showSeparator?: boolean;
}

export function ObjectMotionDetectionElementConnected({
  objectId,
  showSeparator,
}: MotionDetectionProps) {
  const dispatch = useDispatch();
  const { translate } = useIntl();
  const detection = useSelector(createSelectObjectMotionDetectionByObjectId(objectId));
  const isKnown = useSelector(createSelectMotionDetectionStatus(objectId)) === 'loaded';
  // A pending value wins over the record, even when it is false. With enabled false and pending
  // true, the switch shows on and dimmed while the text still reads as disabled.
  const pending = useSelector(createSelectPendingMotionDetection(objectId));
  useObjectRequests([objectId], RESOURCES);

  const isEnabled = Boolean(detection?.enabled);
  const disabled = !hasPerformObjectFunctionsControlFlag(detection);
  return (
    <LabelledCardRow labelKey="cvl_motion_notification" showSeparator={showSeparator}>
      <CommandSwitch
        accessibilityLabel={translate('cvl_motion_notification')}
        disabled={disabled}
        isDimmed={disabled || pending !== undefined}
        onChange={(enabled) => dispatch(changeMotionDetection(objectId, enabled))}
        text={isKnown ? translate(isEnabled ? 'cvl_enabled' : 'cvl_disabled') : ''}
        value={pending ?? isEnabled}
      />
    </LabelledCardRow>
  );
}
