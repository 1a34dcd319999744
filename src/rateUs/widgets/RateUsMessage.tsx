import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import type { IconProps } from '@/ui/icons/Icon';

interface RateUsMessageProps {
  Icon: ComponentType<IconProps>;
  textKey: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: gutter, marginBottom: gutter },
    text: { ...theme.fonts.bigBody, flex: 1 },
  });
};

export function RateUsMessage({ Icon, textKey }: RateUsMessageProps) {
  const styles = useStyles(createStyles);
  const { rateUsIconColor, rateUsIconSize } = useTheme();
  const { translate } = useIntl();
  const size = String(px(rateUsIconSize));
  return (
    <View style={styles.row}>
      <Icon fill={rateUsIconColor} height={size} width={size} />
      <SelectableText style={styles.text}>{translate(textKey)}</SelectableText>
    </View>
  );
}
