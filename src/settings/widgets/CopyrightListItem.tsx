import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { MinusIcon } from '@/ui/icons/MinusIcon';
import { PlusIcon } from '@/ui/icons/PlusIcon';
import { Highlight } from '@/ui/lists/Highlight';
import type { PackageLicence } from '../model/copyrightConfig';

interface CopyrightListItemProps {
  isSelected: boolean;
  onPress: () => void;
  packageLicence: PackageLicence;
  searchTerm: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    item: {
      backgroundColor: theme.copyrightItemTextBackground,
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
    },
    bar: {
      alignItems: 'center',
      backgroundColor: theme.listItemBackgroundColor,
      flexDirection: 'row',
      gap: gutter,
      minHeight: 56,
      paddingHorizontal: 1.5 * gutter,
    },
    barSelected: { backgroundColor: theme.listItemBackgroundColorIsSelected },
    texts: { flex: 1 },
    name: { ...theme.fonts.bigBody, color: theme.listItemTitleColor },
    found: { fontFamily: theme.fonts.boldBigBody.fontFamily },
    details: { ...theme.fonts.label, color: theme.listItemTextColor },
    licence: { color: theme.copyrightTextColor, padding: 1.5 * gutter },
  });
};

/** A third-party package. Pressing it expands its licence. */
export function CopyrightListItem({
  isSelected,
  onPress,
  packageLicence: { licenceName, license, packageName, version },
  searchTerm,
}: CopyrightListItemProps) {
  const styles = useStyles(createStyles);
  const { copyrightItemIconFillColor: fill } = useTheme();
  const ToggleIcon = isSelected ? MinusIcon : PlusIcon;
  return (
    <View style={styles.item}>
      <Touchable
        accessibilityState={{ expanded: isSelected }}
        onPress={onPress}
        style={[styles.bar, isSelected && styles.barSelected]}
        testId="copyright-list-item-button"
      >
        <View style={styles.texts}>
          <Highlight
            highlightStyle={styles.found}
            numberOfLines={1}
            searchTerm={searchTerm}
            style={styles.name}
          >
            {packageName}
          </Highlight>
          <Text style={styles.details}>{`${version} · ${licenceName}`}</Text>
        </View>
        <ToggleIcon fill={fill} />
      </Touchable>
      {isSelected && <SelectableText style={styles.licence}>{license}</SelectableText>}
    </View>
  );
}
