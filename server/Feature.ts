import type { AnswerOf } from '#proto/answers';
import type { MessageName, RequestOf } from '#proto/messages';
import type { Line } from './Line';
import type { Player } from './Player';
import type { World } from './World';
import type { WebHandler } from './web/WebRequest';

/**
 * One feature of the server: the default export of a file in `features/`, which is found by being there.
 * A handler answers with `send`, and refuses by throwing a `Refusal`. One player's messages are handled one after the other.
 * Several servers may run in one process: what a feature remembers belongs to an account (`kept`), or in a WeakMap by player or world.
 */
export interface Feature {
  /**
   * Messages of logged-in players. What a handler returns is the answer: it goes out under the name that was asked. One of the
   * lobby answers its twin of the rooms as well.
   */
  messages?: { [Name in MessageName]?: (player: Player, request: RequestOf<Name>) => Answer<Name> | Promise<Answer<Name>> };
  /** Messages that are answered whether or not someone has logged in on the line. */
  lineMessages?: { [Name in MessageName]?: (line: Line, request: RequestOf<Name>) => void | Promise<void> };
  /** Paths of the web backend. What a handler returns goes out as JSON, but a text or an `HtmlPage` as it is. */
  web?: Record<`${'GET' | 'POST'} /${string}`, WebHandler>;
  /** Commands of the director, each a POST to `/director/NAME`. */
  director?: Record<string, DirectorCommand>;

  connected?(line: Line): void;
  entered?(player: Player): void;
  /**
   * The player is there today: has just logged in, for the first time or again, or has stayed over midnight. For whatever a day
   * brings. A login's answer has been sent by then, and nothing of that day has been asked yet.
   */
  cameToday?(player: Player): void;
  /** The player has heard the login's answer. */
  welcomed?(player: Player): void;
  left?(player: Player): void;
  /** For what comes by the clock. */
  everySecond?(world: World): void;
  /** The server stops, after all have left. */
  stopped?(world: World): void;
}

// biome-ignore lint/suspicious/noConfusingVoidType: a handler that returns nothing has answered by itself, or not at all
type Answer<Name extends MessageName> = AnswerOf<Name> | void;

/** `order` is the JSON object that was posted; what is returned goes back as JSON. */
export type DirectorCommand = (order: Record<string, unknown>, world: World) => unknown;
