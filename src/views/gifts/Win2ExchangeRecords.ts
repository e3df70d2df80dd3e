import type { Marquee } from '#common/forms/Marquee';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Redeemed } from './ExchangeRecord';

/** Lists what the player has redeemed. Above the list, a moving text shows what others have. */
export class Win2ExchangeRecords extends WinBase {
  readonly news!: Marquee;
  readonly list!: Rows<Redeemed>;

  private infos: readonly string[] = [];

  /** Sets the texts about other players. */
  setInfos(infos: readonly string[]): void {
    this.infos = infos;
  }

  override onLoad(): void {
    for (const text of this.infos) this.news.say(text);
    this.asks('GiftExchangeRecord', ({ Info }) => this.list.fill(Info));
  }

  onLookBtnClicked(record: Redeemed): void {
    Mgr.showWin3('Win3ExchangeCDKEY', (_window, card) => card.setExchangeInfo(record));
  }
}
