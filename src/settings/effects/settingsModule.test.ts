import {
  changeFuelEfficiencyUnitKey,
  changeUseMetricSystem,
  settingsModuleSlice,
} from '@/core/state/settingsModule';
import { formatFuelEfficiency, formatSpeed } from '@/intl/model/formatQuantities';
import { intlSlice, setLocale } from '@/intl/state/intl';
import { createFeatureStore } from '@/testing/testFeature';
import { settingsModuleSaga } from './settingsModule';

const measure = () => [formatSpeed(100), formatFuelEfficiency(10)];

test('each unit setting applies immediately and leaves the other unchanged', () => {
  const store = createFeatureStore([intlSlice, settingsModuleSlice], settingsModuleSaga);
  store.dispatch(setLocale('en-GB'));
  store.dispatch(changeUseMetricSystem(true));
  const [speed, fuelEfficiency] = measure();
  expect(speed).toContain('100');
  store.dispatch(changeUseMetricSystem(false));
  expect(measure()).toEqual([expect.stringContaining('62'), fuelEfficiency]);

  store.dispatch(changeFuelEfficiencyUnitKey('lPer100km'));
  expect(measure()).toEqual([expect.stringContaining('62'), expect.stringContaining('100')]);
});
