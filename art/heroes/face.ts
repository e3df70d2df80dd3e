import { bright, deep } from '../cannons/parts';
import { blend, down, eachSide, line, oval, type Point, shape } from '../draw';

export interface Gaze {
  /** The point between the eyes. */
  at: Point;
  /** The distance from that point to each eye. */
  apart: number;
  r: number;
  ink: string;
  iris: string;
  /** Whether the eyes have long upper lashes, like a lady's. */
  lashes?: boolean;
  /**
   * How thick the brows are, and how far they rise towards the temples. With a negative `stern` they look kind, with a positive one stern.
   */
  brow?: number;
  stern?: number;
  browColour?: string;
}

export interface Eyes {
  at: Point;
  open: string;
  shut: string;
  merry: string;
}

/** Big glossy eyes that look at the viewer, in three pictures: open, closed for winking, and laughing. */
export function eyesOf({ at, apart, r, ink, iris, lashes, brow = 0, stern = -2, browColour = ink }: Gaze): Eyes {
  const [x0, y] = at;
  const high = r * 1.22;
  const both = (draw: (x: number, side: number) => string) => eachSide((side) => draw(x0 + side * apart, side));
  const brows = (lift: number) =>
    brow
      ? both((x, side) => {
          const [inner, outer] = [x - side * r * 0.8, x + side * r * 0.95];
          const top = y - high - 9 - lift;
          return line(`M${inner} ${top + stern}Q${x} ${top - 6} ${outer} ${top - stern}`, browColour, brow);
        })
      : '';
  const lash = (x: number, side: number) =>
    lashes
      ? line(`M${x + side * r * 0.8} ${y - high * 0.7}L${x + side * (r + 8)} ${y - high * 0.86}`, ink, 3.6) +
        line(`M${x + side * (r + 1)} ${y - high * 0.36}L${x + side * (r + 9)} ${y - high * 0.42}`, ink, 3)
      : '';
  const arc = (x: number, deep: number) => line(`M${x - r} ${y + deep * 0.3}Q${x} ${y - deep * 1.3} ${x + r} ${y + deep * 0.3}`, ink, 5);
  return {
    at,
    open:
      both(
        (x, side) =>
          oval(x, y, r + 2.6, high + 2.6, ink) +
          oval(x, y, r, high, '#ffffff') +
          oval(x - side * r * 0.08, y + 1, r * 0.9, high * 0.94, down(deep(deep(iris)), `${iris} 60%`, bright(iris))) +
          oval(x - side * r * 0.08, y + 1, r * 0.5, high * 0.56, '#1a0f1c') +
          oval(x - r * 0.32, y - high * 0.38, r * 0.37, high * 0.33, '#ffffff') +
          oval(x + r * 0.34, y + high * 0.44, r * 0.18, high * 0.16, '#ffffffd0') +
          line(`M${x - r} ${y - high * 0.5}Q${x} ${y - high * 1.5} ${x + r} ${y - high * 0.5}`, ink, 4) +
          lash(x, side),
      ) + brows(0),
    shut:
      both(
        (x, side) =>
          arc(x, -8) +
          (lashes
            ? line(
                `M${x + side * r * 0.5} ${y + 5}L${x + side * r * 0.8} ${y + 12}M${x + side * r * 0.95} ${y}L${x + side * (r + 7)} ${y + 5}`,
                ink,
                3.2,
              )
            : ''),
      ) + brows(-3),
    merry: both((x) => arc(x, 11)) + brows(3),
  };
}

/** An open, laughing mouth. */
export const laugh = (x: number, y: number, half: number, deepness: number, ink: string) => {
  const d = `M${x - half} ${y}Q${x} ${y + 4} ${x + half} ${y}Q${x + half * 0.7} ${y + deepness * 1.4} ${x} ${y + deepness * 1.4}Q${x - half * 0.7} ${y + deepness * 1.4} ${x - half} ${y}Z`;
  return line(d, ink, 5) + shape(d, '#7a1424') + oval(x, y + deepness * 1.08, half * 0.5, deepness * 0.28, '#ff8080');
};
export const smile = (x: number, y: number, half: number, deepness: number, ink: string) =>
  line(`M${x - half} ${y}Q${x} ${y + deepness * 2} ${x + half} ${y}`, ink, 3.8);

export const cheeks = (x: number, y: number, apart: number, colour = '#ff6a5a70') =>
  [-apart, apart].map((dx) => oval(x + dx, y, 11, 7, colour)).join('');

/** A small nose in the colour of the skin. */
export const nose = (x: number, y: number, skin: string, ink: string) =>
  line(`M${x - 4} ${y}Q${x} ${y + 5} ${x + 5} ${y - 1}`, blend(skin, ink, 0.55), 3.6);
