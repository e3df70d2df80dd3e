import { priceInWords } from '#common/charges/takesVouchers';
import type { BuyButton } from '#common/forms/BuyButton';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { PACKS, passes, TOP } from '#rules/season';

/** Asks whether the player wants to buy ten levels at once. At the last level, the pack's points can be spent in the store. */
export class Win4SJBuyGift extends WinBase {
  readonly priceLab!: Label;
  readonly payBtn!: BuyButton;

  override onLoad(): void {
    const isAtTop = (SaiJiInfoDate.saiJiInfo?.CurLevel ?? 0) >= TOP;
    say(this.priceLab, isAtTop ? 'season_pack_at_top' : 'game_1307', priceInWords(passes.levels));
    this.asks('ZhanLingExpGiftBagInfo', ({ BuyCount = 0 }) => this.payBtn.setLeft(PACKS - BuyCount));
  }

  /** This window closes, because another one shows what was bought. */
  onBuyBtnClicked(): void {
    SaiJiInfoDate.payJiFeiPoint = passes.levels;
  }
}
