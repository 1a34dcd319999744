import { Component, type ErrorInfo, type ReactNode } from 'react';
import { isProduction } from '@/core/config';
import { logger } from '@/core/logger';
import { showAlert } from '@/platform/alert';
import { restartApp } from '@/platform/restart';
import { hideSplashScreen } from '@/platform/splash';
import { SplashIcon } from '@/ui/icons/SplashIcon';

interface ErrorBoundaryProps {
  children: ReactNode;
}

/** After a render error, shows the logo and, in production, offers a restart. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logger.log(error, componentStack);
    hideSplashScreen().catch(logger.warn);
    if (isProduction()) {
      showAlert('Hold on!', 'An unexpected error has occurred. Please restart to continue.', {
        onPress: restartApp,
        text: 'Restart',
      });
    }
  }

  override render() {
    return this.state.hasError ? <SplashIcon /> : this.props.children;
  }
}
