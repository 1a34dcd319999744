/*
 * Shows the welcome view or a loading screen, depending on the auth state, and resets that state
 * on mount.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isValidString } from '@/core/strings';
import {
  changeKeycloak,
  resetAuthorization,
  selectAuthAccessToken,
  selectAuthIsFetching,
} from '@/server/state/auth';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { AuthFrame } from '../widgets/AuthFrame';
import { WelcomeConnected } from '../widgets/WelcomeConnected';

export default function AuthMain() {
  const dispatch = useDispatch();
  const isFetching = useSelector(selectAuthIsFetching);
  const isSignedIn = isValidString(useSelector(selectAuthAccessToken));

  // Always start from a clean auth state, with the identity server selected.
  useEffect(() => {
    // Effects run after the first render, so that render still sees the token the store held
    // before.
    dispatch(resetAuthorization());
    dispatch(changeKeycloak(true));
  }, [dispatch]);

  // Checking the token as well keeps the welcome view from returning once fetching has ended with
  // a sign-in.
  return (
    <AuthFrame>{isFetching || isSignedIn ? <LoadingScreen /> : <WelcomeConnected />}</AuthFrame>
  );
}
