import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
import { popUp } from '#common/navigation/windows';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { GreatFish } from '#rules/GreatFish';
import { middle } from '../effects/placeOfCatch';
import { SharedMiddle } from '../effects/SharedMiddle';
import { isWideScreen, overWeapons } from '../room/seatPlaces';
import { BigWin } from './BigWin';
import type { Win } from './Shows';
import type { Turns } from './Turns';

/**
 * The treasure bowl's size and height on the screen. It must fit between the buttons at the upper edge and the items, which have two lines
 * on narrow screens.
 */
const bowl = { wide: { size: 0.95, up: -45 }, narrow: { size: 0.75, up: 18 } };

/** Counts great wins up in the middle of the screen, one at a time. If another one comes meanwhile, only its plate is shown. */
export class Celebrations {
  private isRunning = false;

  constructor(
    private readonly layer: Node,
    private readonly turns: Turns,
  ) {}

  hasRoom(win: Win): boolean {
    return !this.isRunning && this.turns.of(win.chair)?.isFree(win) !== false;
  }

  /** `next` is called when the win has been shown and paid. */
  count(win: Win, next: () => void): void {
    this.begin(win, next, (over) => {
      const usual = GameSceneData.isTimeTemple() ? 'room/templeWin' : 'room/bigWin';
      const isBowl = win.kind === GreatFish.TreasureBowl;
      const { x, y } = middle();
      const { size, up } = isBowl ? bowl[isWideScreen() ? 'wide' : 'narrow'] : { size: 1, up: overWeapons() };
      SharedMiddle.show(this.layer, win.chair, isBowl ? 'room/bowlWin' : usual, { x, y: y + up }, (node) => {
        node?.setScale(size);
        node?.getComponent(BigWin)?.init(win.score, win.runeScore, win.claim.pay);
        whenGone(node, over);
      });
    });
  }

  /** Shows the win in a window of its own. If the player has opened another window meanwhile, only the plate is shown. */
  openPhoenix(win: Win, next: () => void): void {
    const { chair, score, runeScore, claim } = win;
    this.begin(win, next, (over) => {
      const taken = SharedMiddle.take(this.layer, chair);
      const open = async () => {
        await Mgr.showWin1('Win1PhoenixEffect', (_window, script) => script?.init(score, runeScore, claim.pay));
        taken.node.destroy();
        over();
      };
      popUp(
        () => void open(),
        () => {},
        isIdle,
      );
    });
  }

  private begin(win: Win, next: () => void, show: (over: () => void) => void): void {
    if (!this.hasRoom(win)) {
      next();
      return;
    }
    this.isRunning = true;
    this.turns.of(win.chair)?.begin(win);
    show(() => {
      this.isRunning = false;
      win.claim.pay();
      next();
    });
  }
}
