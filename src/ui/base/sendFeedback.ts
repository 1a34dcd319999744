import { getSupportEmail } from '@/intl/model/supportEmails';
import { getDiagnostics } from '@/platform/diagnostics';
import { openURL } from '@/platform/links';

const INDENT = '    ';

/** Opens an email to support, with space for the user's message above the device diagnostics. */
export async function sendFeedback(user: string, themeName?: string): Promise<void> {
  const diagnostics = [['User@Account', user], ...(await getDiagnostics())];
  const lines = [
    '[Diagnostic data]',
    '',
    ...diagnostics.map(([name, value]) => `${name}: ${value}`),
    '',
  ];
  const body = lines.map((line, index) => (index === 1 ? line : INDENT + line)).join('\n');
  const query = `subject=${encodeURIComponent('ROVANTA Mobile')}&body=${encodeURIComponent(`\n\n\n${body}`)}`;
  return openURL(`mailto:${getSupportEmail(themeName)}?${query}`);
}
