import { Clip } from '../draw/Clip';
import type { Point } from '../Matrix';
import type { Node } from '../Node';
import type { TouchEvent } from '../touch/TouchEvent';
import { TouchReceiver } from '../touch/TouchReceiver';
import { Layout } from './Layout';
import { ScrollAxis } from './ScrollAxis';

/** A finger must move this far before the content follows it. Until then the touch may still become a tap on something inside. */
const dragStart = 14;
/** If the content moves faster than this, in units a second, a touch only stops it, and taps nothing inside. */
const tooFastToTap = 120;
/** Seconds in which the content follows a turn of the mouse wheel. */
const wheelTime = 0.15;

export type Edge = 'left' | 'right' | 'top' | 'bottom';

/**
 * Lets players scroll its content. The content's parent is the visible area. Offsets are measured from the content's upper left, to the
 * right and down. The node emits 'scrollstart' when a finger or the mouse wheel begins to move the content, 'scroll' at every movement, and
 * 'reached' with an `Edge` when the content arrives at one of its ends.
 */
export class ScrollView extends TouchReceiver {
  static override readonly requires = [Clip];

  vertical = true;
  horizontal = false;
  /** Whether the content goes on moving after a quick drag. */
  inertia = true;
  /** Whether the content can be pulled beyond its ends, and springs back. */
  elastic = true;

  private inner: Node | null = null;
  private watched: readonly Node[] = [];
  #finger: number | null = null;
  private dragging = false;
  private told: Point = { x: 0, y: 0 };
  private reached: readonly Edge[] = ['left', 'top'];
  readonly #x = new ScrollAxis();
  readonly #y = new ScrollAxis();

  get content(): Node | null {
    return this.inner;
  }
  set content(node: Node | null) {
    this.inner = node;
    if (this.awake) this.watch();
  }

  get offset(): Point {
    return { x: this.#x.offset, y: this.#y.offset };
  }

  /** The largest offset in each direction. */
  get limit(): Point {
    this.measure();
    return { x: this.#x.limit, y: this.#y.limit };
  }

  scrollToOffset(x: number, y: number, seconds = 0): void {
    this.measure();
    if (this.horizontal) this.#x.moveTo(x, seconds);
    if (this.vertical) this.#y.moveTo(y, seconds);
    this.place();
  }

  /** Scrolls to a part of the way: 0 is the left or upper end, 1 the right or lower one. */
  scrollToPercent(x: number, y: number, seconds = 0): void {
    const { x: right, y: down } = this.limit;
    this.scrollToOffset(x * right, y * down, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset(this.#x.destination, this.limit.y, seconds);
  }

  override get isGround(): boolean {
    return true;
  }

  override get overhears(): boolean {
    return true;
  }

  override onEnable(): void {
    this.watch();
  }

  override onDisable(): void {
    this.unwatch();
    this.#finger = null;
    this.dragging = false;
    for (const axis of this.axes) axis.moveTo(axis.destination);
    this.place();
  }

  override update(dt: number): void {
    if (this.#finger !== null || !this.moving) return;
    for (const axis of this.axes) axis.step(dt, this.elastic);
    this.place();
  }

  override touchStart(event: TouchEvent): void {
    if (this.#finger !== null) return;
    this.#finger = event.id;
    this.measure();
    const fast = this.axes.some((axis) => Math.abs(axis.speed) > tooFastToTap);
    for (const axis of this.axes) axis.hold();
    if (fast) this.beginDrag(event);
  }

  override touchMove(event: TouchEvent): void {
    if (event.id !== this.#finger) return;
    const from = this.view.convertToNodeSpace(event.previous);
    const to = this.view.convertToNodeSpace(event);
    this.#x.track(from.x - to.x);
    this.#y.track(to.y - from.y);
    if (this.dragging) {
      if (this.movesAcross) this.#x.drag(from.x - to.x, this.elastic);
      if (this.movesDown) this.#y.drag(to.y - from.y, this.elastic);
      this.place();
      return;
    }
    const x = Math.abs(event.x - event.startX);
    const y = Math.abs(event.y - event.startY);
    if ((this.movesAcross && x > dragStart && x >= y) || (this.movesDown && y > dragStart && y >= x)) this.beginDrag(event);
  }

  override touchEnd(event: TouchEvent): void {
    this.letGo(event);
  }

  override touchCancel(event: TouchEvent): void {
    this.letGo(event);
  }

  override wheel(right: number, down: number): boolean {
    this.measure();
    // Content that scrolls only sideways also follows an ordinary wheel, which turns up and down.
    const across = this.movesAcross ? right || (this.movesDown ? 0 : down) : 0;
    const along = this.movesDown ? down : 0;
    if (across === 0 && along === 0) return false;
    if (!this.moving) this.node.events.emit('scrollstart');
    this.scrollToOffset(this.#x.destination + across, this.#y.destination + along, wheelTime);
    return true;
  }

  /** Returns the offset at which the content shall rest after a finger has left it. If null, its inertia decides. */
  protected restAfter(_offset: number, _speed: number): number | null {
    return null;
  }

  /** Works out how far the content can be scrolled. */
  protected measure(): void {
    const content = this.inner;
    if (!content) return;
    content.getComponent(Layout)?.updateLayout();
    this.#x.limit = content.width * content.scaleX - this.view.width;
    this.#y.limit = content.height * content.scaleY - this.view.height;
  }

  /** Moves the content to its current offset. */
  protected place(): void {
    const content = this.inner;
    if (!content) return;
    const { view, offset } = this;
    let { x, y } = content;
    if (this.horizontal) x = content.anchorX * content.width * content.scaleX - view.anchorX * view.width - offset.x;
    if (this.vertical) y = (1 - view.anchorY) * view.height - (1 - content.anchorY) * content.height * content.scaleY + offset.y;
    // If the content hasn't moved, nothing in it needs to be placed again.
    if (x !== content.x || y !== content.y) content.setPosition(x, y);
    if (offset.x === this.told.x && offset.y === this.told.y) return;
    this.told = offset;
    this.node.events.emit('scroll');
    this.tellEdges(offset);
  }

  /** Called when the size of the visible area or of the content has changed. */
  protected refit(): void {
    this.measure();
    this.place();
  }

  /** The nodes whose size decides how far the content can be scrolled. */
  protected get sized(): Node[] {
    return this.inner ? [this.inner, this.view] : [];
  }

  /** Whether the content moves by itself, without a finger. */
  protected get moving(): boolean {
    return this.axes.some((axis) => axis.moving);
  }

  protected get view(): Node {
    return this.inner?.parent ?? this.node;
  }

  private get axes(): ScrollAxis[] {
    return [this.#x, this.#y];
  }

  private get movesAcross(): boolean {
    return this.horizontal && this.#x.limit > 0;
  }

  private get movesDown(): boolean {
    return this.vertical && this.#y.limit > 0;
  }

  private watch(): void {
    this.unwatch();
    this.watched = this.sized;
    for (const { events } of this.watched) events.on('area', this.refit, this);
    this.refit();
  }

  private unwatch(): void {
    for (const { events } of this.watched) events.off('area', this.refit, this);
    this.watched = [];
  }

  private beginDrag(event: TouchEvent): void {
    this.dragging = true;
    event.claim();
    this.node.events.emit('scrollstart');
  }

  private letGo(event: TouchEvent): void {
    if (event.id !== this.#finger) return;
    this.#finger = null;
    const main = this.horizontal ? this.#x : this.#y;
    const speedOf = (axis: ScrollAxis) => (this.dragging ? axis.fingerSpeed : 0);
    const rest = this.restAfter(main.offset, speedOf(main));
    for (const axis of this.axes) {
      if (axis === main && rest !== null) axis.springTo(rest, speedOf(axis));
      else axis.release(this.inertia ? speedOf(axis) : 0);
    }
    this.dragging = false;
  }

  private tellEdges({ x, y }: Point): void {
    const now: Edge[] = [];
    if (this.movesAcross && x < 1) now.push('left');
    if (this.movesAcross && x > this.#x.limit - 1) now.push('right');
    if (this.movesDown && y < 1) now.push('top');
    if (this.movesDown && y > this.#y.limit - 1) now.push('bottom');
    const before = this.reached;
    this.reached = now;
    for (const edge of now) if (!before.includes(edge)) this.node.events.emit('reached', edge);
  }
}
