import type { Node } from '../Node';
import { isOver } from '../touch/area';
import type { TouchEvent } from '../touch/TouchEvent';
import { TouchReceiver } from '../touch/TouchReceiver';
import { type ClickHandler, callAll } from './ClickHandler';
import { clampPart, ProgressBar } from './ProgressBar';

/**
 * A handle that players drag along the node's width. If the node has a progress bar, too, that ends at the handle. A drag calls the
 * handlers in `slides`, then the node's 'slide' listeners. Code that sets `progress` calls neither.
 */
export class Slider extends TouchReceiver {
  slides: ClickHandler[] = [];

  private part = 0;
  private knob: Node | null = null;
  #finger: number | null = null;
  /** The distance from the finger to the handle's place. */
  private grip = 0;

  /** The node that is dragged, a child of the slider's node. */
  get handle(): Node | null {
    return this.knob;
  }
  set handle(node: Node | null) {
    this.knob = node;
    this.show();
  }

  /** The handle's place, from 0 (left) to 1 (right). */
  get progress(): number {
    return this.part;
  }
  set progress(value: number) {
    this.part = clampPart(value);
    this.show();
  }

  override onEnable(): void {
    this.node.events.on('area', this.show, this);
    this.show();
  }

  override onDisable(): void {
    this.node.events.off('area', this.show, this);
    this.#finger = null;
  }

  /** The handle may be larger than the slider's own area, so it can be touched outside of that, too. */
  override covers(x: number, y: number): boolean {
    return super.covers(x, y) || this.isOnHandle(x, y);
  }

  override touchStart(event: TouchEvent): void {
    if (this.#finger !== null) return;
    this.#finger = event.id;
    event.claim();
    const at = this.node.convertToNodeSpace(event).x;
    this.grip = this.knob && this.isOnHandle(event.x, event.y) ? this.knob.x - at : 0;
    this.follow(event);
  }

  override touchMove(event: TouchEvent): void {
    if (event.id === this.#finger) this.follow(event);
  }

  override touchEnd(event: TouchEvent): void {
    if (event.id === this.#finger) this.#finger = null;
  }

  override touchCancel(event: TouchEvent): void {
    this.touchEnd(event);
  }

  private follow(event: TouchEvent): void {
    const { node, part } = this;
    this.progress = (node.convertToNodeSpace(event).x + this.grip) / node.width + node.anchorX;
    if (this.part === part) return;
    callAll(this.slides, event);
    node.events.emit('slide', event);
  }

  private isOnHandle(x: number, y: number): boolean {
    return this.knob !== null && isOver(this.knob, x, y);
  }

  private show(): void {
    if (!this.knob || !this.node) return;
    this.knob.x = (this.part - this.node.anchorX) * this.node.width;
    const bar = this.getComponent(ProgressBar);
    if (bar) bar.progress = this.part;
  }
}
