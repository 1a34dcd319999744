import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { changeSelectedSorting } from '@/navigation/state/navigation';
import { analytics } from '@/platform/analytics';
import { CHANGE_USE_METRIC_SYSTEM, settingsModuleReducer } from '@/settings/state/settingsModule';
import { analyticsMiddleware } from './analyticsMiddleware';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

test('a changed setting is counted with its new value, under names of at most 40 characters', async () => {
  await analytics.setEnabled(true);
  const reducer = combineReducers(settingsModuleReducer);
  const store = legacy_createStore(reducer, applyMiddleware(analyticsMiddleware));
  store.dispatch({ type: CHANGE_USE_METRIC_SYSTEM, useMetricSystem: false });
  await nextFrame();
  store.dispatch({ type: CHANGE_USE_METRIC_SYSTEM, useMetricSystem: null });
  store.dispatch(changeSelectedSorting('settings', 0));
  store.dispatch({ type: 'settingsModule/NOT_COUNTED' });
  await nextFrame();
  const metric = 'rv_setting_change_use_metric_syste_value';
  expect(analytics.getEvents()).toEqual([
    { name: 'rv_setting_change_use_metric_system', parameters: { [metric]: 'false' } },
    {
      name: 'rv_setting_change_use_metric_system',
      parameters: { [metric]: '_no_valid_value_set_' },
    },
    {
      name: 'rv_setting_navigation_change_selected_so',
      parameters: { rv_setting_navigation_change_selec_value: '[]' },
    },
  ]);
});
