import type { ReactNode } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';
import { StyledModalConnected } from './StyledModalConnected';

interface ConfirmDialogProps {
  /** `StyledButton`s, the most important last. */
  children: ReactNode;
  headlineKey: string;
  /** Without it, only the buttons close the dialog. */
  onRequestClose?: () => void;
  testId?: string;
  text: string;
}

/** A question or notice with buttons. It is open for as long as it is rendered. */
export function ConfirmDialog({ children, headlineKey, text, ...props }: ConfirmDialogProps) {
  const { translate } = useIntl();
  return (
    // iOS cannot present a dialog while the previous one is still fading out.
    <StyledModalConnected {...props} animationType="none" visible>
      <StyledModalHeadline>{translate(headlineKey)}</StyledModalHeadline>
      <StyledModalText>{text}</StyledModalText>
      <StyledBottomButtonBar isSmall>{children}</StyledBottomButtonBar>
    </StyledModalConnected>
  );
}
