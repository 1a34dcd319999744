import { formatFuelEfficiency, formatSpeed } from '@/intl/model/formatQuantities';
import { intlReducer, setLocale } from '@/intl/state/intl';
import { createFeatureStore } from '@/testing/testFeature';
import {
  changeFuelEfficiencyUnitKey,
  changeUseMetricSystem,
  settingsModuleReducer,
} from '../state/settingsModule';
import { settingsModuleSaga } from './settingsModule';

const measure = () => [formatSpeed(100), formatFuelEfficiency(10)];

test('each unit changes at once and alone, and what is no unit changes nothing', () => {
  const store = createFeatureStore(
    { ...intlReducer, ...settingsModuleReducer },
    settingsModuleSaga,
  );
  store.dispatch(setLocale('en-GB'));
  store.dispatch(changeUseMetricSystem(true));
  const [speed, fuelEfficiency] = measure();
  expect(speed).toContain('100');
  store.dispatch(changeUseMetricSystem(false));
  expect(measure()).toEqual([expect.stringContaining('62'), fuelEfficiency]);

  store.dispatch(changeFuelEfficiencyUnitKey('lPer100km'));
  const metric = measure();
  expect(metric[1]).not.toBe(fuelEfficiency);
  store.dispatch(changeUseMetricSystem('true' as never));
  store.dispatch(changeFuelEfficiencyUnitKey('mpg' as never));
  expect(measure()).toEqual(metric);
});
