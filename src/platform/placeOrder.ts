import { alertTxt, clearWaiting, waiting } from '#common/mgr/overlays';
import { PlayerRecord } from '#data/PlayerRecord';
import { HttpManager } from '#network/http/HttpManager';
import { readAnswer } from './answers';

/**
 * Places an order. The player waits for its answer, and is told when none comes. One that comes when somebody else plays is
 * theirs neither to see nor to pay.
 */
export function placeOrder(address: string, answered: (text: string) => void): void {
  const buyer = PlayerRecord.UserID();
  waiting();
  void HttpManager.getMessage(address, (text) => {
    if (PlayerRecord.UserID() !== buyer) return;
    clearWaiting();
    if (!readAnswer(text)) alertTxt('order_failed');
    answered(text);
  });
}
