/*
 * Places the sign-in help inside the shared frame for signed-out screens.
 */
import { AuthFrame } from '../widgets/AuthFrame';
import { CannotLoginConnected } from '../widgets/CannotLoginConnected';

export default function AuthAbout() {
  return (
    <AuthFrame>
      <CannotLoginConnected />
    </AuthFrame>
  );
}
