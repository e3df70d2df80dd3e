import { port } from './port';

/** The room that the player is in, or entering. */
export interface Room {
  cached(): { GameName?: string; ServerID?: number; Level?: number } | null;
  isLittleGame(): boolean;
  isByOrCPL(): boolean;
  clear(): void;
  /** The player is thrown out, and reads in the lobby why. */
  setKicked(reason: string): void;
  setExited(exited: boolean): void;
}

export const Room = port<Room>('Room', { cached: () => null, isLittleGame: () => false, isByOrCPL: () => false });
