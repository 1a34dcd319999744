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

test('a dialog waits until the earlier ones have closed, however that happens', async () => {
  const getOpen = () => ['first', 'second', 'third'].filter((id) => screen.queryByTestId(id));
  const renderDialogs = (isFirstVisible: boolean, hasSecond: boolean, isThirdVisible: boolean) => (
    <>
      <StyledModal testId="third" visible={isThirdVisible}>
        <Text>Error</Text>
      </StyledModal>
      {hasSecond && (
        <StyledModal testId="second" visible>
          <Text>Form</Text>
        </StyledModal>
      )}
      <StyledModal testId="first" visible={isFirstVisible}>
        <Text>Question</Text>
      </StyledModal>
    </>
  );
  const { rerender } = await render(renderDialogs(true, false, false));
  await rerender(renderDialogs(true, true, false));
  await rerender(renderDialogs(true, true, true));
  expect(getOpen()).toEqual(['first']);
  await rerender(renderDialogs(false, true, true));
  expect(getOpen()).toEqual(['second']);
  await rerender(renderDialogs(false, false, true));
  expect(getOpen()).toEqual(['third']);
});
