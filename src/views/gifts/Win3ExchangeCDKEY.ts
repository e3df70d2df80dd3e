/*
 * Displays one redeemed record, which setExchangeInfo must supply before onLoad draws it, and
 * copies the text exactly as it is displayed.
 */
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { SDKManager } from '#platform/SDKManager';
import type { Redeemed } from './ExchangeRecord';

/** Shows the number of something that was delivered and, for a card, its password. */
export class Win3ExchangeCDKEY extends WinBase {
  readonly icon!: Sprite;
  readonly text!: Label;

  private record: Redeemed = {};

  setExchangeInfo(record: Redeemed): void {
    this.record = record;
  }

  override onLoad(): void {
    const { Titile = '', Icon = '', CardID = '', CardPsd } = this.record;
    this.setTitle(Titile);
    setSpriteFrame(this.icon, resPaths.imgItemByname(Icon));
    const line = (title: string, value: string) => `${i18nMgr._getLabel(title)}${value}`;
    // Without a password the text is the bare CardID, so a copy holds nothing else. With one, the
    // copy has two lines, including their titles.
    this.text.string = CardPsd ? `${line('卡号：', CardID)}\n${line('卡密：', CardPsd)}` : CardID;
  }

  onCopyBtnClicked(): void {
    void SDKManager.Copy(this.text.string);
  }
}
