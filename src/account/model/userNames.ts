import type { Records } from '@/core/records';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { User } from '@/vocabulary/users';

/** The display name of a user of the account, such as the author of a message. */
export function formatRovantaUserName(
  users: Records<User>,
  userId: string | null | undefined,
  fallback: string = HTML_ENTITIES.MDASH,
): string {
  const user = userId ? users[userId] : undefined;
  return user?.realName || user?.userName || fallback;
}
