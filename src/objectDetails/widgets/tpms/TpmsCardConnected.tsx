/*
 * Shows the tyres of one object as a card: name and latest reading time, then the issues, then the
 * drawing. Chassis and tyres load separately, so each has its own status and placeholder. The
 * chassis comes first, because without axles there is nothing to place tyres on. Selecting a tyre
 * in the drawing goes through useDetailsSelection, and the resulting id comes back down to mark
 * it.
 */
import type { Ref } from 'react';
import type { PressableInstance } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { selectedTire } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { getLatestStateTime } from '@/objects/model/tires';
import { createSelectChassiByObjectId, createSelectChassisStatus } from '@/objects/state/chassis';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { createSelectTiresByObjectId, createSelectTiresStatus } from '@/objects/state/tires';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { TimeIcon } from '@/ui/icons/TimeIcon';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { getChassiAxles } from '../../model/chassis';
import { getChassisKind, layOutTires } from '../../model/tireLayout';
import { TpmsDrawing } from './TpmsDrawing';
import { TpmsHeader } from './TpmsHeader';
import { TpmsIssuesElementConnected } from './TpmsIssuesElementConnected';
import { TpmsPlaceholder } from './TpmsPlaceholder';

/**
 * A component of its own, so that updates from useTimedIntl re-render the time and not the
 * drawing. The fragment makes icon and text direct children of the header's row, where its gap
 * separates them.
 */
function ReadingTime({ time }: { time: number }) {
  const { cardIconFillColor, cardLabelTextColor } = useTheme();
  const { formatDateTime } = useTimedIntl();
  return (
    <>
      <TimeIcon fill={cardIconFillColor} height="14" width="14" />
      <Text numberOfLines={1} style={{ color: cardLabelTextColor }}>
        {formatDateTime(time)}
      </Text>
    </>
  );
}

interface TpmsCardProps {
  objectId: string;
  onRetry: () => void;
  /**
   * Passed to the card's drawing, which attaches it only to the selected tyre.
   */
  selectedRef: Ref<PressableInstance>;
}

export function TpmsCardConnected({ objectId, onRetry, selectedRef }: TpmsCardProps) {
  // Each card uses the same selectedTire selection, so choosing a tyre in one card replaces the
  // choice made in another.
  const [selectedTireId, selectTire] = useDetailsSelection(selectedTire);
  // Not the record itself, which changes with every position report.
  const kind = useSelector(
    (state: State) => getChassisKind(createSelectObjectByObjectId(objectId)(state)),
    shallowEqual,
  );
  const axles = getChassiAxles(useSelector(createSelectChassiByObjectId(objectId)));
  const chassisStatus = useSelector(createSelectChassisStatus(objectId));
  // Until tyres arrive the list is empty, and the drawing still shows the axles with no tyre data
  // on them.
  const tires = useSelector(createSelectTiresByObjectId(objectId)) ?? [];
  // A failed status replaces the drawing even if tyres are present in the store; the issues row
  // above it stays.
  const haveTiresFailed = useSelector(createSelectTiresStatus(objectId)) === 'failed';
  // Compared with zero in the header below, because a bare 0 before && would itself be rendered,
  // and React Native does not accept text outside a Text.
  const latestUpdate = getLatestStateTime(tires);
  return (
    <StyledCard testId="tpms-card">
      <TpmsHeader objectId={objectId}>
        {latestUpdate > 0 && <ReadingTime time={latestUpdate} />}
      </TpmsHeader>
      {axles.length === 0 ? (
        <TpmsPlaceholder onRetry={onRetry} status={chassisStatus} />
      ) : (
        <>
          <TpmsIssuesElementConnected objectId={objectId} />
          <StyledCardRow showIcon={false} showSeparator>
            {haveTiresFailed ? (
              <TpmsPlaceholder onRetry={onRetry} status="failed" />
            ) : (
              <TpmsDrawing
                layout={layOutTires(kind, axles, tires)}
                onSelect={selectTire}
                selectedRef={selectedRef}
                selectedTireId={selectedTireId}
              />
            )}
          </StyledCardRow>
        </>
      )}
    </StyledCard>
  );
}
