/*
 * Draws a swimmer whose body and face are fixed strings, while two rippling hems and five arms are
 * drawn anew for the given time. `swim` sets the depth by the order of joining: hems, two upper
 * arms, body, three lower arms, face. The face comes last because the arms start inside the head
 * outline and their roots must be covered.
 */
import { clipped, dots, down, eye, fitted, glow, line, oval, pointsOf, shape, slant, smooth, solid, strip } from '#art/draw';
import { drawArm } from '#art/fish/arm';
import { drawHem } from '#art/fish/hem';

const ink = '#3a0d3f';
const skin = down('#ff9ad0', '#d1418f 45%', '#8a2278');
const mantle = smooth('34,-20 14,-32 -16,-36 -48,-30 -74,-15 -86,0 -74,15 -46,27 -14,30 16,25 32,14');
const head = smooth('22,-20 36,-29 54,-28 68,-18 76,-4 74,10 60,19 38,20 22,12');
/**
 * Both roots run about three units inside the edge of the mantle and meet at its rear point,
 * -86,0. The mantle is painted later and covers the seam. The lower hem has `side` -1 to face the
 * other way.
 */
const hems = [
  { root: pointsOf('34,-17 14,-29 -16,-33 -48,-27 -72,-13 -86,0'), depth: 16, waves: 2.5, phase: 0.4 },
  { root: pointsOf('32,10 16,22 -14,27 -46,24 -72,13 -86,0'), depth: 21, side: -1, waves: 2.5 },
] as const;
const skirt = { paint: slant('#fff8c0', '#ffcf4a', '#ff9a3a'), ink };

/**
 * Stripes end at y 10 or 16 in turn. For x -76 the path is M-54 -44Q-72 -24 -66 -8Q-63 2 -72 10.
 * They start above the mantle, and the clip in `body` cuts them off at its edge.
 */
const zebra = [-76, -56, -36, -16, 4]
  .map((x, i) => `M${x + 22} -44Q${x + 4} -24 ${x + 10} -8Q${x + 13} 2 ${x + 4} ${10 + (i % 2) * 6}`)
  .join('');
const body =
  solid(mantle, skin, ink, 2.8) +
  clipped(mantle, line(zebra, '#fff0d8', 6.5) + dots('-62,10 -42,19 -22,22 -2,22 14,17', '#ffe27a', 5)) +
  shape(smooth('20,-24 -14,-30 -46,-24 -68,-12 -44,-19 -14,-23'), '#ffffff70');
const face =
  solid(head, skin, ink, 2.8) +
  dots('34,-20 42,-23 32,-11', '#fff0d8', 5) +
  oval(48, 10, 8, 5, glow('#ff8a5cc0', '#ff8a5c00')) +
  eye(52, -6, 11, { iris: '#ffc93e', ink }) +
  line('M70 8Q66 14 59 13', ink, 2.4);

function swim(time: number) {
  // The arms share width, taper and wave size. The separate phases keep them from moving in step.
  const arm = (x: number, y: number, angle: number, length: number, curl: number, phase: number) =>
    drawArm({ from: [x, y], angle, length, width: 8, tip: 1.5, curl, wave: 11, phase }, { paint: skin, ink, suckers: '#ffd0a8' }, time);
  const [above, below] = hems;
  return (
    drawHem(above, skirt, time) +
    drawHem(below, skirt, time) +
    arm(62, -12, -38, 46, -60, 0.3) +
    arm(64, -8, -14, 52, -70, 0.5) +
    body +
    arm(62, 8, 38, 40, 50, 0.2) +
    arm(64, 4, 22, 50, 60, 0.05) +
    arm(66, -2, 4, 56, 40, 0.9) +
    face
  );
}

export default strip('cuttlefish', 12, fitted(swim));
