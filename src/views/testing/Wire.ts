import { EventEmitter } from 'node:events';
import type { WebSocket } from 'ws';
import type { ManualClock } from '#engine/time/ManualClock';
import type { GameSocket } from '#network/socket/GameSocket';

export type Way = 'up' | 'down';

interface Ends {
  readonly clock: ManualClock;
  /** Decides when and how the connection breaks. */
  readonly random: () => number;
  /** The random delays of each direction. */
  readonly luck: Readonly<Record<Way, () => number>>;
  /** Connects the server's end. Returns false if the server refuses. */
  accept(socket: WebSocket): boolean;
  /** Called when a frame arrives. Returns after how many milliseconds the connection is to break, or undefined if it isn't. */
  arrives(way: Way, frame: Uint8Array): number | undefined;
}

/**
 * A simulated connection between client and server. It has a delay, keeps the order of messages, pauses now and then, and can be cut
 * without either side noticing.
 */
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
  /** The moments at which the last frame in each direction arrives. */
  private readonly last = { up: 0, down: 0 };

  constructor(private readonly ends: Ends) {
    this.after(this.delay('up'), () => {
      if (ends.accept(this.server as unknown as WebSocket)) this.client.onopen?.();
      else this.endClient();
    });
  }

  /** Cuts the connection: nothing arrives any more. The client and the server notice after so many milliseconds. */
  cut(client: number, server: number): void {
    this.isCut = true;
    this.after(client, this.endClient);
    this.after(server, this.endServer);
  }

  /** Rounds to whole milliseconds, as the client's clock does. */
  private after(milliseconds: number, call: () => void): void {
    this.ends.clock.after(Math.round(milliseconds), call);
  }

  /** Milliseconds until a frame that is sent now arrives. */
  private delay(way: Way): number {
    const { clock, luck } = this.ends;
    const random = luck[way];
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

  /** Cuts the connection. Usually both sides notice soon. */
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
