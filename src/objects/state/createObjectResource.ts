import type { SliceReducer } from '@/core/reducers';
import { createActionTypes } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { INITIAL_STATE, type Records, type ResourceState } from '@/core/resource/resourceState';
import { createSelectorForResource } from '@/core/resource/selectors';
import type { State } from '@/core/types';

/** By object; null where the service has answered that it knows nothing. */
type Answers<Answer> = Records<Answer | null>;

export interface ObjectResourceState<Answer> extends ResourceState<Answers<Answer>> {
  /** Whether the last question about an object has found no answer. */
  readonly failures: Records<boolean>;
}

/**
 * A slice for what the service tells of one object at a time; each of its actions names the object.
 * An answer takes the place of the former one of its own object, also when it is empty; those of all
 * others stay.
 */
export function createObjectResource<Answer>(resourceName: string) {
  const initialState: ObjectResourceState<Answer> = { ...INITIAL_STATE, failures: {} };
  const types = createActionTypes({ resourceName });
  const reduceResource = createReducer<Answers<Answer>>({ resourceName });
  const selectAnswers = createSelectorForResource(resourceName, initialState, 'data');
  const selectFailures = createSelectorForResource(resourceName, initialState, 'failures');

  const reducer: SliceReducer<ObjectResourceState<Answer>> = (state = initialState, action) => {
    const next = reduceResource(state, action);
    if (next === state) return state;
    const objectId = action.objectId as string;
    const answer = action.type === types.actionTypeReceive && {
      [objectId]: (action.body as Answer) ?? null,
    };
    return {
      ...next,
      data: { ...state.data, ...answer },
      failures: { ...state.failures, [objectId]: action.type === types.actionTypeError },
    };
  };

  return {
    reducer: { [resourceName]: reducer },
    selectAnswers,
    request: (objectId: string) => ({ type: types.actionTypeRequest, objectId }),
    createSelect:
      (objectId: string) =>
      (state: State): Answer | undefined =>
        selectAnswers(state)[objectId] ?? undefined,
    /** Whether an answer for the object can still come: until then "nothing there" would be a lie. */
    createSelectIsAwaited:
      (objectId: string) =>
      (state: State): boolean =>
        !Object.hasOwn(selectAnswers(state), objectId) && !selectFailures(state)[objectId],
  };
}
