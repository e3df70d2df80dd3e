import { clock } from '#engine/time/Clock';
import { Codec } from '#proto/codec';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { readFrames } from '#proto/frame';
import { type Draft, type MessageName, messageAt, type ResponseOf } from '#proto/messages';
import { buildProto } from '../../../tools/proto/build';
import { useSockets } from '../socket/GameSocket';
import { FakeSocket } from './FakeSocket';

const codec = new Codec(await buildProto());

/** How many milliseconds a packet needs. */
const journey = 50;

/**
 * A game server for tests. It uses the test's clock, gives the answers that a client needs to keep going, and can fail when the test wants
 * it.
 */
export class FakeServer {
  /** The messages that were received, in order. */
  readonly heard: { name: MessageName; body: object }[] = [];
  /** Whether new connections are closed at once. */
  refuses = false;
  /** Whether the server receives messages without answering. Applies to existing and new connections. */
  silent = false;
  /** All connections that clients have tried to open. */
  readonly sockets: FakeSocket[] = [];
  private player: FakeSocket | null = null;

  constructor() {
    useSockets(() => this.connect());
  }

  /** Whether a player is logged in on an open connection. */
  get hasPlayer(): boolean {
    return this.player?.isOpen ?? false;
  }

  /** Returns the names of the messages since the last call, without heartbeats. */
  takeNames(): MessageName[] {
    return this.heard.splice(0).flatMap(({ name }) => (name === 'HeartBeat' ? [] : name));
  }

  /** Sends a message to all open connections. */
  push<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    for (const socket of this.sockets) if (socket.isOpen) this.answer(socket, name, body);
  }

  frame<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): Uint8Array<ArrayBuffer> {
    return codec.writeResponse(name, body);
  }

  /** Delivers a packet to all open connections, without a delay. */
  deliver(packet: Uint8Array<ArrayBuffer>): void {
    for (const socket of this.sockets) socket.deliver(packet.slice().buffer);
  }

  /** Breaks all connections. */
  cut(): void {
    for (const socket of this.sockets) socket.break();
  }

  /** Imitates a login with the same account on another device, which ends this one. */
  evict(): void {
    const socket = this.player;
    this.player = null;
    if (socket) this.answer(socket, 'OperateError', { ErrorCode: ErrorCodeType.OtherMachineLogin });
  }

  private connect(): FakeSocket {
    const socket = new FakeSocket({
      received: (frame) => this.receive(frame, socket),
      closed: () => {
        if (this.player === socket) this.player = null;
      },
    });
    this.sockets.push(socket);
    clock.after(journey, () => {
      if (this.refuses) return socket.break();
      socket.accept();
      this.answer(socket, 'ServerInited');
    });
    return socket;
  }

  private receive(packet: Uint8Array, socket: FakeSocket): void {
    for (const { main, sub, body } of readFrames(packet).frames) {
      const name = messageAt(main, sub);
      if (!name) throw new Error(`the client sent ${main}_${sub}`);
      this.heard.push({ name, body: codec.readRequest(name, body) });
      if (name === 'HeartBeat' || (name === 'SyncTime' && this.player === socket)) this.answer(socket, name);
      if (name === 'LoginFastReq' || name === 'ReconnectLoginFastReq') this.answer(socket, name, { UserID: 7 });
      if (name === 'LoginResp' && this.player === socket) this.answer(socket, name, { UserID: 7 });
    }
  }

  private answer<Name extends MessageName>(socket: FakeSocket, name: Name, body?: Draft<ResponseOf<Name>>): void {
    if (this.silent) return;
    if (name === 'LoginFastReq' || name === 'ReconnectLoginFastReq') this.player = socket;
    clock.after(journey, () => socket.deliver(this.frame(name, body).buffer));
  }
}
