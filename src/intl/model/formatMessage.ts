import { replaceHiddenChars } from '@/core/strings';
import type { PlaceholderValues } from './stringifiers';
import { translate } from './translate';

/** Translates a server message or event by its type. */
export const formatMessage = (
  type: string | number | null | undefined,
  values?: PlaceholderValues | null,
): string => (type ? replaceHiddenChars(translate(`rv_msgtype_${type}`, values)) : '');
