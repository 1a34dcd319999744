/*
 * Describes external services, accepting just the application types in a fixed list.
 */
import * as v from 'valibot';
import * as s from './schema';

export const SupportedThirdPartyServices = ['KORVEN', 'HOS_NAM', 'TACHO_RELAY', 'TRN'] as const;
/**
 * Derived from the array, so adding an entry there extends both this union and the validation.
 */
export type SupportedThirdPartyService = (typeof SupportedThirdPartyServices)[number];

export const thirdPartyServicePropType = s.record({
  applicationType: s.required(v.picklist(SupportedThirdPartyServices)),
  errorRedirectUrl: s.text,
  serviceName: s.required(s.text),
  serviceUrl: s.required(s.text),
  ssoEnabled: s.boolean,
  systemId: s.text,
});
export type ThirdPartyService = s.RecordOf<typeof thirdPartyServicePropType>;
