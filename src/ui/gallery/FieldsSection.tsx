import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { FormFieldset } from '@/ui/controls/FormFieldset';
import { FormLegend } from '@/ui/controls/FormLegend';
import { FormSeparator } from '@/ui/controls/FormSeparator';
import { SearchBar } from '@/ui/controls/SearchBar';
import { SHOW_SCREEN_ICON_TYPES, ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { TextControl } from '@/ui/controls/TextControl';
import { Specimen } from './Specimen';

const VEHICLE = 'B-AX 1207';
const DATE = '12/05/2026';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    form: { backgroundColor: theme.formGroupBackgroundColor, padding: px(theme.gridGutter) },
  });

export function FieldsSection() {
  const styles = useStyles(createStyles);
  const [term, setTerm] = useState('Berlin');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Specimen title={`Search bar: "${term}"`}>
        <SearchBar defaultValue={term} onChangeSearchTerm={setTerm} showFilterActive />
      </Specimen>
      <Specimen title="Form">
        <View style={styles.form}>
          <FormFieldset>
            <FormLegend stringCode="cvl_username" />
            <TextControl label="Account" placeholder="cvl_username" />
            <TextControl label="Password" secureTextEntry value="secret" />
            <TextControl error="This field is required" label="Number" />
            <TextControl hasInputWarning hint="Begins with a blank" label="Name" value=" Ada" />
            <TextControl disabled label="Radius" unit="km" value="12" />
            <TextControl label="Description" numberOfLines={3} value="Several lines of text" />
            <FormSeparator />
            <ShowScreenControl label="Vehicle">{VEHICLE}</ShowScreenControl>
            <ShowScreenControl
              iconType={isOpen ? SHOW_SCREEN_ICON_TYPES.UP : SHOW_SCREEN_ICON_TYPES.DOWN}
              label="Planned arrival"
              onPress={() => setIsOpen(!isOpen)}
            >
              {DATE}
            </ShowScreenControl>
            <ShowScreenControl error="Choose a destination" label="Destination" />
            <ShowScreenControl disabled label="Vehicle">
              {VEHICLE}
            </ShowScreenControl>
          </FormFieldset>
        </View>
      </Specimen>
    </>
  );
}
