import { host } from '#engine/host/Host';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AppConfig } from '../../cfg/AppConfig';
import { isWeiDuan } from '../../common/utils/platform';
import { WinBase } from '../../common/windows/WinBase';
import { PlayerRecord } from '../../data/PlayerRecord';
import { Func } from '../../GameUtils/Func';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../GameUtils/NotifyKey';
import { HttpManager } from '../../network/http/HttpManager';
import { type PayWay, payAddress } from './payAddress';

/** Lets the player choose how to pay. It stays, in case the first way fails, until something has been paid. */
export class Win4ChoosePay extends WinBase {
  private payInfo = 0;

  /** The number of what is bought. */
  setPayInfo(goods: number): void {
    this.payInfo = goods;
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, this.close);
  }

  onPayBtnClicked(_event: TouchEvent, way: PayWay): void {
    const { address, isOrder } = payAddress(way, {
      user: PlayerRecord.UserID(),
      channel: AppConfig.release.APP_CHANEL,
      goods: this.payInfo,
      isMobile: host.isMobile,
      isShell: isWeiDuan(),
    });
    if (isOrder) void HttpManager.getMessage(address, (text) => openPage(way, text));
    else Func.openUrl(address);
  }
}

/** Opens what an order's answer names. One that names no page is none: the player may try again. */
function openPage(way: PayWay, text: string): void {
  let data: unknown;
  try {
    ({ data } = JSON.parse(text));
  } catch {
    return;
  }
  const page = way === 'chat' ? (data as { mweb_url?: unknown } | undefined)?.mweb_url : data;
  if (typeof page === 'string' && page) Func.openUrl(page);
}
