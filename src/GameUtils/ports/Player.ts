import type { ResponseOf } from '#proto/messages';
import { port } from './port';

/** The player's record and bag. */
export interface Player {
  /** The player's number. */
  id(): number;
  /** Takes the record of a new login. */
  enter(record: ResponseOf<'LoginFastReq'>): void;
  /** Takes what is new in it. */
  update(changes: Partial<ResponseOf<'LoginFastReq'>>): void;
  isNew(): boolean;
  /** The highest cannon multiple. */
  cannon(): number;
  /** When an item runs out, in seconds on the server's clock: 0 for never, null when there is none. */
  itemExpire(id: number): number | null;
  /** When the player's account is deleted, in seconds on the server's clock. */
  deletionEnds(): number;
}

export const Player = port<Player>('Player', {
  id: () => 1,
  isNew: () => false,
  cannon: () => 10,
  itemExpire: () => null,
  deletionEnds: () => 0,
});
