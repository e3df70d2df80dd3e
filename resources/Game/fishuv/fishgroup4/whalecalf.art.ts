/*
 * Draws a whale calf that bobs, beats its tail and blows a fountain once per loop. The body, tail,
 * flipper and two sets of eyes are made once at loading, and swim bends the moving parts with
 * functions that leave their roots nearly still. The fountain is the exception, as its shape is
 * built anew for the time asked. It ends before the calf closes its eyes.
 */
import {
  ball,
  bentDrawing,
  clipped,
  dots,
  down,
  eye,
  glow,
  line,
  oval,
  type Point,
  picture,
  place,
  shape,
  smooth,
  solid,
  strip,
} from '#art/draw';
import { star } from '#art/items';

const ink = '#10235e';
const skin = ball('#d4fbff', '#5fcbff 34%', '#2f8cf2 66%', '#2450c0');
const bodyOutline = smooth('100,8 92,-36 64,-72 20,-90 -28,-84 -68,-58 -92,-18 -94,22 -74,60 -36,84 12,90 58,78 90,46');
const belly = 'M-110 48C-70 56 -30 40 14 26C34 56 76 60 98 10L130 0L120 120L-120 120Z';
const mouth = smooth('14,26 14,26 40,33 70,28 96,11 96,11 86,38 62,50 36,45');
const pleats = [0, 1, 2, 3]
  .map((i) => `M${-60 + i * 10} ${62 + i * 8}C${-10 + i * 6} ${58 + i * 10} ${20 + i * 4} ${54 + i * 10} ${98 - i * 6} ${42 + i * 12}`)
  .join('');

/**
 * The belly is clipped to the body but paints over the inner half of its edge, so the outline is
 * drawn again afterwards. The eyes are left out because swim swaps them.
 */
const body =
  solid(bodyOutline, skin, ink, 4, { rim: '#7df0ffc0' }) +
  clipped(bodyOutline, shape(belly, down('#ffffff', '#fff4dc 55%', '#e8c8b8')) + line(pleats, '#d8a89c', 3.4) + line(belly, ink, 3.6)) +
  line(bodyOutline, ink, 4) +
  shape(smooth('-70,-34 -46,-62 -10,-76 26,-78 26,-78 -4,-66 -34,-48 -58,-20'), '#ffffffa8') +
  dots('-8,-62 6,-66 -66,6 -58,16', '#c8f8ffb0', 7) +
  place(-40, -26, shape(star(21), ink) + shape(star(15.5), ball('#ffe6a0', '#ff9a4a 50%', '#e8502a')), { angle: -14 }) +
  oval(6, 14, 13, 9, glow('#ff6a9ad0', '#ff6a9a00')) +
  oval(92, 4, 8, 9, glow('#ff6a9ad0', '#ff6a9a00')) +
  line(mouth, ink, 8) +
  shape(mouth, '#8a1a3a') +
  clipped(mouth, oval(62, 52, 22, 13, '#ff7a8a')) +
  line('M6 20Q10 26 16 27', ink, 4.4);
const looks =
  eye(28, -12, 17, { ink, iris: '#1f6ad0' }) +
  eye(78, -16, 13.5, { ink, iris: '#1f6ad0' }) +
  line('M10 -38Q24 -47 40 -40M70 -40Q80 -45 90 -37', ink, 4.2);
/**
 * The brows are the same as in looks, so nothing but the eyes seems to move in a blink.
 */
const sleepy = line('M11 -12Q28 2 45 -12M65 -16Q78 -5 91 -16', ink, 5) + line('M10 -38Q24 -47 40 -40M70 -40Q80 -45 90 -37', ink, 4.2);

const fluke = solid(
  smooth(
    '-56,52 -90,36 -106,10 -112,-14 -134,-22 -148,-46 -142,-62 -120,-58 -104,-44 -100,-64 -84,-84 -66,-84 -66,-58 -82,-34 -88,-14 -80,2 -56,10',
  ),
  skin,
  ink,
  4,
  { rim: '#7df0ffc0' },
);
const flipper = solid(smooth('-22,34 4,38 4,58 -14,86 -36,96 -46,88 -38,62'), skin, ink, 3.6, { rim: '#7df0ffc0' });

/** The whale's breath: a fountain that shoots up, spreads and falls. */
function spout(time: number) {
  // The jet peaks at time 0.375 and is gone by 0.75. The cap at 1 keeps the sine from going
  // negative, whose fractional power would be NaN.
  const force = Math.sin(Math.PI * Math.min(1, time / 0.75)) ** 0.7;
  const high = 62 * force;
  // Below a height of 8 nothing is drawn, drops included.
  if (high < 8) return '';
  const top = -86 - high;
  const d = smooth(
    `10,-80 16,${top * 0.6 - 34} -2,${top + 8} -24,${top + 8} -34,${top + 24} -28,${top + 6} -14,${top - 12} 10,${top - 10} 22,${top + 4} 34,${top - 10} 58,${top - 12} 72,${top + 6} 78,${top + 24} 68,${top + 8} 46,${top + 8} 28,${top * 0.6 - 34} 34,-80`,
  );
  const drops = [-48, -30, 22, 74, 92].map((x, i) => {
    // The drops make 1.2 rounds per loop, so they don't end where they began. The jump stays
    // unseen because there is no fountain at either end of the loop.
    const fall = (time * 1.2 + i * 0.13) % 1;
    return place(
      x * (0.8 + 0.3 * fall),
      top + 4 + 46 * fall ** 2 - (i % 2) * 12,
      shape('M0 -9Q7 1 5 5Q0 10 -5 5Q-7 1 0 -9Z', '#ffffff') + line('M0 -9Q7 1 5 5Q0 10 -5 5Q-7 1 0 -9Z', '#2f8cd8', 2),
    );
  });
  return line(d, '#1f6ab8', 6) + shape(d, down('#ffffff', '#d8f6ff 40%', '#7fd4ff')) + drops.join('');
}

function swim(time: number) {
  const wave = Math.sin(2 * Math.PI * time);
  const beat = ([x, y]: Point): Point => {
    // Points right of x = -50 stay still, and the cut at 0 also keeps the fractional power below
    // from giving NaN. At the tip, x = -148, the tail moves about 26 up and down, later than at
    // its root.
    const far = Math.max(0, (-50 - x) / 80);
    return [x, y + 20 * far ** 1.3 * Math.sin(2 * Math.PI * (time - 0.2 - 0.2 * far))];
  };
  const paddle = ([x, y]: Point): Point => {
    // The flipper hangs from y = 36. At y = 96 it swings 16 to either side.
    const far = Math.max(0, (y - 36) / 60);
    return [x + 16 * far * Math.sin(2 * Math.PI * (time - 0.1)), y - 4 * far * wave];
  };
  // Tail and fountain come before the body, which hides the tail's root and the foot of the jet at
  // y = -80. The flipper lies over everything.
  return place(
    -3,
    3 * wave,
    bentDrawing(fluke, beat) +
      spout(time) +
      bentDrawing(body, ([x, y]) => [x, y * (1 + 0.015 * wave)]) +
      (time > 0.78 && time < 0.9 ? sleepy : looks) +
      bentDrawing(flipper, paddle),
    { angle: 3 * Math.sin(2 * Math.PI * (time + 0.2)) },
  );
}

export default strip('whalecalf', 12, (time) => picture(304, 336, swim(time)));
