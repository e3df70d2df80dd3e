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

/** The values of `Status`: a contest is just beginning, or was already running when the player came. */
const [begins, runs] = [1, 2];
/** Distance between the button and the middle of its bubble. The bubble is at the side, because there are other buttons above and below. */
const aside = 186;

/**
 * Announces contests at a table, and shows their results. The player gets the prizes at once. A result replaces the window that is open,
 * and waits only for a game, a show, or a window with a question or a prize.
 */
export class Contests {
  private readonly results: (() => Promise<void>)[] = [];
  private isTelling = false;

  constructor(private readonly room: Room) {
    const { control } = room;
    Object.assign(fishingKing, { until: 0, isShown: false });
    observe(control, 'PhoneBillRankResp', (result) => {
      // Without a type, the match goes on and only its ranking has changed.
      if (!result.Type || !result.UserValue) return;
      Mgr.credit([...(result.UserRankAward?.Info ?? []), ...(result.UserTableAward?.Info ?? [])]);
      this.results.push(() => Mgr.showWin1('Win1HuafeisaiResult', (_window, script) => script?.init(result)));
      this.tellResult();
    });
    observe(control, 'FishKingCompeteBeginResp', ({ Status, LeftTime = 0, TaskID: task = 0 }) => {
      // If the connection was lost, the end of the last contest may have been missed.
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
      // A draw of the lucky bag ends at the same time, so the window may have to wait for that.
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

  /** Whether no window is open, or only one that the player could close. */
  private get isFree(): boolean {
    const { cannon } = this.room;
    const window = Mgr.getWin1();
    if (Mgr.getWin2() || Mgr.getWin3() || Mgr.getWin4()) return false;
    return window ? !cannon.isHeld && canLeave(window) : !cannon.isPaused;
  }

  /**
   * Announces a contest at once with its emblem. If a window has to stay open, the emblem appears below it. If another window replaces the
   * emblem, the contest's button still appears.
   */
  private announce(): void {
    const { control, ui } = this.room;
    const show = (window: Node) => tell(window, 'Win1FishingKingCAni', 'showAni', ui.nextEventPlace, () => this.reveal());
    const isOver =
      this.isFree && !this.isTelling
        ? Mgr.showWin1('Win1FishingKingCAni', show)
        : Mgr.showWinSpecial('Win1/Win1FishingKingCAni', show, G.DEPTH.WIN1 - 1);
    void isOver.then(() => control.isValid && this.reveal());
  }

  /** Shows the contest's button at the right edge, with a bubble that explains it. */
  private reveal(): void {
    if (fishingKing.isShown) return;
    const { x, y } = this.room.ui.nextEventPlace;
    fishingKing.isShown = true;
    showPrefab(this.room.high.plates, 'contests/bubble', { x: x - aside, y });
  }
}

/** Whether the player can close a window. While it plays a story, it has no close button. */
const canLeave = (window: Node): boolean =>
  window.getComponentsInChildren(Button).some(({ node }) => node.name === 'closeBtn' && node.awake);
