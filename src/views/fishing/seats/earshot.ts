import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { AudioManager } from '#GameUtils/AudioManager';

/** The volume of sounds from other seats, compared with the player's own. */
const others = 0.35;

/** The volume at which the player hears sounds from a seat. */
export function earshot(chair: Chair): number {
  return GameSceneData.isOwnChair(chair) ? 1 : others;
}

/** Plays a sound that comes from a seat. */
export function soundAt(chair: Chair, path: string): void {
  AudioManager.sound(path, false, earshot(chair));
}
