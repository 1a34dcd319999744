import { omit } from '@/core/records';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { useIntl } from '@/intl/model/useIntl';
import { LocationCircleIcon } from '@/ui/icons/LocationCircleIcon';
import type { AddressValues } from '../../model/addressForm';
import { formatAddress } from '../../model/formatAddress';
import { formatPosition } from '../../model/formatPosition';
import { IconValue } from './IconValue';

export function AddressEditPositionPreview({ values }: { values: AddressValues }) {
  const { localize } = useIntl();
  return (
    <IconValue
      detail={localize(formatAddress, omit(values, 'position', 'radius'), false)}
      icon={<LocationCircleIcon />}
      value={localize(formatPosition, values.position) || HTML_ENTITIES.MDASH}
    />
  );
}
