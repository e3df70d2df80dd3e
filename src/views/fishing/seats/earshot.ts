import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';

/** Strength of what other seats do beside what the player does. */
const others = 0.35;

/** How loud a sound of that seat is to the player. */
export function earshot(chair: Chair): number {
  return GameSceneData.isOwnChair(chair) ? 1 : others;
}
