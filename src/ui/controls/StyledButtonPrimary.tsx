import { BUTTON_TYPES } from './buttonTypes';
import { StyledButton, type StyledButtonProps } from './StyledButton';

export const StyledButtonPrimary = (props: Omit<StyledButtonProps, 'buttonType'>) => (
  <StyledButton {...props} buttonType={BUTTON_TYPES.PRIMARY} />
);
