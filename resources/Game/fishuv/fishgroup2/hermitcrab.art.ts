/*
 * Assembles a walking animal with a spiral shell from parts drawn once at load. The leg and claws
 * are drawn around a joint at 0,0, so `walk` can turn them there and then move them into place.
 * `swing` gives the legs, claws, eye stalks and shell their rhythm, with a phase for each use. The
 * order of joining goes from the far legs and claw to the near ones, with the body between.
 */
import { clipped, dots, eye, fitted, glow, line, lines, oval, type Point, slant, smooth, solid, strip, tube } from '#art/draw';
import { moved, turn, turned } from '#art/fish/turn';

const ink = '#4a1020';
const skin = slant('#ffb86a', '#fa6a3c 50%', '#cc2f35');

/** One turn of the shell, which lies across the line from its tip to its opening. */
function whorl([x, y]: Point, size: number, paint: string, marks: string) {
  const ring = Array.from({ length: 12 }, (_, i): Point => {
    const angle = (i / 12) * 2 * Math.PI;
    // The ring is an oval, narrower in x than in y, before it is turned by 38 around its own
    // middle. Size 43 gives radii of about 37 and 44.7.
    return [x + size * 0.86 * Math.cos(angle), y + size * 1.04 * Math.sin(angle)];
  });
  const d = smooth(ring.map(turn([x, y], 38)));
  return solid(d, paint, ink, 2.6) + clipped(d, marks);
}

/**
 * The step of 1.2566 radians is a fifth of a full turn, so five petals close the circle. The first
 * lies straight above the middle: flower(-14, -12, 11) puts it at -14,-23.
 */
const flower = (x: number, y: number, size: number) =>
  dots(
    [0, 1, 2, 3, 4].map((i): Point => [x + size * Math.sin(i * 1.2566), y - size * Math.cos(i * 1.2566)]),
    '#fff',
    size * 1.35,
  ) + dots([[x, y]], '#ffc23e', size * 1.1);

const mint = slant('#b8fff0', '#3fd6c4 45%', '#14879a');
const pink = slant('#ffd0ea', '#ff7ac0 50%', '#c23a92');
/**
 * Runs from the small tip to the opening, so a later turn overlaps the one before it.
 */
const shell =
  whorl([-66, -58], 9, '#ffd23e', '') +
  whorl([-56, -47], 17, pink, line('M-70 -40L-44 -62', '#ffffffc0', 3)) +
  whorl([-41, -34], 28, mint, dots('-58,-34 -52,-48 -40,-57 -27,-60', '#fff6c0', 7)) +
  whorl([-14, -15], 43, pink, line('M-54 2Q-48 -34 -18 -56', '#ffe27a', 7)) +
  whorl([-4, -8], 37, mint, flower(-14, -12, 11) + dots('-30,9 -19,20 -6,-35 10,-38 -35,-9 -2,24', '#ffe27a', 6));

const claw =
  solid(smooth(tube('-4,0,5 6,0,7 16,0,6')), skin, ink, 2.4) +
  solid(smooth('12,-4 18,-18 34,-23 50,-15 54,-6 54,-6 42,-8 31,-1 31,-1 43,3 52,1 52,1 46,13 30,18 15,11'), skin, ink, 2.6) +
  dots('22,-10 30,-14 24,4', '#ffe0a8', 4.5);
const leg = solid(smooth(tube('0,0,4 12,2,5.5 19,12,5 20,24,3.4 15,35,1')), skin, ink, 2.4);
const body =
  solid(smooth('2,-10 18,-21 40,-20 56,-8 60,8 50,22 28,28 6,22'), skin, ink, 2.8) +
  dots('18,-10 26,-13 14,-1', '#ffe0a8', 5) +
  oval(34, 8, 8, 5, glow('#ffe27ab0', '#ffe27a00')) +
  line('M57 2Q52 10 42 8', ink, 2.6);

function walk(time: number) {
  // Runs from -1 to 1 and repeats after one unit of time. With `phase` 0, `step` has the leg
  // upright and lifted by 5 at time 0, then turned to -18 and back on the ground at 0.25.
  const swing = (phase: number) => Math.sin(2 * Math.PI * (time + phase));
  /** A leg reaches forwards in the air and pushes back on the ground. */
  const step = (x: number, phase: number) => moved(turned(leg, [0, 0], -18 * swing(phase)), x, 19 - 5 * Math.max(0, swing(phase + 0.25)));
  const stalk = (x: number, size: number, phase: number) => {
    const d = `M${x} -12L${x + 4} -34`;
    return turned(lines(d, [ink, 11], ['#ff9a52', 6]) + eye(x + 4, -36, size, { ink }), [x, -8], 5 * swing(phase));
  };
  // Bobs twice in a loop. The claws, shell, eyes and body share it, but the legs do not, or the
  // feet would leave the ground.
  const bob = 1.5 * Math.cos(4 * Math.PI * time);
  // One stalk goes behind the shell and the other in front, and the body then covers the foot of
  // both. The near legs are about a third of a loop apart.
  return (
    step(10, 0.6) +
    step(28, 0.3) +
    moved(turned(claw, [0, 0], -42 + 12 * swing(0.2)), 50, -2 + bob) +
    moved(stalk(42, 8, 0.12) + turned(shell, [0, 10], 2.4 * swing(0)) + stalk(27, 9.5, 0) + body, 0, bob) +
    step(-8, 0) +
    step(8, 0.67) +
    step(24, 0.33) +
    moved(turned(claw, [0, 0], 16 - 11 * swing(0)), 36, 23 + bob)
  );
}

export default strip('hermitcrab', 12, fitted(walk));
