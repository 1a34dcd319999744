import { formatByAddressId } from '@/addresses/model/formatAddress';
import { formatLocationOrPosition } from '@/addresses/model/formatPlace';
import { formatPosition } from '@/addresses/model/formatPosition';
import { isEmpty, type Records } from '@/core/records';
import { combineStrings } from '@/core/strings';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { formatSpanEnd, formatSpanStart } from '@/intl/model/timeSpans';
import type { Address } from '@/vocabulary/addresses';
import type { Standstill } from '@/vocabulary/standstills';

const { MDASH } = HTML_ENTITIES;

/** "09:10 — 10:15", without the times that are missing. */
export const formatStandstillTitle = (standstill: Standstill): string =>
  combineStrings([formatSpanStart(standstill, ''), formatSpanEnd(standstill, '')], ` ${MDASH} `);

const isDescribed = ({ locationDescription, positionDescription }: Standstill): boolean =>
  !isEmpty({ ...locationDescription, ...positionDescription });

/** The saved address, else the service's description of the place, else its coordinates. */
export const formatStandstillPosition = (
  standstill: Standstill,
  addresses: Records<Address>,
): string =>
  formatByAddressId(addresses, standstill.positionAddressId) ||
  (isDescribed(standstill)
    ? formatLocationOrPosition(standstill, true)
    : formatPosition(standstill.position) || MDASH);
