import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { selectObjectsLoadStatus } from '../state/objectsLoadStatus';

interface NoObjectDataProps {
  style?: StyleProp<ViewStyle>;
  /** The translation key of the message shown once the fleet has loaded. */
  text?: string;
}

/** The placeholder for missing objects: a spinner, a load error or an empty state. */
export function NoObjectData({ style, text = 'cvl_no_data' }: NoObjectDataProps) {
  const loadStatus = useSelector(selectObjectsLoadStatus);
  if (loadStatus === 'loading') return <StyledLoadingIndicator />;
  return loadStatus === 'failed' ? (
    <EmptyState icon={CloudOffIcon} style={style} textKey="cvl_service_unavailable" />
  ) : (
    <EmptyState icon={VehicleIcon} style={style} textKey={text} />
  );
}
