import { Ring } from '#common/forms/Ring';
import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { ContestState } from '#data/phoneBill';
import { fadeIn, moveTo, parallel } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToHHMMSS, fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { currentMatch, matchTitle } from '../contests/matches';
import type { ItemInfoHallRoom } from './ItemInfoHallRoom';
import { askForPools } from './pools';

const hour = 3600;
/** Seconds in which the ring moves into the screen. */
const arriving = 0.2;
/** The ring's x when it begins to move in, and afterwards. */
const [outside, inside] = [300, -330];

/** The gates of the four usual rooms on a ring. A swipe turns it, and a tap on a gate at the side brings that one to the front. */
export class ModuleRingMenu extends Ring {
  /** The node that holds all gates. */
  readonly menu!: Node;
  readonly rooms: ItemInfoHallRoom[] = [];
  /** Shows when the next phone-bill contest begins. */
  readonly contest!: Label;

  override onLoad(): void {
    this.rooms.forEach((room, i) => {
      room.setData('by', i + 1);
    });
    askForPools(this, this.rooms);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_TEMPLE_COMPLETE, () => Mgr.enterRoom('temple', 1));
    this.put(this.highestOpen());
    this.tellContest();
    this.schedule(this.tellContest, 1);
  }

  override onEnable(): void {
    this.menu.x = outside;
    this.menu.opacity = 0;
    this.menu.runAction(parallel(moveTo(arriving, inside, this.menu.y), fadeIn(arriving)));
  }

  /** The index of the highest room that the player may enter. */
  private highestOpen(): number {
    const isOpen = ({ gameCfg }: ItemInfoHallRoom) =>
      gameCfg !== null && PlayerRecord.Cannon() >= gameCfg.MinCannon && PlayerRecord.Score() >= gameCfg.MinScoreLimit;
    return Math.max(0, this.rooms.findLastIndex(isOpen));
  }

  private readonly tellContest = (): void => {
    if (this.rooms[0]?.gameName !== 'by') return;
    const [state, moment] = currentMatch();
    const isRunning = state === ContestState.running;
    const left = moment - GlobalTimer.getServerTimeM();
    const time = left < hour ? fmtSecToMMSS(left) : fmtSecToHHMMSS(left);
    const title = i18nMgr._getLabel(matchTitle(isRunning));
    this.contest.string = isRunning ? title : `${title} ${time}`;
  };
}
