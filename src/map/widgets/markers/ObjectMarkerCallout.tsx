import { StyleSheet, View } from 'react-native';
import type { MaybeObject } from '@/objects/model/enrichedObject';
import { ObjectPositionStatusIcon } from '@/objects/widgets/ObjectPositionStatusIcon';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { AssetIcon } from '@/ui/icons/AssetIcon';

interface ObjectMarkerCalloutProps {
  color: string;
  contrastColor: string;
  showCouplingBadge: boolean;
  /** What the status icon needs of the object, if it has a status. */
  status: MaybeObject;
  text: string;
  /** A prop, because only new props retake a marker's snapshot. */
  theme: Theme;
}

const BOX_HEIGHT = 20;
const ARROW_HEIGHT = 6;
/** Phones crop a marker to its box, so the shadow needs room inside it. */
const SHADOW_ROOM = 4;
/** The arrow reaches over the pin's padding, down to its halo. */
const OVERLAP = 7;

export const CALLOUT_HEIGHT = SHADOW_ROOM + BOX_HEIGHT + ARROW_HEIGHT - OVERLAP;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    callout: {
      alignItems: 'center',
      marginBottom: -OVERLAP,
      paddingHorizontal: SHADOW_ROOM,
      paddingTop: SHADOW_ROOM,
      zIndex: 1,
    },
    box: {
      alignItems: 'center',
      borderRadius: 6,
      boxShadow: `0 1px 3px ${theme.objectLabelTopBoxShadowColor}`,
      flexDirection: 'row',
      height: BOX_HEIGHT,
      justifyContent: 'center',
      maxWidth: 180,
      minWidth: 40,
    },
    status: { marginLeft: 3, marginRight: -2 },
    label: { ...theme.fonts.labelBold, flexShrink: 1, paddingHorizontal: 5 },
    badge: {
      alignSelf: 'stretch',
      backgroundColor: theme.activeCouplingMarkerBackground,
      borderBottomRightRadius: 6,
      borderTopRightRadius: 6,
      justifyContent: 'center',
      paddingLeft: 7,
      paddingRight: 4,
    },
    hitch: { height: 8, left: 0, position: 'absolute', top: 6, width: 4 },
    arrow: {
      borderLeftColor: 'transparent',
      borderLeftWidth: ARROW_HEIGHT,
      borderRightColor: 'transparent',
      borderRightWidth: ARROW_HEIGHT,
      borderTopWidth: ARROW_HEIGHT,
    },
  });

/** The label above an object's pin. */
export function ObjectMarkerCallout({
  color,
  contrastColor,
  showCouplingBadge,
  status,
  text,
  theme,
}: ObjectMarkerCalloutProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.callout}>
      <View style={[styles.box, { backgroundColor: color }]}>
        {status && (
          <ObjectPositionStatusIcon
            colors={{ drivingDirectionIconFill: contrastColor }}
            object={status}
            size={theme.objectMarkerSize}
            style={styles.status}
          />
        )}
        <Text
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.label, { color: contrastColor }]}
        >
          {text}
        </Text>
        {showCouplingBadge && (
          <View style={styles.badge}>
            <View style={[styles.hitch, { backgroundColor: color }]} />
            <AssetIcon
              fill={theme.activeCouplingMarkerIconFill}
              height={theme.activeCouplingMarkerIconHeight}
              width={theme.activeCouplingMarkerIconWidth}
            />
          </View>
        )}
      </View>
      <View style={[styles.arrow, { borderTopColor: color }]} />
    </View>
  );
}
