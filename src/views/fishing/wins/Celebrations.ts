import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import { GreatFish } from '#rules/GreatFish';
import { middle } from '../effects/placeOfCatch';
import { aboveItems, fitShow } from '../room/freePlaces';
import type { Turns } from '../room/Turns';
import { BigWin } from './BigWin';
import type { Win } from './Shows';

/** The treasure bowl's size, and its distance below the screen's middle. It fits between the panels at the upper edge and the items. */
const bowl = { size: 0.95, lower: 45 };
/** How far other great wins reach to each side, and below their middle. */
const reach = { half: 300, below: 159 };

/** Counts great wins up in the middle of the screen, one at a time. If another one comes meanwhile, only its plate is shown. */
export class Celebrations {
  constructor(private readonly turns: Turns) {}

  hasRoom(win: Win): boolean {
    return this.turns.isFree('greatWin') && this.turns.isFree(win.chair, win);
  }

  /** `next` is called when the win has been shown and paid. */
  count(win: Win, next: () => void): void {
    this.begin(win, next, (over) => {
      const usual = GameSceneData.isTimeTemple() ? 'room/templeWin' : 'room/bigWin';
      const isBowl = win.kind === GreatFish.TreasureBowl;
      const { x, y } = middle();
      const sea = fitShow({ x, y: y - bowl.lower });
      const place = isBowl ? sea : aboveItems({ x, y }, reach);
      this.turns.showInMiddle(win.chair, isBowl ? 'room/bowlWin' : usual, place, (node) => {
        if (isBowl) node?.setScale(bowl.size * sea.size);
        node?.getComponent(BigWin)?.init(win.score, win.runeScore, win.claim.pay);
        whenGone(node, over);
      });
    });
  }

  /** Shows the win in a window of its own. If the player has opened another window meanwhile, only the plate is shown. */
  openPhoenix(win: Win, next: () => void): void {
    const { chair, score, runeScore, claim } = win;
    this.begin(win, next, async (over) => {
      const taken = this.turns.takeMiddle(chair);
      const popUp = { isWelcome: isIdle };
      await Mgr.showWin1('Win1PhoenixEffect', (_window, script) => script?.init(score, runeScore, claim.pay), { popUp });
      taken.node.destroy();
      over();
    });
  }

  private begin(win: Win, next: () => void, show: (over: () => void) => void): void {
    if (!this.hasRoom(win)) {
      next();
      return;
    }
    const { turns } = this;
    turns.begin(win.chair, win);
    turns.begin('greatWin', win);
    show(() => {
      turns.end('greatWin', win);
      win.claim.pay();
      next();
    });
  }
}
