import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/ui/base/Text';
import { StyledModal } from './StyledModal';

test('the back button calls onRequestClose without closing the dialog', async () => {
  const onRequestClose = jest.fn();
  await render(
    <StyledModal onRequestClose={onRequestClose} testId="dialog" visible>
      <Text>Question</Text>
    </StyledModal>,
  );
  const window = screen.getByTestId('dialog').parent?.parent;
  if (window) await fireEvent(window, 'requestClose');
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Question')).toBeOnTheScreen();
});

test('renders nothing without children', async () => {
  await render(
    <StyledModal testId="dialog" visible>
      {false}
    </StyledModal>,
  );
  expect(screen.queryByTestId('dialog')).toBeNull();
});
