import type { SliceReducer } from '@/core/reducers';
import { createActionTypes, type ReceiveAction } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import {
  type Records,
  type ResourceState,
  STATE_FETCH_STATES,
} from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';

/** By object; null where the service has answered that it knows nothing. */
type Answers<Answer> = Records<Answer | null>;

/**
 * A slice for what the service tells of one object at a time. Every answer takes the place of the
 * former one of its own object, also when it is empty; those of all others stay.
 */
export function createObjectResource<Answer>(resourceName: string) {
  const types = createActionTypes({ resourceName });
  const reduceResource = createReducer<Answers<Answer>>({ resourceName });
  const { selectorForResource, selectorForResourceData } = createSelectors<Answers<Answer>>({
    resourceName,
  });

  const reducer: SliceReducer<ResourceState<Answers<Answer>>> = (state, action) => {
    const next = reduceResource(state, action);
    if (action.type !== types.actionTypeReceive) return next;
    const { body, question: objectId = '' } = action as unknown as ReceiveAction;
    const data = { ...state?.data, [objectId]: (body as Answer | undefined) ?? null };
    // One tag cannot stand for the answers to several questions.
    return { ...next, data, etag: null };
  };

  return {
    reducer: { [resourceName]: reducer },
    selectAnswers: selectorForResourceData,
    request: (objectId: string) => ({ type: types.actionTypeRequest, objectId }),
    createSelect:
      (objectId: string) =>
      (state: State): Answer | undefined =>
        selectorForResourceData(state)[objectId] ?? undefined,
    /** Whether an answer for the object can still come: until then "nothing there" would be a lie. */
    createSelectIsAwaited:
      (objectId: string) =>
      (state: State): boolean => {
        const { data, fetchState } = selectorForResource(state);
        return !Object.hasOwn(data, objectId) && fetchState !== STATE_FETCH_STATES.REJECTED;
      },
  };
}
