import { AnsweringServer, type Answers } from '#network/testing/Answers';
import { Codec } from '#proto/codec';
import { buildProto } from '../../../tools/proto/build';

const codec = new Codec(await buildProto());

/** Stands in for the game server: `const server = playServer({ TaskInfo: () => ({ … }) })`. */
export const playServer = (answers?: Answers) => new AnsweringServer(codec, answers);
