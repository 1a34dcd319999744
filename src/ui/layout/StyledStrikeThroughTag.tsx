import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { StyledTag } from './StyledTag';

interface StyledStrikeThroughTagProps extends ViewProps {
  strikeThrough?: boolean;
}

const BAR_HEIGHT = 3;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    bar: {
      backgroundColor: theme.tagStrikeThroughBackgroundColor,
      height: BAR_HEIGHT,
      left: '-25%',
      marginTop: -BAR_HEIGHT / 2,
      position: 'absolute',
      top: '50%',
      transform: [{ rotate: '-30deg' }],
      width: '150%',
    },
  });

/** A tag that can be crossed out to show that it no longer applies. */
export function StyledStrikeThroughTag({
  children,
  strikeThrough = false,
  ...props
}: StyledStrikeThroughTagProps) {
  const styles = useStyles(createStyles);
  return (
    <StyledTag {...props}>
      {children}
      {strikeThrough && <View style={styles.bar} />}
    </StyledTag>
  );
}
