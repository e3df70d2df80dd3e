import type { AnswerOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { Clock } from '../Clock';
import type { Deed } from '../deeds';
import type { Fish } from './fish/Fish';
import type { Sea } from './fish/Sea';
import type { News } from './News';
import type { Room } from './rooms';
import type { SeaPlan } from './SeaPlan';
import type { Seat } from './seats/Seat';

/** What a table offers to its parts. If a part needs another part, its constructor asks for that in addition. */
export interface TableForParts {
  /** The room says who may sit here, and which fish live in the sea. */
  readonly room: Room;
  /** The server's clock. */
  readonly clock: Clock;
  /** The taken seats, by chair. */
  readonly seats: ReadonlyMap<number, Seat>;
  /** The fish of this table. */
  readonly sea: Sea;
  /** Says who may have the sea to themselves. */
  readonly seaPlan: SeaPlan;
  /** Tells the whole server about great catches. */
  readonly news: News;
  /** Sends a message to everyone at the table. */
  tell<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void;
  /** Tells everyone at the table about fish that a part has sent into the sea. */
  announce(school: readonly Fish[]): void;
  /** Tells features what the player or robot at a seat has done. */
  tellDeed(seat: Seat, deed: Deed): void;
  /** Tells everyone how much jade a seat has, if the room is played for jade. */
  tellJade(seat: Seat): void;
}
