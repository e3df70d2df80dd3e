import { clock } from '#engine/time/Clock';
import { Codec } from '#proto/codec';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { readFrames } from '#proto/frame';
import { type Draft, type MessageName, messageAt, type ResponseOf } from '#proto/messages';
import { buildProto } from '../../../tools/proto/build';
import { useSockets } from '../socket/GameSocket';
import { FakeSocket } from './FakeSocket';

const codec = new Codec(await buildProto());

/** Milliseconds that a packet travels. */
const journey = 50;

/** A game server within the test. It lives by the test's clock, answers what keeps a client going, and fails on demand. */
export class FakeServer {
  /** What was received, in order. */
  readonly heard: { name: MessageName; body: object }[] = [];
  /** Whether new connections break. */
  refuses = false;
  /** Whether it hears but answers nothing, on the connections it has now and on new ones. */
  silent = false;
  /** Every connection that was tried. */
  readonly sockets: FakeSocket[] = [];
  private player: FakeSocket | null = null;

  constructor() {
    useSockets(() => this.connect());
  }

  /** Whether a player is logged in over a live connection. */
  get hasPlayer(): boolean {
    return this.player?.isOpen ?? false;
  }

  /** The names of what was received since the last time, without heart beats. */
  takeNames(): MessageName[] {
    return this.heard.splice(0).flatMap(({ name }) => (name === 'HeartBeat' ? [] : name));
  }

  /** To every open connection. */
  push<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    for (const socket of this.sockets) if (socket.isOpen) this.answer(socket, name, body);
  }

  frame<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): Uint8Array<ArrayBuffer> {
    return codec.writeResponse(name, body);
  }

  /** To every open connection, at once. */
  deliver(packet: Uint8Array<ArrayBuffer>): void {
    for (const socket of this.sockets) socket.deliver(packet.slice().buffer);
  }

  /** Breaks every connection. */
  cut(): void {
    for (const socket of this.sockets) socket.break();
  }

  /** Another device logs in with the player's account. */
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
