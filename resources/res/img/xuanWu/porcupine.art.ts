/*
 * Draws the porcupine from back to front, starting with two fans of quills whose outlines are
 * computed. The fringe is painted over the forehead, and the front paws come last, over the body.
 * When beaten, both fans get shorter quills and the mouth turns wavy.
 */
import { eachSide, line, oval, type Point, shape, slant, smooth } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#0a2c5a';
const skin = slant('#fff4dc', '#f0c890 45%', '#b0744a');
const quills = slant('#ffffff', '#5fe0f8 40%', '#1070c0');

/** The outline of quills that spread like a fan around the back, from one side over the top to the other. */
const fan = (count: number, long: number, foot: number): Point[] => {
  // The first argument runs from 0 to 1 over 4.3 radians, with 0.5 straight up from the centre
  // 0,14: 0.5 with reach 114 gives 0,-100.
  const point = (part: number, reach: number): Point => [Math.sin((part - 0.5) * 4.3) * reach, 14 - Math.cos((part - 0.5) * 4.3) * reach];
  const quill = (i: number): Point[] => {
    // Even quills are 12 percent shorter. Their reach has to stay above foot, or the tips would
    // point inwards; the beaten outer fan has 79.2 against 74.
    const tip = point((i + 0.5) / count, long * (i % 2 ? 1 : 0.88));
    return [point(i / count, foot), tip, tip];
  };
  // Each quill brings only its first foot, so the second foot of the last one is added here, then
  // a low point in the middle that closes the fan under the body.
  return [...Array.from({ length: count }, (_, i) => quill(i)).flat(), point(1, foot), [0, 80]];
};
const fringe =
  '-50,-10 -52,-40 -36,-34 -34,-62 -16,-48 0,-74 0,-74 16,-48 34,-62 36,-34 52,-40 50,-10 28,-26 14,-20 0,-4 0,-4 -14,-20 -28,-26';

/** The water porcupine with quills of ice, one of the black tortoise's guards. */
export default guard('bi', ink, ({ beaten, part, eyes }) => {
  const [outer, inner] = [fan(15, beaten ? 90 : 114, 74), fan(12, beaten ? 72 : 86, 58)];
  return [
    part(outer, quills),
    part(inner, slant('#e8ffff', '#8af0f8 45%', '#2a9ad8')),
    eachSide((side) => part(at(side * 28, 88, '-20,-10 16,-12 24,4 14,14 -18,12', side), skin)),
    part(
      symmetric('0,20 34,22 50,44 46,74 26,92 0,94'),
      slant('#6fd8f0', '#2a86d0 50%', '#123c8a'),
      shape(smooth(symmetric('0,34 22,38 32,58 24,84 0,96')), '#fff4dc'),
    ),
    eachSide((side) => part(at(side * 50, -4, '-14,8 -10,-12 6,-18 16,-8 14,8 2,14', side), skin, oval(side * 52, -5, 7, 7, '#e88a7a'))),
    part(symmetric('0,-34 16,-44 22,-30 42,-28 54,-4 50,18 34,36 16,46 0,48'), skin),
    part(fringe, quills),
    part(symmetric('0,12 13,14 22,30 17,46 0,52'), slant('#ffffff', '#fff0dc 60%', '#d8b08a')),
    part(symmetric('0,10 13,12 15,22 0,32'), slant('#8a9ad8', '#1c2c6a')),
    line(beaten ? 'M-10 42Q-4 36 0 42Q4 48 10 42' : 'M-11 39Q0 48 11 39', ink, 4),
    eyes(25, 6, 12, '#2ea8f0'),
    eachSide((side) => part(at(side * 50, 54, '-14,-10 8,-14 20,0 10,14 -10,12', side), skin)),
  ].join('');
});
