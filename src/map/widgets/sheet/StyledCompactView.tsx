import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/platform/device';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';

interface StyledCompactViewProps {
  /** A small `StyledBottomButtonBar`. */
  buttonBar?: ReactNode;
  /** `StyledCompactViewItem`s. */
  children: ReactNode;
  testId: string;
}

type StyledCompactViewItemProps = Pick<
  ComponentProps<typeof StyledListItemBodyRow>,
  'icon' | 'styledIcon' | 'text'
>;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    view: { gap: px(theme.gridGutter), padding: px(theme.gridGutter) },
    rows: { gap: 2 },
    text: { color: theme.compactViewElementTextColor },
  });

/** What a compact sheet shows below its header: a few facts and quick actions. */
export function StyledCompactView({ buttonBar, children, testId }: StyledCompactViewProps) {
  const styles = useStyles(createStyles);
  return (
    <View {...getTestId(testId)} style={styles.view}>
      <View style={styles.rows}>{children}</View>
      {buttonBar}
    </View>
  );
}

/** Renders nothing without an icon or a text. */
export function StyledCompactViewItem(props: StyledCompactViewItemProps) {
  const styles = useStyles(createStyles);
  return (
    <StyledListItemBodyRow
      {...props}
      allowFontScaling={false}
      // Android shows all lines of selectable text, which would change the sheet's height.
      selectable={!isAndroid()}
      style={styles.text}
    />
  );
}
