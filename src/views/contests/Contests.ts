import { awardsIn } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { tell } from '#common/navigation/tell';
import { fishingKing } from '#data/room/contests';
import type { Node } from '#engine/Node';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { observe } from '#network/message/observe';
import { showPrefab } from '../fishing/effects/showPrefab';
import type { Room } from '../fishing/room/parts';

const [begins, runs] = [1, 2];
/** How far beside its button the middle of the bubble stands: others are above and below. */
const aside = 186;

/** Hears at a table what contests begin and how they end. The player has the prizes at once; the results wait until no window is open and no game of a caught fish. */
export class Contests {
  private readonly results: (() => void)[] = [];

  constructor(private readonly room: Room) {
    const { control } = room;
    Object.assign(fishingKing, { until: 0, isShown: false });
    observe(control, 'PhoneBillRankResp', (result) => {
      if (!result.Type || !result.UserValue) return;
      Mgr.credit([...(result.UserRankAward?.Info ?? []), ...(result.UserTableAward?.Info ?? [])]);
      this.results.push(() => Mgr.showWin1('Win1HuafeisaiResult', (_window, script) => script?.init(result)));
    });
    observe(control, 'FishKingCompeteBeginResp', ({ Status, LeftTime = 0, TaskID: task = 0 }) => {
      // Who hadn't taken part in the last one wasn't told of its end.
      if (GlobalTimer.getServerTimeM() > fishingKing.until) fishingKing.isShown = false;
      Object.assign(fishingKing, { until: GlobalTimer.getServerTimeM() + LeftTime, task, ranks: [], own: null });
      if (Status === begins) this.announce();
      else if (Status === runs) this.reveal();
    });
    observe(control, 'FishKingCompeteRankResp', ({ RankList: ranks, UserInfo: own = null }) => Object.assign(fishingKing, { ranks, own }));
    observe(control, 'FishKingCompeteResultResp', (result) => {
      const { task } = fishingKing;
      fishingKing.isShown = false;
      Mgr.credit(awardsIn(result));
      this.results.push(() => Mgr.showWin1('Win1fishingKingCResult', (_window, script) => script?.init(result, task)));
    });
    room.follow({ tidies: () => this.tellResult() });
  }

  private tellResult(): void {
    if (!this.room.cannon.isPaused && !Mgr.getWin1() && !Mgr.getWin2()) this.results.shift()?.();
  }

  /** Under the windows that are open, and when the player has seen what was won. */
  private announce(): void {
    const { low, ui } = this.room;
    const show = (window: Node) => tell(window, 'Win1FishingKingCAni', 'showAni', ui.nextEventPlace, () => this.reveal());
    low.inTurn(() => Mgr.showWinSpecial('Win1/Win1FishingKingCAni', show, G.DEPTH.WIN1 - 1));
  }

  /** Its button stands at the right edge, and a bubble says why. */
  private reveal(): void {
    if (fishingKing.isShown) return;
    const { x, y } = this.room.ui.nextEventPlace;
    fishingKing.isShown = true;
    showPrefab(this.room.high.plates, 'contests/bubble', { x: x - aside, y });
  }
}
