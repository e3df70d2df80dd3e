import { clock } from '#engine/time/Clock';
import type { GameSocket } from '../socket/GameSocket';

/** The other end of a fake socket. */
interface FarEnd {
  received(frame: Uint8Array<ArrayBuffer>, from: FakeSocket): void;
  closed(socket: FakeSocket): void;
}

/**
 * A socket that behaves like a browser's in difficult cases: `send` throws while it is connecting, and its end is reported long after
 * `close`.
 */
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

  /** Delivers a packet. It also arrives if the socket was closed while the packet was on its way. */
  deliver(data: ArrayBuffer | string): void {
    if (this.state === 'open' || this.state === 'closing') this.onmessage?.({ data });
  }

  /** Breaks the connection. */
  break(): void {
    if (this.state === 'closed') return;
    this.state = 'closed';
    this.farEnd.closed(this);
    this.onerror?.();
    this.onclose?.();
  }
}
