import { PlayerRecord } from '#data/PlayerRecord';
import { guarded } from '#engine/report';
import { HttpManager } from '#network/http/HttpManager';

/**
 * Places an order. If another player has logged in before the answer comes, it is ignored, so that nobody sees or pays for somebody else's
 * order.
 */
export function placeOrder(address: string, answered: (text: string) => void): void {
  const buyer = PlayerRecord.UserID();
  void HttpManager.getMessage(address, (text) => {
    // Safari only opens payment pages for a player who has just tapped. It has forgotten the tap while it handles the server's answer, but
    // still knows it in a timer.
    setTimeout(() => {
      if (PlayerRecord.UserID() === buyer) guarded('order', () => answered(text));
    });
  });
}
