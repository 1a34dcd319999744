/*
 * Describes the notification topics, grouped into categories, as a fixed table that the settings,
 * the wizard and the estimates draw on. The table knows nothing of the user: permissions are
 * applied to it elsewhere, by category id and by `needsHeartbeat`. Titles and the other texts are
 * translation keys, to be translated where they are shown. The two functions at the end lead from
 * a category to its route and from a topic's name to its entry.
 */
import type { RouteName } from '@/navigation/model/names';
import type { PushTopics } from '@/vocabulary/pushNotifications';

export interface Topic {
  /**
   * Identifies the topic at the service, where it is sent as `topicType` when a subscription is
   * created.
   */
  readonly topic: PushTopics;
  readonly title: string;
  readonly description?: string;
  /** The module that shows what a notification is about. Defaults to `notifications`. */
  readonly opens?: 'messages' | 'orders';
  /** Requires the heartbeat permission on top of the category's. */
  readonly needsHeartbeat?: boolean;
}

/**
 * An id is more than a label: it is the last part of the category's route and a key of the
 * permission map in `selectCategories`. A new one needs an entry in both places, or the code does
 * not compile.
 */
export type CategoryId = 'areas' | 'assets' | 'general' | 'messages' | 'orders' | 'rdt' | 'tpms';

export interface Category {
  readonly id: CategoryId;
  readonly title: string;
  /** Shown above the topics on the category's screen. */
  readonly hint?: string;
  /**
   * May be shorter than in the table once topics that need the heartbeat are filtered out.
   */
  readonly topics: readonly Topic[];
  readonly wizard: {
    /**
     * Numbers the step's texts. The table is not sorted by it: `general` comes first with position
     * 8.
     */
    readonly position: number;
    readonly headline: string;
    readonly subline: string;
    readonly description?: string;
    readonly callToAction: string;
  };
  /** The object events that the wizard's estimate counts. Without any, it counts text messages. */
  readonly messageTypes?: readonly string[];
}

/**
 * Builds the text keys from the position, so 3 gives `cvl_welcome_wizard_2-5_step3_headline` and
 * its siblings. The description is passed in because only some steps have one; it stays undefined
 * for the others.
 */
const wizardStep = (position: number, description?: string): Category['wizard'] => ({
  position,
  headline: `cvl_welcome_wizard_2-5_step${position}_headline`,
  subline: `cvl_welcome_wizard_2-5_step${position}_subline`,
  callToAction: `cvl_welcome_wizard_2-5_step${position}_call_to_action`,
  description,
});

/**
 * These three texts appear twice, as the hint on the category's screen and as the description of
 * its wizard step. The number in each key is therefore the position given to `wizardStep`: 3, 4
 * and 6.
 */
const AREAS_HINT = 'cvl_welcome_wizard_2-5_step3_description';
const ORDERS_HINT = 'cvl_welcome_wizard_2-5_step4_description';
const ASSETS_HINT = 'cvl_welcome_wizard_2-5_step6_description';

/** Each category is a row in the settings, a screen with a card per topic, and a wizard step. */
export const CATEGORIES: readonly Category[] = [
  {
    id: 'general',
    title: 'cvl_settings_push_notifications_general',
    hint: 'cvl_settings_push_notifications_general_description',
    topics: [
      {
        topic: 'MISSED_DEVICE_HEARTBEAT',
        title: 'cvl_settings_push_notifications_missed_heartbeat',
        needsHeartbeat: true,
      },
      {
        topic: 'PASSIVE_MOVEMENT',
        title: 'cvl_settings_push_notifications_theft',
        needsHeartbeat: true,
      },
      { topic: 'CRASH_DETECTION', title: 'cvl_settings_push_notifications_crash_detection' },
      { topic: 'POWER_DISCONNECTED', title: 'cvl_settings_push_notifications_power_disconnected' },
    ],
    wizard: wizardStep(8),
    messageTypes: ['80000810', '80002110', '51100427', '61100532'],
  },
  {
    id: 'areas',
    title: 'cvl_settings_push_notifications_area_fencing',
    hint: AREAS_HINT,
    topics: [{ topic: 'AREA_FENCING', title: 'cvl_settings_push_notifications_area_fencing' }],
    wizard: wizardStep(3, AREAS_HINT),
    messageTypes: ['50000428', '50000429'],
  },
  {
    id: 'assets',
    title: 'cvl_settings_push_notifications_assets',
    hint: ASSETS_HINT,
    topics: [{ topic: 'ASSET_MOVEMENT', title: 'cvl_settings_push_notifications_asset_movement' }],
    wizard: wizardStep(6, ASSETS_HINT),
    messageTypes: ['80001090'],
  },
  {
    id: 'messages',
    title: 'cvl_settings_push_notifications_messages',
    topics: [
      {
        topic: 'TEXT_MESSAGE',
        title: 'cvl_settings_push_notifications_enable_text_messages',
        description: 'cvl_settings_push_notifications_textual_messages_description',
        opens: 'messages',
      },
      {
        topic: 'STATUS_MESSAGE',
        title: 'cvl_settings_push_notifications_enable_status_messages',
        description: 'cvl_settings_push_notifications_status_messages_description',
      },
    ],
    wizard: wizardStep(2),
  },
  {
    id: 'orders',
    title: 'cvl_settings_push_notifications_orders',
    hint: ORDERS_HINT,
    topics: [
      {
        topic: 'ORDER_ARRIVAL',
        title: 'cvl_settings_push_notifications_order_arrival',
        opens: 'orders',
      },
      {
        topic: 'ORDER_STATUS',
        title: 'cvl_settings_push_notifications_order_status',
        opens: 'orders',
      },
    ],
    wizard: wizardStep(4, ORDERS_HINT),
    messageTypes: ['110000761', '110000760'],
  },
  {
    id: 'rdt',
    title: 'cvl_settings_push_notifications_rdt',
    topics: [
      { topic: 'RDT_INFRINGEMENT', title: 'cvl_settings_push_notifications_rdt_infringement' },
    ],
    wizard: wizardStep(5),
    messageTypes: ['80001070'],
  },
  {
    id: 'tpms',
    title: 'cvl_settings_push_notifications_tpms',
    topics: [{ topic: 'TPMS_EVENT', title: 'cvl_settings_push_notifications_tpms_event' }],
    wizard: wizardStep(7),
    messageTypes: ['80001093', '80001097', '80001098', '80001110'],
  },
];

/**
 * For `areas` this gives `settings/pushnotifications/areas`. The literal type lets the compiler
 * check that every category id has a route, and `PushCategory` compares the result with the
 * current route to find its category.
 */
export const getCategoryRoute = ({ id }: Category) =>
  `settings/pushnotifications/${id}` as const satisfies RouteName;

/**
 * Takes any value, so a name from a notification can be passed unchecked; an empty or unknown one
 * gives `undefined`. It searches the whole table, so a topic is found even if the user lacks the
 * permission for it.
 */
export const findTopic = (name: unknown): Topic | undefined =>
  CATEGORIES.flatMap(({ topics }) => topics).find(({ topic }) => topic === name);
