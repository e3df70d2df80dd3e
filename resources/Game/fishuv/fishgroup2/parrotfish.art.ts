/*
 * Describes a scaly fish with a beak for `fish`, layering the marks and the face by the order in
 * which their strings are joined.
 */
import { line, outlined, shape, slant, smooth, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { scales } from '#art/fish/marks';

const ink = '#0d2c52';

/**
 * In `marks`, the head patch comes after the scales to cover them, and the first pink line repeats
 * its curved edge, so change both together. In `face`, the two beak plates come first and the band
 * lies over their roots. The band is one curve drawn 6 wide in ink and 2.6 wide in pink, which
 * leaves 1.7 of ink on either side.
 */
export default strip(
  'parrotfish',
  12,
  fish({
    ink,
    swing: 0.1,
    body: '74,4 74,-6 66,-22 46,-35 16,-38 -18,-31 -46,-16 -58,-11 -58,12 -44,18 -16,32 18,36 46,30 64,18',
    skin: ['#5ff0d0', '#1fc4c0 45%', '#4fd67a 80%', '#d8f06a'],
    finPaint: slant('#ffe27a', '#ff8fb0 45%', '#c93c8c'),
    fins: [
      { root: '-54,-11 -54,12', tips: '-88,-34 -80,-16 -74,0 -80,18 -90,36', beat: 5, border: '#7df3ff' },
      { root: '38,-34 -44,-15', tips: '28,-48 8,-52 -14,-49 -34,-42 -54,-30', notch: 0.08, border: '#7df3ff' },
      { root: '2,34 -42,17', tips: '-10,48 -30,46 -50,32', notch: 0.08, border: '#7df3ff' },
    ],
    side: [{ root: '18,0 14,16', tips: '-4,-12 -20,-2 -22,14 -8,24', beat: 34, paint: slant('#fff27a', '#ffb52e', '#f06a4a') }],
    marks:
      scales([-60, -44], [22, 40], 17, '#ff8fc4d0') +
      shape('M32 -50Q12 0 32 50L90 50V-50Z', '#2cc8cc') +
      line('M32 -50Q12 0 32 50M72 -14Q58 -27 42 -25Q32 -24 25 -17M70 13Q54 8 40 12Q32 15 24 13', '#ff8fc4', 4.6),
    eye: [48, -9, 9],
    iris: '#ff9a3a',
    face:
      outlined(smooth('66,-13 76,-16 88,-9 92,1 88,6 80,2 68,2'), slant('#fffdf0', '#ffe9b8'), ink, 2.6) +
      outlined(smooth('67,2 79,4 86,8 80,17 66,16'), slant('#fff6d8', '#f0c98a'), ink, 2.6) +
      line('M66 -15Q60 2 65 18', ink, 6) +
      line('M66 -14Q60 2 65 17', '#ff8fc4', 2.6),
  }),
);
