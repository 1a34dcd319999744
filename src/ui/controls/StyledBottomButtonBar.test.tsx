import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { StyledBottomButtonBar } from './StyledBottomButtonBar';
import { StyledButton } from './StyledButton';

const BUTTONS = ['Delete', 'Assign', 'Send'];

const layOut = (view: TestInstance | null, width: number) =>
  view && fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });
const layOutRow = (width: number) => layOut(screen.getByTestId('bottom-button-bar-row'), width);

test('keeps the last buttons visible and moves the rest to the overflow menu', async () => {
  const onPress = jest.fn();
  await render(
    <StyledBottomButtonBar>
      {BUTTONS.map((text) => (
        <StyledButton key={text} onPress={() => onPress(text)} testId={text}>
          {text}
        </StyledButton>
      ))}
    </StyledBottomButtonBar>,
  );
  for (const text of BUTTONS) await layOut(screen.getByTestId(text).parent, 150);
  await layOutRow(360);
  expect(screen.queryByText('Assign')).toBeNull();
  expect(screen.getByText('Send')).toBeOnTheScreen();

  await fireEvent.press(screen.getByTestId('bottom-button-bar-dots'));
  await fireEvent.press(screen.getByText('Delete'));
  expect(onPress).toHaveBeenCalledWith('Delete');
  expect(screen.queryByText('Delete')).toBeNull();

  await layOutRow(600);
  expect(screen.getByText('Delete')).toBeOnTheScreen();
});
