import { applyMiddleware, legacy_createStore } from 'redux';
import {
  changeUseMetricSystem,
  toggleDidAskForInitialPermissions,
} from '@/core/state/settingsModule';
import { moduleNameChanged } from '@/navigation/state/navigation';
import { changeSelectedSorting } from '@/objects/state/objectSmartFilter';
import { analytics } from '@/platform/analytics';
import { analyticsMiddleware } from './analyticsMiddleware';
import { rootReducer } from './store';

jest.mock('@/platform/storage', () => ({}));

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

test('reports tracked settings with their new value, under names of at most 40 characters', async () => {
  await analytics.setEnabled(true);
  const store = legacy_createStore(rootReducer, applyMiddleware(analyticsMiddleware));
  for (const action of [
    changeUseMetricSystem(false),
    changeUseMetricSystem(null),
    toggleDidAskForInitialPermissions(),
    moduleNameChanged('objects'),
    changeSelectedSorting('eta', 0),
  ]) {
    store.dispatch(action);
    await nextFrame();
  }
  const name = 'rv_setting_change_use_metric_system';
  const metric = 'rv_setting_change_use_metric_syste_value';
  expect(analytics.getEvents()).toEqual([
    { name, parameters: { [metric]: 'false' } },
    { name, parameters: { [metric]: '_no_valid_value_set_' } },
    {
      name: 'rv_setting_objects_list_sorting',
      parameters: {
        rv_setting_objects_list_sorting_value: 'eta,label,licensePlate,status,availability',
      },
    },
  ]);
});
