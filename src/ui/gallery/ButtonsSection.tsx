import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { BUTTON_TYPES, LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { BellIcon } from '@/ui/icons/BellIcon';
import { Specimen } from './Specimen';

const { DEFAULT, DESTRUCTIVE, PRIMARY } = BUTTON_TYPES;

const BARS: Readonly<Record<string, Readonly<Record<string, BUTTON_TYPES>>>> = {
  'A bar whose buttons fit': { Cancel: DEFAULT, Save: PRIMARY },
  'A bar with more than fits': {
    'Delete this order': DESTRUCTIVE,
    'Assign to another vehicle': DEFAULT,
    'Save as draft': DEFAULT,
    Send: PRIMARY,
  },
  'A bar with one long button': { 'Mark all messages of this conversation as read': PRIMARY },
};

const PERIODS = ['Today', 'Yesterday', 'This week'];

export function ButtonsSection() {
  const { smartFilterButtonGroupIconFill: fill } = useTheme();
  const [chosen, setChosen] = useState(['Today']);
  const [period, setPeriod] = useState('Today');
  const toggle = (text: string) =>
    setChosen(chosen.includes(text) ? chosen.filter((entry) => entry !== text) : [...chosen, text]);
  return (
    <>
      {[false, true].map((disabled) => (
        <Specimen key={String(disabled)} title={disabled ? 'Disabled buttons' : 'Buttons'}>
          <View style={styles.row}>
            {Object.values(BUTTON_TYPES).map((type) => (
              <StyledButton buttonType={type} disabled={disabled} key={type}>
                {type}
              </StyledButton>
            ))}
          </View>
        </Specimen>
      ))}
      <Specimen title="Switches: off, on, disabled">
        <View style={styles.row}>
          <SwitchToggle onToggle={() => {}} />
          <SwitchToggle onToggle={() => {}} value />
          <SwitchToggle disabled />
          <SwitchToggle disabled value />
        </View>
      </Specimen>
      <Specimen title="Loading">
        <StyledLoadingIndicator />
      </Specimen>
      <Specimen title="Any number of options">
        <LabelButtonGroup
          buttons={PERIODS.map((text) => ({
            icon: <BellIcon fill={fill} height="28" width="28" />,
            isActive: chosen.includes(text),
            onPress: () => toggle(text),
            text,
          }))}
          headline="Period"
        />
      </Specimen>
      <Specimen title="One option of all">
        <LabelButtonGroup
          buttons={PERIODS.map((text) => ({
            isActive: text === period,
            onPress: () => setPeriod(text),
            text,
          }))}
          buttonType={LABEL_BUTTON_TYPES.RADIO}
          headline="Period"
        />
      </Specimen>
      <Specimen title="Disabled options">
        <LabelButtonGroup
          buttons={PERIODS.map((text) => ({ isActive: text === period, text }))}
          disabled
          headline="Period"
        />
      </Specimen>
      {Object.entries(BARS).map(([title, buttons]) => (
        <Specimen key={title} title={title}>
          <StyledBottomButtonBar>
            {Object.entries(buttons).map(([text, type]) => (
              <StyledButton buttonType={type} key={text}>
                {text}
              </StyledButton>
            ))}
          </StyledBottomButtonBar>
        </Specimen>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
