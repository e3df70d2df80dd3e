import { PlayerRecord } from '#data/PlayerRecord';
import { HttpManager } from '#network/http/HttpManager';

/** Orders that are still to be answered, by their addresses. */
const underway = new Set<string>();

/**
 * Places an order. Who taps once more on a slow line doesn't get a second page to pay on. An answer that comes when somebody
 * else plays is theirs neither to see nor to pay.
 */
export function placeOrder(address: string, answered: (text: string) => void): void {
  if (underway.has(address)) return;
  underway.add(address);
  const buyer = PlayerRecord.UserID();
  void HttpManager.getMessage(address, (text) => {
    underway.delete(address);
    if (PlayerRecord.UserID() === buyer) answered(text);
  });
}
