/*
 * Holds the ink, the gold and the helpers shared by the lady's drawings, so that a change to `ink`
 * here reaches everything made with `piece` and `gem`.
 */
import { ball, line, oval, type Points, slant, smooth } from '../../draw';
import { moulded } from '../moulded';

// Helpers for drawing the lady of the palace.

export const ink = '#34103c';
export const width = 3.6;
export const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
export const piece = moulded({ ink, width });
export const gem = (x: number, y: number, r: number, colour: string, dusk: string) =>
  oval(x, y, r + 3, r + 3, ink) + oval(x, y, r, r, ball('#ffffff', `${colour} 45%`, dusk));
export const thread = (points: Points, colour: string, size = 3) => line(smooth(points, false), colour, size);
