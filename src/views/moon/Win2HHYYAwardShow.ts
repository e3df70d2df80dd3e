import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ceremony } from '#rules/moon';

/** So many of the missed awards are shown, the first in their order. */
const most = 8;

/** What the track of the special ceremony that wasn't bought would have brought. */
export class Win2HHYYAwardShow extends WinBase {
  readonly words!: Label;
  readonly buyText!: Label;
  readonly missed!: ItemStrip;

  private state: ResponseOf<'ZhongQiuTeDianAwardResp'> | null = null;

  setWinInfo(state: ResponseOf<'ZhongQiuTeDianAwardResp'>): void {
    this.state = state;
    const { GotGls, GotCommonLevel = 0, GotSuperLevel = 0 } = state;
    const missing = GotGls ? 'supreme' : 'deluxe';
    say(this.words, 'game_1209', i18nMgr._getLabel(GotGls ? 'art_174' : 'art_175'));
    say(this.buyText, GotGls ? 'game_1212' : 'game_1211');
    const sums = new Map<number, number>();
    for (const step of ceremony.slice(0, Math.max(GotCommonLevel, GotSuperLevel))) {
      for (const [id, count] of step[missing]) sums.set(id, (sums.get(id) ?? 0) + count);
    }
    this.missed.fill([...sums].sort(([a], [b]) => a - b).slice(0, most));
  }

  onBuy(): void {
    const { state } = this;
    if (state) Mgr.showWin2('Win2HHYYBuy', (_window, offer) => offer.setWinInfo(state));
  }
}
