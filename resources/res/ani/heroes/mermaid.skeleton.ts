/*
 * Paints the mermaid's parts as markup strings and assembles them into one hero skeleton. Within a
 * part, later strings cover earlier ones; between parts, depth decides, from the mane at -6 behind
 * everything to the star at 7. The arms share a sway of 3 but have lags of 0.3 and 0.7, so they
 * don't move in step. In the gesture the right arm swings out to 20 twice and is back at 0 by 6.2.
 */
import { eachSide, line, smooth, tube } from '#art/draw';
import { scales } from '#art/fish/marks';
import { eyesOf, laugh } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { face, openHand } from '#art/heroes/person';
import { bead, flesh, pieces, trim } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#3c1440';
const [skin, hair, sea, gold, shell, pearl] = ['#ffd0ac', '#ff6a52', '#26c2c4', '#ffc23a', '#ffb0dc', '#fff4fa'];
const draw = pieces(ink);

/**
 * The fluke is a limb of its own so that it can sway by 9 while the tail keeps still. Its joint at
 * 108,-34 lies close to the tail's last point, 112,-42; if the tail's tip moves, the joint and
 * this outline must move with it.
 */
const fluke = draw(
  '96,-30 84,-62 58,-84 50,-108 84,-110 108,-92 116,-84 124,-108 150,-132 172,-130 172,-100 152,-72 124,-48 118,-28',
  sea,
  line('M108 -36Q100 -74 70 -98M112 -38Q130 -80 160 -114M108 -36Q92 -62 62 -92', '#d8fff4a0', 4),
);
/**
 * Each tube entry is x, y and thickness, so the tail swells from 36 to 48 and then thins to 13 at
 * the tip. The gold girdle comes last to cover the tube's blunt upper end.
 */
const tail =
  draw(
    tube('0,-118,36 -4,-84,47 -2,-44,48 20,-14,38 58,-6,26 92,-16,18 112,-42,13'),
    sea,
    scales([-60, -124], [130, 20], 19, '#0f7a94a0'),
  ) + draw('-42,-120 -20,-112 0,-106 20,-112 42,-120 50,-96 30,-84 16,-96 0,-78 -16,-96 -30,-84 -50,-96', gold);

const body =
  flesh(ink)(symmetric('0,-186 -20,-184 -46,-166 -42,-140 -36,-112 0,-104'), skin) +
  draw(
    '-42,-154 -22,-162 0,-150 22,-162 42,-154 40,-128 22,-118 10,-126 0,-118 -10,-126 -22,-118 -40,-128',
    shell,
    line('M-22 -160L-22 -120M-34 -156L-28 -122M-10 -154L-16 -122M22 -160L22 -120M34 -156L28 -122M10 -154L16 -122', '#d86aa880', 3),
  ) +
  bead(0, -146, 7, pearl, ink);

/**
 * The hand is painted first so that the arm's end, at 108,-176, overlaps its wrist, and the
 * bracelet goes on top of both.
 */
const armRight =
  openHand([114, -184], skin, ink, 1, 14) +
  flesh(ink)(tube('46,-160,12 76,-142,13 98,-158,12 108,-176,10'), skin) +
  trim('M90 -166L106 -154', gold, 6, ink);
const armLeft =
  openHand([-74, -98], skin, ink, -1, 160) +
  flesh(ink)(tube('-46,-160,12 -76,-142,13 -86,-122,12 -78,-106,10'), skin) +
  trim('M-98 -126L-74 -122', gold, 6, ink);

/**
 * This outline is mirrored by hand, not by symmetric: a point moved on the left needs its twin
 * moved on the right.
 */
const mane = draw(
  '0,-320 -56,-314 -96,-270 -98,-216 -122,-176 -112,-132 -128,-96 -104,-70 -78,-86 -58,-74 -44,-110 0,-130 44,-110 58,-74 78,-86 104,-70 128,-96 112,-132 122,-176 98,-216 96,-270 56,-314',
  hair,
  eachSide((side) =>
    line(
      smooth(at(0, 0, '84,-230 100,-176 92,-130 104,-92', side), false) + smooth(at(0, 0, '64,-200 78,-150 70,-100', side), false),
      '#c02a4a90',
      4,
    ),
  ),
);
/**
 * The pearls sit 2 units above the crown's tips: x of 59 gives -342 over the tip at 60,-340, and x
 * of 18 gives -356 over the tip at 18,-354. Reshaping the crown means changing these numbers too.
 */
const fringe =
  draw(
    '-80,-212 -92,-262 -62,-306 -10,-322 44,-314 86,-276 84,-212 74,-236 58,-262 28,-280 -6,-284 -24,-264 -52,-250 -68,-236',
    hair,
    line('M-70 -270Q-40 -304 6 -306M-14 -290Q20 -300 50 -284', '#ffc0a0b0', 6),
  ) +
  draw('-48,-308 -48,-308 -60,-340 -30,-326 -18,-354 0,-334 18,-354 30,-326 60,-340 48,-308 48,-308 0,-320', gold) +
  [-59, -18, 18, 59].map((x) => bead(x, Math.abs(x) > 20 ? -342 : -356, 6, pearl, ink)).join('') +
  bead(0, -326, 8, '#4fd0ff', ink);
const star = draw('62,-282 70,-300 78,-284 96,-284 84,-270 90,-252 74,-262 58,-252 62,-270 48,-282', '#ffb52e');

/** The mermaid who receives VIP players. */
export default hero({
  eyes: eyesOf({ at: [0, -224], apart: 32, r: 14.5, ink, iris: '#1f8ac0', lashes: true, brow: 4, stern: -2, browColour: '#b03a3a' }),
  limbs: {
    mane: { on: 'head', at: [0, -280], drawing: mane, depth: -6, sway: 1.6, lag: 0.35 },
    fluke: { at: [108, -34], drawing: fluke, depth: -3, sway: 9, lag: 0.3 },
    tail: { at: [0, 0], drawing: tail, depth: -1 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-48, -158], drawing: armLeft, depth: 1, sway: 3, lag: 0.3 },
    armRight: { at: [48, -158], drawing: armRight, depth: 1, sway: 3, lag: 0.7 },
    head: { at: [0, -166], drawing: face(skin, ink) + laugh(0, -186, 11, 10, ink), depth: 3 },
    fringe: { on: 'head', at: [0, -290], drawing: fringe, depth: 6 },
    star: { on: 'head', at: [72, -276], drawing: star, depth: 7, sway: 4 },
  },
  looks: [[1.9], [3.6], [4.8, 6.1]],
  gesture: {
    bones: { armRight: { angle: ease(4.4, 0, 4.8, 20, 5.1, 4, 5.4, 20, 5.7, 4, 6.2, 0) } },
  },
});
