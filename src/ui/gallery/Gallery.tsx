import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { useAppFonts } from '@/theme/useAppFonts';
import { StyledButton } from '@/ui/controls/StyledButton';
import { SECTIONS } from './sections';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.viewBackgroundColor, flex: 1 },
    content: { flexGrow: 1, padding: px(theme.gridGutter) },
    menu: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginBottom: px(theme.gridGutter) },
  });

/** A showcase of the components in their various states; see `index.tsx`. */
export function Gallery({ section }: { section: string }) {
  const styles = useStyles(createStyles);
  const [shown, setShown] = useState(section in SECTIONS ? section : 'buttons');
  const Section = SECTIONS[shown];
  if (!useAppFonts()) return null;
  return (
    <SafeAreaProvider>
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <View style={styles.menu}>
            {Object.keys(SECTIONS).map((name) => (
              <StyledButton disabled={name === shown} key={name} onPress={() => setShown(name)}>
                {name}
              </StyledButton>
            ))}
          </View>
          {Section && <Section />}
        </ScrollView>
      </View>
    </SafeAreaProvider>
  );
}
