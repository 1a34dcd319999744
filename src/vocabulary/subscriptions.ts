/*
 * Describes what a customer can book, what is booked, and how invoices are delivered. Booked
 * features nest into a subscription, so one invalid feature or device fails the whole
 * subscription. Many dates, and classes of booked features, are plain text that is not checked any
 * further, while the inline picklists reject unlisted values. Those picklists are wrapped in
 * `v.nullish` by hand, because a bare picklist would reject null and absent fields.
 */
import * as v from 'valibot';
import { devicePropType } from './devices';
import * as s from './schema';

/**
 * `defaultPrices` accepts objects with arbitrary keys, so the type says nothing about what a price
 * contains. Code that reads one has to check each key itself.
 */
export const bookableFeaturePropType = s.record({
  bookableForAccount: s.boolean,
  bookableForUnit: s.boolean,
  defaultPrices: s.listOf(s.object),
  disallowedTariffServices: s.listOf(s.text),
  featureBookingType: v.nullish(v.picklist(['ONETIME', 'RECURRING'])),
  featureClass: v.nullish(
    v.picklist(['ACCESSORY', 'SERVICE', 'RV_FEATURE', 'RV_FEATURE_EXT_DATA_SHARING']),
  ),
  featureMetaDataId: s.text,
  featureTypeId: s.text,
  featureTypeName: s.text,
  isActivationFee: s.boolean,
  isDiyReadOnly: s.boolean,
  isPromoEnabled: s.boolean,
  multipleBookingsAllowed: s.boolean,
  name: s.text,
  stringcode: s.text,
  supportedUnitTypes: s.listOf(s.text),
});
export type BookableFeature = s.RecordOf<typeof bookableFeaturePropType>;

/**
 * `featureClass` is free text here but a fixed picklist in the bookable feature, so a value
 * accepted here may not belong to that union.
 */
export const bookedFeaturePropType = s.record({
  accountId: s.text,
  billingStartDate: s.text,
  bookingNo: s.text,
  consumeTime: s.text,
  contractId: s.text,
  contractNo: s.text,
  customerCurrency: s.text,
  deviceSerialNo: s.text,
  featureClass: s.text,
  featureMetaDataId: s.text,
  featureTypeId: s.text,
  featureTypeName: s.text,
  id: s.text,
  isDiyReadOnly: s.boolean,
  name: s.text,
  objectId: s.text,
  objectName: s.text,
  objectNo: s.text,
  price: s.anyOf(s.number, s.listOf(s.object)),
  stringcode: s.text,
  tariff: s.text,
  tariffFeatureBookingType: v.nullish(v.picklist(['ONETIME', 'RECURRING'])),
  tariffGroupId: s.text,
  unitId: s.text,
  unitType: s.text,
  unitTypeTranslated: s.text,
  validFrom: s.text,
  validTo: s.text,
});
/**
 * `price` is either a number or a list of price objects; 12.5 and [{}] both pass, so test for an
 * array before calculating.
 */
export type BookedFeature = s.RecordOf<typeof bookedFeaturePropType>;

/**
 * `validFrom`, `prolongationDate` and `terminationDate` accept any string, so parsing them can
 * fail even after validation.
 */
export const subscriptionPropType = s.record({
  additionalFeatures: s.listOf(bookedFeaturePropType),
  agreementNo: s.text,
  commissionBundleId: s.text,
  contractDuration: s.number,
  contractId: s.text,
  contractNo: s.text,
  contractType: v.nullish(v.picklist(['RENTAL', 'SALES'])),
  customerCurrency: s.text,
  customerName: s.text,
  customerNo: s.text,
  deviceSerialNo: s.text,
  devices: s.listOf(devicePropType),
  id: s.text,
  invoiceReference: s.text,
  numberPlate: s.text,
  obdDeviceIdent: s.text,
  obdDeviceType: s.text,
  objectId: s.text,
  objectName: s.text,
  objectNo: s.text,
  pndMuid: s.text,
  pndType: s.text,
  price: s.anyOf(s.number, s.listOf(s.object)),
  prolongationDate: s.text,
  simNo: s.text,
  statusStringcode: s.text,
  tariffGroupId: s.text,
  tariffId: s.text,
  tariffName: s.text,
  tariffServiceId: s.text,
  terminationDate: s.text,
  unitType: s.text,
  unitTypeTranslated: s.text,
  validFrom: s.text,
  vin: s.text,
});
export type Subscription = s.RecordOf<typeof subscriptionPropType>;

/**
 * Either number may be null, so check both before subtracting: a maximum of 10 with 4 used leaves
 * 6.
 */
export const objectFeatureQuotaPropType = s.record({
  featureName: s.text,
  maxQuota: s.number,
  usedQuota: s.number,
});
export type ObjectFeatureQuota = s.RecordOf<typeof objectFeatureQuotaPropType>;

/**
 * Unlike the validity dates of subscriptions, these two must be ISO 8601 timestamps or blank.
 */
export const objectRecurringCustomerBookingPropType = s.record({
  category: s.text,
  stringCode: s.text,
  validFrom: s.time,
  validTo: s.time,
});
export type ObjectRecurringCustomerBooking = s.RecordOf<
  typeof objectRecurringCustomerBookingPropType
>;

/**
 * `suspended` holds a time rather than a flag, and `warningThreshold` is a flag rather than an
 * amount. `remainingDuration` is not checked to be a duration.
 */
export const satelliteDataConsumptionPropType = s.record({
  unitId: s.id,
  objectId: s.required(s.text),
  remainingQuota: s.number,
  totalQuota: s.number,
  remainingDuration: s.text,
  suspended: s.time,
  warningThreshold: s.boolean,
});
export type SatelliteDataConsumption = s.RecordOf<typeof satelliteDataConsumptionPropType>;

export const invoiceNotificationDeliveryTypePropType = s.record({
  stringCode: s.text,
  value: v.nullish(v.picklist(['ELECTRONIC_ONLY', 'PAPER'])),
});
export type InvoiceNotificationDeliveryType = s.RecordOf<
  typeof invoiceNotificationDeliveryTypePropType
>;

export const invoiceNotificationEmailAddressPropType = s.record({
  emailAddress: s.text,
  invoiceNotificationEmailAddressId: s.text,
  verified: s.boolean,
});
export type InvoiceNotificationEmailAddress = s.RecordOf<
  typeof invoiceNotificationEmailAddressPropType
>;
