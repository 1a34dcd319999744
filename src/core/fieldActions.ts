import { defineAction } from './defineAction';
import type { AnyAction } from './types';

/** The names of the fields of `Data` that hold a `Value`. */
export type FieldOf<Data, Value = unknown> = {
  [Field in keyof Data]-?: Data[Field] extends Value ? Field : never;
}[keyof Data] &
  string;

/** "selectedTabId" becomes "SELECTED_TAB_ID". */
export const toConstantCase = (field: string): string =>
  field.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase();

/**
 * The base of `createModuleState` and `createModuleFilter`: each action is declared together with
 * the change it makes. `name` is the action type without the slice's prefix.
 */
export function createFieldActions<Data>(sliceName: string, commonFields?: object) {
  const changes = new Map<string, (data: Data, action: AnyAction) => Partial<Data> | undefined>();

  /** An action with any fields; `getChange` returns the fields of the state that it changes. */
  function createAction<Args extends unknown[], Fields extends object>(
    name: string,
    getFields: (...args: Args) => Fields,
    getChange: (data: Data, action: Fields) => Partial<Data> | undefined,
  ) {
    const creator = defineAction(
      `${sliceName}/${name}`,
      (...args: Args) => ({ ...commonFields, ...getFields(...args) }) as Fields,
    );
    if (changes.has(creator.type)) throw new Error(`Duplicate action type ${creator.type}`);
    changes.set(creator.type, (data, action) => getChange(data, action as Fields));
    return creator;
  }

  return {
    getChange: (data: Data, action: AnyAction) => changes.get(action.type)?.(data, action),
    creators: {
      createAction,
      /** Sets the field. The action carries the value under the field's name. */
      createChange: <Field extends FieldOf<Data>>(
        field: Field,
        name = `CHANGE_${toConstantCase(field)}`,
      ) =>
        createAction(
          name,
          (value: Data[Field]) => fieldsOf<Pick<Data, Field>>(field, value),
          (_, action) => fieldsOf<Partial<Data>>(field, action[field]),
        ),
      /** Sets a boolean field, or inverts it when called without a value. */
      createToggle: (field: FieldOf<Data, boolean>, name = `TOGGLE_${toConstantCase(field)}`) =>
        createAction(
          name,
          (value?: boolean) => ({ value }),
          (data, { value }) => fieldsOf<Partial<Data>>(field, value ?? !data[field]),
        ),
    },
  };
}

/** TypeScript widens a computed key to `string`; this restores the type. */
export const fieldsOf = <Fields>(field: keyof Fields, value: unknown) =>
  ({ [field]: value }) as Fields;
