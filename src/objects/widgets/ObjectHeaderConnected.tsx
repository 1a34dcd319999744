import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import type { State } from '@/core/types';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatObjectLabel, formatObjectPositionStatus } from '../model/formatObject';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { ObjectImageConnected } from './ObjectImageConnected';

interface ObjectHeaderProps {
  allowFontScaling?: boolean;
  objectId: string | undefined;
  onPress?: () => void;
  showBackButton?: boolean;
}

/** The title bar of whatever is about one vehicle or asset. */
export function ObjectHeaderConnected({ objectId, ...properties }: ObjectHeaderProps) {
  const selectObject = createSelectObjectByObjectId(objectId);
  const title = useSelector((state: State) => formatObjectLabel(selectObject(state)));
  const subTitle = useSelector((state: State) =>
    formatObjectPositionStatus(selectObject(state), {
      hasCurrentPosition: selectHasCurrentPositionControlFlag(state),
      hideSpeed: selectSettingsHideSpeed(state),
    }),
  );
  return (
    <ImageHeader
      {...properties}
      icon={<ObjectImageConnected objectId={objectId} />}
      subTitle={subTitle}
      title={title}
    />
  );
}
