import { host } from '#engine/host/Host';
import { stage } from '#engine/Stage';

/** How much of the screen's left and right side is covered, for example by the notch of a phone. */
export function coveredSides(): { left: number; right: number } {
  const { left, right } = host.safeArea;
  const unitsPerPixel = stage.height / stage.frame.height;
  return { left: left * unitsPerPixel, right: right * unitsPerPixel };
}
