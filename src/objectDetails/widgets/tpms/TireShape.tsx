/*
 * Draws a single wheel as SVG: the tyre with its tread and leader line, and separately its
 * pressure label. Both parts take positions from the same WheelLayout and share the lookup from
 * top severity to colour, so a tyre and its label agree. Units are those of the drawing's view
 * box, with y growing downwards.
 */
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { getIssues } from '@/objects/model/tireIssues';
import { getTopSeverity, hasOnlyAxleOrDualIssues } from '@/objects/model/tires';
import { Path, Text } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import { box } from '@/ui/icons/outlines';
import { formatTirePressure } from '../../model/formatTires';
import { DRAWING_WIDTH, TIRE, type WheelLayout } from '../../model/tireLayout';
import { getSeverityColor } from './severityColors';

const CORNER = 5;
/**
 * The label's baseline sits this far above its leader line: with lineY 60 the text rests at 55.
 */
const LABEL_GAP = 5;

/** Two grooves, with sipes on the shoulders and chevrons between them. */
function drawTread(x: number, y: number): string {
  // The eight rows start 7.5 below the tyre's top and lie 7 apart, so the last is at y + 56.5.
  // Horizontal offsets are literals that end at x + 24 and do not follow TIRE.width.
  const rows = Array.from({ length: 8 }, (_, row) => y + 7.5 + row * 7);
  const sipes = rows.map(
    (top) => `M${x} ${top}h4M${x + 20} ${top}h4M${x + 9} ${top + 1.5}l3-3 3 3`,
  );
  return `M${x + 6.5} ${y}v${TIRE.height}M${x + 17.5} ${y}v${TIRE.height}${sipes.join('')}`;
}

function drawLeaderLine({ isLeft, isOuter, lineY, x, y }: WheelLayout): string {
  const start = `M${isLeft ? 0 : DRAWING_WIDTH} ${lineY}`;
  if (isOuter) return `${start}H${isLeft ? x : x + TIRE.width}`;
  // An inner tyre is reached around the outer one: along lineY to the tyre's middle, then
  // vertically to the nearer edge. With y 100 and lineY 90 the line ends at 100; with lineY below
  // the top edge it ends at the bottom edge.
  return `${start}H${x + TIRE.width / 2}V${lineY < y ? y : y + TIRE.height}`;
}

export function TireShape({ isSelected, layout }: { isSelected: boolean; layout: WheelLayout }) {
  const theme = useTheme();
  const { tire, x, y } = layout;
  const severityColor = getSeverityColor(theme, getTopSeverity(tire));
  // Without a valid tyre id the default colour applies, whatever the severity. With one, a
  // severity without a colour of its own falls back to normal.
  const color = isValidString(tire?.tireId)
    ? (severityColor ?? theme.tpmsColorNormal)
    : theme.tpmsColorDefault;
  // A tyre that merely differs from its neighbours may be the healthy one, so it only gets a band.
  const hasBand = hasOnlyAxleOrDualIssues(getIssues(tire));
  // Order is stacking order: the line lies under the selection frame, the frame under the tyre,
  // and the tread and band on top. The frame extends 2.5 beyond each side, hence the 5 added to
  // both dimensions.
  return (
    <>
      <Path
        d={drawLeaderLine(layout)}
        fill="none"
        stroke={severityColor ?? (isSelected ? theme.cardTextColor : theme.tpmsColorDefault)}
        strokeWidth={isSelected ? 1.5 : 0.6}
      />
      {isSelected && (
        <Path
          d={box(x - 2.5, y - 2.5, TIRE.width + 5, TIRE.height + 5, CORNER + 2.5)}
          fill={theme.cardBackgroundColor}
          stroke={severityColor ?? theme.cardTextColor}
          strokeWidth={1.5}
        />
      )}
      <Path
        d={box(x, y, TIRE.width, TIRE.height, CORNER)}
        fill={hasBand ? theme.tpmsColorNormal : color}
      />
      <Path
        d={drawTread(x, y)}
        fill="none"
        stroke={theme.cardBackgroundColor}
        strokeOpacity={0.3}
      />
      {hasBand && <Path d={box(x + 2, y + 48, 20, 14, CORNER - 2)} fill={color} />}
    </>
  );
}

/**
 * Anchored to the drawing's outer edge, so longer text grows inwards towards the tyre.
 */
export function TirePressureLabel({ layout: { isLeft, lineY, tire } }: { layout: WheelLayout }) {
  const theme = useTheme();
  const { localize } = useIntl();
  // A wheel position without a tyre has no pressure to print, though its shape may still be drawn.
  if (!tire) return null;
  const severityColor = getSeverityColor(theme, getTopSeverity(tire));
  return (
    <Text
      fill={severityColor ?? theme.cardTextColor}
      fontFamily={theme.fonts[severityColor ? 'boldRegularBody' : 'regularBody'].fontFamily}
      fontSize={13}
      textAnchor={isLeft ? 'start' : 'end'}
      x={isLeft ? 0 : DRAWING_WIDTH}
      y={lineY - LABEL_GAP}
    >
      {localize(formatTirePressure, tire)}
    </Text>
  );
}
