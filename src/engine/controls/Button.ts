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

/**
 * How far outside the button's area a finger may be and still press it, in the node's units. The button shrinks when it is pressed, so its
 * edge also moves away from the finger.
 */
const slack = 20;

/** A node that can be tapped. A tap calls the handlers in `clicks`, then the node's 'click' listeners. */
export class Button extends TouchReceiver implements PressRules {
  clicks: ClickHandler[] = [];
  /** The node whose look changes when the button is pressed. If null, the button's own node. */
  target: Node | null = null;
  pressScale = 0.92;
  pressFrame: SpriteFrame | null = null;
  /** Whether pictures and texts turn grey while the button can't be used. */
  greyWhenOff = true;

  private usable = true;
  private pale = false;
  private restsUntil = 0;
  readonly #look = new PressLook();
  #finger: number | null = null;

  /** If false, taps do nothing, but don't reach the nodes behind either. */
  get interactable(): boolean {
    return this.usable;
  }
  set interactable(value: boolean) {
    if (value === this.usable) return;
    this.usable = value;
    if (!value) this.letGo();
    if (this.life.loaded) this.showUse();
  }

  /** Whether the button looks as if it were off. It can still be tapped, for example to explain why it is off. */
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

  /** Ignores taps for some seconds, without a change of the button's look. It prevents double taps. */
  rest(seconds: number): void {
    this.restsUntil = clock.now() + seconds * 1000;
  }

  /** Does the same as a tap on the button's middle, for example when a key of the device is pressed. */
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
