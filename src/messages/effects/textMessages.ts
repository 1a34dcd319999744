import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { textMessagePropType } from '@/vocabulary/messages';
import { getTextMessageRequestQuery } from '../model/textMessages';
import { TEXT_MESSAGES_RESOURCE_NAME } from '../state/textMessages';

export const { polledResourceSaga: textMessagesSaga } = createSagas({
  resourceName: TEXT_MESSAGES_RESOURCE_NAME,
  route: ROUTES.TEXT_MESSAGES,
  query: getTextMessageRequestQuery,
  schema: textMessagePropType,
});
