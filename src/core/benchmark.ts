/** The work to time. A returned promise is awaited. */
export type Task = () => unknown;

/**
 * One line of `npm run bench`. A `*.bench.ts` file under `src/` exports a list of them as default:
 *
 *     export default [
 *       {
 *         name: 'Sorting the fleet',
 *         goals: { warm: 0.1, jitless: 0.3 },
 *         prepare(response) {
 *           const objects = JSON.parse(response);
 *           return () => sortObjects(objects);
 *         },
 *       },
 *     ] satisfies Benchmark[];
 *
 * Each line runs in a page of its own, so module-level state is not shared between lines.
 */
export interface Benchmark {
  readonly name: string;
  /** The highest acceptable ratios to the baseline. */
  readonly goals: { readonly warm?: number; readonly first?: number; readonly jitless?: number };
  /**
   * Runs untimed before every round, with the JSON response for 10,000 vehicles. It must reset any
   * memoised result that the app would not have at that point, or later rounds measure the cache.
   */
  prepare(response: string, round: number): Task | Promise<Task>;
  /** Replaces `JSON.parse` of the response as the baseline. Say so in the name. */
  readonly baseline?: Task;
}
