import type { Point } from '../Matrix';
import type { Node } from '../Node';

/** A touch event of one finger, or of the mouse while its button is pressed. All points are in the scene's space. */
export interface TouchEvent {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly startX: number;
  readonly startY: number;
  /** Where the finger was at the previous event. */
  readonly previous: Point;
  /** The node that receives the event. */
  readonly target: Node;
  /** Reserves the finger for the target: the nodes inside and around it get 'touchcancel' and no more events of this finger. */
  claim(): void;
}

export type TouchEventName = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

export const touchEventNames: readonly TouchEventName[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];
