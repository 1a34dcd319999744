import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { settingPropType } from '@/vocabulary/settings';
import { SETTINGS_RESOURCE_NAME } from '../state/settings';

/** The service keeps settings for several applications; these are ours. */
const SETTINGS_BUNDLE = 'meridox';

export const { resourceSaga: settingsSaga } = createSagas({
  resourceName: SETTINGS_RESOURCE_NAME,
  route: ROUTES.SETTINGS,
  query: { bundle: SETTINGS_BUNDLE },
  schema: settingPropType,
});
