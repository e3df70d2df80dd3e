/*
 * Creates the god of wealth in a red gown, with a sceptre in one hand and a gold bar above the
 * other, and three animations of growing splendour. Limbs for two coin showers, a halo and a glint
 * belong to the one skeleton. The halo and glint start invisible, and an animation brings in an
 * extra by adding its tracks to the shared breathing. The calm gesture tosses the bar, which makes
 * one full turn and comes back to the hand.
 */
import { eachSide, line, shape, smooth } from '#art/draw';
import { coins, spark } from '#art/festive';
import { eyesOf, laugh } from '#art/heroes/face';
import { halo, hero, look } from '#art/heroes/hero';
import { face, hand } from '#art/heroes/person';
import { band, bead, medallion, pieces, trim, turned } from '#art/heroes/piece';
import { both, ease, together, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';
import { shower } from '#art/skeletons/shower';
import type { AnimationSource } from '#engine/animation/SkeletonSource';

const ink = '#4a0d14';
/**
 * The hair colour also serves for the hat, its wings and the brows.
 */
const [red, gold, skin, jade, hair] = ['#e8302a', '#ffc23a', '#ffcf9f', '#2fb98a', '#3a2434'];
const draw = pieces(ink);

/**
 * The shoes are painted first, under the gown's hem. The dark lower part and the belt reach beyond
 * the outline so that they meet its edge on both sides. The collar and the coin on the front
 * follow on top.
 */
const body =
  eachSide((side) => draw(at(0, 0, '12,-8 46,-14 70,-2 72,12 14,14', side), '#3a2a4a')) +
  draw(
    symmetric('0,-186 -36,-184 -72,-158 -96,-100 -100,-44 -84,-6 -46,6 0,8'),
    red,
    shape('M-120 -26Q0 16 120 -26L120 40L-120 40Z', '#b01a22') +
      line('M-120 -28Q0 14 120 -28', gold, 8) +
      eachSide((side) => line(`M${side * 34} 0Q${side * 34} -16 ${side * 48} -16Q${side * 60} -14 ${side * 58} -4`, '#ffdc7a', 4)) +
      line('M-20 -190L-20 -20M20 -190L20 -20', gold, 6) +
      band(110, -92, 26, jade, ink),
  ) +
  draw(
    symmetric('0,-190 -30,-192 -70,-172 -92,-136 -66,-134 -52,-112 -26,-116 0,-98'),
    gold,
    line('M-86 -138Q-58 -148 -46 -122Q-18 -132 0 -108Q18 -132 46 -122Q58 -148 86 -138', red, 5),
  ) +
  bead(0, -57, 15, gold, ink) +
  shape('M-5 -62L5 -62L5 -52L-5 -52Z', ink);

/**
 * The cuff is a separate path painted last, to finish the sleeve's open end. It has to trace the
 * same edge as the outline, so reshape the two together.
 */
const sleeve = (outline: string, cuff: string, x: number, y: number) =>
  draw(outline, red, medallion(x, y, 20, '#ffb84a')) + trim(cuff, gold, 9, ink);
/**
 * The hand comes before the sleeve so that the cuff covers the wrist. The gold bar floats 30 above
 * the hand's centre.
 */
const armRight =
  hand([132, -184], skin, ink) +
  sleeve('50,-172 92,-170 120,-176 142,-166 154,-116 130,-92 92,-104 60,-118', 'M122 -175Q150 -160 152 -112Q148 -98 130 -92', 108, -138);
/**
 * This sleeve has no hand. The hand is part of the sceptre, where it is painted over the shaft to
 * look closed around it, and that limb hangs on this arm just behind the sleeve.
 */
const armLeft = sleeve(
  '-50,-172 -86,-158 -112,-146 -128,-130 -132,-84 -106,-62 -78,-80 -60,-118',
  'M-114 -144Q-136 -124 -131 -80Q-124 -66 -106 -62',
  -96,
  -108,
);

/** A sceptre that grants wishes. */
const sceptre =
  trim('M-104 -92Q-106 -150 -128 -196Q-138 -216 -134 -232', gold, 10, ink) +
  draw('-132,-220 -150,-214 -168,-224 -166,-242 -154,-250 -154,-268 -136,-280 -118,-270 -114,-254 -100,-250 -96,-234 -110,-220', jade) +
  bead(-138, -243, 8, '#ff5a5a', ink) +
  hand([-112, -136], skin, ink, -1);

/**
 * The laugh is included here and not in the face, so the mouth stays in its place under the
 * moustache when the beard sways.
 */
const beard =
  draw(
    symmetric('0,-180 -20,-178 -46,-192 -46,-164 -30,-126 -10,-96 0,-88'),
    hair,
    line('M-28 -176Q-22 -130 -4 -100M28 -176Q22 -130 4 -100M0 -172L0 -96', '#7a5a70', 3.4),
  ) +
  eachSide((side) => draw(at(0, -190, '0,-2 14,-10 38,-7 60,8 70,30 72,46 58,32 40,18 16,12 0,8', side), hair, '', 3.8)) +
  laugh(0, -180, 13, 12, ink);

const hat =
  draw(symmetric('0,-366 -30,-364 -54,-340 -60,-300 -74,-274 0,-288'), hair, line('M-40 -352Q-48 -330 -48 -300', '#7a5a70', 6)) +
  draw('-76,-292 0,-310 76,-292 78,-266 0,-282 -78,-266', gold) +
  draw('0,-350 18,-334 26,-312 16,-294 0,-288 -16,-294 -26,-312 -18,-334', gold) +
  bead(0, -315, 11, '#ff4a4a', ink) +
  eachSide((side) => bead(side * 50, -288, 5, jade, ink));
/**
 * Gives one wing at a time, because each needs its own limb and pivot. The two limbs have sways of
 * 3 and -3, so the wings flap as mirror images.
 */
const wing = (side: number) =>
  draw(
    at(0, 0, '48,-304 78,-314 112,-332 146,-332 158,-316 146,-300 112,-298 78,-298 48,-292', side),
    hair,
    line(smooth(at(0, 0, '84,-306 114,-322 144,-323 150,-316 142,-308 114,-306', side)), gold, 5),
  ) + bead(side * 152, -316, 6, '#ff4a4a', ink);

/**
 * Drawn around 0,0 and moved to 136,-214 where the limb is declared. The pivot is that same point,
 * so the bar spins around its own middle when tossed.
 */
const ingot =
  draw('-38,-10 -18,-4 18,-4 38,-10 38,-10 30,20 0,27 -30,20 -38,-10', gold) + draw('0,-26 18,-18 22,-4 0,3 -22,-4 -18,-18', '#ffdc5a');

/**
 * The name must differ between showers, since their limbs are spread into one object and equal
 * keys would replace each other. The end of 2.8 and the flight of 1.5 make 4.3, which is less than
 * the 4.8 of the animations that use them.
 */
const fall = (name: string, count: number, seed: number) =>
  shower(name, {
    things: coins,
    count,
    from: [0, -190],
    wide: 240,
    end: 2.8,
    flight: 1.5,
    up: 270,
    aside: 260,
    down: 190,
    depth: -2,
    seed,
  });
/**
 * Both showers are part of the skeleton, 12 pieces and 32, but each animation takes the tracks of
 * one. Different seeds are passed so that they need not scatter alike.
 */
const [few, many] = [fall('coin', 12, 4), fall('gold', 32, 8)];

/** Three stages of his wealth: a smile, some coins, and a fortune in his light. */
const rich = (calm: AnimationSource, more: Partial<AnimationSource>): AnimationSource => together(calm, more);
/**
 * A single key at time 0 holds both lights at full strength. Their limbs start at alpha 0, so they
 * stay dark in animations that do not add this.
 */
const shine = { slots: { halo: { alpha: ease(0, 1) }, glint: { alpha: ease(0, 1) } } };

/** The god of wealth, with a sceptre and a gold bar. */
export default hero({
  eyes: eyesOf({ at: [0, -226], apart: 31, r: 13, ink, iris: '#7a3a1a', brow: 8, stern: -3, browColour: hair }),
  limbs: {
    halo: {
      ...halo([0, -200], 280, '#ffc46a'),
      alpha: 0,
      depth: -9,
    },
    gown: { at: [0, 0], drawing: body },
    armLeft: { at: [-62, -150], drawing: armLeft, depth: 2, sway: 2, lag: 0.3 },
    sceptre: { on: 'armLeft', at: [-112, -136], drawing: sceptre, depth: 1 },
    armRight: { at: [62, -150], drawing: armRight, depth: 2, sway: 2.4, lag: 0.7 },
    ingot: { on: 'armRight', at: [136, -214], drawing: turned(ingot, 0, [0, 0], [136, -214]), depth: 2 },
    head: { at: [0, -166], drawing: face(skin, ink), depth: 4 },
    beard: { on: 'head', at: [0, -184], drawing: beard, depth: 6, sway: 1.6, lag: 0.4 },
    wingLeft: { on: 'head', at: [-54, -300], drawing: wing(-1), depth: 3, sway: 3, lag: 0.3 },
    wingRight: { on: 'head', at: [54, -300], drawing: wing(1), depth: 3, sway: -3, lag: 0.3 },
    hat: { on: 'head', at: [0, -290], drawing: hat, depth: 7 },
    glint: { on: 'ingot', at: [154, -226], picture: spark, glow: true, depth: 8, scale: 1.3, alpha: 0 },
    ...few.limbs,
    ...many.limbs,
  },
  looks: [[1.9], [4.6, 6.2]],
  gesture: {
    bones: { ingot: { y: ease(4.4, 0, 4.6, -4, 4.95, 44, 5.3, 0, 5.45, -3, 5.6, 0), angle: ease(4.6, 0, 5.3, 360) } },
  },
  // The third stage adds a bone track for the halo. The coins' bones are spread again beside it,
  // because a bones object with the halo alone would replace the one from the spread of many and
  // leave the coins without motion.
  own: (breathe) => {
    const laughing = together(breathe(4.8, 2), look(4.8, [[0.6, 2.6], [3.8]]));
    return {
      Caishen_01: breathe(4.8, 2),
      Caishen_02: rich(laughing, few),
      Caishen_03: rich(together(laughing, shine), {
        ...many,
        bones: { ...many.bones, halo: both(wave(4.8, 0.06, { beats: 2, middle: 1 })) },
      }),
    };
  },
});
