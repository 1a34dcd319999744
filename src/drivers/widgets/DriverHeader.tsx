/*
 * Shows a driver's initials, name and current work state as an image header.
 */
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { formatDriverName } from '../model/formatDriver';
import { formatWorkState } from '../model/workState';
import { useDriver } from './useDriver';

export function DriverHeader({ driverId }: { driverId: string }) {
  const { localize } = useTimedIntl();
  const driver = useDriver(driverId);
  // Feeds both the initials and the title, so the two cannot differ. The driver may be missing,
  // hence the optional access to the work state below.
  const name = formatDriverName(driver);
  return (
    <ImageHeader
      icon={<InitialsIcon>{name}</InitialsIcon>}
      subTitle={localize(formatWorkState, driver?.workState)}
      title={name}
    />
  );
}
