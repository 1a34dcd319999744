import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatObjectLabel } from '../model/formatObject';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { selectPositionText } from './list/ObjectPositionLineConnected';
import { ObjectImageConnected } from './ObjectImageConnected';

interface ObjectHeaderProps {
  allowFontScaling?: boolean;
  objectId: string | undefined;
  onPress?: () => void;
  showBackButton?: boolean;
}

/** The title bar of whatever is about one vehicle or asset. */
export function ObjectHeaderConnected({ objectId, ...properties }: ObjectHeaderProps) {
  const title = useSelector((state: State) =>
    formatObjectLabel(createSelectObjectByObjectId(objectId)(state)),
  );
  const subTitle = useSelector((state: State) => selectPositionText(state, objectId));
  return (
    <ImageHeader
      {...properties}
      icon={<ObjectImageConnected objectId={objectId} />}
      subTitle={subTitle}
      title={title}
    />
  );
}
