import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatObjectLabel } from '../model/formatObject';
import { getObjectHeaderSubline } from '../model/objectHeader';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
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
  const { localize } = useIntl();
  return (
    <ImageHeader
      {...properties}
      icon={<ObjectImageConnected objectId={objectId} />}
      subTitle={localize(getObjectHeaderSubline, object)}
      title={formatObjectLabel(object)}
    />
  );
}
