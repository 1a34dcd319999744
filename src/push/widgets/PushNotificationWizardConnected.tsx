import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { logger } from '@/core/logger';
import { showToast } from '@/core/state/toast';
import {
  hidePushNotificationWizard,
  selectPushNotificationWizardIsVisible,
} from '../state/pushNotificationWizard';

interface WizardProps {
  /** The app's toast, which moves into the wizard while that covers the screen. */
  toast: ReactNode;
}

const loadWizard = () => import('./wizard/PushNotificationWizard');

/** Loads the wizard when it is first shown. `React.lazy` would crash the app if that failed. */
export function PushNotificationWizardConnected({ toast }: WizardProps) {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectPushNotificationWizardIsVisible);
  const [Wizard, setWizard] = useState<ComponentType<WizardProps>>();
  useEffect(() => {
    if (!isVisible) return;
    loadWizard().then(
      ({ PushNotificationWizard }) => setWizard(() => PushNotificationWizard),
      (error) => {
        logger.warn('Push Notifications: The code of the wizard did not load', error);
        dispatch(hidePushNotificationWizard());
        dispatch(showToast('cvl_an_error_occurred'));
      },
    );
  }, [dispatch, isVisible]);
  return isVisible && Wizard ? <Wizard toast={toast} /> : toast;
}
