import { ANY_TOPIC, defineTopic, publish, subscribe } from './eventBus';

it('delivers an event to its subscribers, even if one of them throws', () => {
  const FIT_MAP = defineTopic<readonly number[]>('fitMap');
  const received: unknown[] = [];
  subscribe(FIT_MAP, () => {
    throw new Error('A broken listener');
  });
  const unsubscribe = subscribe(FIT_MAP, (payload) => received.push(payload));
  subscribe(defineTopic('other'), () => received.push('other'));
  subscribe(ANY_TOPIC, (event) => received.push(event));

  publish(FIT_MAP, [1, 2]);
  unsubscribe();
  // @ts-expect-error: the payload is checked against the topic
  publish(FIT_MAP, 'all');

  expect(received).toEqual([
    [1, 2],
    { data: [1, 2], topic: 'rovanta.fitMap' },
    { data: 'all', topic: 'rovanta.fitMap' },
  ]);
});
