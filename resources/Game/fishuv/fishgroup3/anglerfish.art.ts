/*
 * Describes a deep-sea fish with a glowing lure as a list of parts for `jointed`, together with a
 * `sway` for the whole body. Most parts are strings built once at load, while `spots` and `lure`
 * are functions of the time because their light pulses. Moving parts give a joint and a swing, and
 * the others have just a drawing. The colour `light` ties together the lure, the spots and the
 * shine on head and jaw.
 */
import { clipped, dots, down, eye, glow, line, lines, oval, shape, slant, smooth, strip } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { jointed } from '#art/fish/parts';
import { halo } from '#art/fish/shine';
import { sway } from '#art/fish/sway';
import { veil } from '#art/fish/veil';
import { teeth } from '#art/skeletons/faces';
import { trunk } from '#art/skeletons/trunk';

const ink = '#2b0a14';
const width = 3.2;
const skin = slant('#ffb060', '#d2502f 45%', '#7a1a34');
/**
 * Must stay a six-digit colour, because two more digits for the opacity are added to it in several
 * places.
 */
const light = '#5ffbd0';

const head = '76,-14 76,-14 66,-38 40,-62 2,-70 -34,-58 -62,-30 -78,-12 -78,12 -62,32 -34,56 0,66 26,60 34,40 30,16 30,16 50,2';
const body = trunk({
  outline: head,
  paint: down('#ff9a52', '#d8502f 42%', '#8a2038'),
  ink,
  width,
  dusk: '#4a0c38',
  marks:
    oval(84, -40, 74, 62, glow(`${light}70`, `${light}28 50%`, `${light}00`)) +
    dots('-12,-50 -30,-38 8,-54 -44,-18 -22,-22 2,-34', '#ffb87a70', 9) +
    dots('-4,-42 -36,-28 -14,-32 14,-44 -54,-6', '#ffb87a70', 5),
  gloss: '62,-38 38,-56 2,-63 -34,-50 -58,-28 -34,-40 2,-50 34,-44',
});

const jaw = '29,18 29,18 52,37 78,31 98,-2 98,-2 108,24 95,56 60,77 20,76 -16,62 -16,62 6,52 22,38';
/**
 * The teeth come first so that the jaw covers their roots. The outline is drawn at twice `width`,
 * and the fill then hides its inner half, which leaves 3.2 showing.
 */
const jawDrawing =
  teeth('96,4 44,34', [16, 24, 15, 26, 16, 18], ink) +
  line(smooth(jaw), ink, width * 2) +
  shape(smooth(jaw), down('#f07a42', '#c4432f 45%', '#7a1c36')) +
  clipped(smooth(jaw), oval(104, 0, 60, 50, glow(`${light}70`, `${light}00`)) + line('M0 74Q60 84 96 50', `${light}c0`, 5)) +
  dots('84,40 70,54 52,62 32,64', '#ffb87a80', 6);

const bulb = smooth('118,-70 128,-62 130,-48 120,-38 108,-42 104,-54 108,-66');
/**
 * The stalk starts at 34,-62, the same point that the parts list uses as its joint, so it swings
 * from its root. The halo pulses twice in a loop, between 39 and 49.
 */
const lure = (time: number) =>
  lines('M34 -62C44 -104 94 -112 116 -70', [ink, 8.5], ['#d86a44', 3.6]) +
  halo(117, -54, 44 + 5 * Math.sin(4 * Math.PI * time), light) +
  line(bulb, ink, 5) +
  shape(bulb, glow('#fff', '#d8fff2 40%', light)) +
  oval(113, -59, 3.5, 5, '#fff');

/**
 * The sizes run between 4 and 12, each spot a fifth of a loop behind the last. The first peaks at
 * time 0.25 and the second at 0.45, so the light runs towards the head. The fixed dots repeat the
 * centres of the halos, such as -41,10 for the second, and must move with them.
 */
const spots = (time: number) =>
  [0, 1, 2, 3, 4].map((i) => halo(-58 + i * 17, 6 + i * 4, 8 + 4 * Math.sin(2 * Math.PI * (time - i / 5)), light)).join('') +
  dots('-58,6 -41,10 -24,14 -7,18 10,22', '#eafff6', 5);

const fin = (root: string, tips: string, notch = 0.3) => drawFin({ root, tips, notch, rays: `${ink}90` }, skin, ink, width);

/**
 * The mouth lining and upper teeth are listed before the body, and the lower jaw after it. The jaw
 * turns around 20,34 with its own teeth inside its drawing, so they move along with it. The two
 * small fins have phases half a loop apart.
 */
export default strip(
  'anglerfish',
  12,
  jointed(
    0.75,
    [
      { drawing: fin('-72,-11 -72,11', '-104,-34 -116,-16 -118,4 -112,22 -100,36'), joint: [-74, 0], swing: 14, soft: 0.4 },
      { drawing: fin('-14,-66 -56,-36', '-22,-92 -42,-90 -60,-78 -72,-60 -76,-42'), joint: [-36, -54], swing: 7 },
      { drawing: fin('-30,56 -58,34', '-46,84 -62,78 -74,62 -76,44'), joint: [-46, 46], swing: 8, phase: 0.5 },
      { drawing: shape(smooth('76,-16 76,-16 30,-4 22,22 30,50 70,52 98,0 98,0'), down('#3a0618', '#a02048')) },
      { drawing: teeth('38,10 78,-12', [12, 22, 14, 24, 15], ink) },
      { drawing: body },
      { drawing: jawDrawing, joint: [20, 34], swing: 4, soft: 0, phase: 0.1 },
      { drawing: spots },
      { drawing: eye(40, -28, 13, { iris: '#ffd23e', ink }) + line('M22 -44Q42 -46 58 -32', ink, 5.5) },
      {
        drawing: veil({ root: [-6, 34], angle: 165, spread: 110, length: 50, rays: 5, paint: skin, ink, width: 2.8, hem: '#ffc27a90' }),
        joint: [-6, 34],
        swing: 24,
        phase: 0.3,
      },
      { drawing: lure, joint: [34, -62], swing: 7, soft: 0.5 },
    ],
    (time) => sway({ nose: 100, tail: -116, swing: 0.12, waves: 0.5 }, time),
  ),
);
