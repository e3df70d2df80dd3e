import { clock } from '#engine/time/Clock';
import type { GameSocket } from '../socket/GameSocket';

/** What the far end does with a socket. */
interface FarEnd {
  received(frame: Uint8Array<ArrayBuffer>, from: FakeSocket): void;
  closed(socket: FakeSocket): void;
}

/** A socket as moody as a browser's: it throws while it connects, and tells of its end long after it was closed. */
export class FakeSocket implements GameSocket {
  binaryType = 'blob';
  onopen: (() => void) | null = null;
  onmessage: ((event: { data: unknown }) => void) | null = null;
  onerror: (() => void) | null = null;
  onclose: (() => void) | null = null;
  private state: 'connecting' | 'open' | 'closing' | 'closed' = 'connecting';

  constructor(private readonly farEnd: FarEnd) {}

  get isOpen(): boolean {
    return this.state === 'open';
  }

  send(frame: Uint8Array<ArrayBuffer>): void {
    if (this.state === 'connecting') throw new Error('still connecting');
    if (this.isOpen) this.farEnd.received(frame, this);
  }

  close(): void {
    if (this.state === 'closing' || this.state === 'closed') return;
    this.state = 'closing';
    this.farEnd.closed(this);
    clock.after(5000, () => this.break());
  }

  accept(): void {
    if (this.state !== 'connecting') return;
    this.state = 'open';
    this.onopen?.();
  }

  /** Delivers a packet, also one that was on its way when the socket was closed. */
  deliver(data: ArrayBuffer | string): void {
    if (this.state === 'open' || this.state === 'closing') this.onmessage?.({ data });
  }

  /** The line is cut. */
  break(): void {
    if (this.state === 'closed') return;
    this.state = 'closed';
    this.farEnd.closed(this);
    this.onerror?.();
    this.onclose?.();
  }
}
