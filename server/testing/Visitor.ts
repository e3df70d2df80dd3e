import { once } from 'node:events';
import { WebSocket } from 'ws';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import { type Draft, type MessageName, messageAt, type RequestOf, type ResponseOf } from '#proto/messages';
import { buildProto } from '../../tools/proto/build';

/** Milliseconds after which a message counts as missing. Even on a busy machine it comes sooner. */
const PATIENCE = 15_000;

/** A client without a screen, for tests of the server. */
export class Visitor {
  /** The messages that have come and that no test has asked for yet. */
  heard: { name: MessageName; body: object }[] = [];
  private wake = () => {};

  private constructor(
    private readonly codec: Codec,
    readonly socket: WebSocket,
  ) {
    socket.on('message', (packet: Buffer) => {
      for (const { main, sub, body } of readFrames(packet).frames) {
        const name = messageAt(main, sub);
        if (name) this.heard.push({ name, body: codec.readResponse(name, body) });
      }
      this.wake();
    });
    socket.on('close', () => this.wake());
  }

  static async connect(port: number): Promise<Visitor> {
    const codec = new Codec(await buildProto());
    const visitor = new Visitor(codec, new WebSocket(`ws://127.0.0.1:${port}`));
    await once(visitor.socket, 'open');
    return visitor;
  }

  /** Connects, and logs in as a player with that name. */
  static async enter(port: number, name: string): Promise<Visitor> {
    const visitor = await Visitor.connect(port);
    visitor.send('LoginFastReq', { UniqueID: name, MachineID: name });
    await visitor.next('LoginFastReq');
    return visitor;
  }

  /** Connects again after a lost connection, and goes on as the same player. */
  static async comeBack(port: number, name: string): Promise<Visitor> {
    const visitor = await Visitor.connect(port);
    visitor.send('ReconnectLoginFastReq', { UniqueID: name, MachineID: name });
    await visitor.next('ReconnectLoginFastReq');
    return visitor;
  }

  /** Enters a fishing room. Returns who sits there, the state of the table, and the player's own chair. */
  async sit(ServerID = 101) {
    this.send('LoginResp', { ServerID, AutoSit: true });
    const { UserID } = await this.next('LoginResp');
    const { Info } = await this.next('PlayerSitDown');
    const scene = await this.next('GameScene');
    return { Info, scene, chair: Info.find((person) => person.UserID === UserID)?.ChairID ?? -1 };
  }

  frame<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): Uint8Array {
    return this.codec.writeRequest(name, body);
  }

  send<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): void {
    this.socket.send(this.frame(name, body));
  }

  /** Returns all messages of that name that have come and that no test has asked for yet. */
  heardOf<Name extends MessageName>(name: Name): ResponseOf<Name>[] {
    const all = this.heard.filter((message) => message.name === name);
    this.heard = this.heard.filter((message) => message.name !== name);
    return all.map(({ body }) => body as ResponseOf<Name>);
  }

  /** Waits for the next message of that name that no test has asked for yet. */
  async next<Name extends MessageName>(name: Name): Promise<ResponseOf<Name>> {
    const end = Date.now() + PATIENCE;
    for (;;) {
      const place = this.heard.findIndex((message) => message.name === name);
      const [message] = place < 0 ? [] : this.heard.splice(place, 1);
      if (message) return message.body as ResponseOf<Name>;
      if (this.socket.readyState > WebSocket.OPEN) throw new Error(`the connection was closed before ${name} came`);
      if (Date.now() >= end) throw new Error(`no ${name} came`);
      await new Promise<void>((resolve) => {
        this.wake = resolve;
        setTimeout(resolve, end - Date.now());
      });
    }
  }
}
