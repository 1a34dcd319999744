/*
 * Describes the account holder, its contacts, the dealer that serves it and the access that dealer
 * has to the account. Small schemas are built first and then nested: departments into contacts,
 * and log entries into the dealer access record. Nearly every field is optional, so code that
 * reads these records has to cope with gaps. The exceptions are the IDs and string codes of
 * departments and positions, and the whole access token.
 */
import * as v from 'valibot';
import type { ValueOf } from '@/core/types';
import * as s from './schema';
import { SupportedThirdPartyServices } from './thirdPartyServices';

export const AccountDealerAccessLevel = {
  STANDARD: 'STANDARD',
  EXPERT: 'EXPERT',
  ADMIN: 'ADMIN',
} as const;
export type AccountDealerAccessLevel = ValueOf<typeof AccountDealerAccessLevel>;

export const DealerSalesChannels = { DIRECT_SALES: 'DIRECT_SALES', RESELLER: 'RESELLER' } as const;
export type DealerSalesChannels = ValueOf<typeof DealerSalesChannels>;

/** The account holder. */
export const customerPropType = s.record({
  cak: s.text,
  city: s.text,
  countryStringCode: s.text,
  currencyKey: s.text,
  currentEmailAddress: s.text,
  fax: s.text,
  federalState: s.text,
  federalStateStringCode: s.text,
  isoCountryCode: s.text,
  langCode: s.text,
  locale: s.text,
  name: s.text,
  no: s.text,
  orderingAllowed: s.boolean,
  phone: s.text,
  street: s.text,
  tradeRegisterNo: s.text,
  unconfirmedEmailAddress: s.text,
  zip: s.text,
});
export type Customer = s.RecordOf<typeof customerPropType>;

export const customerContactDepartmentPropType = s.record({
  id: s.required(s.text),
  stringCode: s.required(s.text),
});
export type CustomerContactDepartment = s.RecordOf<typeof customerContactDepartmentPropType>;

/**
 * Has the same shape as a department, so the compiler will not notice if the two are swapped.
 */
export const customerContactPositionPropType = s.record({
  id: s.required(s.text),
  stringCode: s.required(s.text),
});
export type CustomerContactPosition = s.RecordOf<typeof customerContactPositionPropType>;

/**
 * Departments are nested records, but the position is spread over three flat text fields, none of
 * which is required. `contactType` lists its two values inline, so there is no constant to import
 * for them.
 */
export const customerContactPropType = s.record({
  contactType: v.nullish(v.picklist(['CUSTOMER_CONTACT', 'FLEET_CONTACT'])),
  currentEmailAddress: s.text,
  departments: s.listOf(customerContactDepartmentPropType),
  id: s.text,
  languageCode: s.text,
  locale: s.text,
  name: s.text,
  phone: s.text,
  position: s.text,
  positionFreeText: s.text,
  positionStringCode: s.text,
  unconfirmedEmailAddress: s.text,
});
export type CustomerContact = s.RecordOf<typeof customerContactPropType>;

/**
 * `salesChannel` is limited to the two constants above, whereas `csppStatus` accepts any text.
 */
export const dealerPropType = s.record({
  city: s.text,
  country: s.text,
  csppStatus: s.text,
  email: s.text,
  federalState: s.text,
  phone: s.text,
  resellerId: s.text,
  resellerName: s.text,
  salesChannel: s.oneOf(DealerSalesChannels),
  street: s.text,
  zip: s.text,
});
export type Dealer = s.RecordOf<typeof dealerPropType>;

export const dealerAccessLogEntryPropType = s.record({
  dealerName: s.text,
  dealerUserName: s.text,
  loginTime: s.time,
  reason: s.text,
});
export type DealerAccessLogEntry = s.RecordOf<typeof dealerAccessLogEntryPropType>;

/**
 * `accessEnabled` and `accessLevel` are independent here: a record with access disabled can still
 * name a level, so check both before relying on the level.
 */
export const accountDealerAccessPropType = s.record({
  accessEnabled: s.boolean,
  accessLevel: s.oneOf(AccountDealerAccessLevel),
  accessLog: s.listOf(dealerAccessLogEntryPropType),
  resellerId: s.text,
});
export type AccountDealerAccess = s.RecordOf<typeof accountDealerAccessPropType>;

/** An access token issued for a third-party service. */
export const rovantaAccessTokenPropType = s.record({
  application: s.required(v.picklist(SupportedThirdPartyServices)),
  expirationTime: s.required(s.text),
  tokenValue: s.required(s.text),
  rovantaAccountName: s.required(s.text),
  rovantaUserName: s.required(s.text),
});
/**
 * `expirationTime` is checked as text only, not as an ISO 8601 time, so parsing it can fail even
 * when the record passes.
 */
export type RovantaAccessToken = s.RecordOf<typeof rovantaAccessTokenPropType>;
