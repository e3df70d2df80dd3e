import { eachSide, eye, line, lines, oval, type Points, palette, picture, smooth, solid } from './draw';
import { eyes as looks } from './skeletons/faces';
import { petrified } from './skeletons/petrified';

// Helpers for drawing the guards of the black tortoise. Each guard looks at the player, and (0,0) is the middle of its picture.

interface Brush {
  beaten: boolean;
  part: (outline: Points, paint: string, marks?: string) => string;
  /** Both eyes with their brows, each `apart` from the middle. */
  eyes: (apart: number, y: number, r: number, iris: string) => string;
}

const width = 4;

/** The two pictures of a guard: standing and beaten. */
export function guard(name: string, ink: string, draw: (brush: Brush) => string): Record<string, string> {
  const part: Brush['part'] = (outline, paint, marks = '') =>
    solid(smooth(outline), paint, ink, width, { marks, rim: `${palette.rim}80`, light: '#ffffff90', lightWidth: 1 });
  const angry: Brush['eyes'] = (apart, y, r, iris) =>
    eachSide((side) => eye(side * apart, y, r, { iris, ink })) +
    eachSide((side) => line(`M${side * (apart - r * 1.1)} ${y - r * 0.75}L${side * (apart + r * 1.2)} ${y - r * 1.75}`, ink, r * 0.62));
  const dizzy: Brush['eyes'] = (apart, y, r) =>
    eachSide((side) => looks(side * apart, y, r, { ink, iris: '#ffffff', skin: '#ffffff' }).caught);
  const plaster = `<g transform="translate(30 -46)rotate(28)">${lines('M-13 0L13 0', [ink, 19], ['#ffe9c8', 13]) + oval(0, 0, 5, 5, '#e8b48a')}</g>`;
  return {
    [name]: picture(240, 232, draw({ beaten: false, part, eyes: angry })),
    [`${name}2`]: petrified(picture(240, 232, draw({ beaten: true, part, eyes: dizzy }) + plaster), 0.55),
  };
}
