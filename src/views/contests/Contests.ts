import { awardsIn } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { tell } from '#common/navigation/tell';
import { fishingKing } from '#data/room/contests';
import { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { observe } from '#network/message/observe';
import { showPrefab } from '../fishing/effects/showPrefab';
import type { Room } from '../fishing/room/parts';

const [begins, runs] = [1, 2];
/** How far beside its button the middle of the bubble stands: others are above and below. */
const aside = 186;

/**
 * Hears at a table what contests begin and how they end. The player has the prizes at once, and a result takes the place of the
 * window that is open; it waits only for a game, a show, and a window with a question or a prize.
 */
export class Contests {
  private readonly results: (() => Promise<void>)[] = [];
  private isTelling = false;

  constructor(private readonly room: Room) {
    const { control } = room;
    Object.assign(fishingKing, { until: 0, isShown: false });
    observe(control, 'PhoneBillRankResp', (result) => {
      if (!result.Type || !result.UserValue) return;
      Mgr.credit([...(result.UserRankAward?.Info ?? []), ...(result.UserTableAward?.Info ?? [])]);
      this.results.push(() => Mgr.showWin1('Win1HuafeisaiResult', (_window, script) => script?.init(result)));
      this.tellResult();
    });
    observe(control, 'FishKingCompeteBeginResp', ({ Status, LeftTime = 0, TaskID: task = 0 }) => {
      // The end of the last one may have been told while the line was lost.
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
      // It is told a moment later: a draw of the lucky bag ends at the same time.
      this.results.push(() => Mgr.showWin1('Win1fishingKingCResult', (_window, script) => script?.init(result, task)));
    });
    room.follow({ tidies: () => this.tellResult() });
  }

  private tellResult(): void {
    if (this.isTelling || !this.isFree) return;
    const next = this.results.shift();
    if (!next) return;
    this.isTelling = true;
    void next().finally(() => (this.isTelling = false));
  }

  /** Nothing is open, or only what the player could leave as well. */
  private get isFree(): boolean {
    const { cannon } = this.room;
    const window = Mgr.getWin1();
    if (Mgr.getWin2() || Mgr.getWin3() || Mgr.getWin4()) return false;
    return window ? !cannon.isHeld && canLeave(window) : !cannon.isPaused;
  }

  /** At once. What has to stay open lies over it; whoever opens another window meanwhile still gets the button. */
  private announce(): void {
    const { control, ui } = this.room;
    const show = (window: Node) => tell(window, 'Win1FishingKingCAni', 'showAni', ui.nextEventPlace, () => this.reveal());
    const isOver =
      this.isFree && !this.isTelling
        ? Mgr.showWin1('Win1FishingKingCAni', show)
        : Mgr.showWinSpecial('Win1/Win1FishingKingCAni', show, G.DEPTH.WIN1 - 1);
    void isOver.then(() => control.isValid && this.reveal());
  }

  /** Its button stands at the right edge, and a bubble says why. */
  private reveal(): void {
    if (fishingKing.isShown) return;
    const { x, y } = this.room.ui.nextEventPlace;
    fishingKing.isShown = true;
    showPrefab(this.room.high.plates, 'contests/bubble', { x: x - aside, y });
  }
}

/** While it plays a story it has no cross. */
const canLeave = (window: Node): boolean =>
  window.getComponentsInChildren(Button).some(({ node }) => node.name === 'closeBtn' && node.awake);
