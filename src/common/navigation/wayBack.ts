import { Button } from '#engine/controls/Button';
import { isCover } from '../windows/PopIn';
import { layers } from './handOver';
import { sceneBase } from './sceneBase';

/** A window's cross, what lies around a small one, and in a message box what refuses, or the only answer. */
const exits = ['closeBtn', 'closeNode', 'cancleBtn', 'oneBtn'];

/**
 * For the device's way back: leaves the topmost window by the button that would close it. One that has none stays until it goes by
 * itself. False when no window stands there.
 */
export function leaveWindow(): boolean {
  const base = sceneBase();
  const window = base?.node.children.findLast((node) => isCover(node) || layers.some((layer) => base.getWin(layer) === node));
  if (!window) return false;
  const buttons = window.getComponentsInChildren(Button).filter(({ node, interactable }) => node.awake && interactable);
  const named = exits.map((name) => buttons.findLast(({ node }) => node.name === name)).find(Boolean);
  const exit = named ?? buttons.find(({ clicks }) => clicks.some(({ method }) => method === 'close'));
  exit?.tap();
  return true;
}
