import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { configureIntl } from './configureIntl';
import { useIntl } from './useIntl';

function Distance({ metres }: { metres: number }) {
  const { formatDistance, translate } = useIntl();
  return <Text>{`${translate('cvl_cancel')} ${formatDistance(metres)}`}</Text>;
}

test('texts and units follow the configuration while a component stays mounted', async () => {
  configureIntl({ locale: 'en-GB', useMetricSystem: false });
  const view = await render(<Distance metres={5000} />);
  expect(view.getByText(/^Cancel 3.11 /)).toBeTruthy();
  await act(async () => configureIntl({ locale: 'de-DE', useMetricSystem: true }));
  expect(view.getByText(/^Abbrechen 5 /)).toBeTruthy();
});
