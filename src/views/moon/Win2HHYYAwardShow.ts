import type { ItemStrip } from '#common/forms/ItemStrip';
import { wear } from '#common/items/wear';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { gamestate } from '#GameUtils/gamestate';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ceremony } from '#rules/moon';

type Info = Partial<ResponseOf<'ZhongQiuTeDianInfoResp'>>;

/** Number of awards that fit into one line. */
const most = 7;

/** Shows what the special ceremony has paid and, below it, what the other track would have paid. */
export class Win2HHYYAwardShow extends WinBase {
  readonly claimed!: ItemStrip;
  /** Shown to players who haven't bought both tracks. */
  readonly offer!: Node;
  readonly words!: Label;
  readonly buyText!: Label;
  readonly missed!: ItemStrip;

  private info: Info = {};

  setWinInfo(claimed: readonly AwardItem[], info: Info): void {
    this.info = info;
    const { GotGls, GotSuper, CurLevel = 0 } = info;
    const hasBoth = Boolean(GotGls && GotSuper);
    const first = hasBoth && claimed.length > most ? Math.ceil(claimed.length / 2) + 1 : claimed.length;
    this.claimed.fill(claimed.slice(0, first));
    this.missed.fill(hasBoth ? claimed.slice(first) : sumOf(GotGls ? 'supreme' : 'deluxe', CurLevel));
    this.offer.active = !hasBoth;
    say(this.words, 'game_1209', i18nMgr._getLabel(GotGls ? 'art_174' : 'art_175'));
    say(this.buyText, GotGls ? 'game_1212' : 'game_1211');
    // At a table the other players see new cannons and wings, so they are put on at once.
    if (gamestate.chkCanSendInFishing()) for (const { ID = 0 } of claimed) wear(ID);
  }

  onBuy(): void {
    Mgr.showWin2('Win2HHYYBuy', (_window, offer) => offer.setWinInfo(this.info));
  }
}

/** Everything that a track pays up to a level, without cannons and wings. */
function sumOf(track: 'deluxe' | 'supreme', level: number): [number, number][] {
  const sums = new Map<number, number>();
  for (const step of ceremony.slice(0, level)) for (const [id, count] of step[track]) sums.set(id, (sums.get(id) ?? 0) + count);
  return [...sums].filter(([id]) => !CannonData.isCannonorWing(id)).sort(([a], [b]) => a - b);
}
