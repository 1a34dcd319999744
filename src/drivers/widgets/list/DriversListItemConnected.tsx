import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectRdtEnabled } from '@/account/state/permissions';
import { navigationService } from '@/navigation/model/navigationService';
import { ObjectAssignmentListElementConnected } from '@/objects/widgets/ObjectAssignmentListElementConnected';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { FILLED_CELL } from '@/ui/lists/useListColumns';
import { getObjectIdFromDriver } from '../../model/drivers';
import { formatDriverName } from '../../model/formatDriver';
import { getInfringementLevelType, getRdtInfringements } from '../../model/infringements';
import { selectDriversSmartFilterListAppearances } from '../../state/driversSmartFilter';
import { DriverRdtInfringementIcon } from '../DriverRdtInfringementIcon';
import { useDriver, useDriverRdt } from '../useDriver';
import { DriverActivityListElement } from './DriverActivityListElement';
import { DriverRdtListElement } from './DriverRdtListElement';
import { DriverTrimoScoreConnected } from './DriverTrimoScoreConnected';

interface DriversListItemProps {
  driverId: string;
  isLast: boolean;
  searchTerm: string;
}

const showDetails = (driverId: string) =>
  navigationService.navigate('drivers/details', { driverId });

export function DriversListItemConnected({ driverId, isLast, searchTerm }: DriversListItemProps) {
  const theme = useTheme();
  const driver = useDriver(driverId);
  const rdt = useDriverRdt(driverId);
  const appearances = useSelector(selectDriversSmartFilterListAppearances);
  const rdtEnabled = useSelector(selectRdtEnabled);
  const name = formatDriverName(driver);
  const infringementLevel = getInfringementLevelType(getRdtInfringements(rdt)[0]);
  // The score loads later, and the list would ignore the one pixel that it adds to the row.
  const minHeight = px(theme.trimoScoreIconHeight);
  const avatar = (
    <InitialsIcon
      fontSize={theme.driversListItemInitialsFontSize}
      style={{
        height: px(theme.driversListItemInitialsHeight),
        width: px(theme.driversListItemInitialsWidth),
      }}
    >
      {name}
    </InitialsIcon>
  );
  const body = (
    <>
      <View style={[styles.headline, { minHeight }]}>
        <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm} style={styles.name}>
          {name}
        </StyledListItemTitle>
        {infringementLevel && (
          <DriverRdtInfringementIcon
            height="15"
            infringementLevelType={infringementLevel}
            width="15"
          />
        )}
        {appearances.showDriverTrimoScore && (
          <DriverTrimoScoreConnected driverId={driverId} searchTerm={searchTerm} />
        )}
      </View>
      <ObjectAssignmentListElementConnected
        objectId={getObjectIdFromDriver(driver)}
        searchTerm={searchTerm}
      />
      {appearances.showDriverActivity && (
        <DriverActivityListElement searchTerm={searchTerm} workState={driver?.workState} />
      )}
      {appearances.showDriverRDT && rdtEnabled && (
        <DriverRdtListElement rdt={rdt} searchTerm={searchTerm} workState={driver?.workState} />
      )}
    </>
  );
  return (
    <StyledListItem
      isBodyAtTop
      isLast={isLast}
      onSelectionChange={showDetails}
      onSelectionChangeProperty={driverId}
      renderBody={() => body}
      renderFigure={() => avatar}
      style={FILLED_CELL}
      testId="drivers-list-item"
    />
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', flexDirection: 'row', gap: 6, marginBottom: 2 },
  name: { marginBottom: 0 },
});
