import { clock, type TimerHandle } from '#engine/time/Clock';

const heartSendInterval = 8000;
const heartOverTimeLimit = 30000;

/** Tells the server regularly that the client is there, and notices when the server no longer answers. All times are in milliseconds. */
export class HeartBeat {
  private beat: TimerHandle | null = null;
  private limit: TimerHandle | null = null;

  constructor(
    private readonly send: () => void,
    private readonly unanswered: () => void,
  ) {}

  start(): void {
    this.expect();
    this.beat = clock.every(heartSendInterval, this.send);
    this.send();
  }

  /** Sends nothing, and only waits for an answer from the server. */
  expect(): void {
    this.stop();
    this.limit = clock.after(heartOverTimeLimit, this.unanswered);
  }

  answered(): void {
    if (this.limit === null) return;
    clock.cancel(this.limit);
    this.limit = clock.after(heartOverTimeLimit, this.unanswered);
  }

  stop(): void {
    for (const timer of [this.beat, this.limit]) if (timer !== null) clock.cancel(timer);
    this.beat = this.limit = null;
  }
}
