import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { createSelectorForResourceData } from '@/core/resource/selectors';

/** Whether the terms were accepted on this device: nobody signs in before. */
export const LEGAL_TERMS_RESOURCE_NAME = 'legalTerms';

export interface LegalTermsState {
  readonly data: { readonly termsAndConditionsAccepted: boolean };
  readonly lastUpdated: number | null;
}

export const INITIAL_STATE: LegalTermsState = {
  data: { termsAndConditionsAccepted: false },
  lastUpdated: null,
};

export const TOGGLE_TERMS_AND_CONDITIONS_ACCEPTED =
  'legalTerms/TOGGLE_TERMS_AND_CONDITIONS_ACCEPTED';

/** Without a value the answer turns into its opposite. */
export const toggleTermsAndConditionsAccepted = (termsAndConditionsAccepted?: boolean) => ({
  type: TOGGLE_TERMS_AND_CONDITIONS_ACCEPTED,
  termsAndConditionsAccepted,
  lastUpdated: Date.now(),
});

export const handleLegalTerms: SliceReducer<LegalTermsState> = (state = INITIAL_STATE, action) => {
  if (!isValidAction(action) || action.type !== TOGGLE_TERMS_AND_CONDITIONS_ACCEPTED) return state;
  const { lastUpdated, termsAndConditionsAccepted: accepted } = action;
  return {
    data: {
      termsAndConditionsAccepted:
        typeof accepted === 'boolean' ? accepted : !state.data.termsAndConditionsAccepted,
    },
    lastUpdated: lastUpdated as number,
  };
};

export const legalTermsReducer = {
  [LEGAL_TERMS_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleLegalTerms,
    LEGAL_TERMS_RESOURCE_NAME,
  ),
};

export const selectLegalTermsTermsAndConditionsAccepted = createSelectorForResourceData(
  LEGAL_TERMS_RESOURCE_NAME,
  INITIAL_STATE,
  'termsAndConditionsAccepted',
);
