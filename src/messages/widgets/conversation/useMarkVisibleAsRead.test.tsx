import '@shopify/flash-list/jestSetup';
import { measureItemLayout } from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { appEnteredBackground, changeAppStateToActive } from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { textMessagesSaga } from '../../effects/textMessages';
import { createSelectMessagesModuleDetailsList } from '../../state/conversations';
import { messagesModuleSlice } from '../../state/messagesModule';
import { textMessagesResource } from '../../state/textMessages';
import { textMessagesSmartFilterSlice } from '../../state/textMessagesSmartFilter';
import { useMarkVisibleAsRead } from './useMarkVisibleAsRead';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

const selectMessages = createSelectMessagesModuleDetailsList('a');

function Conversation() {
  const textMessages = useSelector(selectMessages);
  return (
    <StyledFlatList
      {...useMarkVisibleAsRead(textMessages)}
      data={textMessages}
      keyExtractor={({ textMessageId }) => textMessageId}
      renderItem={({ item }) => <Text>{item.textMessageId}</Text>}
    />
  );
}

/** The list is 900 high. */
async function open(rowHeight: number) {
  jest.useFakeTimers();
  jest.mocked(measureItemLayout).mockReturnValue({ height: rowHeight, width: 400, x: 0, y: 0 });
  const marked: string[] = [];
  globalThis.fetch = (async (url: string, { method }: RequestInit) => {
    await new Promise((resolve) => setTimeout(resolve, 600));
    marked.push(...(/[^/]+(?=\/markAsRead)/.exec(url) ?? []));
    return createResponse({ status: method === 'POST' ? 204 : 304 });
  }) as typeof fetch;
  const store = createFeatureStore(
    [messagesModuleSlice, objectsResource, textMessagesResource, textMessagesSmartFilterSlice],
    textMessagesSaga,
  );
  const receive = (...ids: number[]) =>
    textMessagesResource.diff(
      ids.map((id) => ({
        creationTime: new Date(id).toISOString(),
        sender: { objectId: 'a', type: 'UNIT' },
        status: 'RECEIVED',
        textMessageId: `m${id}`,
        type: 'TEXT',
      })),
    );
  store.dispatch(changeAppStateToActive());
  store.dispatch(objectsResource.receive([{ objectId: 'a' }]));
  store.dispatch(receive(1, 2, 3, 4, 5, 6, 7, 8, 9, 10));
  await render(
    <Provider store={store}>
      <Conversation />
    </Provider>,
  );
  const wait = async (seconds: number) => {
    // React renders at the end of each `act`.
    for (let step = 0; step < seconds * 10; step += 1)
      await act(async () => jest.advanceTimersByTimeAsync(100));
  };
  const dispatch = (action: AnyAction) => act(async () => store.dispatch(action));
  return { dispatch, marked, receive: (id: number) => dispatch(receive(id)), wait };
}

// Android rounds heights to physical pixels, here with 2.625 to a point.
test.each([
  ['a fraction of a point', 181 / 2.625, 10],
  ['three times the list', 2700, 1],
])('marks every message on screen with a height of %s', async (_, height, count) => {
  const { marked, wait } = await open(height);
  await wait(10);
  expect(marked).toHaveLength(count);
});

test('marks a message that arrives while earlier ones are still being marked', async () => {
  const { marked, receive, wait } = await open(60);
  await wait(3);
  await receive(11);
  await wait(2);
  expect(marked).toContain('m11');
  expect(marked).not.toContain('m1');
});

test('marks nothing in the background, and continues when the user returns', async () => {
  const { dispatch, marked, wait } = await open(60);
  await wait(0.5);
  await dispatch(appEnteredBackground());
  await wait(5);
  expect(marked).toEqual([]);
  await dispatch(changeAppStateToActive());
  await wait(5);
  expect(marked).toContain('m10');
});
