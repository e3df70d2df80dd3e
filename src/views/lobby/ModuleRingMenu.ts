import { fadeIn, moveTo, parallel } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { TouchReceiver } from '#engine/touch/TouchReceiver';
import { Mgr } from '../../common/Mgr';
import { UtilFunc } from '../../common/UtilFunc';
import { ContestState } from '../../common/utilFunc/phoneBill';
import { PlayerRecord } from '../../data/PlayerRecord';
import { UserConfigData } from '../../data/UserConfigData';
import { Func } from '../../GameUtils/Func';
import { GlobalTimer } from '../../GameUtils/GlobalTimer';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../GameUtils/NotifyKey';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { ItemInfoHallRoom } from './ItemInfoHallRoom';
import { askForPools } from './pools';
import { placeOnRing } from './ring';

/** Seconds in which the ring turns by a gate, and in which it comes in. */
const [turning, arriving] = [0.3, 0.2];
/** Where it comes from, and stays. */
const [outside, inside] = [300, -330];
/** A finger that has gone so far turns the ring. */
const swipe = 50;

/** The gates of the four usual rooms on a ring: a finger turns it, and a tap on a gate at the side brings that to the front. */
export class ModuleRingMenu extends TouchReceiver {
  /** All gates lie in it. */
  readonly menu!: Node;
  readonly places: Node[] = [];
  readonly rooms: ItemInfoHallRoom[] = [];
  /** Over each gate, and there unless that is in front. */
  readonly shields: Node[] = [];
  /** When the next phone-bill contest begins. */
  readonly contest!: Label;

  /** The gate in front, from 0; other numbers while the ring turns. It counts on round after round. */
  private front = 0;
  private aim = 0;
  #finger: number | null = null;

  /** The gates under the finger hear it too, until it turns the ring. */
  override get overhears(): boolean {
    return true;
  }

  override onLoad(): void {
    const kind = UserConfigData.transferGameName('by');
    this.rooms.forEach((room, i) => {
      room.setData(kind, i + 1);
    });
    askForPools(this, this.rooms);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_TEMPLE_COMPLETE, () => Mgr.enterRoom('temple', 1));
    this.front = this.aim = this.highestOpen();
    this.lay();
    if (!Mgr.hasWindow('ViewMatch')) return;
    this.tellContest();
    this.schedule(this.tellContest, 1);
  }

  override onEnable(): void {
    this.menu.x = outside;
    this.menu.opacity = 0;
    this.menu.runAction(parallel(moveTo(arriving, inside, this.menu.y), fadeIn(arriving)));
  }

  override update(dt: number): void {
    const left = this.aim - this.front;
    if (left === 0) return;
    this.front += Math.sign(left) * Math.min(Math.abs(left), dt / turning);
    this.lay();
  }

  override touchStart({ id }: TouchEvent): void {
    this.#finger = id;
  }

  override touchMove(event: TouchEvent): void {
    const way = event.x - event.startX;
    if (event.id !== this.#finger || Math.abs(way) <= swipe) return;
    this.#finger = null;
    event.claim();
    this.aim -= Math.sign(way);
  }

  override touchEnd(): void {
    this.#finger = null;
  }

  /** A tap on a gate that isn't in front. */
  onSideTapped(_event: unknown, place: string): void {
    const { length } = this.places;
    const way = (Number(place) - this.aim) % length;
    this.aim += way > length / 2 ? way - length : way < -length / 2 ? way + length : way;
  }

  private lay(): void {
    const { places, front } = this;
    places.forEach((gate, i) => {
      const { x, y, scale, opacity, depth } = placeOnRing(i - front, places.length);
      gate.setPosition(x, y);
      gate.scale = scale;
      gate.opacity = opacity;
      gate.active = opacity > 0;
      gate.zIndex = depth;
      const cover = this.shields[i];
      if (cover) cover.active = (i - front) % places.length !== 0;
    });
  }

  /** The highest room that the player may enter. */
  private highestOpen(): number {
    const isOpen = ({ gameCfg }: ItemInfoHallRoom) =>
      gameCfg !== null && PlayerRecord.Cannon() >= gameCfg.MinCannon && PlayerRecord.Score() >= gameCfg.MinScoreLimit;
    return Math.max(0, this.rooms.findLastIndex(isOpen));
  }

  private readonly tellContest = (): void => {
    if (this.rooms[0]?.gameName !== 'by') return;
    let [state, moment] = UtilFunc.getNowStateAndTime();
    if (state === ContestState.outdated) {
      UtilFunc.initHFTimeStamps();
      [state, moment] = UtilFunc.getNowStateAndTime();
    }
    const isForPoints = UserConfigData.huaFeiDisable();
    if (state === ContestState.running) this.contest.string = i18nMgr._getLabel(isForPoints ? 'game_1390' : 'game_1392');
    else {
      const time = Func.fmtSecToMMSS(moment - GlobalTimer.getServerTimeM());
      this.contest.string = `${i18nMgr._getLabel(isForPoints ? 'game_1389' : 'game_1391')} ${time}`;
    }
  };
}
