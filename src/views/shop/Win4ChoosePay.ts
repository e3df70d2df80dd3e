import { AppConfig } from '#cfg/AppConfig';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { host } from '#engine/host/Host';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { payPageOf } from '#platform/answers';
import { isWeiDuan } from '#platform/editions';
import { placeOrder } from '#platform/placeOrder';
import { SDKManager } from '#platform/SDKManager';
import { type PayWay, payAddress } from './payAddress';

/** Lets the player choose how to pay. The window stays open until the player closes it, because the first way may fail. */
export class Win4ChoosePay extends WinBase {
  private payInfo = 0;

  /** Sets the id of the goods to pay for. */
  setPayInfo(goods: number): void {
    this.payInfo = goods;
  }

  onPayBtnClicked(_event: TouchEvent, way: PayWay): void {
    const { address, isOrder } = payAddress(way, {
      user: PlayerRecord.UserID(),
      channel: AppConfig.release.APP_CHANEL,
      goods: this.payInfo,
      isMobile: host.isMobile,
      isShell: isWeiDuan(),
    });
    const open = (page: string | null) => page && SDKManager.openUrl(page);
    // If the answer names no page, nothing is opened, and the player can try again.
    if (isOrder) placeOrder(address, (text) => open(payPageOf(text, way)));
    else open(address);
  }
}
