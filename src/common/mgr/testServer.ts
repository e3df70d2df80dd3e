import { clock } from '#engine/time/Clock';
import { Codec } from '../../../proto/codec';
import { readFrames } from '../../../proto/frame';
import type { Draft, MessageName, RequestOf, ResponseOf } from '../../../proto/messages';
import { buildProto } from '../../../tools/proto/build';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { CommandManager } from '../../network/message/CommandManager';
import { SocketMananger } from '../../network/socket/SocketMananger';

const codec = new Codec(await buildProto());

/** Seconds until an answer comes. */
const journey = 0.05;

/** What the server says to a message; nothing if it gives back nothing. */
export type Answers = { [Name in MessageName]?: (request: RequestOf<Name>) => Draft<ResponseOf<Name>> | undefined };

/** Stands in for the game server: `const server = playServer({ TaskInfo: () => ({ … }) })`. Answers may be changed at any time. */
export function playServer(answers: Answers = {}) {
  const server = {
    answers,
    /** What was sent since the last look. */
    heard: [] as [name: MessageName, body: object][],

    take(): [name: MessageName, body: object][] {
      return server.heard.splice(0);
    },

    /** A message that nobody asked for, at once. */
    push<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
      const [frame] = readFrames(codec.writeResponse(name, body)).frames;
      if (frame) LNotificationCenter.postNotification(CommandManager.findMsg(name).key, codec.readResponse(name, frame.body));
    },
  };
  SocketMananger.send = (name, body) => {
    server.heard.push([name, body ?? {}]);
    const answer = server.answers[name] as ((request: object) => Draft<ResponseOf<typeof name>> | undefined) | undefined;
    const reply = answer?.(body ?? {});
    if (reply) clock.after(journey * 1000, () => server.push(name, reply));
  };
  return server;
}
