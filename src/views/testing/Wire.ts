import { EventEmitter } from 'node:events';
import type { WebSocket } from 'ws';
import type { ManualClock } from '#engine/time/ManualClock';
import type { GameSocket } from '#network/socket/GameSocket';

export type Way = 'up' | 'down';

interface Ends {
  readonly clock: ManualClock;
  readonly random: () => number;
  /** The server takes its end, or it is down. */
  accept(socket: WebSocket): boolean;
  /** A frame arrives; answers for how many milliseconds more the wire lives then, if it isn't for ever. */
  arrives(way: Way, frame: Uint8Array): number | undefined;
}

/** A line between client and server. It takes its time, keeps the order, hesitates now and then, and can be cut without either side knowing. */
export class Wire {
  readonly client: GameSocket = {
    binaryType: '',
    onopen: null,
    onmessage: null,
    onerror: null,
    onclose: null,
    send: (frame) => this.carry('up', frame),
    close: () => {
      // What was sent before still arrives.
      this.after(this.delay('up'), this.endServer);
      this.after(50, this.endClient);
    },
  };
  private readonly server = Object.assign(new EventEmitter(), {
    bufferedAmount: 0,
    send: (frame: Uint8Array) => this.carry('down', frame),
    terminate: () => this.cut(100, 10),
  });
  private isCut = false;
  private hasClient = true;
  private hasServer = true;
  /** When the last frame of each way arrives. */
  private readonly last = { up: 0, down: 0 };

  constructor(private readonly ends: Ends) {
    this.after(this.delay('up'), () => {
      if (ends.accept(this.server as unknown as WebSocket)) this.client.onopen?.();
      else this.endClient();
    });
  }

  /** Nothing gets through any more. Each side notices after so many milliseconds. */
  cut(client: number, server: number): void {
    this.isCut = true;
    this.after(client, this.endClient);
    this.after(server, this.endServer);
  }

  /** Clients tell the time in whole milliseconds. */
  private after(milliseconds: number, call: () => void): void {
    this.ends.clock.after(Math.round(milliseconds), call);
  }

  /** Milliseconds until what is sent now arrives. */
  private delay(way: Way): number {
    const { clock, random } = this.ends;
    const hesitates = random() < 0.01 ? 3000 * random() : 0;
    this.last[way] = Math.max(this.last[way], clock.now() + Math.round(20 + 60 * random() + hesitates));
    return this.last[way] - clock.now();
  }

  private carry(way: Way, frame: Uint8Array): void {
    const copy = frame.slice();
    if (!this.isCut) this.after(this.delay(way), () => this.arrive(way, copy));
  }

  private arrive(way: Way, frame: Uint8Array<ArrayBuffer>): void {
    if (this.isCut) return;
    const life = this.ends.arrives(way, frame);
    if (way === 'down' && this.hasClient) this.client.onmessage?.({ data: frame.buffer });
    if (way === 'up' && this.hasServer) this.server.emit('message', Buffer.from(frame), true);
    if (life !== undefined) this.after(life, () => this.breaks());
  }

  /** Mostly both sides notice soon. */
  private breaks(): void {
    const { random } = this.ends;
    this.cut(random() < 0.8 ? 2000 * random() : 45_000, random() < 0.6 ? 1500 * random() : 30_000 * random());
  }

  private readonly endClient = (): void => {
    if (!this.hasClient) return;
    this.hasClient = false;
    this.client.onclose?.();
  };

  private readonly endServer = (): void => {
    if (!this.hasServer) return;
    this.hasServer = false;
    this.server.emit('close');
  };
}
