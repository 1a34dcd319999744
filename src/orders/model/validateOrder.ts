/*
 * Checks an order form against a table of rules, each of which ties a field to a test and a
 * message. `validateOrder` returns just the names of the failing fields, which is what a draft
 * stores, and `formatOrderErrors` later looks these names up in the same table to get the texts.
 * The messages are functions, so they are translated when the errors are formatted and not when
 * the module loads.
 */
import { translate } from '@/intl/model/translate';
import { isValidPosition } from '@/vocabulary/positions';
import { parseExecutionTime } from './executionTime';
import type { OrderEditField, OrderEditModel } from './orderEditModel';

export const MAX_LENGTHS = {
  contactName: 50,
  contactPhone: 20,
  description: 2000,
  number: 20,
} as const;
export type OrderTextField = keyof typeof MAX_LENGTHS;

interface Rule {
  readonly field: OrderEditField;
  readonly getMessage: () => string;
  readonly isValid: (model: OrderEditModel, isSending: boolean) => boolean;
}

/**
 * A missing value counts as empty and fits. The limit is inclusive: a `number` of 20 characters
 * passes, one of 21 fails.
 */
const fits = (model: OrderEditModel, field: OrderTextField): boolean =>
  (model[field] ?? '').length <= MAX_LENGTHS[field];

const createLengthRule = (field: OrderTextField): Rule => ({
  field,
  getMessage: () => translate('cvl_error_hint_length', { length: MAX_LENGTHS[field] }),
  isValid: (model) => fits(model, field),
});

const RULES: readonly Rule[] = [
  {
    field: 'objectId',
    getMessage: () => translate('cvl_order_missing_vehicle'),
    // A vehicle is required only for sending, so an order can be saved with an empty `objectId`.
    isValid: ({ objectId }, isSending) => !isSending || objectId !== '',
  },
  {
    field: 'number',
    getMessage: () =>
      translate('cvl_validation_error_text_length', { max: MAX_LENGTHS.number, min: 1 }),
    // Without an `orderId` the number is not checked at all; with one it must have 1 to 20
    // characters.
    isValid: (model) => !model.orderId || (Boolean(model.number) && fits(model, 'number')),
  },
  createLengthRule('description'),
  createLengthRule('contactName'),
  createLengthRule('contactPhone'),
  {
    field: 'executionTime',
    getMessage: () => translate('cvl_time_invalid'),
    // The text of the time matters only while a time is set, so a whole-day order passes whatever
    // the field holds.
    isValid: ({ executionTime, isExecutionTimeSet }) =>
      !isExecutionTimeSet || parseExecutionTime(executionTime) !== undefined,
  },
  {
    field: 'destinationAddress',
    getMessage: () => translate('cvl_position_invalid'),
    isValid: ({ destinationAddress }) => isValidPosition(destinationAddress?.position),
  },
];

/** Returns the invalid fields. */
export const validateOrder = (model: OrderEditModel, isSending = false): OrderEditField[] =>
  RULES.filter(({ isValid }) => !isValid(model, isSending)).map(({ field }) => field);

export type OrderErrors = Partial<Record<OrderEditField, string>>;

export const formatOrderErrors = (fields: readonly OrderEditField[]): OrderErrors =>
  Object.fromEntries(
    RULES.filter(({ field }) => fields.includes(field)).map((rule) => [
      rule.field,
      rule.getMessage(),
    ]),
  );
