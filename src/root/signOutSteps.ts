import { disablePushNotificationsSaga } from '@/push/effects/pushNotifications';
import { authResourceSaga, type SignOutStep } from '@/server/effects/auth';

/** Sagas that features need to run during sign-out, while the access token is still there. */
const signOutSteps: readonly SignOutStep[] = [disablePushNotificationsSaga];

export const authSaga = () => authResourceSaga(signOutSteps);
