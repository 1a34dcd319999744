import { defineTopic } from '@/core/eventBus';

/** Changes may have been missed. A screen that shows a single record reads it again. */
export const REFRESH_OPEN_RECORD = defineTopic('refreshOpenRecord');
