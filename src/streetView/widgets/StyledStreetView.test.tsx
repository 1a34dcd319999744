import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyledStreetView } from './StyledStreetView';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const findPanoramas = () => screen.container.queryAll(({ props }) => props.source?.html);

async function start(respond: typeof fetch) {
  fetchMock.mockImplementationOnce(respond);
  await render(<StyledStreetView latitude={52.5} longitude={13.4} />);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
}

beforeAll(() => jest.useFakeTimers());

test('shows the panorama when there is imagery within the radius', async () => {
  await start(async () => Response.json({ status: 'OK' }));
  const [panorama] = findPanoramas();
  expect(fetchMock.mock.calls[0]?.[0]).toContain('radius=50');
  expect(panorama?.props.source.html).toContain('radius=50');

  if (panorama) await fireEvent(panorama, 'load');
  expect(screen.queryByTestId('loading-screen')).toBeNull();
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'restarts the panorama when the system has ended its process, but not forever (%s)',
  async (event) => {
    await start(async () => Response.json({ status: 'OK' }));
    const seen = new Set(findPanoramas());
    for (let count = 0; count < 20; count += 1) {
      for (const panorama of findPanoramas()) await fireEvent(panorama, event);
      for (const panorama of findPanoramas()) seen.add(panorama);
    }
    expect(seen.size).toBeGreaterThan(1);
    expect(seen.size).toBeLessThan(20);
  },
);

test.each<[string, typeof fetch]>([
  ['there is no imagery', async () => Response.json({ status: 'ZERO_RESULTS' })],
  ['the host is down', () => Promise.reject(new TypeError())],
  [
    'the host never responds',
    (_, init) => new Promise((_, reject) => init?.signal?.addEventListener('abort', reject)),
  ],
])('shows "not available" when %s', async (_, respond) => {
  await start(respond);
  expect(screen.getByText(/street.view.not.available/i)).toBeOnTheScreen();
  expect(findPanoramas()).toEqual([]);
});
