import { StyledButton } from './StyledButton';

/** A plain alias: the bar handles the spacing itself. */
export const StyledBottomButtonBarButton = StyledButton;
