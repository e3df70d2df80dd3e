/*
 * Draws a genie who rises from a lamp in smoke, and passes the parts to `hero`. The lamp hangs on
 * `whole`, while the gesture moves `body`, so he floats above a lamp that stays in place. His
 * height swings by 4 around 8 and never drops below his resting place. When he lifts his right
 * arm, a glow and three sparks appear over the palm; they hang on that arm and turn with it. The
 * sparks come from one table, `charm`, which feeds their limbs, bones and slots.
 */
import { eachSide, line, lines, oval, shape, smooth } from '#art/draw';
import { spark } from '#art/festive';
import { eyesOf, laugh } from '#art/heroes/face';
import { calm, halo, hero } from '#art/heroes/hero';
import { bead, pieces } from '#art/heroes/piece';
import { both, ease, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

/**
 * The dark outline, bound into `draw` and passed separately to the beads, the mouth, the eyes and
 * the stroked rings.
 */
const ink = '#1a1e5a';
/**
 * The order of the names must match the order of the colours. `blue` is his skin and the smoke, so
 * the two run into each other.
 */
const [blue, violet, gold, red, hair, white] = ['#4ac0f4', '#8a4ae0', '#ffc23a', '#ff5a5a', '#3a2a6a', '#fff8ff'];
const draw = pieces(ink);

/**
 * The handle comes first so that the lamp covers its ends. It is stroked twice, 17 wide in ink and
 * 8 wide in gold, which leaves a rim of 4.5 on each side.
 */
const lamp =
  lines('M62 -36Q110 -48 104 -20Q98 2 58 -2', [ink, 17], [gold, 8]) +
  draw(
    '-60,-44 -92,-50 -116,-70 -140,-72 -134,-56 -112,-38 -84,-14 -40,4 40,4 74,-16 72,-40 40,-50 0,-54',
    gold,
    line('M-96 -36Q0 4 72 -30', '#c8600c', 4),
  ) +
  draw('-36,2 36,2 52,14 44,18 -44,18 -52,14', gold) +
  bead(0, -24, 11, red, ink) +
  eachSide((side) => bead(side * 32, -28, 7, '#4fe0c0', ink));

/** The smoke in which he rises out of the lamp. */
const smoke = draw(
  '-128,-70 -140,-84 -120,-98 -88,-90 -56,-76 -20,-74 -30,-90 -46,-110 -50,-134 50,-134 56,-104 44,-72 8,-52 -44,-54 -84,-66 -108,-76',
  blue,
  line('M-112 -84Q-60 -62 0 -62Q36 -74 40 -110M-30 -112Q-20 -90 8 -80', '#d8f6ffa0', 5),
);

/**
 * The sash is painted after the vest and hides its lower edge. The body reaches down to y -90
 * while the smoke begins at -134, an overlap of 44 that keeps the waist closed when the smoke
 * sways.
 */
const body =
  draw(
    symmetric('0,-186 -40,-182 -66,-164 -64,-138 -52,-118 0,-108'),
    blue,
    line('M0 -170L0 -126M-30 -150Q-14 -140 -2 -148M30 -150Q14 -140 2 -148', '#1a7ac060', 4),
  ) +
  eachSide((side) =>
    draw(
      at(0, 0, '24,-186 52,-180 70,-160 66,-128 54,-112 36,-112 44,-140', side),
      violet,
      line(smooth(at(0, 0, '22,-184 44,-144 34,-108', side), false), gold, 9),
    ),
  ) +
  draw('-56,-130 0,-114 56,-130 54,-106 0,-90 -54,-106', red, line('M-60 -116Q0 -96 60 -116', gold, 4)) +
  bead(0, -102, 11, gold, ink);

/**
 * An open hand around its own zero point, fingers up, to be placed with `at`.
 */
const palm = '-12,10 -14,-4 -24,-10 -22,-20 -10,-16 -10,-32 0,-38 7,-32 8,-22 16,-34 25,-30 22,-16 32,-20 36,-12 26,0 14,10';
/**
 * The palm is shifted to [128, -196], which puts the tip of the longest finger at [128, -234]. The
 * bracelet comes last and hides the seam between palm and arm.
 */
const armRight =
  draw(at(128, -196, palm), blue) +
  draw('48,-172 78,-168 98,-176 116,-194 136,-184 134,-160 110,-140 76,-136 54,-142', blue) +
  draw('106,-194 120,-202 144,-184 140,-170 128,-166 108,-182', gold, '', 3.8);
/**
 * The hand rests at the waist, so the forearm, painted later, runs back towards the body and over
 * it. The bracelet covers the place where they meet.
 */
const armLeft =
  draw('-70,-134 -56,-140 -46,-130 -50,-114 -64,-110 -76,-118', blue) +
  draw('-48,-172 -76,-168 -104,-146 -112,-124 -98,-108 -72,-108 -66,-132 -82,-138 -58,-142', blue) +
  draw('-86,-140 -70,-138 -66,-106 -84,-104', gold, '', 3.8);

/**
 * The ears go first, so that the head covers their inner edges. The teeth are a plain shape laid
 * over the open mouth, and the beard is painted last, over the chin.
 */
const head =
  eachSide(
    (side) =>
      draw(at(0, 0, '62,-240 84,-262 104,-268 98,-240 84,-216 66,-212', side), blue) +
      lines(`M${side * 84} -214Q${side * 96} -206 ${side * 88} -196Q${side * 78} -194 ${side * 80} -206`, [ink, 8], [gold, 3.6]),
  ) +
  draw(symmetric('0,-304 -48,-296 -74,-258 -76,-216 -58,-180 -26,-162 0,-158'), blue) +
  eachSide((side) => oval(side * 50, -194, 12, 7, '#ff7ab080')) +
  laugh(0, -190, 24, 17, ink) +
  shape('M-17 -187L17 -187L14 -181L-14 -181Z', '#fff') +
  line('M-7 -204Q0 -196 8 -205', '#1a6ab0', 4) +
  draw('-12,-164 12,-164 16,-148 6,-128 18,-116 2,-118 -10,-134 -14,-150', hair, '', 3.8);

/**
 * Drawn at depth 7 over the feather at 6, so the foot of the feather at y -330 is tucked behind
 * the cloth and the jewel.
 */
const turban =
  draw(
    '-80,-276 -88,-308 -66,-340 -20,-356 30,-354 72,-336 90,-304 80,-274 40,-288 0,-292 -40,-288',
    violet,
    line('M-84 -306Q-20 -340 60 -342M-78 -284Q0 -330 88 -316M-60 -344Q20 -330 86 -286', '#5a1ab080', 5) +
      line('M-74 -318Q-40 -344 0 -346', '#e0c0ff', 5),
  ) +
  draw('0,-334 18,-318 18,-298 0,-282 -18,-298 -18,-318', gold) +
  bead(0, -309, 10, red, ink);
/**
 * Its pivot [0, -334] lies near its foot, so the sway is widest at the tip, up at y -412.
 */
const feather = draw(
  '-8,-330 -20,-358 -14,-392 10,-412 30,-404 24,-392 34,-380 22,-370 26,-356 12,-348 8,-330',
  white,
  line('M0 -334Q-4 -370 16 -400', '#b090e0', 3.6),
);

/**
 * Each row holds a spark's offset to the side, its extra height and its delay in seconds. The
 * second row makes wish1: it sits at [140, -282], starts at 4.9 s, is brightest at 5.2 s and is
 * gone at 6 s. The last one ends at 6.3 s, just before the arm is back at 6.4 s, so a longer delay
 * would outlast the gesture. The index forms the names, which must be the same for limbs, bones
 * and slots.
 */
const charm = [
  [-30, 20, 0],
  [0, 52, 0.3],
  [34, 26, 0.6],
] as const;

/** The genie of the magic lamp. */
export default hero({
  eyes: eyesOf({ at: [0, -232], apart: 32, r: 14.5, ink, iris: '#8a3ad0', brow: 9, stern: 2, browColour: hair }),
  limbs: {
    lamp: { on: 'whole', at: [0, 0], drawing: lamp, depth: -1 },
    smoke: { at: [-120, -70], drawing: smoke, depth: -2, sway: 0.8 },
    trunk: { at: [0, -100], drawing: body },
    armLeft: { at: [-54, -158], drawing: armLeft, depth: 2, sway: 1.5, lag: 0.3 },
    armRight: { at: [54, -156], drawing: armRight, depth: 2, sway: 3, lag: 0.7 },
    head: { at: [0, -166], drawing: head, depth: 3 },
    feather: { on: 'head', at: [0, -334], drawing: feather, depth: 6, sway: 4, lag: 0.4 },
    turban: { on: 'head', at: [0, -290], drawing: turban, depth: 7 },
    light: {
      on: 'armRight',
      ...halo([140, -246], 90, '#ffc0e8'),
      alpha: 0,
      depth: 8,
    },
    ...Object.fromEntries(
      charm.map(([x, y], i) => [
        `wish${i}`,
        { on: 'armRight', at: [140 + x, -230 - y] as const, picture: spark, glow: true, alpha: 0, depth: 8, scale: 1.3 },
      ]),
    ),
  },
  looks: [[1.9], [3.6], [4.7, 6.1]],
  gesture: {
    bones: {
      body: { x: wave(calm, 4), y: wave(calm, 4, { beats: 3, middle: 8 }) },
      armRight: { angle: ease(4.2, 0, 4.6, 12, 5, -6, 6, -2, 6.4, 0) },
      ...Object.fromEntries(
        charm.map(([, , lag], i) => [
          `wish${i}`,
          { ...both(ease(4.6 + lag, 0.3, 5 + lag, 1.5, 5.7 + lag, 0.4)), angle: ease(4.6 + lag, 0, 5.7 + lag, 120) },
        ]),
      ),
    },
    slots: {
      light: { alpha: ease(4.5, 0, 5, 0.9, 5.8, 0.7, 6.4, 0) },
      ...Object.fromEntries(charm.map(([, , lag], i) => [`wish${i}`, { alpha: ease(4.6 + lag, 0, 4.9 + lag, 1, 5.7 + lag, 0) }])),
    },
  },
});
