/*
 * Draws a head that is fixed at load and seven arms that are computed for each moment. `swim`
 * feeds `stroke` into the angle, length and curl of the arms and into a slight stretch of the
 * head. The arms are joined before the head, which therefore hides their roots.
 */
import { bentDrawing, clipped, dots, eye, fitted, glow, line, oval, shape, slant, smooth, solid, strip } from '#art/draw';
import { drawArm } from '#art/fish/arm';
import { stroke } from '#art/fish/stroke';

const ink = '#5a1d06';
const skin = slant('#fff08a', '#ffb52e 45%', '#e8691c');
const outline = smooth('56,-10 60,-34 46,-56 20,-64 -6,-56 -22,-36 -20,-14 -8,4 0,20 20,28 42,24 52,10');
const rings = '24,-48 -2,-42 -10,-20 10,-28 40,-42';

const head =
  solid(outline, skin, ink, 2.8) +
  clipped(outline, dots(rings, '#123a9c', 14) + dots(rings, '#39c8ff', 9) + dots(rings, '#ffc23e', 4)) +
  shape(smooth('16,-59 -4,-51 -16,-36 -17,-24 -6,-40 8,-51'), '#ffffffb0') +
  oval(12, 12, 8, 5, glow('#ff5a4ab0', '#ff5a4a00')) +
  eye(46, -10, 8.5, { ink }) +
  eye(23, -6, 12, { ink }) +
  line('M46 11Q40 18 32 14', ink, 2.6);

/** The root, the direction, the length and the curl of each arm. The arms behind the head come first. */
const arms = [
  [-8, 0, 205, 66, 110],
  [36, 20, 74, 48, -120],
  [2, 12, 168, 84, 130],
  [-6, 8, 190, 82, -90],
  [30, 22, 98, 62, 110],
  [8, 20, 146, 84, -130],
  [20, 23, 122, 74, 120],
] as const;

function swim(time: number) {
  // The arms close one after the other, which pushes the octopus forwards.
  const drawn = arms.map(([x, y, angle, length, curl], i) => {
    // The index sets the delay as well as the painting order, so moving an entry in `arms` also
    // changes its timing. The last arm lags by 0.18.
    const squeeze = stroke(time - i * 0.03);
    // A squeeze gathers the arms towards 152 degrees from both sides. At 1, an arm at 205 comes to
    // about 191 and one at 74 to about 94, while both grow 8 percent longer and lose 30 percent of
    // their curl.
    return drawArm(
      {
        from: [x, y],
        angle: 152 + (angle - 152) * (1 - 0.26 * squeeze),
        length: length * (1 + 0.08 * squeeze),
        width: 10,
        tip: 1.8,
        curl: curl * (1 - 0.3 * squeeze),
        phase: i * 0.13,
      },
      { paint: skin, ink, suckers: '#fff3c4', side: curl > 0 ? 1 : -1 },
      time,
    );
  });
  const squeeze = stroke(time);
  // The head uses the stroke without delay and gets longer by the share it gets thinner.
  return drawn.join('') + bentDrawing(head, ([x, y]) => [x * (1 + 0.05 * squeeze), y * (1 - 0.05 * squeeze)]);
}

export default strip('octopus', 12, fitted(swim));
