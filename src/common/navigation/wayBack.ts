import { Button } from '#engine/controls/Button';
import { isCover } from '../windows/PopIn';
import { layers } from './handOver';
import { sceneBase } from './sceneBase';

/**
 * The names of nodes that close a window: its cross, the area around a small window, and in a message box the button to refuse, or the only
 * button. The first that exists is used.
 */
const exits = ['closeBtn', 'closeNode', 'cancleBtn', 'oneBtn'];

/**
 * Called when the player uses the device's "back" button or gesture: taps the button that closes the topmost window. A window without such
 * a button stays open. Returns false if no window is open.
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
