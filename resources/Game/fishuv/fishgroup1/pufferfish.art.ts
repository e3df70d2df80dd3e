/*
 * Computes a ring of spikes once at load and hands it, with a body outline, fins and face, to
 * `fish`, so nothing here reads the time and movement is set through `swing` and the `beat` of the
 * fins.
 */
import { dots, glow, line, outlined, oval, type Point, polygon, shape, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';

const ink = '#54300a';
const spikes = Array.from({ length: 34 }, (_, i): Point => {
  const angle = (i / 34) * 2 * Math.PI;
  // Even points stay in at 0.96 and odd ones stick out to 1.32, so the x radius of 50 becomes 48
  // or 66. The count of 34 must stay even, or two points of the same kind would meet where the
  // ring closes.
  const far = i % 2 ? 1.32 : 0.96;
  return [50 * far * Math.cos(angle) - 2, 45 * far * Math.sin(angle)];
});

export default strip(
  'pufferfish',
  12,
  fish({
    ink,
    swing: 0.1,
    body: '55,2 46,-20 24,-40 -4,-45 -32,-36 -50,-14 -51,12 -32,36 -4,45 26,40 46,24',
    skin: ['#ffe069', '#f5b52e 35%', '#fff3d2 62%', '#f7e2b8'],
    finPaint: slant('#ffe486', '#f2a028', '#b8660f'),
    behind: outlined(polygon(spikes), '#fff3c4', ink, 5.2) + shape(polygon(spikes), '#fff3c4'),
    fins: [
      { root: '-46,-7 -46,9', tips: '-66,-15 -74,-6 -75,6 -67,17', beat: 14 },
      { root: '-18,-40 -38,-28', tips: '-28,-60 -42,-60 -53,-46', beat: 12 },
      { root: '-20,40 -38,28', tips: '-32,57 -44,55 -52,43', beat: 12 },
    ],
    side: [{ root: '-2,0 -4,16', tips: '-20,-10 -31,0 -31,14 -20,24', beat: 26 }],
    marks: dots('2,-34 -18,-32 -34,-18 -6,-20 12,-25 -24,-12', '#a8590f', 9) + dots('-8,-41 -30,-28 -42,-6 22,-35 4,-13', '#a8590f', 5.5),
    eye: [29, -12, 12.5],
    iris: '#36b6c9',
    face:
      oval(34, 12, 9, 6, glow('#ff7a5ca0', '#ff7a5c00')) +
      outlined('M50 2Q60 -4 62 3Q64 6 61 8Q63 15 51 13Q46 8 50 2Z', '#ff9c7a', ink, 2.4) +
      line('M61 8L53 8', ink, 2),
  }),
);
