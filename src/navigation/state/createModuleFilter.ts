import { createSelector } from 'reselect';
import { type CacheScope, defineSlice } from '@/core/defineSlice';
import { createFieldActions, type FieldOf, fieldsOf, toConstantCase } from '@/core/fieldActions';
import { addOrRemoveString } from '@/core/lists';
import { isEqual, isRecord, omit, type Records } from '@/core/records';
import { type DataSlice, withData } from '@/core/sliceData';
import { getSelectedSorting, getUpdatedSelectedSorting, type SortingState } from '@/core/sorting';
import type { State } from '@/core/types';
import { getPeriodInterval, PERIODS, type Period, type PeriodId } from '@/intl/model/periods';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlLocale } from '@/intl/state/intl';
import type { ModuleName } from '../model/names';
import { CURRENT_MODULE } from './currentModule';
import { selectNavigationModuleName } from './navigation';

interface ModuleFilterOptions<Choices> {
  readonly name: string;
  /**
   * Each of these modules has its own choices; any other reads the initial ones and cannot change
   * them. Without it, the whole app shares one set of choices.
   */
  readonly moduleNames?: readonly ModuleName[];
  readonly initialChoices: Choices;
  /** What a `selectedInterval` of `null` stands for; by default, the last seven days. */
  readonly defaultPeriod?: PeriodId;
  /** The fields in `omit` start from their initial value after a restart. */
  readonly cache?: { readonly scope: CacheScope; readonly omit?: readonly (keyof Choices)[] };
}

type PeriodState = { readonly selectedInterval: Period | null };
type Flags = Partial<Records<boolean>>;

/** The only entry of a filter without `moduleNames`. */
const SHARED = 'shared';

/** In a record of flags, a missing flag equals one that is off. */
const isSameChoice = (a: unknown, b: unknown): boolean =>
  isRecord(a) && isRecord(b)
    ? Object.keys({ ...a, ...b }).every((key) => isEqual(a[key] ?? false, b[key] ?? false))
    : isEqual(a, b);

/** A smart filter. Its actions and selectors apply to the open module; see also `inModule`. */
export function createModuleFilter<Choices extends object>({
  name,
  moduleNames,
  initialChoices,
  defaultPeriod = PERIODS.PERIOD_LAST_7_DAYS,
  cache,
}: ModuleFilterOptions<Choices>) {
  const { creators, getChange } = createFieldActions<Choices>(name, { moduleName: CURRENT_MODULE });
  const { createAction } = creators;

  // Entries are partial: a cached one lacks the omitted fields and those added by a newer build.
  const initialState: DataSlice<Records<Partial<Choices>>> = {
    data: Object.fromEntries((moduleNames ?? [SHARED]).map((key) => [key, {}])),
  };

  const slice = defineSlice({
    name,
    initialState,
    cache: cache && {
      scope: cache.scope,
      toStored: ({ data }) => ({
        data: Object.fromEntries(
          Object.entries(data).map(([key, entry]) => [key, omit(entry, ...(cache.omit ?? []))]),
        ),
      }),
    },
    baseReducer: (state = initialState, action) => {
      if (typeof action.moduleName !== 'string') return state;
      const key = moduleNames ? action.moduleName : SHARED;
      if (!state.data[key]) return state;
      const change = getChange({ ...initialChoices, ...state.data[key] }, action);
      return change ? withData(state, { [key]: { ...state.data[key], ...change } }) : state;
    },
  });

  const selectChoices = createSelector(
    [
      (state: State) =>
        slice.select(state).data[moduleNames ? selectNavigationModuleName(state) : SHARED],
    ],
    (entry): Choices => ({ ...initialChoices, ...entry }),
  );

  return {
    ...creators,
    slice,

    /** Adds an id to a sorted list, or removes it. */
    createListToggle: <Field extends FieldOf<Choices, readonly string[]>>(
      field: Field,
      type = `CHANGE_${toConstantCase(field)}`,
    ) =>
      createAction(
        type,
        (id: Extract<Choices[Field], readonly string[]>[number]) => ({ id }),
        (choices, { id }) =>
          fieldsOf<Partial<Choices>>(field, addOrRemoveString(choices[field], id)),
      ),

    /** Sets one flag in a record of flags, or inverts it when called without a value. */
    createFlagToggle: <Field extends FieldOf<Choices, Flags>>(field: Field, type: string) =>
      createAction(
        type,
        (flag: keyof Choices[Field], value?: boolean) => ({ flag, value }),
        ({ [field]: flags }, { flag, value }) =>
          fieldsOf<Partial<Choices>>(field, { ...flags, [flag]: value ?? !flags[flag] }),
      ),

    /**
     * Moves a sort criterion within `selectedSorting`. If permissions hide some criteria, pass the
     * visible ones: the index then counts only those.
     */
    createSortingChange: (defaultOrder: Choices extends SortingState ? readonly string[] : never) =>
      createAction(
        'CHANGE_SELECTED_SORTING',
        (sortingOption: string, sortingIndex: number, visible?: readonly string[]) => ({
          sortingOption,
          sortingIndex,
          visible,
        }),
        (choices, { sortingOption, sortingIndex, visible }) => {
          const all = getSelectedSorting(choices, defaultOrder);
          const target = (visible ?? all)[sortingIndex];
          const index = target ? all.indexOf(target) : all.length;
          return {
            ...choices,
            selectedSorting: getUpdatedSelectedSorting(choices, defaultOrder, sortingOption, index),
          };
        },
      ),

    /** Sets `selectedInterval`. A preset is stored by its id, so that it moves with the date. */
    createIntervalChange: () =>
      createAction(
        'CHANGE_SELECTED_INTERVAL',
        (period: Period) => ({ selectedInterval: period === defaultPeriod ? null : period }),
        (choices, { selectedInterval }) => ({ ...choices, selectedInterval }),
      ),

    createReset: ({ keep = [] }: { readonly keep?: readonly (keyof Choices)[] } = {}) =>
      createAction(
        'RESET',
        () => ({}),
        (choices) => ({ ...choices, ...omit(initialChoices, ...keep) }),
      ),

    selectChoices,

    /** The dates that `selectedInterval` stands for today. */
    selectInterval: createSelector(
      [
        (state: State) => (selectChoices(state) as Partial<PeriodState>).selectedInterval,
        selectIntlLocale,
        selectStartOfToday,
      ],
      (period, locale) => getPeriodInterval(period ?? defaultPeriod, locale),
    ),

    createSelect:
      <Field extends keyof Choices>(field: Field) =>
      (state: State): Choices[Field] =>
        selectChoices(state)[field],

    createSelectIsInitial: ({
      ignore = [],
    }: {
      readonly ignore?: readonly (keyof Choices)[];
    } = {}) => {
      const fields = (Object.keys(initialChoices) as (keyof Choices)[]).filter(
        (field) => !ignore.includes(field),
      );
      // Dates from the calendar can equal the default period, which is stored as `null`.
      const toValue = (choice: unknown) => choice ?? getPeriodInterval(defaultPeriod);
      return createSelector([selectChoices, selectStartOfToday], (choices) =>
        fields.every((field) =>
          isSameChoice(toValue(choices[field]), toValue(initialChoices[field])),
        ),
      );
    },
  };
}
