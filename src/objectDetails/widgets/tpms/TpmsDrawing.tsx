/*
 * Combines an SVG picture of the wheels with a layer of invisible buttons in the same place. The
 * layout's rows are flattened into one list of wheels, from which shapes, labels and buttons are
 * produced. Both layers fill a box with the drawing's aspect ratio, so percentages of the layout
 * match view box units at any size. A press reports the tyre's id upwards, and the selection
 * returns as selectedTireId.
 */
import type { Ref } from 'react';
import { type DimensionValue, type PressableInstance, StyleSheet, View } from 'react-native';
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { getSelectedProps } from '@/platform/selectedButton';
import { Svg } from '@/platform/svg';
import { Touchable } from '@/ui/base/Touchable';
import { describeTire } from '../../model/formatTires';
import { DRAWING_WIDTH, TIRE, type TireLayout, type WheelLayout } from '../../model/tireLayout';
import { ChassisShape } from './ChassisShape';
import { TirePressureLabel, TireShape } from './TireShape';

interface TpmsDrawingProps {
  layout: TireLayout;
  onSelect: (tireId: string) => void;
  /** Receives the selected tyre's button. */
  selectedRef: Ref<PressableInstance>;
  /**
   * Empty when no tyre is selected.
   */
  selectedTireId: string;
}

const TIRE_GAP = 3;

/**
 * A part of 30 in a whole of 120 becomes 25%.
 */
const toPercent = (part: number, whole: number): DimensionValue => `${(100 * part) / whole}%`;

/** In percent, so that it scales with the drawing. An outer tyre's area includes its label. */
function getTouchArea({ isLeft, isOuter, x, y }: WheelLayout, height: number) {
  // Each side without a label extends by half the gap, so the buttons of tyres 3 units apart meet
  // without overlapping: an inner tyre at x 100 has its button start at 98.5. An outer tyre's
  // button reaches the drawing's edge instead.
  const left = isOuter && isLeft ? 0 : x - TIRE_GAP / 2;
  const right = isOuter && !isLeft ? DRAWING_WIDTH : x + TIRE.width + TIRE_GAP / 2;
  return {
    height: toPercent(TIRE.height, height),
    left: toPercent(left, DRAWING_WIDTH),
    top: toPercent(y, height),
    width: toPercent(right - left, DRAWING_WIDTH),
  };
}

/** Buttons lie over the picture, because SVG shapes are not accessible on every platform. */
export function TpmsDrawing({ layout, onSelect, selectedRef, selectedTireId }: TpmsDrawingProps) {
  const { localize } = useIntl();
  const wheels = layout.rows.flatMap((row) => row.wheels);
  // Wheels that are not drawn get neither shape nor button, but their pressure label is still
  // printed from the full list.
  const drawn = wheels.filter(({ isDrawn }) => isDrawn);
  // The first test keeps a tyre with an empty id from matching the state of no selection.
  const isSelected = ({ tire }: WheelLayout) =>
    selectedTireId !== '' && tire?.tireId === selectedTireId;
  // The picture is hidden from screen readers, since the buttons already describe each tyre and it
  // would otherwise be read twice.
  return (
    <View style={styles.frame}>
      <View style={{ aspectRatio: DRAWING_WIDTH / layout.height }}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <Svg height="100%" viewBox={`0 0 ${DRAWING_WIDTH} ${layout.height}`} width="100%">
            <ChassisShape layout={layout} />
            {drawn.map((wheel) => (
              <TireShape isSelected={isSelected(wheel)} key={wheel.key} layout={wheel} />
            ))}
            {wheels.map((wheel) => (
              <TirePressureLabel key={wheel.key} layout={wheel} />
            ))}
          </Svg>
        </View>
        {drawn.map((wheel) => {
          // A wheel without a valid tyre id keeps its button, which is disabled. If there is no
          // tyre at all, the wheel's own name serves as the accessible label.
          const tireId = wheel.tire?.tireId;
          return (
            <Touchable
              {...getSelectedProps(isSelected(wheel))}
              accessibilityLabel={wheel.tire ? localize(describeTire, wheel.tire) : wheel.wheel}
              disabled={!isValidString(tireId)}
              key={wheel.key}
              onPress={() => tireId && onSelect(tireId)}
              ref={isSelected(wheel) ? selectedRef : undefined}
              style={[styles.button, getTouchArea(wheel, layout.height)]}
              testId={`tire-${wheel.wheel}`}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * The frame shrinks on narrow screens but does not grow beyond the drawing's own width, so one
 * view box unit is at most one layout unit.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', maxWidth: DRAWING_WIDTH, paddingVertical: 6, width: '100%' },
  button: { position: 'absolute' },
});
