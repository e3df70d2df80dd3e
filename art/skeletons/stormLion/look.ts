/*
 * Holds the ink, paints and pens that the lion's body and head share, so a change here recolours
 * both.
 */
import { ball, line, oval, type Points, slant, smooth } from '../../draw';
import { moulded } from '../moulded';

export const ink = '#2a0c26';
export const width = 4;
export const coat = slant('#fff0b8', '#f2a63e 44%', '#a4461c');
/** Paint for the locks at the front of the mane. */
export const fire = slant('#ffb86a', '#ee4a34 42%', '#8a0f3a');
export const gold = slant('#fffbd0', '#ffcf3a 42%', '#b8560f');
export const piece = moulded({ ink, width });
export const thread = (points: Points, colour: string, size = 4) => line(smooth(points, false), colour, size);
/**
 * The ink disc reaches 3.4 beyond r, so a gem of radius 7 takes up 10.4.
 */
export const gem = (x: number, y: number, r: number) =>
  oval(x, y, r + 3.4, r + 3.4, ink) + oval(x, y, r, r, ball('#ffffff', '#6af0ff 45%', '#1a5ad0'));
