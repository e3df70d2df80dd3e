import type { ResponseOf } from '#proto/messages';
import { port } from './port';

/** The player's data and bag. */
export interface Player {
  /** The player's UserID. */
  id(): number;
  /** Replaces the player's data after a new login. */
  enter(record: ResponseOf<'LoginFastReq'>): void;
  /** Takes over changed values. */
  update(changes: Partial<ResponseOf<'LoginFastReq'>>): void;
  isNew(): boolean;
  /** The highest cannon multiple that the player has unlocked. */
  cannon(): number;
  /** When an item expires, in seconds on the server's clock. 0 means never; null means that the player doesn't have it. */
  itemExpire(id: number): number | null;
  /** When the player's account will be deleted, in seconds on the server's clock. */
  deletionEnds(): number;
}

export const Player = port<Player>('Player', {
  id: () => 1,
  isNew: () => false,
  cannon: () => 10,
  itemExpire: () => null,
  deletionEnds: () => 0,
});
