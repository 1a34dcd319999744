import { exposeToTests } from './exposeToTests';

export type EventParameters = Readonly<Record<string, unknown>>;

interface AnalyticsEvent {
  name: string;
  parameters: EventParameters;
}

const MAX_EVENTS = 1000;

let isEnabled = false;
let events: AnalyticsEvent[] = [];

/**
 * Records usage events once the user has consented. They stay on the device; to collect them,
 * replace the list with an analytics service.
 */
export const analytics = {
  /** App stores' test devices must not count as users. */
  isInTestLab: false,

  async setEnabled(enabled: boolean): Promise<void> {
    isEnabled = enabled;
  },

  async logEvent(name: string, parameters: EventParameters = {}): Promise<void> {
    if (isEnabled) events = [...events.slice(1 - MAX_EVENTS), { name, parameters }];
  },

  async reset(): Promise<void> {
    events = [];
  },

  getEvents: (): readonly AnalyticsEvent[] => events,
};

exposeToTests('analytics', analytics);
