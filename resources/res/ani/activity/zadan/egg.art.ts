/*
 * Draws a golden egg at rest and the nine frames in which a mallet breaks it. `swung` sets the
 * mallet and `pressed` deforms the egg, and each frame stacks their results from back to front.
 * The mallet rises from 74 to 97, comes down through two faint copies to 8, hits at -6 and springs
 * back. Once the egg is open, its hollow is drawn before the heap of coins and the front half of
 * the shell after it, so the coins seem to lie inside; another order would put them in front of
 * the egg.
 */
import { faded, glow, inset, picture, place, shape } from '#art/draw';
import { crack, halo, spikes, twinkle } from '#art/effects/light';
import { coins } from '#art/festive';
import { crackedEgg, eggHollow, eggShards, eggStand, eggTop, goldenEgg, halfEgg, mallet } from '#art/goldenEgg';
import { scattered } from '#art/scattered';
import { heap } from '#art/treasure';

/**
 * The origin is at (210, 262), so the canvas has 262 above the foot of the egg and 128 below,
 * which leaves room for the mallet and the flying lid.
 */
const scene = (drawing: string) => picture(420, 390, drawing, [210, 262]);
const coin = coins.map((one, i) => inset(one, `c${i}`));

/** The hammer of a player on the right. With the angle 0 it has hit the egg, with 90 it points up. */
const swung = (lean: number, seen = 1) => faded(seen, place(104, -72, place(0, -60, mallet, { scale: 1.36 }), { angle: lean - 62 }));
/** The egg is squeezed by the blow, and then jumps. */
const pressed = (egg: string, wide: number, high: number, lean = 0) =>
  `${eggStand}<g transform="rotate(${lean})scale(${wide} ${high})">${egg}</g>`;
/**
 * Sixteen spikes around a point 72 above the origin. Their inner radius is 0.34 of the reach, so a
 * reach of 150 gives 51. The colour fades to full transparency at the rim, and the frames draw the
 * rays first to keep them behind the egg.
 */
const rays = (reach: number, seen: number) =>
  faded(seen, place(0, -72, shape(spikes(16, reach, reach * 0.34, 7), glow('#ffffff 10%', '#fffaf0c0 46%', '#fff4e400'))));

/** A golden egg on its stand, and how the hammer breaks it. */
export default {
  egg: scene(eggStand + goldenEgg),
  zadan_0: scene(pressed(goldenEgg, 1, 1) + swung(74)),
  zadan_1: scene(pressed(goldenEgg, 0.98, 1.02, 1.5) + swung(97)),
  zadan_2: scene(pressed(goldenEgg, 1, 1) + swung(64, 0.25) + swung(34, 0.45) + swung(8)),
  zadan_3: scene(pressed(crackedEgg, 1.12, 0.86) + swung(-6) + place(6, -138, crack(84, 5))),
  zadan_4: scene(rays(150, 0.7) + pressed(crackedEgg, 0.94, 1.08, -4) + swung(44) + place(6, -150, halo(58, '#ffe08a'))),
  zadan_5: scene(
    rays(190, 1) +
      eggStand +
      eggHollow +
      halfEgg +
      place(0, -78, crack(112, 9, 11)) +
      place(-8, -176, eggTop, { angle: -16 }) +
      scattered(eggShards, 7, { far: 116, y: -80 }) +
      swung(70, 0.5),
  ),
  zadan_6: scene(
    rays(200, 0.8) +
      eggStand +
      eggHollow +
      place(0, -58, heap(40, 34, 8)) +
      halfEgg +
      place(-34, -210, eggTop, { angle: -58, scale: 0.92 }) +
      scattered(coin, 12, { far: 130, y: -104, scale: 0.9, seed: 8 }) +
      scattered(eggShards, 7, { far: 150, sunk: 4, y: -80 }),
  ),
  zadan_7: scene(
    rays(170, 0.5) +
      eggStand +
      eggHollow +
      place(0, -58, heap(42, 38, 8)) +
      halfEgg +
      scattered(coin, 12, { far: 146, sunk: 14, y: -100, scale: 0.9, seed: 8 }) +
      scattered(eggShards, 7, { far: 158, sunk: 26, y: -80, seen: 0.7 }),
  ),
  zadan_8: scene(
    rays(140, 0.3) +
      eggStand +
      eggHollow +
      place(0, -58, heap(42, 38, 8)) +
      halfEgg +
      scattered(coin, 12, { far: 148, sunk: 44, y: -100, scale: 0.9, seed: 8, seen: 0.5 }) +
      place(-44, -128, twinkle(20)) +
      place(36, -150, twinkle(26)) +
      place(66, -92, twinkle(15)),
  ),
};
