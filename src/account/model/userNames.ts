import type { Records } from '@/core/resource/resourceState';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { User } from '@/vocabulary/users';

/** The name of one of the account's users: who wrote a message, who handled a notification. */
export function formatRovantaUserName(
  users: Records<User>,
  userId: string | null | undefined,
  fallback: string = HTML_ENTITIES.MDASH,
): string {
  const user = userId ? users[userId] : undefined;
  return user?.realName || user?.userName || fallback;
}
