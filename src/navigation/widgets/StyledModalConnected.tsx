import { useSelector } from 'react-redux';
import { selectAuthAccessToken } from '@/server/state/auth';
import { StyledModal, type StyledModalProps } from '@/ui/overlays/StyledModal';

/** A dialog that goes when the user signs out. */
export function StyledModalConnected({ visible = false, ...properties }: StyledModalProps) {
  const isSignedIn = Boolean(useSelector(selectAuthAccessToken));
  return <StyledModal {...properties} visible={visible && isSignedIn} />;
}
