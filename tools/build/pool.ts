// Work for all cores: tasks go to the next free worker thread.
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { Progress } from './progress';
import type { Tasks } from './worker';

interface Task {
  data: unknown;
  done: (result: unknown) => void;
  failed: (error: Error) => void;
}

/** The names by which the progress report counts the slow tasks. */
const KINDS: Partial<Record<keyof Tasks, string>> = { describe: 'sketches', sheets: 'pictures', skeleton: 'figures', sound: 'sounds', cutFont: 'fonts' };
/** What finds the pictures and sounds comes before all that waits, so that the report soon tells how much there is to make. */
const FINDING: ReadonlySet<keyof Tasks> = new Set(['offers', 'describe', 'describeMissing', 'sounds']);
/** Milliseconds that work waits before one more thread starts: a new one first has to load all the art. */
const PATIENCE = 400;

/** Threads that run a worker file. They start when there is work. */
export class Pool {
  private readonly tasks: Task[] = [];
  private readonly workers: Worker[] = [];
  private readonly idle: Worker[] = [];
  private readonly busy = new Map<Worker, Task>();
  private readonly progress = new Progress();
  private readonly growing = setInterval(() => this.next(true), PATIENCE);

  constructor(
    private readonly file: string,
    private readonly workerData: object,
    private readonly size = availableParallelism(),
  ) {}

  run<K extends keyof Tasks>(task: K, ...input: Parameters<Tasks[K]>): Promise<Awaited<ReturnType<Tasks[K]>>> {
    const work = new Promise<Awaited<ReturnType<Tasks[K]>>>((done, failed) => {
      const next: Task = { data: { task, input }, done: done as Task['done'], failed };
      if (FINDING.has(task)) this.tasks.unshift(next);
      else this.tasks.push(next);
      this.next(!this.workers.length);
    });
    const kind = KINDS[task];
    return kind ? this.progress.count(kind, work) : work;
  }
  async close() {
    clearInterval(this.growing);
    this.progress.end();
    await Promise.all(this.workers.map(worker => worker.terminate()));
  }

  private next(mayGrow = false) {
    if (!this.tasks.length) return;
    const worker = this.idle.pop() ?? (mayGrow && this.workers.length < this.size ? this.start() : undefined);
    if (!worker) return;
    const task = this.tasks.shift()!;
    this.busy.set(worker, task);
    worker.postMessage(task.data);
  }
  private start(): Worker {
    const worker = new Worker(this.file, { workerData: this.workerData });
    this.workers.push(worker);
    worker.on('message', ({ result, error, code }) => {
      const task = this.busy.get(worker)!;
      this.idle.push(worker);
      if (error) task.failed(code ? Object.assign(error, { code }) : error);
      else task.done(result);
      this.next();
    });
    worker.on('error', error => this.busy.get(worker)?.failed(error as Error));
    return worker;
  }
}
