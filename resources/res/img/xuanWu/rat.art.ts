/*
 * Draws the rat from back to front, with the sun's rays and the tail behind the body and the front
 * paws on top. When beaten, the rays are left out; the other shapes listed here stay the same.
 */
import { eachSide, line, oval, type Point, shape, slant, smooth, tube } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#4c2410';
const fur = slant('#fff6e0', '#d8c0b0 45%', '#86645e');
/**
 * A star of 12 tips and 12 valleys round 0,-6. As 24 steps of π/12 make a full turn, both numbers
 * must change together, and the count must stay even for tips and valleys to alternate at the
 * seam.
 */
const rays = Array.from({ length: 24 }, (_, i): Point[] => {
  const [turn, reach] = [(i * Math.PI) / 12, i % 2 ? 72 : 102];
  const point: Point = [Math.sin(turn) * reach, -6 - Math.cos(turn) * reach];
  // Tips go in twice and valleys once, so the outline has 36 points: i 0 gives 0,-108 two times.
  return i % 2 ? [point] : [point, point];
}).flat();

/** The rat of the sun, one of the black tortoise's guards. */
export default guard('xu', ink, ({ beaten, part, eyes }) =>
  [
    beaten ? '' : part(rays, slant('#fff6a0', '#ffc02a 45%', '#f0701a'), line(smooth(rays), '#ff8a1a', 14)),
    part(tube('20,80,7 56,90,7 84,74,6 86,44,5 72,34,4 64,44,2'), slant('#ffc0b0', '#e0807a')),
    eachSide((side) => part(at(side * 26, 88, '-18,-8 16,-10 24,4 16,12 -18,12', side), slant('#ffd0c0', '#d87a72'))),
    part(symmetric('0,18 30,22 48,44 46,74 26,90 0,92'), fur, shape(smooth(symmetric('0,30 20,34 30,56 24,84 0,92')), '#fffaf0')),
    eachSide((side) =>
      part(at(side * 56, -46, '-30,14 -26,-18 0,-32 28,-18 32,10 12,30 -14,30', side), fur, oval(side * 57, -44, 19, 20, '#ff9a9a')),
    ),
    part(symmetric('0,-52 34,-48 56,-22 56,6 36,26 16,40 0,44'), fur),
    part(symmetric('0,2 16,4 26,16 18,32 0,38'), slant('#ffffff', '#fff0e4 60%', '#d8b0a4')),
    line('M30 14L76 4M30 22L78 24M-30 14L-76 4M-30 22L-78 24', ink, 3),
    eachSide((side) => part(at(side * 6, 38, '-6,-6 6,-6 6,12 -5,12', side), '#ffffff')),
    part(symmetric('0,-4 12,0 12,8 0,16'), slant('#ff9aa8', '#d83a5a')),
    eyes(24, -12, 14, '#ff7a1a'),
    eachSide((side) => part(at(side * 28, 56, '-14,-8 6,-14 16,0 8,14 -10,12', side), slant('#ffd0c0', '#d87a72'))),
  ].join(''),
);
