// Tells what a long build is making and how much is left. A short one says nothing.

/** Milliseconds between two reports: a terminal has one line that changes, a log gets a new one each time. */
const PACE = process.stderr.isTTY ? 500 : 4000;

/** Counts the pieces of work by kind, and prints the counts at intervals. */
export class Progress {
  private readonly counts = new Map<string, { done: number; all: number }>();
  private readonly timer = setInterval(() => this.tell(), PACE).unref();

  /** Counts one piece of work under its kind: 'sounds'. */
  async count<T>(kind: string, work: Promise<T>): Promise<T> {
    const count = this.counts.get(kind) ?? { done: 0, all: 0 };
    this.counts.set(kind, count);
    count.all++;
    return work.finally(() => count.done++);
  }

  end() {
    clearInterval(this.timer);
    if (process.stderr.isTTY) process.stderr.write('\r\x1b[K');
  }

  private tell() {
    const open = [...this.counts].filter(([, { done, all }]) => done < all).map(([kind, { done, all }]) => `${kind} ${done}/${all}`);
    if (!open.length) return;
    const line = `Making ${open.join(', ')}`;
    process.stderr.write(process.stderr.isTTY ? `\r\x1b[K${line}` : `${line}\n`);
  }
}
