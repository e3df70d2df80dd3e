import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { middle } from '../effects/placeOfCatch';
import { fitShow } from '../room/freePlaces';
import type { Room } from '../room/parts';
import { besideCannon, overCannon } from '../room/seatPlaces';
import { earshot } from '../seats/earshot';
import type { Win } from '../wins/Shows';

/** The size of shows at other players' seats. */
const othersSize = 0.55;

/**
 * What is shown when a prize fish has died. The show starts where the fish was, and destroys its node when it has shown the whole win. The
 * code that started it pays the win then. Most shows of other players are small and above their seats.
 */
export abstract class PrizeShow extends Component {
  protected win!: Win;
  protected room!: Pick<Room, 'cannon' | 'fish' | 'scenery'>;
  /** Whether all players see the show as large as the catcher does. */
  protected readonly isForAll: boolean = false;
  /** Whether the show needs the whole screen. */
  protected readonly fillsScreen: boolean = false;
  /** The distance from the cannon: above lower seats, below upper ones. */
  protected readonly seatDistance: number = 215;

  /**
   * The type of the message with which the catcher tells the table that the show is over. The others then stop watching it. Null if there
   * is no such message.
   */
  protected readonly endReport: number | null = null;

  /** Must be called before the node is added to the scene, because the hooks need the win. */
  init(win: Win, room: Pick<Room, 'cannon' | 'fish' | 'scenery'>): void {
    this.win = win;
    this.room = room;
  }

  override start(): void {
    const { endReport, isOwn, win } = this;
    if (isOwn) return;
    const end = ({ ChairID = 0 }: { ChairID?: number }) => ChairID === win.chair && this.node.destroy();
    if (endReport !== null) observe(this, 'RedundantResp', (report) => report.Type === endReport && end(report));
    // A show above a seat ends when the player leaves.
    if (!this.isForAll) observe(this, 'PlayerStandUp', end);
  }

  /** Ends the show and tells the other players about it. */
  protected end(): void {
    if (this.isOwn && this.endReport !== null) SocketMananger.send('RedundantResp', { Type: this.endReport });
    this.node.destroy();
  }

  protected get isOwn(): boolean {
    return GameSceneData.isOwnChair(this.win.chair);
  }

  /** Whether the show is large, and not small above another player's seat. */
  get isLarge(): boolean {
    return this.isForAll || this.isOwn;
  }

  protected get size(): number {
    if (!this.isLarge) return othersSize;
    return this.fillsScreen ? 1 : fitShow().size;
  }

  /** The place at the catcher's seat, in the coordinates of the node's parent. The coins will fly from there. */
  protected seat(): Point {
    return this.endsAt(overCannon(this.win.chair, this.seatDistance, this.seatDistance));
  }

  /** A place beside the player's own cannon where nothing covers the show. */
  protected besideSeat(aside: number, up: number): Point {
    return this.endsAt(fitShow(besideCannon(this.win.chair, aside, up)));
  }

  /** The place where the show plays. */
  protected place(): Point {
    return this.isLarge ? this.middle() : this.seat();
  }

  /** The middle of the sea, above the items. The coins will fly from there. */
  protected middle(): Point {
    return this.endsAt(this.fillsScreen ? middle() : fitShow());
  }

  protected sound(path: string): void {
    AudioManager.sound(path, false, this.isLarge ? 1 : earshot(this.win.chair));
  }

  protected shake(times: number): void {
    if (this.isLarge) this.room.scenery.shakeScreen(times);
  }

  /** Converts a point of the screen into the coordinates of the node's parent. The coins will fly from that point. */
  protected endsAt(at: Point): Point {
    this.win.at = at;
    return this.node.parent?.convertToNodeSpace(at) ?? at;
  }
}
