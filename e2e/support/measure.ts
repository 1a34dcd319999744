/** Helpers for the `e2e/*.bench.ts` files. They only measure: a missed goal fails nothing. */
import type { Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** In microseconds. */
  dur?: number;
  /** The part of `dur` in which the thread was running. */
  tdur?: number;
  args?: { name?: string };
}

/** In milliseconds. */
interface Task {
  time: number;
  /** Far below `time` if the task had to wait for a core. */
  cpuTime: number;
}

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Prints one line of the table. Times are in milliseconds. */
export function report(name: string, measured: number | Task, goal: number): void {
  const time = typeof measured === 'number' ? measured : measured.time;
  const cpu = typeof measured === 'number' ? '' : ` (${measured.cpuTime.toFixed(0)} ms of CPU)`;
  const result = `${time.toFixed(0).padStart(4)} ms ${time > goal ? '✗' : '✓'} ${goal}`;
  console.log(`\r${result.padEnd(16)}${name}${cpu}`);
}

interface PageInternals {
  _connection: {
    toImpl(page: Page): {
      delegate: { _mainFrameSession: { _client: { send(method: string): Promise<unknown> } } };
    };
  };
}

/**
 * Playwright has the browser copy every response and socket message on the main thread, which takes
 * over 100 ms for a large fleet. There is no public way to turn that off.
 */
async function stopNetworkInspection(page: Page): Promise<void> {
  const { delegate } = (page as Page & PageInternals)._connection.toImpl(page);
  await delegate._mainFrameSession._client.send('Network.disable');
}

/**
 * Returns the longest main-thread task during `action`. It reads a trace, because the Long Tasks
 * API ignores tasks under 50 ms. Locator queries run on the same thread, so prefer `page.mouse`
 * and `page.keyboard` inside the action.
 */
export async function measureLongestTask(
  page: Page,
  action: () => Promise<unknown>,
): Promise<Task> {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace');
  await stopNetworkInspection(page);
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
  await action();
  // Include the render that the action's last event causes.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  const getThread = ({ pid, tid }: TraceEvent) => `${pid}:${tid}`;
  const mainThreads = events.filter(({ args }) => args?.name === 'CrRendererMain').map(getThread);
  const tasks = events.filter(
    (event) => event.name === 'RunTask' && mainThreads.includes(getThread(event)),
  );
  if (tasks.length === 0) throw new Error('The trace contains no main-thread tasks');
  const { dur = 0, tdur = 0 } = tasks.reduce((a, b) => ((b.dur ?? 0) > (a.dur ?? 0) ? b : a));
  return { cpuTime: tdur / 1000, time: dur / 1000 };
}

/**
 * Returns the milliseconds from the last byte of the latest response for `path` to the end of the
 * first frame that shows `selector`. Call it before the action that triggers the request, and await
 * it afterwards.
 */
export async function measureResponseToPaint(page: Page, path: string, selector: string) {
  await stopNetworkInspection(page);
  return page.evaluate(
    async ([path, selector]) => {
      // The preloaded screens alone nearly fill the default buffer of 250 entries.
      performance.setResourceTimingBufferSize(5000);
      const isShown = () =>
        document.querySelector(selector)?.checkVisibility({ opacityProperty: true });
      do await new Promise(requestAnimationFrame);
      while (!isShown());
      // This task runs right after the frame's layout and paint.
      const painted = await scheduler.postTask(() => performance.now(), {
        priority: 'user-blocking',
      });
      // The response's timing entry is added in a task of its own.
      await new Promise((resolve) => setTimeout(resolve, 500));
      const responses = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const response = responses.findLast(({ name }) => new URL(name).pathname === path);
      if (!response) throw new Error(`No response for ${path}`);
      return painted - response.responseEnd;
    },
    [path, selector] as const,
  );
}

/** Scrolls the list in the middle of a phone's screen for about a second. */
export async function scrollList(page: Page): Promise<void> {
  await page.mouse.move(200, 400);
  for (let step = 0; step < 30; step += 1) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(30);
  }
}
