/** Serialises writes per key. Of the writes queued for a key, only the latest runs. */
export class WriteQueue {
  private readonly last = new Map<string, Promise<void>>();
  private readonly waiting = new Map<string, () => Promise<void>>();

  /** Resolves when this write, or the one that replaced it, is done. */
  write(key: string, task: () => Promise<void>): Promise<void> {
    const last = this.last.get(key);
    const joinsLast = this.waiting.has(key);
    this.waiting.set(key, task);
    if (last && joinsLast) return last;
    const turn = this.settled(key).then(() => {
      const latest = this.waiting.get(key) ?? task;
      this.waiting.delete(key);
      return latest();
    });
    this.last.set(key, turn);
    return turn;
  }

  /** Resolves once the key's queued writes have finished, whether or not they succeeded. */
  async settled(key: string): Promise<void> {
    await this.last.get(key)?.catch(() => undefined);
  }
}
