// Work for all cores: tasks go to the next free worker thread.
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Tasks } from './worker';

interface Task {
  data: unknown;
  done: (result: unknown) => void;
  failed: (error: Error) => void;
}

/** Threads that run a worker file. They start when there is work. */
export class Pool {
  private readonly tasks: Task[] = [];
  private readonly workers: Worker[] = [];
  private readonly idle: Worker[] = [];
  private readonly busy = new Map<Worker, Task>();

  constructor(
    private readonly file: string,
    private readonly workerData: object,
    private readonly size = Math.max(1, availableParallelism() - 1),
  ) {}

  run<K extends keyof Tasks>(task: K, ...input: Parameters<Tasks[K]>): Promise<Awaited<ReturnType<Tasks[K]>>> {
    return new Promise((done, failed) => {
      this.tasks.push({ data: { task, input }, done: done as Task['done'], failed });
      this.next();
    });
  }
  async close() {
    await Promise.all(this.workers.map(worker => worker.terminate()));
  }

  private next() {
    if (!this.tasks.length) return;
    const worker = this.idle.pop() ?? (this.workers.length < this.size ? this.start() : undefined);
    if (!worker) return;
    const task = this.tasks.shift()!;
    this.busy.set(worker, task);
    worker.postMessage(task.data);
  }
  private start(): Worker {
    const worker = new Worker(this.file, { workerData: this.workerData });
    this.workers.push(worker);
    worker.on('message', ({ result, error }) => {
      const task = this.busy.get(worker)!;
      this.idle.push(worker);
      if (error) task.failed(error);
      else task.done(result);
      this.next();
    });
    worker.on('error', error => this.busy.get(worker)?.failed(error as Error));
    return worker;
  }
}
