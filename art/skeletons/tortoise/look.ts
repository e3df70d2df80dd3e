import { type Finish, slant, solid } from '../../draw';

export const ink = '#1c1038';
export const width = 5;
export const skin = slant('#ffe6b0', '#f5a95a 42%', '#b2542c');
export const gold = slant('#fff6b8', '#ffc53a 42%', '#b85a0c');
export const jade = slant('#f0fff4', '#5ff0c0 40%', '#0c8a86');
export const scaly = slant('#e6ff8a', '#4fc74a 42%', '#0f6a48');
export const beardPaint = slant('#ffffff', '#f3f6ff 50%', '#aebbe0');

/** A part of the tortoise: with an outline, marks and shade, lit from above left. */
export const piece = (d: string, paint: string, finish: Finish = {}) =>
  solid(d, paint, ink, width, { light: '#ffffff90', lightWidth: 1, rim: '#ffb36a70', rimWidth: 1, ...finish });
