import type { Fields } from '@/core/records';

export interface ReceivedNotification {
  readonly data?: Fields;
  /** It arrived while the app was open. */
  readonly foreground?: boolean;
  /** The user tapped it. */
  readonly userInteraction?: boolean;
}

export interface PushListeners {
  readonly onNotification: (notification: ReceivedNotification) => void;
  /** The system has replaced the device token. */
  readonly onTokenChange: () => void;
}
