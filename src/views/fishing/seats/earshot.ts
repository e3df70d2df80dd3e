import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { AudioManager } from '#GameUtils/AudioManager';

/** How loud other seats are, compared with the player's own. */
const others = 0.35;

/** How loud the player hears that seat. */
export function earshot(chair: Chair): number {
  return GameSceneData.isOwnChair(chair) ? 1 : others;
}

/** Something sounds at that seat. */
export function soundAt(chair: Chair, path: string): void {
  AudioManager.sound(path, false, earshot(chair));
}
