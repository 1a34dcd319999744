/*
 * Keeps the user's push choices, cached per user: whether notifications are accepted, and how the
 * limit screen was last used.
 */
import { createModuleState } from '@/core/createModuleState';

export type FilterTab = 'objectGroups' | 'objects';

interface PushNotificationSettings {
  readonly isPushNotificationsAccepted: boolean;
  /** The search and the tab of the screen that limits a topic, shared by all topics. */
  readonly searchTerm: string;
  /**
   * Can name a tab that the user has no permission for, so `PushFilter` checks it before use.
   */
  readonly selectedTabId: FilterTab;
}

const settings = createModuleState<PushNotificationSettings>({
  name: 'pushNotificationSettings',
  initialData: { isPushNotificationsAccepted: false, searchTerm: '', selectedTabId: 'objects' },
  cache: { scope: 'user' },
});

export const pushNotificationSettingsSlice = settings.slice;

/**
 * Flips the current value, so dispatching it twice changes nothing. Until it is first accepted,
 * reads of the subscriptions end as cancelled.
 */
export const toggleIsPushNotificationsAccepted = settings.createToggle(
  'isPushNotificationsAccepted',
);
export const changeSearchTerm = settings.createChange('searchTerm');
export const changeSelectedTabId = settings.createChange('selectedTabId');

export const selectIsPushNotificationsAccepted = settings.createSelect(
  'isPushNotificationsAccepted',
);
export const selectPushNotificationSettingsSearchTerm = settings.createSelect('searchTerm');
export const selectPushNotificationSettingsSelectedTabId = settings.createSelect('selectedTabId');
