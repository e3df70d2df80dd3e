import { loop } from '../Loop';
import type { Point } from '../Matrix';
import type { Node } from '../Node';
import { guarded } from '../report';
import { stage } from '../Stage';
import { findHolders, findMeant, type Holder, isInside, receivers } from './findHolders';
import type { TouchEvent, TouchEventName } from './TouchEvent';
import type { TouchReceiver } from './TouchReceiver';

interface Touch {
  readonly id: number;
  readonly startX: number;
  readonly startY: number;
  x: number;
  y: number;
  previous: Point;
  holders: Holder[];
}

const methods = {
  touchstart: 'touchStart',
  touchmove: 'touchMove',
  touchend: 'touchEnd',
  touchcancel: 'touchCancel',
} as const satisfies Record<TouchEventName, keyof TouchReceiver>;

/**
 * Sends touches and mouse events to the nodes. The topmost node that wants touches gets the start of a touch, and then all later events of
 * that finger, wherever it moves. A node wants touches if it has a listener for one of the touch events, or a `TouchReceiver`. Points are
 * in the scene's space.
 */
export class Touches {
  /** The number of touches since the start. */
  count = 0;

  private readonly touches = new Map<number, Touch>();

  constructor() {
    // A finger that rests sends no events, but a node that is hidden under it must still get its cancel.
    loop.afterStep(() => {
      for (const touch of this.touches.values()) this.leaveHidden(touch);
    }, true);
  }

  /** Whether any finger is on the screen. */
  get areHeld(): boolean {
    return this.touches.size > 0;
  }

  start(id: number, x: number, y: number): void {
    this.cancel(id);
    this.count++;
    if (!stage.scene) return;
    const touch = { id, startX: x, startY: y, x, y, previous: { x, y }, holders: findMeant(stage.scene, x, y) };
    this.touches.set(id, touch);
    this.tellAll(touch, 'touchstart');
  }

  move(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch || (touch.x === x && touch.y === y)) return;
    this.go(touch, x, y);
    this.tellAll(touch, 'touchmove');
  }

  end(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    this.go(touch, x, y);
    this.tellAll(touch, 'touchend');
  }

  /** Called when the system has taken the finger away, for example for a gesture of its own. */
  cancel(id: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    this.tellAll(touch, 'touchcancel');
  }

  cancelAll(): void {
    for (const id of [...this.touches.keys()]) this.cancel(id);
  }

  /** Called when the mouse wheel turns over a point, with the distance to the right and down. */
  wheel(x: number, y: number, right: number, down: number): void {
    if (!stage.scene) return;
    for (const { node } of findHolders(stage.scene, x, y)) {
      if (receivers(node).some((receiver) => receiver.wheel(right, down))) return;
    }
  }

  /** The mouse pointer's shape at a point, such as a hand over a button. */
  cursorAt(x: number, y: number): TouchReceiver['cursor'] {
    const holder = stage.scene && findHolders(stage.scene, x, y).find(({ touched }) => touched);
    const found = holder && receivers(holder.node).find(({ cursor }) => cursor !== 'default');
    return found?.cursor ?? 'default';
  }

  private go(touch: Touch, x: number, y: number): void {
    touch.previous = { x: touch.x, y: touch.y };
    touch.x = x;
    touch.y = y;
  }

  private tellAll(touch: Touch, name: TouchEventName): void {
    this.leaveHidden(touch);
    // An earlier holder may claim the touch or hide a later one, so each is checked before its turn.
    for (const holder of [...touch.holders]) {
      if (touch.holders.includes(holder) && holder.node.awake) this.tell(touch, holder, name);
    }
  }

  private tell(touch: Touch, holder: Holder, name: TouchEventName): void {
    const { node, touched } = holder;
    holder.told = true;
    const event: TouchEvent = {
      id: touch.id,
      x: touch.x,
      y: touch.y,
      startX: touch.startX,
      startY: touch.startY,
      previous: touch.previous,
      target: node,
      claim: () => this.claim(touch, node),
    };
    for (const receiver of receivers(node)) {
      if (touched || receiver.overhears) guarded(name, () => receiver[methods[name]](event));
    }
    if (touched) node.events.emit(name, event);
  }

  private leaveHidden(touch: Touch): void {
    this.takeFrom(touch, (node) => !node.awake);
  }

  /** Only nodes inside and around the claiming node lose the touch. Those that merely lie in front of it or behind it keep it. */
  private claim(touch: Touch, by: Node): void {
    this.takeFrom(touch, (node) => node !== by && (isInside(node, by) || isInside(by, node)));
  }

  private takeFrom(touch: Touch, loses: (node: Node) => boolean): void {
    const losers = touch.holders.filter(({ node }) => loses(node));
    if (losers.length === 0) return;
    touch.holders = touch.holders.filter((holder) => !losers.includes(holder));
    for (const holder of losers) if (holder.told) this.tell(touch, holder, 'touchcancel');
  }
}

export const touches = new Touches();
