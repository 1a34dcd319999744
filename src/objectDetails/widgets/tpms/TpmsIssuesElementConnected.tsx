/*
 * Shows an object's tyre issues as text lines beside an icon in the colour of the worst one.
 * Mounting requests the issues, and the store then feeds the lines, the severity and the verdict
 * that nothing is wrong. With no lines, that verdict decides between a message and a blank value.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { getIssues } from '@/objects/model/tireIssues';
import {
  createSelectIssuesByObjectId,
  createSelectTopSeverityByObjectId,
  requestObjectTireIssuesByObjectId,
  selectObjectTireIssuesData,
} from '@/objects/state/objectTireIssues';
import { createSelectTiresByObjectId } from '@/objects/state/tires';
import { useTheme } from '@/theme/ThemeContext';
import { TpmsIcon } from '@/ui/icons/TpmsIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { formatIssue } from '../../model/formatTires';
import { getSeverityColor } from './severityColors';

/** An empty issue list proves nothing if it never arrived, or if the tyres contradict it. */
const createSelectIsAllClear = (objectId: string) => (state: State) => {
  const tires = createSelectTiresByObjectId(objectId)(state);
  // Loaded tyres decide by themselves: one with an issue is enough to deny the all-clear, and an
  // empty list passes. Without tyres, the object's key must exist in the issue data, which tells
  // an answer with no issues from no answer yet.
  return tires
    ? tires.every((tire) => getIssues(tire).length === 0)
    : objectId in selectObjectTireIssuesData(state);
};

export function TpmsIssuesElementConnected({ objectId }: { objectId: string }) {
  const dispatch = useDispatch();
  const theme = useTheme();
  const { localize, translate } = useIntl();
  const issues = useSelector(createSelectIssuesByObjectId(objectId));
  const topSeverity = useSelector(createSelectTopSeverityByObjectId(objectId));
  const isAllClear = useSelector(createSelectIsAllClear(objectId));
  // Runs after the first render and again for another objectId, so the row first shows whatever
  // the store already holds.
  useEffect(() => {
    dispatch(requestObjectTireIssuesByObjectId(objectId));
  }, [dispatch, objectId]);

  // Different issues can format to the same text. The set below shows such a line once, which also
  // keeps the React keys unique: three issues with two distinct texts give two lines.
  const lines = issues.map((issue) => localize(formatIssue, issue));
  // While the all-clear is unproven, the false value renders nothing, so the row keeps its label
  // and makes no claim.
  return (
    <LabelledCardRow
      icon={
        <TpmsIcon
          fill={getSeverityColor(theme, topSeverity) ?? theme.cardIconFillColor}
          height={theme.cardIconHeight}
          width={theme.cardIconWidth}
        />
      }
      labelKey="cvl_status"
    >
      {[...new Set(lines)].map((line) => (
        <StyledCardRowText key={line} numberOfLines={null}>
          {line}
        </StyledCardRowText>
      ))}
      {lines.length === 0 && (
        <StyledCardRowText>{isAllClear && translate('cvl_tpms_no_issues')}</StyledCardRowText>
      )}
    </LabelledCardRow>
  );
}
