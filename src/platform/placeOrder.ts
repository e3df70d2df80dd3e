import { PlayerRecord } from '#data/PlayerRecord';
import { HttpManager } from '#network/http/HttpManager';

/** Places an order. An answer that comes when somebody else plays is theirs neither to see nor to pay. */
export function placeOrder(address: string, answered: (text: string) => void): void {
  const buyer = PlayerRecord.UserID();
  void HttpManager.getMessage(address, (text) => {
    if (PlayerRecord.UserID() === buyer) answered(text);
  });
}
