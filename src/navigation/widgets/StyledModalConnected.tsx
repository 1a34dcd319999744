import { useSelector } from 'react-redux';
import { selectAuthAccessToken } from '@/server/state/auth';
import { StyledModal, type StyledModalProps } from '@/ui/overlays/StyledModal';

/** A dialog that closes when the user signs out. */
export function StyledModalConnected({ visible = false, ...props }: StyledModalProps) {
  const isSignedIn = Boolean(useSelector(selectAuthAccessToken));
  return <StyledModal {...props} visible={visible && isSignedIn} />;
}
