import { defineSlice } from '@/core/defineSlice';
import { isEmpty, isRecord, omit } from '@/core/records';
import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { createActions, createActionTypes } from '@/core/resource/actions';
import { createReducer, type ResponseToMap } from '@/core/resource/createReducer';
import {
  type ResourceState,
  STATE_FETCH_STATES,
  withoutRequestState,
} from '@/core/resource/resourceState';
import {
  createSelectorForResource,
  createSelectorForResourceData,
} from '@/core/resource/selectors';
import {
  selectSettingsModuleFuelEfficiencyUnitKey,
  selectSettingsModuleUseMetricSystem,
} from '@/core/state/settingsModule';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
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

/** The language that the app speaks, and the texts that the service gave for it. */
export const INTL_RESOURCE_NAME = 'intl';

export interface IntlData {
  readonly locale: Locale;
  /** The table fetched last; `requestKey` names its language. */
  readonly translations: Translations;
}

export interface IntlState extends ResourceState<IntlData> {
  /** Texts, units and formats follow this slice: the app can be shown. */
  readonly isConfigured: boolean;
}

export const INITIAL_STATE: IntlState = {
  data: { locale: DEFAULT_LOCALE, translations: {} },
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isConfigured: false,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};

const types = createActionTypes({ resourceName: INTL_RESOURCE_NAME });
export const INTL_FETCH_REQUEST = types.actionTypeRequest;
export const INTL_FETCH_REFRESH = types.actionTypeRefresh;
export const INTL_FETCH_RECEIVE = types.actionTypeReceive;
export const INTL_FETCH_ERROR = types.actionTypeError;
export const INTL_CONFIGURED = 'intl/CONFIGURED';
export const SET_LOCALE = 'intl/SET_LOCALE';
export const LOCALIZE_INTL_SAGA = 'intl/LOCALIZE_INTL_SAGA';

const actions = createActions({ resourceName: INTL_RESOURCE_NAME });
/** Asks for the texts, and has the app wait for them if it has none of its language. */
export const requestIntl = actions.requestAction;
/** Asks for the texts while the app goes on. */
export const refreshIntl = actions.refreshAction;
export const errorIntl = actions.errorAction;
export const configuredIntl = () => ({ type: INTL_CONFIGURED });
export const setLocale = (locale: Locale) => ({ type: SET_LOCALE, locale });
/** Takes over the device's language. */
export const localizeIntl = () => ({ type: LOCALIZE_INTL_SAGA });

/** Whether the service's texts for the language in force are there. */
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
  resourceName: INTL_RESOURCE_NAME,
  initialState: INITIAL_STATE,
  mapResponseBody,
});

export const handleIntl: SliceReducer<IntlState> = (state = INITIAL_STATE, action) => {
  if (!isValidAction(action)) return state;
  switch (action.type) {
    case INTL_CONFIGURED:
      return { ...state, isConfigured: true };
    case SET_LOCALE: {
      const { locale } = action;
      if (!isValidLocale(locale) || locale === state.data.locale) return state;
      const localized = { ...state, data: { ...state.data, locale } };
      return { ...localized, isInitialState: !isTranslated(localized) };
    }
    case INTL_FETCH_REQUEST:
      return {
        ...state,
        ...reduceResource(state, action),
        isConfigured: state.isConfigured && isTranslated(state),
      };
    case INTL_FETCH_RECEIVE: {
      const received = reduceResource(state, action);
      const { locale, translations } = received.data;
      // Without a text in it the answer is a failure of the service: the old texts and tag stay.
      const isEmptyAnswer = isEmpty(translations[locale]);
      return { ...state, ...(isEmptyAnswer ? reduceResource(state, errorIntl()) : received) };
    }
    default:
      return { ...state, ...reduceResource(state, action) };
  }
};

export const intlSlice = defineSlice<IntlState>({
  name: INTL_RESOURCE_NAME,
  initialState: INITIAL_STATE,
  baseReducer: filterActionsForReducerByStartsWith(handleIntl, INTL_RESOURCE_NAME),
  cache: { scope: 'device', toStored: (intl) => omit(withoutRequestState(intl), 'isConfigured') },
});

export const selectIntl = createSelectorForResource(INTL_RESOURCE_NAME, INITIAL_STATE);
const selectField = <Key extends keyof IntlState>(key: Key) =>
  createSelectorForResource(INTL_RESOURCE_NAME, INITIAL_STATE, key);

export const selectIntlIsInitialState = selectField('isInitialState');
export const selectIntlIsConfigured = selectField('isConfigured');
export const selectIntlIsTranslated = (state: State): boolean => isTranslated(selectIntl(state));
export const selectIntlLocale = createSelectorForResourceData(
  INTL_RESOURCE_NAME,
  INITIAL_STATE,
  'locale',
);
export const selectIntlTranslations = createSelectorForResourceData(
  INTL_RESOURCE_NAME,
  INITIAL_STATE,
  'translations',
);

/** Changes whenever texts and quantities read differently: an input for selectors that keep them. */
export const selectIntlRevision = (_: State): number => getIntlRevision();

/** The user's choice, else what is usual where his language is spoken. */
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
