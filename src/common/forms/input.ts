import type { TextKey } from '#cache/names';
import { alertTxt } from '../navigation/overlays';

// Reads and checks what the player has typed into a form.

/** The texts in several boxes. */
export function textsIn<Boxes extends readonly { string: string }[]>(...boxes: Boxes): { [Key in keyof Boxes]: string } {
  return boxes.map((box) => box.string) as { [Key in keyof Boxes]: string };
}

/** Shows the message for the first fault, and returns whether there is one: `if (hasFault([name === '', 'tip_428'])) return`. */
export function hasFault(...faults: readonly (readonly [isWrong: boolean, text: TextKey])[]): boolean {
  const first = faults.find(([isWrong]) => isWrong);
  if (first) alertTxt(first[1]);
  return first !== undefined;
}
