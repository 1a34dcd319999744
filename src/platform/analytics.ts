import { exposeToTests } from './exposeToTests';

export type EventParameters = Readonly<Record<string, unknown>>;

interface AnalyticsEvent {
  name: string;
  parameters: EventParameters;
}

const MOST_EVENTS = 1000;

let isEnabled = false;
let events: AnalyticsEvent[] = [];

/**
 * Counts what the user does, from his consent on. The events stay on the device: a service that
 * collects them takes the place of this list.
 */
export const analytics = {
  /** The machines on which a store tries an app must not count as users. */
  isInTestLab: false,

  async setEnabled(wanted: boolean): Promise<void> {
    isEnabled = wanted;
  },

  async logEvent(name: string, parameters: EventParameters = {}): Promise<void> {
    if (isEnabled) events = [...events.slice(1 - MOST_EVENTS), { name, parameters }];
  },

  async reset(): Promise<void> {
    events = [];
  },

  getEvents: (): readonly AnalyticsEvent[] => events,
};

exposeToTests('analytics', analytics);
