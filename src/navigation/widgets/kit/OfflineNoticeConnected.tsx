import { OfflineNotice } from '@/ui/layout/OfflineNotice';

/** Knows the state of the network from the `NetworkContext` around the app. */
export const OfflineNoticeConnected = OfflineNotice;
