import type { RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { Mgr } from '#common/Mgr';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { imgItem } from '#common/res/items';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { dataFormat2 } from '#GameUtils/dates';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ActivityPage } from '../ActivityPage';

/** For each hunt: the ids of the rankings of the day, of the whole event and of yesterday, the token count that is shown, and the rules. */
const hunts = {
  tiger: { ranks: [203, 205], yesterday: 204, count: 'Count2', rules: 'hunt_tiger_rules' },
  heroes: { ranks: [206, 208], yesterday: 207, count: 'Count1', rules: 'hunt_heroes_rules' },
} as const;
export type Hunt = keyof typeof hunts;

/** Ids of the wings and of the cannon that the hunt can bring. */
const prizes = [10326, 10240];
/** Seconds before the end of the event at which its rankings are closed. */
const lastDay = 86_400;
const boxes = 3059;

/** Ranks hunters by the day and by the whole event, and shows how many tokens their prey has dropped. */
export class Activity3057 extends ActivityPage {
  hunt: Hunt = 'tiger';
  /** "Daily" and "whole event". */
  readonly togles!: readonly Toggle[];
  readonly closes!: Label;
  readonly numLab!: Label;
  /** How many boxes the tiger's tokens can open. */
  readonly numLab2: Label | null = null;
  /** Shows the prizes of the tiger's hunt. */
  readonly looks: Node | null = null;
  readonly list!: RankList;

  private shown = 0;

  override onLoad(): void {
    const { ranks, count } = hunts[this.hunt];
    for (const item of prizes) this.looks?.addChild(imgItem(item));
    say(this.closes, 'hunt_closes', dataFormat2(this.ends - lastDay, 'Y.m.d H:i:s'));
    this.asks('ActivityTokenCountResp', (counts) => {
      this.numLab.string = `${counts[count] ?? 0}`;
      if (this.numLab2) this.numLab2.string = `x${counts.Count3 ?? 0}`;
    });
    // Tokens are exchanged, and some are won, in a window above this page.
    for (const name of ['TigerKingConvertReq', 'TigerKingPartResp'] as const) this.hears(name, () => this.refresh());
    this.asks(
      'RankListInfoReq',
      (ranking) => {
        if (ranking.ID === ranks[this.shown]) this.list.fill(...rankedIn(ranking));
      },
      () => {
        this.endDays();
        return { ID: ranks[this.shown] };
      },
    );
  }

  /** When the rankings are closed, only the one of the whole event is left. */
  private endDays(): void {
    const isClosed = this.ends - GlobalTimer.getServerTimeM() < lastDay;
    const [daily, whole] = this.togles;
    if (!isClosed || !daily || !whole) return;
    this.shown = 1;
    daily.node.active = false;
    whole.isChecked = true;
  }

  onTogChecked(_event: unknown, shown: string): void {
    this.shown = Number(shown);
    this.refresh();
  }

  onYestodayBtnClicked(): void {
    Mgr.showWin2('Win2YesterdayRank', (_window, script) => script?.setRankType(hunts[this.hunt].yesterday));
  }

  onTipBtnClicked(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(hunts[this.hunt].rules), '', 'festival');
  }

  onJoinBtnClicked(): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, boxes);
  }

  onExchangeBtnClicked(): void {
    Mgr.showWin2('Win2AC3057Charge');
  }
}
