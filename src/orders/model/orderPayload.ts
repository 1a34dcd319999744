import { formatLocationStreet, type MaybeLocation } from '@/addresses/model/locations';
import type { Fields } from '@/core/records';
import { getExecutionDateTime } from './executionTime';
import type { OrderEditModel } from './orderEditModel';

type Text = string | null | undefined;

/** Cuts at the last comma within the limit, if there is one. */
function trimDestinationParamString(text: Text, maxLength: number): string {
  if (!text || text.length <= maxLength) return text ?? '';
  const parts = text.slice(0, maxLength).split(',');
  return (parts.length > 1 ? parts.slice(0, -1) : parts).filter(Boolean).join(',');
}

/** A new order leaves out its empty fields; an update sends them, which clears the stored values. */
const pickFields = (fields: Readonly<Record<string, Text>>, isUpdate: boolean): Fields =>
  isUpdate ? fields : Object.fromEntries(Object.entries(fields).filter(([, text]) => text));

function getOrderDestination(destination: MaybeLocation, isUpdate: boolean): Fields {
  if (!destination) return {};
  const { address, addressId, locationId, mapcode, position } = destination;
  if (!addressId && !locationId) return destination;

  const { city, countryCode, federalState, street, zip } = locationId
    ? {
        city: address?.municipality,
        countryCode: address?.countryCode,
        federalState: address?.countrySubdivision,
        street: formatLocationStreet(destination),
        zip: address?.postalCode,
      }
    : destination;
  const texts = {
    zip: trimDestinationParamString(zip, 10),
    city: trimDestinationParamString(city, 50),
    federalState: trimDestinationParamString(federalState, 50),
    countryCode: trimDestinationParamString(countryCode, 2),
    street: trimDestinationParamString(street, 50),
    ...(!locationId && { mapcode: mapcode ?? '' }),
  };
  return {
    addressId: locationId ? null : addressId,
    position: position ?? {},
    ...pickFields(texts, isUpdate),
    // The service rejects a one-letter code.
    ...(countryCode?.length === 1 && { countryCode: null }),
  };
}

/** The body of the request that creates the order or, if the model has an id, replaces it. */
export function getOrderFromOrderEditModel(model: OrderEditModel): Fields {
  const { arrivalTolerance, isExecutionTimeSet, number, orderId, orderType } = model;
  const isUpdate = orderId !== '';
  const time = isExecutionTimeSet ? model.executionTime : '';
  return {
    ...(isExecutionTimeSet && { arrivalTolerance }),
    executionDateTime: getExecutionDateTime(model.executionDate, time),
    isExecutionTimeSet,
    contact: pickFields({ name: model.contactName, phone: model.contactPhone }, isUpdate),
    ...pickFields({ description: model.description || null }, isUpdate),
    destinationAddress: getOrderDestination(model.destinationAddress, isUpdate),
    ...pickFields({ number, objectId: model.objectId || null, orderId, orderType }, isUpdate),
  };
}
