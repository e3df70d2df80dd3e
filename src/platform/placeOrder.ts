import { PlayerRecord } from '#data/PlayerRecord';
import { HttpManager } from '#network/http/HttpManager';

/**
 * Places an order. If another player has logged in before the answer comes, it is ignored, so that nobody sees or pays for somebody else's
 * order.
 */
export function placeOrder(address: string, answered: (text: string) => void): void {
  const buyer = PlayerRecord.UserID();
  void HttpManager.getMessage(address, (text) => {
    if (PlayerRecord.UserID() === buyer) answered(text);
  });
}
