import type { TrimoScoreStatus } from './driverScore';

export type DriverFilterKey =
  TrimoScoreStatus | 'assignedToVehicle' | 'rdtInfringement' | 'rdtViolation';
export type DriverFilters = Readonly<Partial<Record<DriverFilterKey, boolean>>>;

export type DriverListAppearance = 'showDriverActivity' | 'showDriverRDT' | 'showDriverTrimoScore';

export const DRIVERS_SMART_FILTER_SORTINGS_DEFAULT_ORDER: readonly string[] = [
  'label',
  'trimoScore',
  'rdtViolation',
  'rdtInfringement',
];

export interface DriverFilterChoices {
  readonly driverGroupIds: readonly string[];
  readonly driverGroupSearchTerm: string;
  readonly filters: DriverFilters;
  readonly listAppearances: Readonly<Record<DriverListAppearance, boolean>>;
  readonly searchTerm: string;
  readonly selectedSorting: readonly string[];
  readonly selectedTabId: 'filter' | 'options';
}

export const INITIAL_CHOICES: DriverFilterChoices = {
  driverGroupIds: [],
  driverGroupSearchTerm: '',
  filters: {},
  listAppearances: { showDriverRDT: true, showDriverActivity: true, showDriverTrimoScore: true },
  searchTerm: '',
  selectedSorting: DRIVERS_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  selectedTabId: 'filter',
};
