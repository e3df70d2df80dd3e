import { Alert } from '#common/windows/Alert';
import { host } from '#engine/host/Host';

/** Opens a page beside the game. Some browsers do that only at a tap, and an order's answer may come too long after it: then the player taps once more. */
export function openPage(address: string): void {
  if (!host.open(address)) Alert.alertTxt('page_held_back', () => void host.open(address), true);
}
