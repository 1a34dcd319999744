import { act, render } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { configureIntl } from './configureIntl';
import { useIntl } from './useIntl';

function Distance({ metres }: { metres: number }) {
  const { formatDistance, translate } = useIntl();
  return <Text>{`${translate('cvl_cancel')} ${formatDistance(metres)}`}</Text>;
}

test('a mounted component picks up new translations and units in one render', async () => {
  configureIntl({ locale: 'en-GB', useMetricSystem: false });
  const onRender = jest.fn();
  const view = await render(
    <Profiler id="screen" onRender={onRender}>
      <Distance metres={5000} />
      <Distance metres={10} />
    </Profiler>,
  );
  onRender.mockClear();
  expect(view.getByText(/^Cancel 3.11 /)).toBeTruthy();
  await act(async () => configureIntl({ locale: 'de-DE', useMetricSystem: true }));
  expect(view.getByText(/^Abbrechen 5 /)).toBeTruthy();
  expect(onRender).toHaveBeenCalledTimes(1);
});
