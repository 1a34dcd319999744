import { defineSlice, type SliceCache } from './defineSlice';
import { createFieldActions } from './fieldActions';
import { type DataSlice, selectField, withData } from './sliceData';

interface ModuleStateOptions<Data> {
  readonly name: string;
  readonly initialData: Data;
  readonly cache?: SliceCache<DataSlice<NoInfer<Data>>>;
}

/** A slice of plain fields, such as a module's selection and search term, with an action per field. */
export function createModuleState<Data extends object>({
  name,
  initialData,
  cache,
}: ModuleStateOptions<Data>) {
  const { creators, getChange } = createFieldActions<Data>(name);
  const initialState = { data: initialData };
  const slice = defineSlice<DataSlice<Data>>({
    name,
    initialState,
    cache,
    baseReducer: (state = initialState, action) => {
      const change = getChange(state.data, action);
      return change ? withData(state, change) : state;
    },
  });

  return {
    ...creators,
    slice,
    createSelect: <Field extends keyof Data>(field: Field) => selectField(slice, field),
  };
}
