import { View } from 'react-native';
import type { Interval } from '@/intl/model/intervals';
import { findActivePeriods, type PredefinedPeriod } from '@/intl/model/periods';
import { useIntl } from '@/intl/model/useIntl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButton } from '@/ui/controls/LabelButton';

interface PeriodFilterButtonsProps {
  /** Selects "Custom" even if the dates match a preset. */
  isCustomActive?: boolean;
  onClickCustomButton?: () => void;
  onClickPredefinedPeriod?: (period: PredefinedPeriod) => void;
  predefinedPeriods: readonly PredefinedPeriod[];
  value?: Interval;
}

export function PeriodFilterButtons({
  isCustomActive = false,
  onClickCustomButton,
  onClickPredefinedPeriod,
  predefinedPeriods,
  value,
}: PeriodFilterButtonsProps) {
  const { translate } = useIntl();
  if (predefinedPeriods.length === 0) return null;
  const active = findActivePeriods(predefinedPeriods, value);
  return (
    <View accessibilityRole="radiogroup">
      <LabelButton
        buttonType={LABEL_BUTTON_TYPES.RADIO}
        isActive={isCustomActive || !active.includes(true)}
        onPress={() => onClickCustomButton?.()}
        text={translate('cvl_custom')}
      />
      {predefinedPeriods.map((period, index) => (
        <LabelButton
          buttonType={LABEL_BUTTON_TYPES.RADIO}
          isActive={!isCustomActive && active[index]}
          isLastButton={index === predefinedPeriods.length - 1}
          key={period.id}
          onPress={() => onClickPredefinedPeriod?.(period)}
          text={period.title}
        />
      ))}
    </View>
  );
}
