import { StyledButton } from './StyledButton';

/** The bar sets the distances, so its buttons are buttons like any other. */
export const StyledBottomButtonBarButton = StyledButton;
