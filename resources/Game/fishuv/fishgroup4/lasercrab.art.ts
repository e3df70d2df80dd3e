/*
 * Draws a crab that carries a laser gun on its back. Over one turn of time a light fills the gun's
 * barrel, a flash bursts at the muzzle and the gun jumps back. These three have no shared state
 * and are matched only by their time values, so a change to one means checking the others. The
 * legs step at twice the pace of the claws, and the body and the gun bob along with them.
 */
import { bulge, mirrored } from '#art/cannons/parts';
import {
  ball,
  clipped,
  down,
  eye,
  glow,
  line,
  lines,
  oval,
  type Point,
  picture,
  place,
  polygon,
  shape,
  smooth,
  solid,
  strip,
  tube,
} from '#art/draw';
import { twinkle } from '#art/fish/shine';
import { turned } from '#art/fish/turn';

const ink = '#4a0a14';
const steel = '#161a4a';
const shell = ball('#ffe2b0', '#ff7a3c 34%', '#ee3a2a 66%', '#a0142a');

const bodyOutline = smooth('0,-14 34,-16 62,-4 72,16 58,38 28,52 0,55 -28,52 -58,38 -72,16 -62,-4 -34,-16');
/**
 * The violet bands run past the shell above and below, and clipping cuts them to its outline.
 */
const body =
  solid(bodyOutline, shell, ink, 3.6) +
  shape(smooth('-54,6 -42,-4 -18,-8 -18,-8 -34,2 -46,14'), '#ffffffb0') +
  line('M-20 26Q0 44 20 26Z', ink, 5) +
  shape('M-20 26Q0 44 20 26Z', '#7a0a1e') +
  shape('M-14 27L14 27L11 31L-11 31Z', '#ffffff') +
  clipped(
    bodyOutline,
    [-1, 1].map((side) => lines(`M${side * 34} -22Q${side * 46} 14 ${side * 34} 60`, [steel, 14], ['#8a5cf0', 8])).join(''),
  ) +
  [-1, 1]
    .map((side) => oval(side * 40, 16, 7.6, 7.6, steel) + oval(side * 40, 16, 5, 5, ball('#fffbd0', '#ffc23a 50%', '#d9740f')))
    .join('') +
  [-62, -55, 55, 62].map((x) => oval(x, 12 - Math.abs(x) * 0.06, 2.6, 2.6, '#ffd9a0')).join('');

const arm = solid(smooth(tube('54,16,8 76,12,8 88,-6,9')), shell, ink, 3.2);
const palm = solid(smooth('78,-2 98,2 112,-16 114,-40 106,-58 106,-58 96,-46 92,-32 92,-32 80,-30 72,-16'), shell, ink, 3.4);
const thumb = solid(smooth('74,-14 70,-34 78,-54 92,-62 92,-62 90,-46 92,-30 86,-18'), shell, ink, 3.4);
/**
 * The thumb turns about its root at 80,-14, and the palm is painted over that joint. A larger grip
 * opens the claw.
 */
const claw = (grip: number) => turned(thumb, [80, -14], -grip) + palm + line('M104 -38Q106 -26 98 -14', '#ffffff90', 4);
/**
 * Each leg is a tube through hip, knee and foot, which gets thinner towards the foot. The swing
 * leaves the hip alone, lifts the knee by up to 5 and the foot by up to 3, and moves the foot up
 * to 4 outwards. A higher index gives a leg lower down and nearer the middle.
 */
const leg = (i: number, swing: number) => {
  const spine = [
    [50 - i * 9, 30 + i * 7, 6.4],
    [82 - i * 13, 30 + i * 12 - 5 * swing, 5.8],
    [104 - i * 20 + 4 * swing, 56 + i * 8 - 3 * swing, 1.6],
  ];
  return solid(smooth(tube(spine)), shell, ink, 3);
};
const stalk = solid(smooth('12,-8 14,-26 26,-26 26,-8'), shell, ink, 3);

const barrel = smooth('-14,-13 -14,-13 58,-11 58,-11 58,11 58,11 -14,13 -14,13');
const bell = smooth('52,-11 52,-11 74,-20 80,-16 80,16 74,20 52,11 52,11');
const ring = (x: number) =>
  solid(smooth(`${x - 3.4},-17 ${x + 3.4},-17 ${x + 5.4},0 ${x + 3.4},17 ${x - 3.4},17 ${x - 5.4},0`), bulge('#ffbb2c'), steel, 2.4);

/** The gun lies along the x axis and points to the right. A light runs through its glass barrel while it charges. */
function gun(time: number) {
  // The light travels from -14 to 68 and stays there from time 0.74 on; halfway, at 0.37, it is at
  // 27. The barrel ends at 58, so only the light's rear part still shows at the end.
  const charge = -14 + 82 * Math.min(1, time / 0.74);
  // The light is clipped to the glass, and the rings come after it, so it seems to pass inside
  // them.
  return (
    solid(smooth('-36,-13 -20,-19 -8,-15 -8,15 -20,19 -36,13'), bulge('#8a5cf0'), steel, 3.4) +
    solid(smooth('-28,-18 -28,-18 -18,-36 -2,-36 -2,-36 -8,-14'), bulge('#ffbb2c'), steel, 3) +
    line(barrel, steel, 6.8) +
    shape(barrel, down('#d8ffff', '#3fd4f8 40%', '#1470c8')) +
    clipped(barrel, oval(charge, 0, 24, 20, glow('#ffffff', '#ffffffd0 45%', '#9dffff00'))) +
    line('M-8 -7L50 -6', '#ffffffd0', 3.4) +
    [-2, 18, 38].map(ring).join('') +
    solid(bell, bulge('#8a5cf0'), steel, 3.4) +
    oval(80, 0, 5.6, 16.6, steel) +
    oval(80, 0, 3.8, 13, glow('#ffffff', '#7df6ff 60%', '#18a8f0'))
  );
}

function flash(time: number) {
  // Grows from 0 at time 0.62 to 1 at 0.78 and is gone again at 0.94, so the flash peaks shortly
  // after the charge has arrived.
  const power = Math.max(0, 1 - Math.abs(time - 0.78) / 0.16);
  // Outside that time nothing is drawn, rather than shapes of no size.
  if (!power) return '';
  // Sixteen points, 22.5 degrees apart. Every odd one lies close in at 11, and the even ones take
  // turns at 44 and 26, which gives four long and four short spikes.
  const spikes = Array.from({ length: 16 }, (_, i): Point => {
    const [turn, reach] = [(i * Math.PI) / 8, i % 2 ? 11 : i % 4 ? 26 : 44];
    return [Math.cos(turn) * reach * power, Math.sin(turn) * reach * power];
  });
  return oval(0, 0, 46 * power, 46 * power, glow('#c8ffffe0', '#5fe8ff90 45%', '#5fe8ff00')) + shape(polygon(spikes), '#ffffff');
}

function scuttle(time: number) {
  // The doubled time gives two steps per turn; lag is a share of one step.
  const step = (lag: number) => Math.sin(2 * Math.PI * (2 * time + lag));
  const wave = Math.sin(2 * Math.PI * time);
  // Jumps to nearly 13 just after time 0.76 and fades to 0 by 0.96.
  const recoil = time > 0.76 ? 13 * Math.max(0, 1 - (time - 0.76) / 0.2) : 0;
  const grip = 10 + 12 * wave;
  // The legs of one side are half a step off those of the other, and neighbours differ by about a
  // third. The list runs from 2 to 0, so the uppermost leg is painted over the lower ones.
  const legs = [2, 1, 0].map((i) => leg(i, step(i * 0.33)) + mirrored(leg(i, step(i * 0.33 + 0.5)))).join('');
  // The two claws are given opposite angles before one is mirrored, so one rises while the other
  // sinks.
  const lift = (degrees: number) => turned(arm + claw(grip), [54, 16], degrees);
  // With this angle and scale, the muzzle at x = 80 ends up near 86,-120, and the flash is placed
  // by hand at 88,-122. Changing the angle, the scale or the gun's place means moving the flash
  // too.
  const shot = { angle: -36, scale: 1.45 };
  // The recoil is applied inside the turned gun, so it pushes back along the barrel and not level
  // with the ground. The legs stay outside the bobbing groups, which keeps the crab's weight on
  // them.
  return place(
    0,
    34,
    legs +
      place(0, 2 * step(0), place(-8, -52, place(-recoil, 0, gun(time)), shot) + place(88, -122, flash(time))) +
      place(
        0,
        2 * step(0),
        solid(smooth('-40,-6 -34,-40 -12,-54 12,-48 30,-30 36,-6'), bulge('#8a5cf0'), steel, 3.2) +
          lift(-4 * wave) +
          mirrored(lift(4 * wave)) +
          stalk +
          mirrored(stalk) +
          body +
          eye(19, -30, 12, { ink, iris: '#25b45a' }) +
          eye(-19, -30, 12, { ink, iris: '#25b45a' }) +
          line('M-33 -46L-10 -40M33 -46L10 -40', ink, 4.6),
      ) +
      twinkle(-54, -10, 14, time, 0.2),
  );
}

export default strip('lasercrab', 12, (time) => picture(276, 276, scuttle(time)));
