import { createModuleState } from '@/core/createModuleState';

/** Nobody can sign in on this device until the terms are accepted. */
const legalTerms = createModuleState({
  name: 'legalTerms',
  initialData: { termsAndConditionsAccepted: false },
  cache: { scope: 'device' },
});

export const legalTermsSlice = legalTerms.slice;

export const toggleTermsAndConditionsAccepted = legalTerms.createToggle(
  'termsAndConditionsAccepted',
);

export const selectLegalTermsTermsAndConditionsAccepted = legalTerms.createSelect(
  'termsAndConditionsAccepted',
);
