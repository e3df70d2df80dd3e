/*
 * Draws a coiled shell with a face and eight feelers that react to a shared stroke. The shell is
 * built once at load from points given by angle and distance around `middle`. `swim` draws the
 * feelers with odd numbers behind the shell and the even ones in front. The face then covers their
 * roots, and the finished drawing rocks as one.
 */
import { clipped, eye, fitted, line, lines, type Point, pair, shape, slant, smooth, solid, strip } from '#art/draw';
import { drawArm } from '#art/fish/arm';
import { stroke } from '#art/fish/stroke';
import { turned } from '#art/fish/turn';

const ink = '#4a1420';
const middle: Point = [-10, -6];
/** A point of the shell. `degrees` is its angle around the middle, and `reach` its distance from there. */
const round = (degrees: number, reach: number): Point => [
  middle[0] + Math.cos((degrees * Math.PI) / 180) * reach,
  middle[1] + Math.sin((degrees * Math.PI) / 180) * reach,
];
const outline = smooth('34,-30 16,-54 -16,-62 -48,-50 -66,-20 -62,12 -40,36 -8,43 18,35 32,16 22,-8');
/**
 * Ten steps of 36 degrees make a full turn, and each step shrinks the distance to 0.86 of the
 * last. The 15 points wind 1.4 turns, from 34 down to about 4.
 */
const groove = smooth(
  Array.from({ length: 15 }, (_, i) => round(-30 - i * 36, 34 * 0.86 ** i)),
  false,
);
/** Flame-shaped marks that point from the back to the middle, curved like the shell. */
const flames = [-58, -84, -110, -136, -162, -188, -214, -240]
  .map((turn, i) => {
    const tip = i % 2 ? 34 : 24;
    // Starts and ends at 76, outside the shell, so the clip gives the flame a base that follows
    // the edge. The first goes in from -67 degrees to its tip at -46 degrees and reach 24, then
    // out again at -50. Odd flames are shorter, with the tip at 34.
    return `M${pair(round(turn - 9, 76))}Q${pair(round(turn - 3, 46))} ${pair(round(turn + 12, tip))}Q${pair(round(turn + 10, 50))} ${pair(round(turn + 8, 76))}Z`;
  })
  .join('');
const shell =
  solid(outline, slant('#fffdf0', '#ffeccc 50%', '#eab98a'), ink, 2.8) +
  clipped(outline, shape(flames, slant('#ff9a5c', '#dc4630 55%', '#9c1f30')) + lines(groove, ['#c9865a80', 9], [ink, 2.8])) +
  shape(smooth('-4,-57 -30,-52 -51,-35 -59,-14 -46,-32 -27,-45'), '#ffffffb0');
const hood = smooth('10,-34 30,-40 50,-30 62,-14 62,-6 46,-10 28,-12 14,-8 6,-18');
const pink = slant('#ffc2d8', '#f0709a');

function swim(time: number) {
  // The nautilus spouts water, which pushes it forwards, and stretches its feelers.
  const push = stroke(time);
  // Feelers fan out in steps of 15 degrees, with the curl changing sides. With `push` at 0, number
  // 3 starts at 37,12.2 with angle 31 and length 42. A stroke swings them back by 6 degrees and
  // stretches them by 7 for each unit of `push`.
  const feeler = (i: number) =>
    drawArm(
      {
        from: [46 - i * 3, 2 + i * 3.4],
        angle: -14 + i * 15 - 6 * push,
        length: 42 + (i % 3) * 6 + 7 * push,
        width: 5,
        tip: 1.6,
        curl: i % 2 ? 60 : -50,
        wave: 16,
        phase: i * 0.17,
      },
      { paint: pink, ink, outline: 2.2 },
      time,
    );
  const drawing =
    [1, 3, 5, 7].map(feeler).join('') +
    shell +
    [0, 2, 4, 6].map(feeler).join('') +
    solid(smooth('8,-14 36,-18 56,-8 58,8 46,24 26,30 10,22 4,4'), slant('#ff9ab8', '#d84a80'), ink, 2.6) +
    eye(36, 2, 12, { iris: '#ffc93e', ink }) +
    line('M55 10Q53 19 44 20', ink, 2.6) +
    solid(hood, slant('#ffb86a', '#e8583a 50%', '#a82a35'), ink, 2.8);
  // The delay of 0.2 makes the rocking run behind the clock that drives the stroke.
  return turned(drawing, [-12, 0], 4 * Math.sin(2 * Math.PI * (time - 0.2)));
}

export default strip('nautilus', 12, fitted(swim));
