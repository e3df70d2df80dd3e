/*
 * Draws a barracuda from back to front as a list of parts and hands them, with a swimming motion,
 * to strip. The tail, dorsal and paired fins come before the body so that it covers their roots,
 * while the face, the near side fin and the glints go over it. The dark mouth is painted first and
 * the teeth after it, and the body then overlaps both. Parts with a joint also swing about that
 * point, on top of the motion that dart supplies.
 */
import { dots, down, eye, line, oval, type Point, shape, slant, smooth, strip } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { jointed } from '#art/fish/parts';
import { twinkle } from '#art/fish/shine';
import { sway } from '#art/fish/sway';
import { teeth } from '#art/skeletons/faces';
import { trunk } from '#art/skeletons/trunk';

const ink = '#12233f';
const width = 3;
const gold = slant('#fff6a8', '#ffcf35 45%', '#dd8a0c');

/**
 * Each x gives one closed bar that starts on the back at y -36 and narrows downwards. Every second
 * bar ends at -2 instead of 4, so the lower edge looks uneven. For x 66 the bar runs from 66,-36
 * through 57,-13 to 63,4 and back up to 75,-36. The joined result is one path, painted with a
 * single shape call.
 */
const bars = [66, 48, 30, 12, -6, -24, -42, -60, -78, -96]
  .map((x, i) => {
    const low = i % 2 ? -2 : 4;
    return smooth(`${x},-36 ${x},-36 ${x - 9},-13 ${x - 3},${low} ${x - 3},${low} ${x + 1},-13 ${x + 9},-36`);
  })
  .join('');

const body = trunk({
  outline:
    '138,-9 138,-9 116,-17 88,-24 52,-29 8,-28 -44,-22 -92,-11 -120,-7 -120,8 -92,13 -44,23 8,30 54,32 94,30 128,24 152,9 152,9 124,13 94,6 94,6 118,-1',
  paint: down('#3f78bd', '#a4cdf0 30%', '#ffffff 50%', '#ffffff 70%', '#c6d9ec'),
  ink,
  width,
  dusk: '#3a5a9a',
  marks:
    shape(bars, '#1d4a86c0') +
    dots('44,12 20,14 -4,13 -28,12 -52,9 -76,7 32,20 8,21 -16,19 -40,16', '#8fb4da', 4) +
    line('M78 4Q20 5 -124 1', '#ffb81f', 5) +
    line('M78 2.5Q20 3.5 -124 -0.5', '#fff3a8', 1.6) +
    line('M74 -24Q62 2 74 28', `${ink}90`, 2.8),
  gloss: '120,-14 88,-20 52,-25 8,-24 -44,-18 -92,-8 -44,-13 8,-16 52,-17 90,-14',
});

const fin = (root: string, tips: string, notch = 0) => drawFin({ root, tips, notch, rays: '#8a520880' }, gold, ink, width);

/** The barracuda shoots forwards with one stroke of its tail, and then glides. */
const dart = (time: number) => {
  // The added sine makes the beat run unevenly: about one and a half times normal speed at time 0
  // and half speed at time 0.5. It is zero at both 0 and 1, so the loop still closes.
  const bend = sway({ nose: 152, tail: -160, swing: 0.13, waves: 0.8 }, time + 0.08 * Math.sin(2 * Math.PI * time));
  // Moves the fish up to 9 units forwards and back, fastest near time 0.1, just after the quickest
  // part of the tail stroke.
  const ahead = 9 * Math.sin(2 * Math.PI * time - 0.6);
  return (point: Point): Point => {
    const [x, y] = bend(point);
    // The push is added after the bend, because bending depends on where a point lies along the
    // body and must not see the shifted x.
    return [x + ahead, y];
  };
};

export default strip(
  'barracuda',
  12,
  jointed(
    0.8,
    [
      { drawing: fin('-114,-7 -114,8', '-136,-34 -158,-48 -148,-20 -138,0 -148,20 -158,48 -136,34'), joint: [-114, 0], swing: 5 },
      { drawing: fin('24,-26 -8,-25', '14,-50 0,-52 -14,-44 -24,-30', 0.3), joint: [8, -25], swing: 4 },
      { drawing: fin('-52,-18 -76,-13', '-72,-47 -85,-46 -92,-20'), joint: [-64, -16], swing: 5 },
      { drawing: fin('-52,19 -76,14', '-72,47 -85,46 -92,20'), joint: [-64, 16], swing: 5, phase: 0.5 },
      { drawing: fin('28,27 12,27', '12,48 0,50 -2,33'), joint: [20, 27], swing: 8 },
      { drawing: shape(smooth('134,-8 134,-8 92,0 92,10 92,10 148,12 148,12'), '#6a0f34') },
      { drawing: teeth('104,5 134,-6', [5, 8, 6, 9, 7], ink) + teeth('144,11 106,9', [10, 6, 9, 6, 7], ink) },
      { drawing: body },
      { drawing: eye(86, -8, 11, { iris: '#ffc82e', ink }) + line('M72 -22L99 -16', ink, 4.4) + oval(128, -9.5, 2.2, 1.4, ink) },
      { drawing: fin('54,10 52,21', '34,5 22,13 26,26 42,28'), joint: [53, 15], swing: 22, phase: 0.2 },
      { drawing: (time) => twinkle(30, -20, 13, time, 0.15) + twinkle(-70, -8, 11, time, 0.55) },
    ],
    dart,
  ),
);
