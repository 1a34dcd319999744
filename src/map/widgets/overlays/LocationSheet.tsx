import { formatPosition } from '@/addresses/model/formatPosition';
import { formatLocationLabel, type MapLocation } from '@/addresses/model/locations';
import { useIntl } from '@/intl/model/useIntl';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';
import { MapSearchIcon } from '@/ui/icons/MapSearchIcon';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { Position } from '@/vocabulary/basics';
import { getPositionString } from '@/vocabulary/positions';
import { BottomSheet } from '../sheet/BottomSheet';
import { StyledCompactView, StyledCompactViewItem } from '../sheet/StyledCompactView';
import { usePlaceControls } from '../usePlaceControls';
import { LocationButtonBarConnected, type LocationIds } from './LocationButtonBarConnected';
import { LocationHeader } from './LocationHeader';

interface LocationSheetProps {
  /** The lookup of `location` failed. */
  hasFailed?: boolean;
  ids: LocationIds | undefined;
  kind: keyof typeof TEST_ID_PREFIXES;
  /** Missing while a pressed point is being looked up, or if nothing is there. */
  location: MapLocation | undefined;
  /** The coordinates to show. Everything else uses those of `location`. */
  position: Position;
}

const TEST_ID_PREFIXES = { location: 'location', pointOnMap: 'point-on-map' };

function LocationCard({ ids, kind, location, position }: LocationSheetProps) {
  const { localize } = useIntl();
  const description = localize(formatLocationLabel, location);
  const controls = usePlaceControls(kind, { ...ids, description, position: location?.position });
  return (
    <TitledCard testId={`${TEST_ID_PREFIXES[kind]}-location-card`} titleKey="mdx_location">
      <LabelledCardRow controls={controls} Icon={MapSearchIcon} labelKey="mdx_location">
        <StyledCardRowText numberOfLines={null}>{description}</StyledCardRowText>
      </LabelledCardRow>
      <LabelledCardRow labelKey="cvl_coordinates" showSeparator>
        <StyledCardRowText>{localize(formatPosition, position)}</StyledCardRowText>
      </LabelledCardRow>
    </TitledCard>
  );
}

/** The sheet of a search result or of a pressed point. */
export function LocationSheet(props: LocationSheetProps) {
  const { hasFailed, ids, kind, location, position } = props;
  const { localize, translate } = useIntl();
  const prefix = TEST_ID_PREFIXES[kind];
  return (
    <BottomSheet
      compactView={
        <StyledCompactView
          buttonBar={<LocationButtonBarConnected ids={ids} isSmall />}
          testId={`${prefix}-compact-view`}
        >
          <StyledCompactViewItem
            icon={<PositionIcon />}
            text={localize(formatPosition, position)}
          />
          {hasFailed && (
            <StyledCompactViewItem
              icon={<CloudOffIcon />}
              text={translate('app_location_search_failed')}
            />
          )}
        </StyledCompactView>
      }
      fullView={
        <>
          <StyledTabContent isScrollView>
            <LocationCard {...props} />
          </StyledTabContent>
          <LocationButtonBarConnected ids={ids} />
        </>
      }
      renderHeader={(header) => <LocationHeader {...header} location={location} />}
      selectionId={getPositionString(position)}
      testId={`${prefix}-overlay`}
    />
  );
}
