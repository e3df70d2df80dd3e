/*
 * Draws a penguin in a woolly hat and scarf, holding up a cup, and puts it together as a hero
 * skeleton. The cup hangs on the right flipper, so it rocks along when that flipper swings between
 * 9 and -9. In the same gesture the left flipper beats between -34 and -10 on the same key times,
 * while the whole figure hops 10 units three times. Scarf end and bobble are separate limbs so
 * that they can sway by themselves.
 */
import { eachSide, line, lines, oval, picture, place, shape, smooth } from '#art/draw';
import { cheeks, eyesOf } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { pieces } from '#art/heroes/piece';
import { star } from '#art/items';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#16204e';
const [coat, white, orange, red, gold] = ['#3c56b0', '#f8fcff', '#ff9a2e', '#f0402e', '#ffc23a'];
const draw = pieces(ink);

const feet = eachSide((side) =>
  draw(
    at(0, 0, '8,-12 40,-20 72,-8 84,6 66,12 46,8 28,13 8,10', side),
    orange,
    line(`M${side * 50} 8L${side * 46} -4M${side * 68} 8L${side * 60} -4`, '#b84a0c', 3),
  ),
);
/**
 * The belly is a bare fill with no ink edge. It is passed to the body as inner detail, so the
 * coat's outline stays the only contour.
 */
const belly = shape(smooth(symmetric('0,-190 -40,-176 -62,-130 -66,-80 -52,-28 -20,-4 0,-2')), white);
const body = draw(
  symmetric('0,-184 -48,-176 -82,-134 -98,-78 -86,-22 -44,2 0,4'),
  coat,
  belly + line('M-44 -40Q-30 -18 -10 -12', '#a8c4ea80', 6),
);

/**
 * Both outlines are given as if for the right side, with positive x, and a side of -1 flips them.
 * The left flipper's numbers below are therefore positive too. The light stripe is shared by both
 * flippers.
 */
const flipper = (side: number, outline: string) =>
  draw(at(0, 0, outline, side), coat, line(smooth(at(0, 0, '66,-146 96,-112 108,-70', side), false), '#9ab4f060', 6));
const armLeft = flipper(-1, '56,-156 80,-150 108,-112 122,-66 116,-50 100,-58 78,-92 60,-120');
/**
 * This flipper is raised: its tip near 148,-180 is where the cup's joint, 140,-172, rests. Move
 * the tip and the cup has to follow.
 */
const armRight = flipper(1, '58,-152 82,-150 112,-168 134,-184 148,-180 146,-162 122,-132 92,-112 66,-112');

const mask = shape(smooth('0,-262 22,-288 52,-280 66,-244 56,-204 30,-176 0,-170 -30,-176 -56,-204 -66,-244 -52,-280 -22,-288'), white);
const head =
  draw(symmetric('0,-304 -50,-296 -80,-254 -82,-210 -60,-172 -24,-160 0,-158'), coat, mask) +
  cheeks(0, -196, 44, '#ff8a9aa0') +
  draw('0,-212 18,-206 24,-196 12,-182 0,-176 -12,-182 -24,-196 -18,-206', orange, line('M-20 -196Q0 -188 20 -196', '#a8400c', 3.4), 3.8);

/**
 * Eight knit strokes stand 16 apart, each bowing to the right: x of -60 starts and ends at -60,
 * with its control point at -52.
 */
const wool = [-60, -44, -28, -12, 4, 20, 36, 52].map((x) => line(`M${x} -172Q${x + 8} -160 ${x} -148`, '#a8141c70', 3)).join('');
const scarf = draw(
  symmetric('0,-150 -40,-156 -76,-176 -86,-162 -74,-140 -40,-126 0,-122'),
  red,
  line('M-86 -158Q0 -116 86 -158', '#fff0e0', 7) + wool,
);
const end = draw('30,-142 58,-148 76,-92 70,-72 58,-80 48,-68 38,-76', red, line('M34 -100L76 -108M36 -88L78 -96', '#fff0e0', 6));

/**
 * The ribs follow the curve of the brim by dropping 0.16 for each unit away from the middle. The
 * rib at 0 runs from -304 to -276, while the one at 66 runs from about -293 to -265 and leans out
 * to 68.64.
 */
const hat =
  draw(
    symmetric('0,-374 -40,-366 -68,-330 -76,-282 0,-296'),
    red,
    line('M-90 -318Q0 -346 90 -318', '#fff0e0', 15) +
      line('M-40 -360Q-54 -330 -56 -290M0 -372L0 -290M40 -360Q54 -330 56 -290', '#a8141c60', 3.4),
  ) +
  draw(
    symmetric('0,-310 -72,-296 -88,-282 -82,-260 -60,-266 0,-280'),
    white,
    [-66, -44, -22, 0, 22, 44, 66]
      .map((x) => line(`M${x} ${-304 + Math.abs(x) * 0.16}L${x * 1.04} ${-276 + Math.abs(x) * 0.16}`, '#a8c4ea', 3.4))
      .join(''),
  );
/**
 * Its lower edge at -358 reaches below the hat's top at -374, and it lies one depth behind the
 * hat, so no gap opens when it sways.
 */
const bobble = draw(
  '0,-406 14,-400 24,-386 22,-370 10,-358 -10,-358 -22,-370 -24,-386 -14,-400',
  white,
  oval(0, -372, 3, 3, '#a8c4ea') + line('M-12 -380L-6 -388M4 -388L12 -380M-4 -370L6 -366', '#a8c4ea', 3.4),
);

const handles = eachSide((side) =>
  lines(`M${side * 26} -88Q${side * 56} -94 ${side * 50} -66Q${side * 44} -48 ${side * 20} -46`, [ink, 14], [gold, 6.4]),
);
/**
 * The cup has coordinates of its own, with its foot near y 0, and becomes a separate picture of
 * 130 by 130 whose origin is at 65,118. Its rim reaches up to about -111, leaving some 7 units
 * spare at the top, so a taller cup needs a larger picture. The handles come first so that the
 * bowl covers their inner ends.
 */
const cup =
  handles +
  draw('-9,-44 -9,-44 9,-44 9,-44 8,-16 8,-16 -8,-16 -8,-16', gold) +
  draw('-34,-104 -34,-104 34,-104 34,-104 32,-66 16,-44 0,-38 -16,-44 -32,-66', gold) +
  oval(0, -104, 34, 7.4, ink) +
  oval(0, -104, 30, 5, '#a8600c') +
  place(0, -73, shape(star(17), '#a8560c') + shape(star(14), '#fff6c0')) +
  draw('-26,-18 -26,-18 26,-18 26,-18 30,2 30,2 -30,2 -30,2', '#d8502f');

/** A penguin who has won a prize. */
export default hero({
  eyes: eyesOf({ at: [0, -232], apart: 30, r: 14.5, ink, iris: '#3a6ac0' }),
  limbs: {
    feet: { at: [0, 0], drawing: feet, depth: -3 },
    armLeft: { at: [-66, -142], drawing: armLeft, depth: 2, sway: 4, lag: 0.3 },
    trunk: { at: [0, 0], drawing: body },
    armRight: { at: [70, -134], drawing: armRight, depth: 2, sway: 3, lag: 0.7 },
    cup: { on: 'armRight', at: [140, -172], picture: picture(130, 130, cup, [65, 118]), depth: 1 },
    head: { at: [0, -164], drawing: head, depth: 3 },
    end: { at: [46, -146], drawing: end, depth: 4, sway: 5, lag: 0.4 },
    scarf: { at: [0, -150], drawing: scarf, depth: 4 },
    bobble: { on: 'head', at: [0, -362], drawing: bobble, depth: 6, sway: 6, lag: 0.4 },
    hat: { on: 'head', at: [0, -286], drawing: hat, depth: 7 },
  },
  looks: [[1.9], [3.6], [4.6, 6.3]],
  gesture: {
    bones: {
      armRight: { angle: ease(4.3, 0, 4.6, 9, 4.9, -9, 5.2, 9, 5.5, -9, 5.8, 9, 6.3, 0) },
      armLeft: { angle: ease(4.3, 0, 4.6, -34, 4.9, -10, 5.2, -34, 5.5, -10, 5.8, -34, 6.3, 0) },
      whole: { y: ease(4.4, 0, 4.6, 10, 4.8, 0, 5, 10, 5.2, 0, 5.4, 10, 5.6, 0) },
    },
  },
});
