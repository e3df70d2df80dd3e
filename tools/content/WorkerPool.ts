import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import type { RenderedPicture } from './renderPicture';
import type { Answer, Job } from './worker';

interface Task {
  job: Job;
  resolve: (result: unknown) => void;
  reject: (error: Error) => void;
}

/** How many jobs a running thread does while a new one starts. */
const jobsWorthAThread = 12;

/**
 * Threads that draw pictures. Only the first one also runs the sources that are modules, because each thread would have to load everything
 * that they import. Changed modules are only seen by a new pool.
 */
export class WorkerPool {
  private readonly loads: Task[] = [];
  private readonly renders: Task[] = [];
  private readonly tasks = new Map<Worker, Task | undefined>();

  constructor(private readonly root: string) {}

  /** Returns the default export of a module, which must be plain data. */
  load(file: string): Promise<unknown> {
    return this.run({ load: file });
  }

  /** Draws a picture, with at most `most` pixels for each design unit. */
  render(svg: string, most?: number): Promise<RenderedPicture> {
    return this.run({ render: svg, most }) as Promise<RenderedPicture>;
  }

  async close(): Promise<void> {
    await Promise.all(Array.from(this.tasks.keys(), (worker) => worker.terminate()));
  }

  private run(job: Job): Promise<unknown> {
    return new Promise((resolve, reject) => {
      const queue = 'load' in job ? this.loads : this.renders;
      queue.push({ job, resolve, reject });
      this.share();
    });
  }

  /** Gives waiting jobs to idle threads, and starts another thread if there is enough work for it. */
  private share(): void {
    for (const [worker, task] of this.tasks) {
      if (!task) this.give(worker);
    }
    const least = Math.min(1, this.loads.length);
    const wanted = Math.max(least, Math.min(availableParallelism(), Math.ceil(this.renders.length / jobsWorthAThread)));
    if (this.tasks.size < wanted) this.give(this.start());
  }

  private give(worker: Worker): void {
    const [first] = this.tasks.keys();
    const task = (worker === first ? this.loads.shift() : undefined) ?? this.renders.shift();
    this.tasks.set(worker, task);
    if (task) worker.postMessage(task.job);
  }

  private start(): Worker {
    // Without this, the drawing library would give its memory back after every picture, and spend a fifth of the time on getting it again.
    process.env.MIMALLOC_PURGE_DELAY ??= '1000';
    // Vite runs its configuration from another folder, but `import.meta.url` still names this file.
    const file = join(dirname(fileURLToPath(import.meta.url)), 'worker.mjs');
    const worker = new Worker(file, { workerData: { root: this.root } });
    this.tasks.set(worker, undefined);
    worker.on('message', (answer: Answer) => {
      const task = this.tasks.get(worker);
      this.give(worker);
      if ('error' in answer) task?.reject(new Error(answer.error));
      else task?.resolve(answer.result);
    });
    let cause = new Error('the thread that ran this has ended unexpectedly');
    worker.on('error', (error) => {
      cause = error;
    });
    worker.on('exit', () => {
      const task = this.tasks.get(worker);
      this.tasks.delete(worker);
      task?.reject(cause);
      this.share();
    });
    return worker;
  }
}
