/*
 * Draws the bat from back to front, with the wings first and the eyes near the end, and joins the
 * parts into one string. Paired parts come from eachSide, whose side factor mirrors the x values.
 * When beaten, the wings sink and the mouth changes, while the body stays in place.
 */
import { eachSide, line, oval, shape, slant, smooth } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#331638';
const fur = slant('#ffe0a0', '#c88a4a 45%', '#6a3826');
const skin = slant('#e0a0f0', '#8a4ab0 45%', '#3c1a60');

/** The bat of the earth, one of the black tortoise's guards. */
export default guard('nv', ink, ({ beaten, part, eyes }) => {
  // Added to y, which grows downwards: the wing tip at -78 comes to -48.
  const sag = beaten ? 30 : 0;
  // The same sag and side as in the wing's outline keep the three bones on the skin in both
  // states.
  const bones = (side: number) =>
    ['108,-74 62,-38 22,12', '74,-46 92,-8 88,44', '56,-32 62,8 52,58']
      .map((way) => line(smooth(at(0, sag, way, side), false), '#3c1a6090', 6))
      .join('');
  return [
    eachSide((side) =>
      part(
        at(0, sag, '20,0 40,-44 74,-70 112,-78 112,-78 104,-40 114,10 114,10 90,2 88,44 88,44 66,26 52,60 52,60 24,44', side),
        skin,
        bones(side),
      ),
    ),
    eachSide((side) => part(at(side * 18, 74, '-12,-12 12,-12 14,8 8,22 8,22 0,12 -8,22 -8,22 -14,6', side), slant('#ffe9b0', '#c88a4a'))),
    eachSide((side) =>
      part(
        at(side * 34, -48, '-24,20 -22,-14 2,-54 2,-54 26,-20 26,24', side),
        fur,
        shape(smooth(at(side * 36, -46, '-10,18 -10,-8 0,-34 14,-8 14,18', side)), '#b05a90'),
      ),
    ),
    part(symmetric('0,-60 34,-52 54,-22 54,14 48,46 28,72 0,78'), fur, shape(smooth(symmetric('0,28 18,24 36,34 32,60 0,90')), '#ffedc8')),
    part(symmetric('0,6 12,-2 18,8 10,16 0,14'), slant('#ff9ab0', '#b03a6a')),
    part(beaten ? symmetric('0,26 12,24 16,32 8,40 0,40') : symmetric('0,30 20,24 32,18 26,38 12,48 0,50'), '#6a1438'),
    eachSide((side) => part(at(side * 16, 26, '-6,-2 6,-4 2,15 2,15', side), '#ffffff')),
    eyes(24, -14, 16, '#ffc02e'),
    oval(-20, -44, 10, 5, '#ffffff70'),
  ].join('');
});
