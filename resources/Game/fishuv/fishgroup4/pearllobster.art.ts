/*
 * Draws a lobster set with pearls, seen from above with its head to the right. Claws, legs and
 * feelers are drawn for one side and handed to bothSides. The fixed parts are made once at
 * loading, and swim turns or bends them by sines of time. The chest stays rigid and is painted
 * after the limbs and the tail, so it covers the places where they join.
 */
import { ball, bentDrawing, eye, fitted, glow, line, lines, oval, type Point, shape, smooth, strip } from '#art/draw';
import { bothSides, domed, trailing } from '#art/fish/fromAbove';
import { twinkle } from '#art/fish/shine';
import { turned } from '#art/fish/turn';

const ink = '#5a2350';
const shell = '#fff0f7';
const pale = '#ffc0da';
const gold = '#ffc23a';
/**
 * The shade is picked by comparing colour strings, so a colour other than gold or pale gets the
 * lilac shade of the shell.
 */
const part = (outline: string, colour = shell, width = 3.2) =>
  domed(smooth(outline), colour, ink, {
    width,
    dark: colour === gold ? '#d8740c' : colour === pale ? '#e8508e' : '#c88ae0',
    rim: '#ffffff',
  });
const pearl = (x: number, y: number, r: number) =>
  oval(x, y, r + 3.6, r + 3.6, ink) +
  oval(x, y, r + 1.8, r + 1.8, '#ffcf4a') +
  oval(x, y, r, r, glow('#ffffff', '#ffffff 40%', '#cfe4ff 72%', '#ffb0dc')) +
  oval(x, y, r * 0.36, r * 0.32, '#ffffff');

const chest =
  part('82,0 70,-9 66,-18 40,-29 4,-30 -18,-22 -18,22 4,30 40,29 66,18 70,9') +
  line('M-4 -28Q-11 0 -4 28', '#c88ae0', 3.4) +
  [7, 24, 44].map((x, i) => pearl(x, 0, 5 + i * 1.6)).join('') +
  bothSides(eye(59, 18, 10, { ink, iris: '#3a7af0' }));

const rings = [0, 1, 2, 3, 4]
  .map((i) => {
    // Rings narrow towards the tail: half is 29 for the first and 17.8 for the fifth. They lie 17
    // apart but are about 27 long, so neighbours overlap. The reversal below paints the front ring
    // last, on top of the one behind it.
    const [x, half] = [-26 - i * 17, 29 - i * 2.8];
    return (
      bothSides(part(`${x},${half - 4} ${x - 8},${half + 11} ${x - 14},${half + 11} ${x - 14},${half - 6}`, gold, 2.6)) +
      part(
        `${x + 12},0 ${x + 8},${-half} ${x - 10},${-half + 2} ${x - 15},0 ${x - 10},${half - 2} ${x + 8},${half}`,
        i % 2 ? pale : shell,
      ) +
      shape(smooth(`${x + 2},${-half * 0.5} ${x + 6},0 ${x + 2},${half * 0.5} ${x - 5},0`), '#ffffffd0')
    );
  })
  .reverse()
  .join('');
const fan =
  bothSides(part('-108,10 -118,26 -140,44 -156,42 -152,26 -134,10', gold) + part('-108,6 -126,12 -152,22 -164,14 -158,4 -130,-2', pale)) +
  part('-104,0 -112,-10 -148,-12 -160,0 -148,12 -112,10');

const leg = (x: number, lean: number) =>
  part(`${x - 5},-22 ${x + 5},-22 ${x + 9 + lean * 0.3},-48 ${x + lean},-70 ${x + lean},-70 ${x + lean * 0.3},-46`, pale, 2.8);
/**
 * Lean goes from 6 at the front leg to -33 at the last, so the rear legs point backwards. The x is
 * kept because swim needs it as the pivot.
 */
const legs = [38, 21, 4, -12].map((x, i) => [leg(x, 6 - i * 13), x] as const);

const forearm = part('58,-24 66,-40 84,-48 98,-46 98,-36 84,-34 72,-20') + pearl(76, -37, 4.6);
const pincer =
  part('96,-34 92,-54 108,-72 136,-76 162,-62 162,-62 142,-58 128,-50 116,-34') +
  line('M104 -60Q120 -70 138 -68', '#ffffff', 4) +
  pearl(108, -50, 5.6);
const thumb = part('106,-36 122,-44 146,-46 160,-54 160,-54 154,-36 132,-26 112,-26', pale);

/** Pearls on a thread that trails behind. */
function feeler(time: number) {
  const points = Array.from({ length: 9 }, (_, i): Point => {
    const far = i / 8;
    // The thread starts at 74,-8, bows forward to about x = 90, and then sweeps back to about
    // -70,-92. Its sway is 0 at the head and 7 at the tip.
    return [74 + 50 * Math.sin(far * 2.6) - 170 * far ** 1.8, -8 - 84 * far ** 0.7 + 7 * far * Math.sin(2 * Math.PI * (time - far))];
  });
  const d = smooth(points, false);
  return lines(d, [ink, 7], [gold, 2.8]) + pearl(...(points[8] as [number, number]), 4.4);
}

function swim(time: number) {
  const grip = 8 + 9 * Math.sin(2 * Math.PI * time);
  const reach = 5 * Math.sin(2 * Math.PI * (time - 0.2));
  // A quarter of a loop between neighbouring legs makes the steps run along the body as a wave.
  const walk = legs.map(([drawing, x], i) => turned(drawing, [x, -24], 13 * Math.sin(2 * Math.PI * (time - i / 4)))).join('');
  // The thumb is turned inside the turning arm, so its grip of -1 to 17 degrees adds to the arm's
  // reach of 5 either way.
  return (
    bothSides(feeler(time) + walk + turned(forearm + turned(thumb, [108, -34], grip) + pincer, [62, -24], reach)) +
    bentDrawing(fan + rings, trailing(time, -20, 130, 18)) +
    chest +
    shape(smooth('70,-4 44,-12 6,-13 44,-8'), ball('#ffffff', '#ffffff80')) +
    twinkle(120, -64, 17, time, 0.15) +
    twinkle(14, 0, 20, time, 0.45) +
    twinkle(-80, 14, 16, time, 0.75)
  );
}

export default strip('pearllobster', 12, fitted(swim));
