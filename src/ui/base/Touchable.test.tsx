import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Touchable } from './Touchable';

const pressed = jest.fn();

async function tap(testId: string, timeStamp: number, pageY = 800) {
  const control = screen.getByTestId(testId);
  const touch = { nativeEvent: { pageX: 300, pageY }, timeStamp };
  await fireEvent(control, 'startShouldSetResponderCapture', touch);
  await fireEvent.press(control);
}

test('ignores the rest of a double tap that has opened another screen', async () => {
  const renderControl = (id: string) => (
    <Touchable isBack={id === 'back'} onPress={() => pressed(id)} testId={id} />
  );
  await render(
    <>
      <NavigationRouteContext value={{ key: 'edit', name: 'edit' }}>
        {['save', 'delete'].map(renderControl)}
      </NavigationRouteContext>
      <NavigationRouteContext value={{ key: 'details', name: 'details' }}>
        {['send', 'back'].map(renderControl)}
      </NavigationRouteContext>
    </>,
  );
  const getPressed = () => pressed.mock.calls.splice(0).flat();

  await tap('save', 1000);
  await tap('delete', 1200);
  expect(getPressed()).toEqual(['save', 'delete']);
  await tap('send', 1400);
  await tap('send', 1700);
  expect(getPressed()).toEqual([]);
  await tap('back', 1800);
  await tap('send', 2500);
  expect(getPressed()).toEqual(['back', 'send']);
  await tap('save', 2600, 300);
  expect(getPressed()).toEqual(['save']);
});
