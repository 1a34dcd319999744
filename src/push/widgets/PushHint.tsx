/*
 * Lays out a hint card from its props: an optional header, a row with an icon and the text, and an
 * optional last row for an action. It reads only the theme, so the caller picks the texts and
 * handles presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { DescriptionIcon } from '@/ui/icons/DescriptionIcon';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';

interface PushHintProps {
  /** A link below the text. */
  action?: ReactNode;
  /**
   * An empty string counts as no header, and the card then gets its own top padding.
   */
  header?: string;
  text: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({ withoutHeader: { paddingTop: px(theme.gridGutter) } });

/** An explanation at the top of a push settings screen. */
export function PushHint({ action, header, text }: PushHintProps) {
  const styles = useStyles(createStyles);
  // The header is chosen with a ternary because `header && …` would pass an empty string to the
  // card, and React Native accepts strings only inside a Text.
  return (
    <StyledCard style={!header && styles.withoutHeader}>
      {header ? <StyledCardHeader>{header}</StyledCardHeader> : null}
      <StyledCardRow icon={<StyledCardRowIcon icon={<DescriptionIcon />} />}>
        <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>
      </StyledCardRow>
      {action && (
        <StyledCardRow showSeparator>
          <StyledCardRowText>{action}</StyledCardRowText>
        </StyledCardRow>
      )}
    </StyledCard>
  );
}
