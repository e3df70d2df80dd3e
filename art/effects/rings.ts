import { deep } from '../cannons/parts';
import { blend, down, hoop, lines, oval, type Point, place, polygon, shape } from '../draw';
import { ink } from '../items';

/** A part of a ring between two radii and two angles. Angles are in degrees, clockwise from the top. */
export function sector(inner: number, outer: number, from: number, to: number): string {
  const steps = Math.max(2, Math.ceil((to - from) / 6));
  const arc = (r: number) =>
    Array.from({ length: steps + 1 }, (_, i): Point => {
      const turn = ((from + ((to - from) * i) / steps) * Math.PI) / 180;
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    });
  return polygon([...arc(outer), ...arc(inner).reverse()]);
}

/**
 * The four rings of the roulette table from the outside in, with their radii and the colours of their fields. The first field is at the
 * top.
 */
export const rings = [
  { inner: 139, outer: 188, colours: ['#e8302a', '#f59a1e', '#2fa84a', '#2f7ae8', '#9a3ae0'] },
  { inner: 99, outer: 136, colours: ['#1a4ac0', '#0f8ac8', '#1a4ac0', '#0f8ac8'] },
  { inner: 60, outer: 96, colours: ['#c8186a', '#f0509a', '#c8186a', '#f0509a'] },
  { inner: 18, outer: 57, colours: ['#0c8a5a', '#3ac85a', '#0c8a5a', '#3ac85a'] },
] as const;
type Ring = (typeof rings)[number];

export const ring = ({ inner, outer, colours }: Ring) => {
  const wide = 360 / colours.length;
  return (
    oval(0, 0, outer + 1, outer + 1, ink) +
    colours
      .map((colour, i) => {
        const d = sector(inner, outer - 1.5, (i - 0.5) * wide, (i + 0.5) * wide);
        return (
          shape(d, down(blend(colour, '#ffffff', 0.28), colour, deep(colour))) +
          shape(sector(outer - 9, outer - 1.5, (i - 0.5) * wide, (i + 0.5) * wide), '#ffffff38')
        );
      })
      .join('') +
    colours
      .map((_, i) =>
        place(0, 0, lines(`M0 ${-inner}L0 ${-outer + 2}`, ['#7a3a08', 5.4], ['#ffd24a', 2.8]), {
          angle: (i + 0.5) * wide,
        }),
      )
      .join('') +
    ['#7a3a08', '#ffd24a'].map((colour, i) => hoop(outer - 0.4, colour, i ? 2.6 : 5)).join('')
  );
};
