import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIos } from '@/platform/device';

/** Lets VoiceOver read each new message, because it ignores live regions. */
export function useAnnouncement(message: string | undefined): void {
  useEffect(() => {
    // Queued, the message waits until a new screen has been read.
    if (message && isIos()) {
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
    }
  }, [message]);
}
