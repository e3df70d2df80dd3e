import { alertTxt } from '#common/mgr/overlays';
import { Alert } from '#common/windows/Alert';
import { PlayerRecord } from '#data/PlayerRecord';
import { host } from '#engine/host/Host';
import { clock } from '#engine/time/Clock';

/** Milliseconds after the player's return in which the server usually tells of a payment. */
const patience = 2000;

/**
 * Opens a page to pay on beside the game. Some browsers do that only at a tap, and an order's answer may come too long after
 * it: then the player taps once more. Who comes back and hasn't paid, or not yet, is told so.
 */
export function openPage(address: string): void {
  const before = PlayerRecord.TotalRecharge();
  const back = () => {
    host.events.off('show', back);
    clock.after(patience, () => PlayerRecord.TotalRecharge() === before && alertTxt('payment_awaited'));
  };
  host.events.on('show', back);
  if (!host.open(address)) Alert.alertTxt('page_held_back', () => void host.open(address), true);
}
