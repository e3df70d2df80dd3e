import type { AnswerOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { Clock } from '../Clock';
import type { Deed } from '../deeds';
import type { Fish } from './fish/Fish';
import type { Sea } from './fish/Sea';
import type { News } from './News';
import type { Room } from './rooms';
import type { Seat } from './seats/Seat';

/** What a table offers to everything that goes on at it. A part that needs another one, too, names it beside this. */
export interface TableForParts {
  /** Where it stands: who may sit there, and who lives in its sea. */
  readonly room: Room;
  /** The server's. */
  readonly clock: Clock;
  /** Who sits there, by their chairs. */
  readonly seats: ReadonlyMap<number, Seat>;
  /** All fish that are there. */
  readonly sea: Sea;
  /** What the whole server hears of it. */
  readonly news: News;
  /** Sends a message to everyone at the table. */
  tell<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void;
  /** Tells everyone of fish that a part has sent into the sea. */
  announce(school: readonly Fish[]): void;
  /** Lets features know what somebody here has done. */
  tellDeed(seat: Seat, deed: Deed): void;
  /** Where bullets cost jade, tells everyone how much a seat has now. */
  tellJade(seat: Seat): void;
}
