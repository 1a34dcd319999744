import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { arrangeItems } from '@/core/lists';
import {
  getDatePickerPredefinedPeriods,
  getPeriodInterval,
  PERIODS,
  type Period,
} from '@/intl/model/periods';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { DatePicker } from '@/ui/filters/DatePicker';
import { PeriodFilter } from '@/ui/filters/PeriodFilter';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { SmartFilterButtonBar } from '@/ui/filters/SmartFilterButtonBar';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import { SortableGroupCard } from '@/ui/filters/SortableGroupCard';
import { TimeSelector } from '@/ui/filters/TimeSelector';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { Specimen } from './Specimen';

const { PERIOD_LAST_7_DAYS, PERIOD_LAST_MONTH, PERIOD_TODAY } = PERIODS;
const HIDDEN = 'Class';

export function FiltersSection() {
  const [period, setPeriod] = useState<Period>();
  const [day, setDay] = useState<string>();
  const [time, setTime] = useState('');
  const [order, setOrder] = useState(['Name', HIDDEN, 'Number', 'Last message']);
  return (
    <>
      <SmartFilterSeparator count="12" onToggle={() => undefined} text="Vehicles" value />
      <SmartFilterShowScreenButton counter="3/12" showFilterActive text="Vehicles" />
      <SmartFilterShowScreenButton disabled text="Groups of vehicles" />
      <SmartFilterSeparator hasPaddingTop text="Period" />
      <PeriodFilter
        maxRangeDuration={31}
        minRangeDuration={1}
        onChangeInterval={setPeriod}
        predefinedPeriods={getDatePickerPredefinedPeriods([
          PERIOD_TODAY,
          PERIOD_LAST_7_DAYS,
          PERIOD_LAST_MONTH,
        ])}
        value={period && getPeriodInterval(period)}
      />
      <StyledCard>
        <StyledCardHeader>One day from today on, and a time</StyledCardHeader>
        <DatePicker allowRangeSelection={false} min={Date.now()} onChange={setDay} value={day} />
        <View style={styles.times}>
          <TimeSelector onChange={setTime} value={time} />
          <TimeSelector isAMPMToggleVisible onChange={setTime} value={time} />
          <TimeSelector disabled value="07:30" />
        </View>
      </StyledCard>
      <SortableGroupCard
        buttons={order.filter((key) => key !== HIDDEN).map((key) => ({ key, text: key }))}
        description="The list is sorted by the first; the others decide between equals."
        headline="Sorting"
        onChange={(key, position) => setOrder(arrangeItems(order, key, position))}
        order={order}
      />
      <StyledCard>
        <StyledCardHeader>Settings</StyledCardHeader>
        <SettingsCardRow control={<SwitchToggle value />} label="Show traffic" />
        <SettingsCardRow
          control={<SwitchToggle />}
          description="Messages come also while the app is closed."
          label="Notifications"
          labelDescription="On this device"
          showSeparator
        />
        <SettingsCardRow control={<SwitchToggle disabled />} disabled label="Beta" showSeparator />
      </StyledCard>
      <Specimen title={`Stored order: ${order.join(', ')}`}>
        <SmartFilterButtonBar count="12" isResetButtonActive />
        <SmartFilterButtonBar />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingTop: 10 },
});
