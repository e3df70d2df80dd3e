import type { AnswerOf } from '#proto/answers';
import type { MessageName, RequestOf } from '#proto/messages';
import type { Line } from './Line';
import type { Player } from './Player';
import type { World } from './World';
import type { WebHandler } from './web/WebRequest';

/**
 * One feature of the server: the default export of any file in `features/`. It need not be registered.
 * Handlers refuse by throwing a `Refusal`. The messages of one player are handled one after the other.
 * Several servers may run in one process, so a feature keeps no state of its own: only with accounts (`kept`), or in a WeakMap by player or world.
 */
export interface Feature {
  /**
   * Handlers for messages of players who are logged in. What a handler returns is sent as the answer, under the same name. If rooms
   * know a message of the lobby by another name, its handler answers that one, too.
   */
  messages?: { [Name in MessageName]?: (player: Player, request: RequestOf<Name>) => Answer<Name> | Promise<Answer<Name>> };
  /** Handlers for messages that need no login. */
  lineMessages?: { [Name in MessageName]?: (line: Line, request: RequestOf<Name>) => void | Promise<void> };
  /** Handlers for paths of the web backend. Texts and `HtmlPage`s are sent as they are, everything else as JSON. */
  web?: Record<`${'GET' | 'POST'} /${string}`, WebHandler>;
  /** Further commands of the director. Each is a POST to `/director/NAME`. */
  director?: Record<string, DirectorCommand>;

  connected?(line: Line): void;
  entered?(player: Player): void;
  /**
   * For everything that a new day brings. Called after each login, and at midnight for players who are online. After a login, its
   * answer has already been sent, and the client hasn't asked for anything yet.
   */
  cameToday?(player: Player): void;
  /** Called after a login, when its answer has been sent. */
  welcomed?(player: Player): void;
  left?(player: Player): void;
  /** For everything that happens by the clock. */
  everySecond?(world: World): void;
  /** The server stops. All players have left by then. */
  stopped?(world: World): void;
}

// biome-ignore lint/suspicious/noConfusingVoidType: a handler that returns nothing has sent its answer itself, or doesn't answer
type Answer<Name extends MessageName> = AnswerOf<Name> | void;

/** Is given the JSON object that was posted, and returns the answer. */
export type DirectorCommand = (order: Record<string, unknown>, world: World) => unknown;
