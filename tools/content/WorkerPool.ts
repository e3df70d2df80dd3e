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

/** In the time that a thread needs to start, a running one does about so many jobs. */
const jobsWorthAThread = 12;

/**
 * Threads that render pictures. The first one also runs the modules of sources, since each thread would have to load
 * all that they import for itself. A new pool sees modules as they are now.
 */
export class WorkerPool {
  private readonly loads: Task[] = [];
  private readonly renders: Task[] = [];
  private readonly tasks = new Map<Worker, Task | undefined>();

  constructor(private readonly root: string) {}

  /** The default export of a module, which must be plain data. */
  load(file: string): Promise<unknown> {
    return this.run({ load: file });
  }

  /** `most`: pixels for one design unit. */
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

  /** Gives waiting jobs to idle threads, and starts another thread when that is worth its while. */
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
    // The renderer's allocator would give memory back after every picture, and spend a fifth of the time on getting it again.
    process.env.MIMALLOC_PURGE_DELAY ??= '1000';
    // Vite runs its configuration from another folder, but keeps this file's own address here.
    const file = join(dirname(fileURLToPath(import.meta.url)), 'worker.mjs');
    const worker = new Worker(file, { workerData: { root: this.root } });
    this.tasks.set(worker, undefined);
    worker.on('message', (answer: Answer) => {
      const task = this.tasks.get(worker);
      this.give(worker);
      if ('error' in answer) task?.reject(new Error(answer.error));
      else task?.resolve(answer.result);
    });
    let cause = new Error('ended the thread that ran it');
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
