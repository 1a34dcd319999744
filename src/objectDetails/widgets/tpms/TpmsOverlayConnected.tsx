import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { selectedTire } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { createSelectChassiByObjectId } from '@/objects/state/chassis';
import { selectTiresData } from '@/objects/state/tires';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { useBackButton } from '@/ui/base/useBackButton';
import { CrossIcon } from '@/ui/icons/CrossIcon';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import type { TpmsTire } from '@/vocabulary/tires';
import { TpmsHeader } from './TpmsHeader';
import { TpmsReadings } from './TpmsReadings';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    // Takes its space from the cards instead of covering them, so the last axle stays reachable.
    overlay: {
      backgroundColor: theme.cardBackgroundColor,
      borderTopColor: theme.borderColor,
      borderTopWidth: px(theme.borderWidth),
      boxShadow: `0 -2px 6px ${theme.cardBoxShadowColor}`,
      maxHeight: '55%',
    },
    content: {
      alignSelf: 'center',
      maxWidth: READABLE_WIDTH,
      paddingBottom: gutter,
      paddingHorizontal: 2 * gutter,
      width: '100%',
    },
    close: { margin: -gutter, marginLeft: 0 },
  });
};

interface TpmsOverlayProps {
  objectId: string;
  onClose: () => void;
  tire: TpmsTire;
}

function TpmsOverlay({ objectId, onClose, tire }: TpmsOverlayProps) {
  const theme = useTheme();
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const chassis = useSelector(createSelectChassiByObjectId(objectId));
  useBackButton(() => {
    onClose();
    return true;
  });
  return (
    <View {...getTestId('tpms-overlay')} style={styles.overlay}>
      <ScrollView bounces={false} contentContainerStyle={styles.content} stickyHeaderIndices={[0]}>
        <TpmsHeader objectId={objectId}>
          <Touchable
            accessibilityLabel={translate('mdx_close')}
            onPress={onClose}
            style={styles.close}
            testId="close-button"
          >
            <CrossIcon
              fill={theme.closeButtonIconFill}
              height={theme.closeButtonIconHeight}
              width={theme.closeButtonIconWidth}
            />
          </Touchable>
        </TpmsHeader>
        <TpmsReadings chassis={chassis} tire={tire} />
      </ScrollView>
    </View>
  );
}

/** The selection outlives the tab, so it shows only if it belongs to one of `objectIds`. */
export function TpmsOverlayConnected({ objectIds }: { objectIds: readonly string[] }) {
  const [tireId, selectTire] = useDetailsSelection(selectedTire);
  const tires = useSelector(selectTiresData);
  const findTire = (objectId: string) => tires[objectId]?.find((tire) => tire.tireId === tireId);
  const objectId = tireId && objectIds.find(findTire);
  const tire = objectId && findTire(objectId);
  return tire ? (
    <TpmsOverlay objectId={objectId} onClose={() => selectTire('')} tire={tire} />
  ) : null;
}
