import type { Point } from '../Matrix';
import type { Node } from '../Node';

/** One finger, or the mouse while it is pressed, as a node hears of it. All points are in the scene's space. */
export interface TouchEvent {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly startX: number;
  readonly startY: number;
  /** Where the finger was at the event before. */
  readonly previous: Point;
  /** The node that hears it. */
  readonly target: Node;
  /** Keeps the finger for the target alone: the nodes inside and around it get a cancel. */
  claim(): void;
}

export type TouchEventName = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

export const touchEventNames: readonly TouchEventName[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];
