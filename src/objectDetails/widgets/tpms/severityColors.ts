import { SEVERITIES } from '@/objects/model/tireIssues';
import type { Theme } from '@/theme/defaultTheme';

/** `undefined` without an issue: each use has its own neutral colour. */
export function getSeverityColor(theme: Theme, severity: string | undefined): string | undefined {
  switch (severity) {
    case SEVERITIES.CATASTROPHIC:
      return theme.tpmsColorCatastrophic;
    case SEVERITIES.CRITICAL:
      return theme.tpmsColorCritical;
    case SEVERITIES.WARNING:
      return theme.tpmsColorWarning;
    default:
      return undefined;
  }
}
