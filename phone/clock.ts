interface Timer {
  at: number;
  run: () => void;
}

/** Lets whatever needs no time come to its end: promises, and answers on their way. */
const rest = () =>
  new Promise<void>((resolve) => {
    setImmediate(resolve);
  });

/** The same for all phones of a run: what shows the time shows the same on each. */
const start = Date.now();

/** The phone's time. It passes only when a test lets it, so that a wait takes no time and every run is the same. */
export class Clock {
  now = start;
  private timers = new Map<number, Timer>();
  private lastId = 0;
  private awaited = new Set<Promise<unknown>>();

  constructor(private readonly report: (error: unknown) => void) {}

  readonly setTimeout = (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]): number => {
    this.lastId += 1;
    this.timers.set(this.lastId, { at: this.now + Math.max(Number(delay) || 0, 0), run: () => run(...args) });
    return this.lastId;
  };
  readonly setInterval = (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]): number => {
    const id = this.setTimeout(() => {
      this.timers.set(id, { at: this.now + Math.max(Number(delay) || 0, 1), run: timer.run });
      run(...args);
    }, delay);
    const timer = this.timers.get(id)!;
    return id;
  };
  readonly clear = (id?: number) => {
    this.timers.delete(Number(id));
  };

  /** Time stands still until this has come. */
  awaits<Value>(coming: Promise<Value>): Promise<Value> {
    const known = coming.finally(() => this.awaited.delete(known));
    known.catch(() => {});
    this.awaited.add(known);
    return known;
  }

  private next(end: number): [number, Timer] | undefined {
    let first: [number, Timer] | undefined;
    for (const entry of this.timers) if (entry[1].at <= end && (!first || entry[1].at < first[1].at)) first = entry;
    return first;
  }

  async pass(milliseconds: number) {
    const end = this.now + milliseconds;
    for (;;) {
      await rest();
      if (this.awaited.size > 0) {
        await Promise.allSettled(this.awaited);
        continue;
      }
      const next = this.next(end);
      if (!next) break;
      const [id, timer] = next;
      this.now = Math.max(this.now, timer.at);
      this.timers.delete(id);
      try {
        timer.run();
      } catch (error) {
        this.report(error);
      }
    }
    this.now = end;
  }
}
