/*
 * Draws the ten frames of a strike by five harpoons on a shared canvas. In the first frames the
 * distance given to `five` goes from 66 to 82, then to 26 and -18, so the harpoons draw back
 * before they rush in. Then come the blast and the lightning of `bolts`, and after that smoke,
 * coins and dragon scales that spread, sink and fade. `detailed` receives the finished frames.
 */
import { faded, inset, oval, picture, place } from '#art/draw';
import { bang, flying, scales, smoulder, wave } from '#art/effects/dragonStrike';
import { flash, halo, twinkle } from '#art/effects/light';
import { bolt } from '#art/effects/lightning';
import { coins } from '#art/festive';
import { scattered } from '#art/scattered';
import { detailed } from '#art/skeletons/detailed';

const scene = (drawing: string) => picture(460, 420, drawing);
const coin = coins.map((one, i) => inset(one, `c${i}`));
const sides = [0, 72, 144, 216, 288];

/** Five harpoons at once, each from another side. */
const five = (away: number, more: Parameters<typeof flying>[2] = {}) =>
  sides.map((angle) => flying(angle, away, { scale: 1.3, ...more })).join('');
/**
 * Five flashes of lightning from the centre. Each side adds its index to the seed, so the five do
 * not get the same zigzag.
 */
const bolts = (reach: number, seed: number) =>
  sides
    .map((angle, i) => {
      // Half of the 72 degrees between two harpoons is added, so the lightning strikes through the
      // gaps.
      const turn = ((angle + 36) * Math.PI) / 180;
      // With sine for x and minus cosine for y, 0 degrees points up and angles grow clockwise. For
      // the first side and a reach of 214 the end is at about (126, -173).
      return bolt([0, 0], [Math.sin(turn) * reach, -Math.cos(turn) * reach], 5, seed + i, 2);
    })
    .join('');

/**
 * Coins and scales keep their number, and the coins their seed, from frame to frame, while `far`
 * and `sunk` grow. That makes them look like the same pieces flying on; the coins sink by 16 and
 * then by 44.
 */
const frames = {
  jisha1_0: scene(five(66, { seen: 0.6 }) + place(0, 0, halo(52, '#ff8a5a'))),
  jisha1_1: scene(
    five(82) + place(0, 0, halo(70, '#ffb06a')) + sides.map((angle) => place(0, 0, place(0, -74, twinkle(18)), { angle })).join(''),
  ),
  jisha1_2: scene(five(26, { trail: 66 })),
  jisha1_3: scene(five(-18) + place(0, 0, flash, { scale: 1.4 })),
  jisha1_4: scene(oval(0, 0, 150, 138, '#5a0a1a') + bang(196, 3, ['#fff6d0', '#5a0a1a', '#ffffff']) + five(-26, { scale: 1.1 })),
  jisha1_5: scene(bolts(214, 3) + bang(204, 6) + place(0, 0, flash, { scale: 1.7 })),
  jisha1_6: scene(smoulder(200, 1) + bang(168, 11) + bolts(210, 21) + wave(182, 12) + scattered(scales, 14, { far: 158, scale: 1.1 })),
  jisha1_7: scene(
    smoulder(208, 0.85) +
      bang(104, 15) +
      wave(200, 6) +
      scattered(coin, 14, { far: 134, seed: 8, scale: 1.1 }) +
      scattered(scales, 14, { far: 180, sunk: 10, scale: 1.1 }),
  ),
  jisha1_8: scene(
    smoulder(206, 0.5) +
      scattered(coin, 14, { far: 166, sunk: 16, seed: 8, scale: 1.1 }) +
      scattered(scales, 14, { far: 190, sunk: 26, scale: 1.1, seen: 0.6 }),
  ),
  jisha1_9: scene(
    faded(0.5, scattered(coin, 14, { far: 172, sunk: 44, seed: 8, scale: 1.1 })) +
      place(-66, -50, twinkle(26)) +
      place(56, -84, twinkle(34)) +
      place(84, 20, twinkle(20)) +
      place(-30, 46, twinkle(18)),
  ),
};

/** Five harpoons hit the dragon at the same time and cause a thunderstorm. */
export default detailed(frames, 1);
