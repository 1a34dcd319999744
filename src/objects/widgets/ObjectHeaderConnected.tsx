import { useSelector } from 'react-redux';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatObjectLabel, formatObjectPositionStatus } from '../model/formatObject';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { selectObjectTextOptions } from '../state/objectTextOptions';
import { ObjectImageConnected } from './ObjectImageConnected';

interface ObjectHeaderProps {
  allowFontScaling?: boolean;
  objectId: string | undefined;
  onPress?: () => void;
  showBackButton?: boolean;
}

/** The header of screens about a single vehicle or asset. */
export function ObjectHeaderConnected({ objectId, ...properties }: ObjectHeaderProps) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const options = useSelector(selectObjectTextOptions);
  return (
    <ImageHeader
      {...properties}
      icon={<ObjectImageConnected objectId={objectId} />}
      subTitle={formatObjectPositionStatus(object, options)}
      title={formatObjectLabel(object)}
    />
  );
}
