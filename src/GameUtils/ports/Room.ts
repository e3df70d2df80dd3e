import { port } from './port';

/** The room that the player is in or is entering. */
export interface Room {
  cached(): { GameName?: string; ServerID?: number; Level?: number } | null;
  isLittleGame(): boolean;
  isByOrCPL(): boolean;
  clear(): void;
  /** Called when the player is thrown out of the room. The lobby then shows the reason. */
  setKicked(reason: string): void;
  setExited(exited: boolean): void;
}

export const Room = port<Room>('Room', { cached: () => null, isLittleGame: () => false, isByOrCPL: () => false });
