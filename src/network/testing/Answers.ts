import { clock } from '#engine/time/Clock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import type { Draft, MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { CommandManager } from '../message/CommandManager';
import { SocketMananger } from '../socket/SocketMananger';

/** Milliseconds until an answer arrives. */
const journey = 50;

/**
 * The answers to messages. If a function returns undefined, there is no answer. Prefabs can export their own answers, which are used for
 * pictures and tests of the prefab.
 */
export type Answers = { [Name in MessageName]?: (request: RequestOf<Name>) => Draft<ResponseOf<Name>> | undefined };

/** Replaces the game server in tests. The answers can be changed at any time. */
export class AnsweringServer {
  /** The messages that were sent since the last call of `take`. */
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

  /** Delivers a message that the client hasn't asked for, without a delay. */
  push<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    const [frame] = readFrames(this.codec.writeResponse(name, body)).frames;
    if (frame) LNotificationCenter.postNotification(CommandManager.findMsg(name).key, this.codec.readResponse(name, frame.body));
  }

  private receive(name: MessageName, body: object): void {
    this.heard.push([name, body]);
    const answer = this.answers[name] as ((request: object) => object | undefined) | undefined;
    // Fields that the message doesn't have are lost on the way.
    const [frame] = readFrames(this.codec.writeRequest(name, body)).frames;
    const reply = frame && answer?.(this.codec.readRequest(name, frame.body));
    if (reply) clock.after(journey, () => this.push(name, reply));
  }
}
