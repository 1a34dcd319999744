/*
 * Shows battery, range, charging time and fuel type of an electric vehicle, or nothing at all. The
 * connected component reads the state and decides whether there is a card; the inner one has
 * formatElectricVehicleState turn the record into texts plus a percentage and a colour state for
 * the bar.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasLiteControlFlag } from '@/account/state/permissions';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import type { BatteryLevelBarState } from '@/objects/model/electricVehicles';
import { createSelectElectricVehicleStatesForObjectId } from '@/objects/state/electricVehicleStates';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { EvBatteryChargingIcon } from '@/ui/icons/EvBatteryChargingIcon';
import { EvBatteryIcon } from '@/ui/icons/EvBatteryIcon';
import { EvChargerIcon } from '@/ui/icons/EvChargerIcon';
import { PlugIcon } from '@/ui/icons/PlugIcon';
import { TimeIcon } from '@/ui/icons/TimeIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { ElectricVehicleStateRecord } from '@/vocabulary/electricVehicles';
import { formatElectricVehicleState, hasElectricVehicleState } from '../../model/electric';
import { ValueRow } from './rows';

/**
 * BatteryBar looks up alert, charging, none and success by the bar state, so each state needs a
 * style of that name here. The track's hidden overflow clips the fill to the rounded corners.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    track: {
      backgroundColor: theme.electricVehicleStateBatteryBackgroundColor,
      borderRadius: px(theme.borderRadius),
      flexDirection: 'row',
      height: px(theme.electricVehicleStateBatteryStateHeight),
      marginTop: px(theme.gridGutter) / 2,
      overflow: 'hidden',
    },
    alert: { backgroundColor: theme.electricVehicleStateBatteryStateAlert },
    charging: { backgroundColor: theme.electricVehicleStateBatteryStateCharging },
    none: {},
    success: { backgroundColor: theme.electricVehicleStateBatteryStateSuccess },
  });

/**
 * The percentage becomes the width of the fill within the track, so 64 fills 64% of it. It has to
 * be a real number, because it goes into the style string unchecked.
 */
function BatteryBar({ percent, state }: { percent: number; state: BatteryLevelBarState }) {
  const styles = useStyles(createStyles);
  return (
    <StyledCardRow>
      <View style={styles.track}>
        <View style={[styles[state], { width: `${percent}%` }]} />
      </View>
    </StyledCardRow>
  );
}

/**
 * A component of its own, so its hooks and the formatting run only when there is a state to show.
 */
function ObjectElectricCard({ state }: { state: ElectricVehicleStateRecord }) {
  const { localize } = useTimedIntl();
  const values = localize(formatElectricVehicleState, state);
  const { batteryLevel, fuelType, range, remainingChargingTime: chargingTime } = values;
  const BatteryIcon = values.isCharging ? EvBatteryChargingIcon : EvBatteryIcon;
  // An empty or absent text puts a falsy entry in place of its row. The bar is the one
  // unconditional entry, so it appears even when the battery level has no text.
  return (
    <TitledCard testId="object-electric-card" titleKey="cvl_electric">
      {getStyledCardRows([
        batteryLevel && (
          <ValueRow Icon={BatteryIcon} labelKey="cvl_electric_battery_level" text={batteryLevel} />
        ),
        <BatteryBar key="bar" percent={values.batteryLevelPercent} state={values.barState} />,
        range && <ValueRow Icon={EvChargerIcon} labelKey="cvl_electric_range" text={range} />,
        chargingTime && (
          <ValueRow
            Icon={TimeIcon}
            labelKey="cvl_electric_remaining_charging_time"
            text={chargingTime}
          />
        ),
        fuelType && <ValueRow Icon={PlugIcon} labelKey="cvl_electric_type" text={fuelType} />,
      ])}
    </TitledCard>
  );
}

/**
 * Both selectors run before the early return, because hooks must be called in the same order on
 * every render. An account with the lite flag gets no card even if a state exists.
 */
export function ObjectElectricCardConnected({ objectId }: { objectId: string }) {
  const state = useSelector(createSelectElectricVehicleStatesForObjectId(objectId));
  const isLite = useSelector(selectHasLiteControlFlag);
  if (isLite || !state || !hasElectricVehicleState(state)) return null;
  return <ObjectElectricCard state={state} />;
}
