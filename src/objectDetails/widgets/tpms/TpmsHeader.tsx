/*
 * Lays out a card's title line from the shared card styles, with room for extra content after the
 * name. The name is looked up by id, so callers need not hold the record.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { formatObjectName } from '@/objects/model/formatObject';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { createCardStyles } from '@/ui/layout/cardStyles';

/** A card header with the object's name, and `children` at its right end. */
export function TpmsHeader({ children, objectId }: { children?: ReactNode; objectId: string }) {
  const cardStyles = useStyles(createCardStyles);
  // Formatting inside the selector means that the header re-renders when the displayed name
  // changes, not whenever the record does.
  const name = useSelector((state: State) =>
    formatObjectName(createSelectObjectByObjectId(objectId)(state)),
  );
  return (
    <View style={[cardStyles.header, styles.line]}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[cardStyles.headerText, styles.name]}
      >
        {name}
      </Text>
      {children}
    </View>
  );
}

/**
 * The name takes the space that the children leave and is cut to one line when it is too long.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  name: { flex: 1 },
});
