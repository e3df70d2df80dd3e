import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { middle } from '../effects/placeOfCatch';
import type { Room } from '../room/parts';
import { besideCannon, overCannon, overItems } from '../room/seatPlaces';
import { earshot } from '../seats/earshot';
import type { Win } from '../wins/Shows';

/** Of what happens at another seat. */
const othersSize = 0.55;
/** Where the weapons take some of the place. */
const templeSize = 0.84;

/**
 * What a prize fish shows after its death. It begins where the fish was, and its node goes when it has told what was won; whoever
 * plays it pays then. Others see most of them smaller, over that seat.
 */
export abstract class PrizeShow extends Component {
  protected win!: Win;
  protected room!: Pick<Room, 'cannon' | 'fish' | 'scenery'>;
  /** Everybody sees it as its catcher does. */
  protected readonly isForAll: boolean = false;
  /** It takes the whole screen. */
  protected readonly fillsScreen: boolean = false;
  /** Over a lower seat's cannon, under an upper one's. */
  protected readonly seatDistance: number = 215;

  /** The kind of report by which its catcher tells the table that it is over: the others see no more of it then. */
  protected readonly endReport: number | null = null;

  /** Before any hook. */
  init(win: Win, room: Pick<Room, 'cannon' | 'fish' | 'scenery'>): void {
    this.win = win;
    this.room = room;
  }

  override start(): void {
    const { endReport, isOwn, win } = this;
    if (isOwn) return;
    const end = ({ ChairID = 0 }: { ChairID?: number }) => ChairID === win.chair && this.node.destroy();
    if (endReport !== null) observe(this, 'RedundantResp', (report) => report.Type === endReport && end(report));
    // What stands over a seat goes with its player.
    if (!this.isForAll) observe(this, 'PlayerStandUp', end);
  }

  /** All has been told. */
  protected end(): void {
    if (this.isOwn && this.endReport !== null) SocketMananger.send('RedundantResp', { Type: this.endReport });
    this.node.destroy();
  }

  protected get isOwn(): boolean {
    return GameSceneData.isOwnChair(this.win.chair);
  }

  /** It isn't small, over another's seat. */
  get isLarge(): boolean {
    return this.isForAll || this.isOwn;
  }

  protected get size(): number {
    if (!this.isLarge) return othersSize;
    return this.higher > 0 ? templeSize : 1;
  }

  /** In the space of its node's parent. The coins fly from there afterwards. */
  protected seat(): Point {
    return this.endsAt(overCannon(this.win.chair, this.seatDistance, this.seatDistance));
  }

  /** The same so far from the own cannon that nothing lies over it. */
  protected besideSeat(aside: number, up: number): Point {
    return this.endsAt(besideCannon(this.win.chair, aside, up + overItems()));
  }

  /** Where it plays. */
  protected place(): Point {
    return this.isLarge ? this.middle() : this.seat();
  }

  /** The sea's middle, so. */
  protected middle(): Point {
    const { x, y } = middle();
    return this.endsAt({ x, y: y + this.higher });
  }

  private get higher(): number {
    return this.fillsScreen ? 0 : overItems();
  }

  protected sound(path: string): void {
    AudioManager.sound(path, false, this.isLarge ? 1 : earshot(this.win.chair));
  }

  protected shake(times: number): void {
    if (this.isLarge) this.room.scenery.shakeScreen(times);
  }

  /** A place on the screen, in the space of its node's parent. What comes next begins there. */
  protected endsAt(at: Point): Point {
    this.win.at = at;
    return this.node.parent?.convertToNodeSpace(at) ?? at;
  }
}
