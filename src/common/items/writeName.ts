import type { Label } from '#engine/text/Label';

/** Writes a player's name. Names that are too long for the label are cut, so that all names have the same font size. */
export function writeName(label: Label, name: string): void {
  const letters = [...name];
  label.string = name;
  while (letters.length > 1 && label.fullWidth > label.node.width) {
    letters.pop();
    label.string = `${letters.join('')}…`;
  }
}
