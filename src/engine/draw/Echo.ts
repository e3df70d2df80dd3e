import type { Blend } from './Pen';

/** A picture shown once more in one colour: its shadow, or a flash of light on it. Many nodes may share one. */
export interface Echo {
  /** From the picture, on the screen: however that is turned. */
  x: number;
  y: number;
  color: number;
  /** 0 to 1. */
  alpha: number;
  blend: Extract<Blend, 'normal' | 'add'>;
}
