/*
 * Draws a seal in an apron and straw hat who tosses a coin, and assembles it as a hero skeleton
 * with a greeting of its own. The coin hangs on the raised right flipper: the flipper flicks at
 * 4.75, the coin climbs to 84 and returns at 5.6, and the flipper dips just afterwards. While it
 * flies, the coin's width shrinks to 0.1 twice, which reads as spinning. In the greeting the left
 * flipper waves around -120 and the hat lifts by 8, all at rest before the length of 2.4 is up.
 */
import { eachSide, line, oval, picture, shape } from '#art/draw';
import { eyesOf, laugh } from '#art/heroes/face';
import { hero, look } from '#art/heroes/hero';
import { bead, pieces, trim } from '#art/heroes/piece';
import { coin, star } from '#art/items';
import { ease, together } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#4a1f10';
const [fur, pale, green, gold, straw] = ['#e0985a', '#ffe9cc', '#23a878', '#ffc23a', '#ffd98a'];
const draw = pieces(ink);

const tail = eachSide((side) =>
  draw(
    at(0, 0, '8,-8 44,-24 88,-12 98,8 66,14 30,12 6,8', side),
    fur,
    line(side > 0 ? 'M60 -10L84 10M46 -12L62 12' : 'M-60 -10L-84 10M-46 -12L-62 12', '#a85a2c90', 3),
  ),
);

/**
 * The straps come before the apron so that its top edge covers their lower ends. The stripes fan
 * out towards the hem: x of 72 starts at 51.84 and ends at 72. The pocket is painted afterwards in
 * plain green, so it interrupts the stripes.
 */
const body =
  draw(
    symmetric('0,-180 -44,-172 -74,-128 -88,-70 -78,-14 -40,6 0,8'),
    fur,
    shape('M0 -190C-50 -170 -40 -90 0 -90C40 -90 50 -170 0 -190Z', pale),
  ) +
  // His apron with a pocket.
  trim('M-52 -168Q-44 -140 -40 -118M52 -168Q44 -140 40 -118', '#f6fff2', 8, ink) +
  draw(
    symmetric('0,-120 -42,-124 -42,-124 -50,-92 -84,-78 -82,-24 -54,2 0,8'),
    green,
    [-72, -36, 0, 36, 72].map((x) => line(`M${x * 0.72} -130Q${x * 0.9} -70 ${x} 12`, '#f6fff2', 13)).join('') +
      line('M-90 -86Q0 -64 90 -86', ink, 4),
  ) +
  draw('-34,-62 -34,-62 0,-56 34,-62 34,-62 32,-24 0,-14 -32,-24', green) +
  bead(0, -40, 10, gold, ink);

/**
 * The points are relative to 0,-158, and the knot is added last to hide the inner ends of both
 * loops.
 */
const tie =
  eachSide((side) => draw(at(0, -158, '4,-4 30,-16 36,0 30,16 4,6', side), '#ff5a4a', '', 3.8)) + bead(0, -157, 8, '#ff5a4a', ink);

/**
 * One function gives both poses: up selects the raised outline, which has no crease marks, and
 * otherwise the hanging one. The creases are a plain path that is not mirrored, hence a version
 * for each side.
 */
const flipper = (side: number, up: boolean) =>
  draw(
    up
      ? at(0, 0, '54,-152 78,-158 108,-176 132,-196 150,-204 158,-190 146,-164 116,-136 82,-116 60,-116', side)
      : at(0, 0, '50,-150 74,-150 96,-120 110,-84 108,-52 94,-44 80,-66 64,-96 50,-120', side),
    fur,
    up ? '' : line(side > 0 ? 'M106 -60L96 -76M94 -50L88 -70' : 'M-106 -60L-96 -76M-94 -50L-88 -70', '#a85a2c90', 3),
  );

/**
 * Whiskers and mouth are painted before the pale muzzle, which therefore covers the whiskers'
 * inner ends and the top of the mouth. The whiskers are added to the head rather than passed as
 * its detail, as they reach 86, past the head's edge at 82.
 */
const head =
  draw(symmetric('0,-300 -46,-292 -80,-252 -82,-208 -60,-170 -24,-158 0,-156'), fur) +
  line('M-34 -194L-84 -204M-34 -188L-86 -184M34 -194L84 -204M34 -188L86 -184', ink, 3) +
  laugh(0, -184, 16, 17, ink) +
  draw(symmetric('0,-208 -16,-216 -40,-206 -42,-188 -22,-178 0,-184'), pale, '', 3.8) +
  draw(symmetric('0,-223 -15,-222 -15,-211 0,-202'), '#5a2a34', '', 3.4) +
  [-29, -19, 19, 29].map((x) => oval(x, -194, 2, 2, '#c08a5a')).join('');

const hat =
  draw('-98,-280 -60,-296 0,-302 60,-296 98,-280 94,-268 56,-274 0,-278 -56,-274 -94,-268', straw) +
  draw(
    symmetric('0,-350 -46,-346 -56,-338 -60,-296 -60,-296 0,-286'),
    straw,
    line('M-70 -300Q0 -288 70 -300', '#ff5a4a', 24) +
      line('M-40 -344L-44 -316M-20 -348L-22 -314M0 -348L0 -314M20 -348L22 -314M40 -344L44 -316', '#d89a4a90', 2.6),
  );
/**
 * The ink stroke runs slightly further than the coloured one, to 92,-298 instead of 90,-295, which
 * gives the pencil a dark end as well as an outline 3 units wide.
 */
const pencil = line('M58 -250L92 -298', ink, 12) + line('M58 -250L90 -295', '#ffb52e', 6) + line('M56 -247L59 -252', '#fff', 5);

/** The seal who keeps the shop. */
export default hero({
  eyes: eyesOf({ at: [0, -236], apart: 36, r: 14.5, ink, iris: '#6a3420' }),
  limbs: {
    tail: { at: [0, 0], drawing: tail, depth: -3 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-62, -142], drawing: flipper(-1, false), depth: 2, sway: 4, lag: 0.3 },
    armRight: { at: [62, -142], drawing: flipper(1, true), depth: 2, sway: 2.5, lag: 0.7 },
    coin: {
      on: 'armRight',
      at: [140, -238],
      picture: picture(90, 96, coin(gold, shape(star(20), '#b8640a') + shape(star(17), '#fff0a0'))),
      depth: 1,
    },
    head: { at: [0, -164], drawing: head, depth: 3 },
    tie: { at: [0, -158], drawing: tie, depth: 4 },
    pencil: { on: 'head', at: [60, -250], drawing: pencil, depth: 4 },
    hat: { on: 'head', at: [0, -286], drawing: hat, depth: 6, sway: 1, lag: 0.4 },
  },
  looks: [[1.9], [5, 6.2]],
  gesture: {
    bones: {
      armRight: { angle: ease(4.4, 0, 4.6, -8, 4.75, 7, 5.1, 0, 5.6, 0, 5.72, -6, 6, 0) },
      coin: { y: ease(4.6, 0, 4.75, 10, 5.15, 84, 5.6, 0), scaleX: ease(4.7, 1, 4.9, 0.1, 5.1, 1, 5.3, 0.1, 5.55, 1) },
    },
  },
  own: (breathe) => ({
    greet: together(together(breathe(2.4, 1), look(2.4, [[0.3, 1.9]])), {
      bones: {
        armLeft: { angle: ease(0, 0, 0.4, -120, 0.7, -100, 1, -124, 1.3, -100, 1.6, -120, 2.1, 0) },
        hat: { y: ease(0.2, 0, 0.5, 8, 0.8, 0) },
      },
    }),
  }),
});
