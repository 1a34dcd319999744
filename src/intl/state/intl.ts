import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { isEmpty, isRecord, omit } from '@/core/records';
import { createActions } from '@/core/resource/actions';
import { createReducer, type ResponseToMap } from '@/core/resource/createReducer';
import {
  INITIAL_STATE as INITIAL_RESOURCE_STATE,
  type ResourceState,
  withoutRequestState,
} from '@/core/resource/resourceState';
import { selectField, withData } from '@/core/sliceData';
import {
  selectSettingsModuleFuelEfficiencyUnitKey,
  selectSettingsModuleUseMetricSystem,
} from '@/core/state/settingsModule';
import { isValidString } from '@/core/strings';
import type { AnyAction, State } from '@/core/types';
import type { Translations } from '../model/defaultTranslations';
import {
  DEFAULT_LOCALE,
  doesLocaleUseMetricSystem,
  isValidLocale,
  type Locale,
} from '../model/locales';
import { getIntlRevision } from '../model/revision';
import {
  type FuelEfficiencyUnitKey,
  getFuelEfficiencyUnitKeyByLocale,
  isValidFuelEfficiencyUnitKey,
} from '../model/units';

const NAME = 'intl';

export interface IntlData {
  readonly locale: Locale;
  /** The latest translations fetched. The slice's `requestKey` is their locale. */
  readonly translations: Translations;
}

export interface IntlState extends ResourceState<IntlData> {
  /** Translations, units and formats have been set up from this slice, so the app can render. */
  readonly isConfigured: boolean;
}

const INITIAL_STATE: IntlState = {
  ...INITIAL_RESOURCE_STATE,
  data: { locale: DEFAULT_LOCALE, translations: {} },
  isConfigured: false,
};

const actions = createActions({ resourceName: NAME });
/** Fetches the translations. The app waits for them if it has none for its locale. */
export const requestIntl = actions.request;
/** Fetches the translations in the background. */
export const refreshIntl = actions.refresh;
export const errorIntl = actions.error;
export const configuredIntl = defineAction('intl/CONFIGURED');
export const setLocale = defineAction('intl/SET_LOCALE', (locale: Locale) => ({ locale }));
/** Switches to the device's locale. */
export const localizeIntl = defineAction('intl/LOCALIZE_INTL_SAGA');

const isTranslated = ({ data, requestKey }: IntlState): boolean => requestKey === data.locale;

function mapResponseBody({ data, requestKey }: ResponseToMap): IntlData {
  if (!isValidLocale(requestKey)) return INITIAL_STATE.data;
  const table: Record<string, string> = {};
  for (const record of Array.isArray(data) ? data : []) {
    if (!isRecord(record) || !isValidString(record.stringCode)) continue;
    if (typeof record.translation === 'string') table[record.stringCode] = record.translation;
  }
  return { locale: requestKey, translations: { [requestKey]: table } };
}

const reduceResource = createReducer<IntlData>({
  resourceName: NAME,
  initialState: INITIAL_STATE,
  mapResponseBody,
});

function reduceRequests(intl = INITIAL_STATE, action: AnyAction): IntlState {
  const next = reduceResource(intl, action);
  if (next === intl) return intl;
  // A response without translations is a failure: the previous ones and their ETag stay.
  const isEmptyResponse =
    actions.receive.match(action) && isEmpty(next.data.translations[next.data.locale]);
  return {
    ...intl,
    ...(isEmptyResponse ? reduceResource(intl, errorIntl(action.requestKey)) : next),
  };
}

/** The app's locale and the service's translations for it. */
export const intlSlice = defineSlice<IntlState>({
  name: NAME,
  initialState: INITIAL_STATE,
  cache: { scope: 'device', toStored: (intl) => omit(withoutRequestState(intl), 'isConfigured') },
  baseReducer: reduceRequests,
  handlers: (on) => [
    on(configuredIntl, (intl) => ({ ...intl, isConfigured: true })),
    on(requestIntl, (intl) => ({ ...intl, isConfigured: intl.isConfigured && isTranslated(intl) })),
    on(setLocale, (intl, { locale }) => {
      if (locale === intl.data.locale) return intl;
      const localized = withData(intl, { locale });
      return { ...localized, isInitialState: !isTranslated(localized) };
    }),
  ],
});

export const selectIntl = intlSlice.select;
export const selectIntlIsInitialState = (state: State) => selectIntl(state).isInitialState;
export const selectIntlIsConfigured = (state: State) => selectIntl(state).isConfigured;
export const selectIntlIsTranslated = (state: State) => isTranslated(selectIntl(state));
export const selectIntlLocale = selectField(intlSlice, 'locale');
export const selectIntlTranslations = selectField(intlSlice, 'translations');

/** Changes with the locale and the units. An input for selectors that memoise formatted strings. */
export const selectIntlRevision = (_: State): number => getIntlRevision();

/** The user's choice, or else the locale's default. */
export function selectIntlUseMetricSystem(state: State): boolean {
  return (
    selectSettingsModuleUseMetricSystem(state) ?? doesLocaleUseMetricSystem(selectIntlLocale(state))
  );
}

export function selectIntlFuelEfficiencyUnitKey(state: State): FuelEfficiencyUnitKey {
  const chosen = selectSettingsModuleFuelEfficiencyUnitKey(state);
  return isValidFuelEfficiencyUnitKey(chosen)
    ? chosen
    : getFuelEfficiencyUnitKeyByLocale(selectIntlLocale(state));
}
