import { useContext, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ValueOf } from '@/core/types';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import { Touchable } from '@/ui/base/Touchable';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { useIconLabels } from '@/ui/base/useIconLabels';
import { useTimeout } from '@/ui/base/useTimeout';
import { CrossIcon } from '@/ui/icons/CrossIcon';

export const LEVELS = { ERROR: 'error', INFO: 'info', WARNING: 'warning' } as const;
export type LEVELS = ValueOf<typeof LEVELS>;

const KINDS = {
  [LEVELS.ERROR]: 'Error',
  [LEVELS.INFO]: 'Info',
  [LEVELS.WARNING]: 'Warning',
} as const;

interface StyledToastProps {
  level?: LEVELS;
  /** Called when the toast times out or is dismissed. */
  onClose?: () => void;
  text?: string;
  timeout?: number;
  /** Set to false if something above the toast already clears the status bar. */
  useStatusBarHeightOffset?: boolean;
}

const MAX_CARD_WIDTH = 560;

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    top: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: 0, zIndex: 10 },
    toast: {
      flexDirection: 'row',
      gap: gutter,
      padding: gutter,
      paddingLeft: 2 * gutter,
      width: '100%',
    },
    card: {
      borderRadius: px(theme.borderRadius),
      boxShadow: `0 2px 12px ${theme.overlayTopBoxShadowColor}`,
      maxWidth: MAX_CARD_WIDTH,
    },
    text: { ...theme.fonts.bigBody, flex: 1, paddingVertical: gutter },
    close: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  });
};

/**
 * A self-dismissing message at the top of the screen: full width on phones, a centred card on
 * tablets. It shows only once, so mount a new toast for each message.
 */
export function StyledToast({
  level = LEVELS.INFO,
  onClose,
  text,
  timeout = 5000,
  useStatusBarHeightOffset = true,
}: StyledToastProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const labels = useIconLabels();
  const insets = useContext(SafeAreaInsetsContext);
  const { width } = useWindowDimensions();
  const [isShown, setIsShown] = useState(true);
  const close = () => {
    setIsShown(false);
    onClose?.();
  };
  useTimeout(close, isShown ? timeout : undefined);
  const message = isShown ? text : undefined;
  useAnnouncement(message);
  if (!message) return null;

  const kind = KINDS[level];
  const gutter = px(theme.gridGutter);
  const offset = useStatusBarHeightOffset ? (insets?.top ?? 0) : 0;
  const isCard = width > MAX_CARD_WIDTH + 2 * gutter;
  return (
    <View pointerEvents="box-none" style={[styles.top, isCard && { paddingTop: offset + gutter }]}>
      <View
        accessibilityLiveRegion="polite"
        accessibilityRole="alert"
        style={[
          styles.toast,
          { backgroundColor: theme[`toastBackgroundColor${kind}`] },
          isCard ? styles.card : { paddingTop: offset + gutter },
        ]}
      >
        <SelectableText style={[styles.text, { color: theme[`toastTextColor${kind}`] }]}>
          {message}
        </SelectableText>
        <Touchable
          accessibilityLabel={labels.close}
          onPress={close}
          style={styles.close}
          testId="close-button"
        >
          <CrossIcon
            fill={theme[`toastCloseButtonIconFill${kind}`]}
            height={theme.toastCloseButtonIconHeight}
            width={theme.toastCloseButtonIconWidth}
          />
        </Touchable>
      </View>
    </View>
  );
}
