import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatStandstillTitle } from '../model/formatStandstill';
import { createSelectStandstillByStandstillId } from '../state/standstills';
import { StandstillCircleIcon } from './StandstillCircleIcon';

export function StandstillHeaderConnected({ standstillId }: { standstillId: string }) {
  const { localize } = useIntl();
  const standstill = useSelector(createSelectStandstillByStandstillId(standstillId));
  return (
    <ImageHeader
      icon={<StandstillCircleIcon />}
      title={standstill && localize(formatStandstillTitle, standstill)}
    />
  );
}
