import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@/core/records';
import { useIntl } from '@/intl/model/useIntl';
import {
  getPressureSeverity,
  getStateBatteryStatusSeverity,
  getTemperatureSeverity,
  hasNoSensorIssue,
} from '@/objects/model/tires';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { TpmsIcon } from '@/ui/icons/TpmsIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import type { TpmsChassis, TpmsTire } from '@/vocabulary/tires';
import {
  formatRecommendedPressure,
  formatTireBatteryStatus,
  formatTirePosition,
  formatTirePressure,
  formatTireTemperature,
} from '../../model/formatTires';
import { toTrimmedString } from '../../model/objectDetails';
import { getSeverityColor } from './severityColors';

const createStyles = (theme: Theme) => {
  const text = { color: theme.tpmsOverlayNoSensorTextColor, textAlign: 'center' } as const;
  return StyleSheet.create({
    panel: { alignItems: 'center', gap: px(theme.gridGutter) },
    headline: { ...theme.fonts.smallTitle, ...text },
    text,
  });
};

function TpmsOverlayNoSensor() {
  const theme = useTheme();
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  return (
    <View style={styles.panel}>
      <TpmsIcon
        fill={theme.tpmsOverlayNoSensorIconFill}
        height={theme.tpmsOverlayNoSensorIconHeight}
        width={theme.tpmsOverlayNoSensorIconWidth}
      />
      <Text style={styles.headline}>{translate('cvl_tpms_no_sensor_data')}</Text>
      <Text style={styles.text}>{translate('cvl_tpms_no_sensor_data_check')}</Text>
    </View>
  );
}

interface ReadingProps {
  labelKey: string;
  severity?: string;
  showSeparator?: boolean;
  text: string;
}

function Reading({ labelKey, severity, showSeparator, text }: ReadingProps) {
  const color = getSeverityColor(useTheme(), severity);
  return (
    <LabelledCardRow labelKey={labelKey} showIcon={false} showSeparator={showSeparator}>
      <StyledCardRowText highlight={color !== undefined} highlightColor={color}>
        {text}
      </StyledCardRowText>
    </LabelledCardRow>
  );
}

export function TpmsReadings({ chassis, tire }: { chassis?: TpmsChassis; tire: TpmsTire }) {
  const { localize } = useIntl();
  if (hasNoSensorIssue(tire) || isEmpty(tire.state)) return <TpmsOverlayNoSensor />;
  return (
    <>
      <StyledSplitCardContainer>
        <Reading labelKey="cvl_position" text={localize(formatTirePosition, tire)} />
        <Reading labelKey="cvl_tpms_sensor_id" text={toTrimmedString(tire.sensor?.serialNo)} />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer>
        <Reading
          labelKey="cvl_tpms_current_pressure"
          severity={getPressureSeverity(tire)}
          showSeparator
          text={localize(formatTirePressure, tire)}
        />
        <Reading
          labelKey="cvl_tpms_recommended_pressure"
          showSeparator
          text={localize(formatRecommendedPressure, tire, chassis)}
        />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer>
        <Reading
          labelKey="cvl_tpms_temperature"
          severity={getTemperatureSeverity(tire)}
          showSeparator
          text={localize(formatTireTemperature, tire)}
        />
        <Reading
          labelKey="cvl_tpms_sensor_battery_level"
          severity={getStateBatteryStatusSeverity(tire)}
          showSeparator
          text={localize(formatTireBatteryStatus, tire)}
        />
      </StyledSplitCardContainer>
    </>
  );
}
