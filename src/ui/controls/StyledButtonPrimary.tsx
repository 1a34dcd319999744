import { BUTTON_TYPES } from './buttonTypes';
import { StyledButton, type StyledButtonProps } from './StyledButton';

/** The one action that a screen is there for. */
export const StyledButtonPrimary = (properties: Omit<StyledButtonProps, 'buttonType'>) => (
  <StyledButton {...properties} buttonType={BUTTON_TYPES.PRIMARY} />
);
