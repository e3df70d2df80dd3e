import type { ComponentClass } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import { ClickHandler } from '#engine/controls/ClickHandler';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { TapButton } from './TapButton';

/** Plays the sound of a tap, and ignores further taps for some milliseconds. The kit's own buttons do this by themselves. */
export function doubleClickAvoid(event?: { readonly target?: Node | null } | null, milliseconds = 300): void {
  const node = event?.target;
  if (!node) return;
  const button = node.getComponent(Button);
  if (!(button instanceof TapButton)) AudioManager.sound(AudioManager.GAME_SFX.tap);
  button?.rest(milliseconds / 1000);
}

/** A click handler for the `clicks` of a button that is created by code. */
export function getClickEventHandle(node: Node, component: ComponentClass | string, method: string, data = ''): ClickHandler {
  return new ClickHandler(node, component, method, data);
}
