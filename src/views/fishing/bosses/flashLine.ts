import { call, delay, fadeOut, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** Shows a line of text for a moment. It replaces the last one. `done` is called when the line has disappeared. */
export function flashLine(node: Node, label: Label, text: string, done: (() => void) | null = null): void {
  label.string = text;
  node.stopAllActions();
  node.active = true;
  node.opacity = 255;
  node.setScale(0.8);
  const hide = call(() => {
    node.active = false;
    done?.();
  });
  node.runAction(sequence(scaleTo(0.2, 1.2), delay(0.2), scaleTo(0.2, 1), delay(1.2), fadeOut(0.8), hide));
}
