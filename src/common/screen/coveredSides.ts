import { host } from '#engine/host/Host';
import { stage } from '#engine/Stage';

/** How much of the screen's sides and of its lower edge is covered, for example by a phone's notch or its line for leaving the game. */
export function coveredSides(): { left: number; right: number; bottom: number } {
  const { left, right, bottom } = host.safeArea;
  const unitsPerPixel = stage.height / stage.frame.height;
  return { left: left * unitsPerPixel, right: right * unitsPerPixel, bottom: bottom * unitsPerPixel };
}
