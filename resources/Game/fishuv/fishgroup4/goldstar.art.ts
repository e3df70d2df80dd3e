/*
 * Draws a starfish whose five arms bend one after the other. Each arm is a function that turns a
 * distance along the arm and an offset to the side into a point. Outline, spikes, shading and
 * studs all ask these functions for their points, so they bend as one, while the middle jewel and
 * the eyes stay still.
 */
import { clipped, eye, glow, line, oval, type Point, palette, picture, polygon, shape, smooth, strip } from '#art/draw';
import { jewel } from '#art/fish/fromAbove';
import { gleam } from '#art/fish/precious';
import { twinkle } from '#art/fish/shine';

const ink = palette.brownInk;
const arms = 5;

/** Returns the middle line of an arm, from the starfish's middle to the arm's tip. The arms bend one after the other. */
function spine(arm: number, time: number) {
  // Each arm lags a fifth of a turn behind the one before it, and bends by at most 0.2 radians.
  const bend = 0.2 * Math.sin(2 * Math.PI * (time - arm / arms));
  return (far: number, aside = 0): Point => {
    // Squaring the distance keeps the root stiff: halfway along, an arm has turned by only a
    // quarter of the bend at its tip.
    const turn = (2 * Math.PI * arm) / arms + bend * far ** 2;
    const reach = 94 * far * (1 - 0.04 * Math.abs(bend));
    return [Math.cos(turn) * reach - Math.sin(turn) * aside, Math.sin(turn) * reach + Math.cos(turn) * aside];
  };
}

function swim(time: number) {
  const all = Array.from({ length: arms }, (_, i) => spine(i, time));
  // Seven points lead up one side of the arm, over the tip and down the other. They follow the
  // same direction as the order of the arms, so the outline goes round once without crossing
  // itself.
  const outline = smooth(all.flatMap((at) => [at(0.4, -27), at(0.7, -19), at(0.95, -9), at(1.03), at(0.95, 9), at(0.7, 19), at(0.4, 27)]));
  const spikes = all
    .flatMap((at) =>
      [0.5, 0.66, 0.82].flatMap((far) =>
        [-1, 1].map((side) => {
          // The base of a spike lies inside the body, 18 from the middle line at 0.5 and 11.6 at
          // 0.82. The body is painted later and covers it.
          const wide = 28 - 20 * far;
          return polygon([at(far - 0.07, side * wide), at(far + 0.1, side * (wide + 19)), at(far + 0.07, side * wide)]);
        }),
      ),
    )
    .join('');
  // Shades one half of each arm. The shape reaches 1.05, past the tip at 1.03, so it has to be
  // clipped to the outline.
  const slopes = all.map((at) => polygon([[0, 0], at(0.36, 30), at(0.7, 22), at(1.05), at(0.7), at(0.35)])).join('');
  const studs = all
    .map((at) => [0.48, 0.68, 0.84].map((far, i) => jewel(...at(far), 5.4 - i * 1.1, i % 2 ? '#ffffff' : '#ff3f6a', ink)).join(''))
    .join('');
  return (
    line(spikes, ink, 6) +
    shape(spikes, '#ff7a3a') +
    line(outline, ink, 7) +
    shape(outline, glow('#fffde0', '#ffe25a 45%', '#ffb41f 80%', '#f08a14')) +
    clipped(outline, shape(slopes, '#d8740c70') + line(outline, '#fff8c0c0', 5)) +
    gleam(outline, time) +
    studs +
    jewel(-6, 0, 17, '#ff2f5a', ink) +
    eye(27, -16, 10, { ink, iris: '#2a9ae0' }) +
    eye(27, 16, 10, { ink, iris: '#2a9ae0' }) +
    oval(-11, -5, 4, 3, '#fff') +
    twinkle(76, -6, 20, time, 0.1) +
    twinkle(-70, 44, 18, time, 0.45) +
    twinkle(20, -74, 16, time, 0.75)
  );
}

export default strip('goldstar', 12, (time) => picture(232, 232, swim(time)));
