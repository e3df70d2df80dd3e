import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Bosses go before contests, those before guests who bring a pool, and these before the room's own banner. */
export type Rank = 'boss' | 'contest' | 'guest' | 'banner';

/** Something that hangs from the middle of the upper edge. */
export interface Hanging extends Component {
  readonly rank: Rank;
  /** Its boss brings a sea of its own, and doesn't outlast it. */
  readonly bringsSea?: boolean;
  /** How far down it reaches. */
  readonly foot: number;
  /** The seconds until it has made room, if they are many. */
  readonly leavesIn?: number;
  /** Comes into sight once the one before it has left, or makes room. */
  hang(isShown: boolean, leftIn?: number): void;
}

/**
 * Owns the middle of the room's upper edge, where only one thing hangs at a time: the latest boss, else a contest, else
 * a guest's pool, else the room's own banner. Whatever lies below its node asks for the place and gives it back; all others wait.
 */
export class UpperEdge extends Component {
  private asking: Hanging[] = [];
  private shown: Hanging | null = null;
  /** A boss has the edge, maybe without a panel of its own. */
  private isTaken = false;
  private isOwnSea = true;

  /** Where nobody owns the edge it comes at once. */
  static ask(one: Hanging): void {
    const edge = UpperEdge.above(one.node);
    if (!edge) one.hang(true);
    // Who has asked already keeps its turn.
    else if (!edge.asking.includes(one)) edge.change([...edge.asking, one]);
  }

  static giveBack(one: Hanging): void {
    const edge = UpperEdge.above(one.node);
    if (edge) edge.change(edge.asking.filter((other) => other !== one));
    else one.hang(false);
  }

  private static above(node: Node): UpperEdge | null {
    return node.getComponent(UpperEdge) ?? (node.parent && UpperEdge.above(node.parent));
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_Hide_NORMAR_TOP, () => this.take(true));
    LNotificationCenter.addObserver(this, NotifyKey.ON_SHOW_NORMAR_TOP, () => this.take(false));
  }

  /** Who is destroyed needs no goodbye. */
  override update(): void {
    if (this.shown?.isValid === false) this.change(this.asking);
  }

  /** How far down the edge is taken. */
  get foot(): number {
    return this.shown?.foot ?? 0;
  }

  /** A new scene begins: whoever still fights or competes in it asks again. */
  begins(): void {
    this.isTaken = false;
    this.change(this.asking.filter(({ rank }) => rank === 'banner'));
  }

  /** The room has changed to another sea, or back to its own, to which its banner belongs. */
  changes(sea: number): void {
    this.isOwnSea = sea === 0;
    this.change(this.asking.filter(({ bringsSea }) => !bringsSea));
  }

  private take(isTaken: boolean): void {
    this.isTaken = isTaken;
    this.change(this.asking);
  }

  private change(asking: readonly Hanging[]): void {
    this.asking = asking.filter(({ isValid }) => isValid);
    const { shown } = this;
    const next = this.next();
    if (next === shown) return;
    this.shown = next;
    if (shown?.isValid) shown.hang(false);
    next?.hang(true, shown?.leavesIn);
    const isBoss = next?.rank === 'boss';
    if (isBoss === (shown?.rank === 'boss')) return;
    // Others that hang there make room as well.
    LNotificationCenter.postNotification(isBoss ? NotifyKey.ON_Hide_NORMAR_TOP : NotifyKey.ON_SHOW_NORMAR_TOP);
    LNotificationCenter.postNotification(NotifyKey.set_yuquanfudai_show, !isBoss);
  }

  private next(): Hanging | null {
    const latest = (rank: Rank) => this.asking.findLast((one) => one.rank === rank);
    const boss = latest('boss');
    if (boss || this.isTaken) return boss ?? null;
    return latest('contest') ?? latest('guest') ?? (this.isOwnSea ? latest('banner') : undefined) ?? null;
  }
}
