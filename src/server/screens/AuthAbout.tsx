/*
 * Places CannotLoginConnected inside AuthFrame, without props or state of its own.
 */
import { AuthFrame } from '../widgets/AuthFrame';
import { CannotLoginConnected } from '../widgets/CannotLogin';

export default function AuthAbout() {
  return (
    <AuthFrame>
      <CannotLoginConnected />
    </AuthFrame>
  );
}
