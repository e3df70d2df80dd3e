import { type Finish, shape, slant, smooth, solid, tube } from '../../draw';

export const ink = '#1a1846';
export const width = 5;
export const fur = slant('#ffffff', '#f1f5ff 45%', '#a5b6e4');
export const gold = slant('#fff6b8', '#ffc53a 42%', '#b85a0c');
export const lacquer = slant('#ff7a6a', '#d81f3a 45%', '#6a0a2e');

/** A part of the tiger: with an outline, marks and shade, lit from above left. */
export const piece = (d: string, paint: string, finish: Finish = {}) =>
  solid(d, paint, ink, width, { light: '#ffffffc0', lightWidth: 1, rim: '#ffd9a080', rimWidth: 1, ...finish });

/** Stripes that begin broad and end in a point. Each is given by points along it, with half the width there. */
export const stripes = (along: readonly string[], colour: string = ink) =>
  along.map((points) => shape(smooth(tube(points)), colour)).join('');

/** A finished picture whose stripes burn. */
export const aflame = (picture: string) => picture.replaceAll(`fill="${ink}"`, 'fill="#ff5a14"');
