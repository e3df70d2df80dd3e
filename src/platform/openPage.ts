import { Alert } from '#common/windows/Alert';
import { host } from '#engine/host/Host';

/**
 * Opens a page outside of the game. Some browsers only allow this directly after a tap, and the answer to an order may come too late for
 * that. Then the player is asked to tap again.
 */
export function openPage(address: string): void {
  if (!host.open(address)) Alert.alertTxt('page_held_back', () => void host.open(address), true);
}
