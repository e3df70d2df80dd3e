interface Waiting<Question, Answer> {
  question: Question;
  resolve(answer: Answer | PromiseLike<Answer>): void;
  reject(error: Error): void;
}

/** The messages to a worker and back. `fault` is set if the work has failed. */
interface Order<Question> {
  id: number;
  question: Question;
}
interface Reply<Answer> {
  id: number;
  answer?: Answer;
  fault?: string;
}

/** Lets a worker answer questions, so that they don't delay frames. If workers aren't available, the work is done here. */
export class Helper<Question, Answer> {
  private worker: Worker | null = null;
  private readonly waiting = new Map<number, Waiting<Question, Answer>>();
  private last = 0;

  constructor(
    start: () => Worker,
    private readonly here: (question: Question) => Answer | Promise<Answer>,
  ) {
    if (typeof Worker === 'undefined') return;
    this.worker = start();
    this.worker.onmessage = ({ data }: MessageEvent<Reply<Answer>>) => this.receive(data);
    this.worker.onerror = () => this.dismiss();
  }

  async ask(question: Question): Promise<Answer> {
    const { worker } = this;
    if (!worker) return this.here(question);
    return new Promise((resolve, reject) => {
      const id = ++this.last;
      this.waiting.set(id, { question, resolve, reject });
      worker.postMessage({ id, question } satisfies Order<Question>);
    });
  }

  private receive({ id, answer, fault }: Reply<Answer>): void {
    const waiting = this.waiting.get(id);
    this.waiting.delete(id);
    if (fault === undefined) waiting?.resolve(answer as Answer);
    else waiting?.reject(new Error(fault));
  }

  /** Called when the worker's file couldn't be loaded, as in some apps. Everything that was waiting for it is then done here. */
  private dismiss(): void {
    this.worker = null;
    const waiting = [...this.waiting.values()];
    this.waiting.clear();
    for (const { question, resolve } of waiting) resolve(this.ask(question));
  }
}

/** The worker's side. The buffers in an answer are transferred, not copied. */
export function help<Question, Answer>(
  work: (question: Question) => Answer | Promise<Answer>,
  partsOf: (answer: Answer) => Transferable[],
): void {
  addEventListener('message', async ({ data: { id, question } }: MessageEvent<Order<Question>>) => {
    try {
      const answer = await work(question);
      postMessage({ id, answer } satisfies Reply<Answer>, { transfer: partsOf(answer) });
    } catch (error) {
      postMessage({ id, fault: error instanceof Error ? error.message : String(error) } satisfies Reply<Answer>);
    }
  });
}
