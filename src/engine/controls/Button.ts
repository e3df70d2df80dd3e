import { Sprite } from '../draw/Sprite';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Point } from '../Matrix';
import type { Node } from '../Node';
import { TextDrawable } from '../text/TextDrawable';
import { clock } from '../time/Clock';
import { isOver } from '../touch/area';
import type { TouchEvent } from '../touch/TouchEvent';
import { TouchReceiver } from '../touch/TouchReceiver';
import { type ClickHandler, callAll } from './ClickHandler';
import { PressLook, type PressRules } from './PressLook';

/** A finger may slip this far off the edge, which also draws back when the button is pressed. */
const slack = 20;

/** Can be tapped. Calls its handlers, then the node's 'click' listeners. */
export class Button extends TouchReceiver implements PressRules {
  clicks: ClickHandler[] = [];
  /** The node whose look changes; without one, the button's own. */
  target: Node | null = null;
  pressScale = 0.92;
  pressFrame: SpriteFrame | null = null;
  /** Pictures and texts lose their colour while the button can't be used. */
  greyWhenOff = true;

  private usable = true;
  private pale = false;
  private restsUntil = 0;
  // A copy of the button must not share these.
  readonly #look = new PressLook();
  #finger: number | null = null;

  /** Off: taps do nothing, but are still swallowed. */
  get interactable(): boolean {
    return this.usable;
  }
  set interactable(value: boolean) {
    if (value === this.usable) return;
    this.usable = value;
    if (!value) this.letGo();
    if (this.life.loaded) this.showUse();
  }

  /** It looks as if it were off, but a tap can still tell why. */
  get looksOff(): boolean {
    return this.pale;
  }
  set looksOff(value: boolean) {
    if (value === this.pale) return;
    this.pale = value;
    if (this.life.loaded) this.showUse();
  }

  override get cursor() {
    return this.usable && (this.clicks.length > 0 || this.node.events.has('click')) ? 'pointer' : 'default';
  }

  /** Ignores taps for a while without a change of its look, against double taps. */
  rest(seconds: number): void {
    this.restsUntil = clock.now() + seconds * 1000;
  }

  /** Does what a finger's tap in its middle does, as for a key of the device. */
  tap(): void {
    const { node } = this;
    if (!this.usable || clock.now() < this.restsUntil) return;
    const { x, y } = node.convertToWorldSpace({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
    this.tapped({ id: -1, x, y, startX: x, startY: y, previous: { x, y }, target: node, claim() {} });
  }

  override onLoad(): void {
    if (!this.usable || this.pale) this.showUse();
  }

  override onDisable(): void {
    this.#finger = null;
    this.#look.reset();
  }

  override update(dt: number): void {
    this.#look.step(dt);
  }

  override touchStart(event: TouchEvent): void {
    if (this.#finger !== null || !this.usable) return;
    this.#finger = event.id;
    this.#look.press(this.target ?? this.node, this);
  }

  override touchMove(event: TouchEvent): void {
    if (event.id !== this.#finger) return;
    const was = this.isUnder(event.previous);
    const is = this.isUnder(event);
    if (is && !was) this.#look.press(this.target ?? this.node, this);
    else if (was && !is) this.#look.release();
  }

  override touchEnd(event: TouchEvent): void {
    if (event.id !== this.#finger) return;
    this.letGo();
    if (this.isUnder(event) && clock.now() >= this.restsUntil) this.tapped(event);
  }

  override touchCancel(event: TouchEvent): void {
    if (event.id === this.#finger) this.letGo();
  }

  protected tapped(event: TouchEvent): void {
    callAll(this.clicks, event);
    this.node.events.emit('click', event);
  }

  private isUnder(point: Point): boolean {
    return isOver(this.node, point.x, point.y, slack) || this.covers(point.x, point.y);
  }

  private letGo(): void {
    this.#finger = null;
    this.#look.release();
  }

  private showUse(): void {
    if (!this.greyWhenOff) return;
    const look = this.target ?? this.node;
    const isGrey = !this.usable || this.pale;
    for (const shown of [...look.getComponentsInChildren(Sprite), ...look.getComponentsInChildren(TextDrawable)]) shown.grey = isGrey;
  }
}
