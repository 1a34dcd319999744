import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { CancelIcon } from '@/ui/icons/CancelIcon';

interface DestinationPreviewProps {
  children: ReactNode;
  deleteButtonTestId?: string;
  onDelete: () => void;
}

const BUTTON_SIZE = 40;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    preview: {
      alignItems: 'center',
      backgroundColor: theme.listItemBackgroundColor,
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      flexDirection: 'row',
      paddingRight: px(theme.gridGutter),
    },
    content: { flex: 1 },
    button: {
      alignItems: 'center',
      backgroundColor: theme.buttonDefaultBackgroundColor,
      borderRadius: BUTTON_SIZE / 2,
      height: BUTTON_SIZE,
      justifyContent: 'center',
      width: BUTTON_SIZE,
    },
  });

/** The place or vehicle that is currently chosen, with a button that removes it. */
export function DestinationPreview({
  children,
  deleteButtonTestId = 'destination-control-preview-delete-button',
  onDelete,
}: DestinationPreviewProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <View style={styles.preview}>
      <View style={styles.content}>{children}</View>
      <Touchable
        accessibilityLabel={translate('cvl_delete')}
        hitSlop={4}
        onPress={() => onDelete()}
        style={styles.button}
        testId={deleteButtonTestId}
      >
        <CancelIcon
          fill={theme.buttonDefaultTextColor}
          height={theme.destinationControlDeleteIconHeight}
          width={theme.destinationControlDeleteIconWidth}
        />
      </Touchable>
    </View>
  );
}
