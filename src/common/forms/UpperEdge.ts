import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/**
 * Bosses come before contests, contests before guests who bring a pool, and guests before the room's own banner. Only the banner keeps its
 * place when a new scene begins: all others must ask again.
 */
export type Rank = 'boss' | 'contest' | 'guest' | 'banner';

/** Something that hangs from the middle of the upper edge. */
export interface Hanging extends Component {
  readonly rank: Rank;
  /** Whether its boss brings a sea of its own. The panel then leaves together with that sea. */
  readonly bringsSea?: boolean;
  /** How far down it reaches. */
  readonly foot: number;
  /** How many seconds it takes to leave, if that is longer than usual. */
  readonly leavesIn?: number;
  /** Slides in, after `leftIn` seconds in which another one leaves, or slides out. */
  hang(isShown: boolean, leftIn?: number): void;
}

/**
 * Owns the middle of the room's upper edge, where only one thing hangs at a time: the latest boss, else a contest, else a guest's pool,
 * else the room's own banner. Components below its node ask for the place and give it back; all others wait for their turn.
 */
export class UpperEdge extends Component {
  private asking: Hanging[] = [];
  private shown: Hanging | null = null;
  /** Whether a boss has the edge, possibly without a panel of its own. */
  private isTaken = false;
  private isOwnSea = true;

  /** Asks for the place. If no `UpperEdge` is above the component, it slides in at once. */
  static ask(one: Hanging): void {
    const edge = UpperEdge.above(one.node);
    if (!edge) one.hang(true);
    // A component that has asked before keeps its place in the order.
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

  /** A panel may have been destroyed without giving its place back. */
  override update(): void {
    if (this.shown?.isValid === false) this.change(this.asking);
  }

  /** How far down the edge is taken. */
  get foot(): number {
    return this.shown?.foot ?? 0;
  }

  /** Called when a new scene begins. Bosses and contests that go on in it ask for the place again. */
  begins(): void {
    this.isTaken = false;
    this.change(this.asking.filter(({ rank }) => rank === 'banner'));
  }

  /** Called when the room changes to another sea, or back to its own one (0). The room's banner is shown only in its own sea. */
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
    // Other things that hang at this edge make room for a boss, too.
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
