import { clock } from '#engine/time/Clock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import type { Draft, MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { CommandManager } from '../message/CommandManager';
import { SocketMananger } from '../socket/SocketMananger';

/** Milliseconds until an answer comes. */
const journey = 50;

/** What the server says to a message; nothing if it gives back nothing. A prefab may export its own, by which it is shown and tried. */
export type Answers = { [Name in MessageName]?: (request: RequestOf<Name>) => Draft<ResponseOf<Name>> | undefined };

/** Stands in for the game server. Answers may be changed at any time. */
export class AnsweringServer {
  /** What was sent since the last look. */
  private heard: [name: MessageName, body: object][] = [];

  constructor(
    private readonly codec: Codec,
    public answers: Answers = {},
  ) {
    SocketMananger.send = (name, body) => this.receive(name, body ?? {});
  }

  take(): [name: MessageName, body: object][] {
    return this.heard.splice(0);
  }

  /** A message that nobody asked for, at once. */
  push<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    const [frame] = readFrames(this.codec.writeResponse(name, body)).frames;
    if (frame) LNotificationCenter.postNotification(CommandManager.findMsg(name).key, this.codec.readResponse(name, frame.body));
  }

  private receive(name: MessageName, body: object): void {
    this.heard.push([name, body]);
    const answer = this.answers[name] as ((request: object) => object | undefined) | undefined;
    const reply = answer?.(body);
    if (reply) clock.after(journey, () => this.push(name, reply));
  }
}
