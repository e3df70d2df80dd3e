/*
 * Draws the pig from back to front, with the mane first so that the body and the ears cover its
 * lower edge. When beaten, the mane is replaced by an empty string, which adds nothing to the
 * joined markup, and the smile becomes a wavy line.
 */
import { eachSide, line, oval, shape, slant, smooth } from '#art/draw';
import { guard } from '#art/guards';
import { flames } from '#art/skeletons/flames';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#56101c';
const skin = slant('#ffc0a8', '#f0604a 45%', '#a81c34');
const tusk = slant('#ffffff', '#ffe9b0');
/**
 * Made once at load, not on each drawing. Five tips stand between six feet: the tip 62,-88 lies
 * between the feet 44,-30 and 36,-52. The feet sit close to the upper edge of the body.
 */
const mane = flames(
  { feet: '44,-30 36,-52 12,-66 -14,-66 -38,-52 -46,-30', tips: '62,-88 34,-112 -4,-110 -44,-108 -72,-86', heart: [0, -34], curl: -0.2 },
  4,
);

/** The fire pig, a red ball with a burning mane, one of the black tortoise's guards. */
export default guard('shi', ink, ({ beaten, part, eyes }) =>
  [
    beaten ? '' : mane,
    eachSide((side) => part(at(side * 34, 84, '-20,-14 18,-14 22,12 0,16 -20,12', side), slant('#7a3a3a', '#34101c'))),
    eachSide((side) => part(at(side * 72, 44, '-18,-18 10,-14 24,4 14,20 -10,14', side), skin)),
    part(symmetric('0,-58 40,-50 70,-18 78,22 62,62 30,82 0,86'), skin, shape(smooth(symmetric('0,36 34,40 50,60 30,90 0,96')), '#ffd0b8')),
    eachSide((side) =>
      part(
        at(side * 52, -42, '-22,12 -12,-18 20,-30 34,-22 34,-22 28,6 12,22', side),
        skin,
        shape(smooth(at(side * 56, -36, '-10,8 -4,-10 16,-16 12,4', side)), '#8a1430'),
      ),
    ),
    eachSide((side) => part(at(side * 38, 38, '-12,8 -8,-6 4,-10 12,-34 12,-34 20,-8 12,12', side), tusk)),
    part(symmetric('0,4 22,6 36,20 28,40 0,46'), slant('#ffe0d0', '#ff9a8a 55%', '#c8485a')),
    oval(-12, 25, 6, 9, ink) + oval(12, 25, 6, 9, ink),
    line(beaten ? 'M-16 62Q-8 54 0 62Q8 70 16 62' : 'M-20 58Q0 70 20 58', ink, 5),
    eyes(28, -12, 13, '#ff8a1a'),
  ].join(''),
);
