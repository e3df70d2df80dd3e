/*
 * Builds drawing strings for a cluster of crystals and for a heap of coins. `druse` works out
 * place, size and lean, and `crystal` turns them into flat faces around a raised point. `hoard`
 * uses one curve for both the heap's outline and its coins, so that they fit together. Upwards is
 * negative y, and whatever is joined later lies in front.
 */
import { blend, dice, dots, oval, type Point, place, polygon, shape, slant } from '../draw';
import type { Tones } from './ground';
import { shine } from './light';

// Glittering things, which stand on the point (0,0).

/** One crystal with four faces, which leans by `lean` degrees. */
function crystal(height: number, width: number, { light, colour, dark }: Tones, lean = 0) {
  // The pointed part starts at the shoulder. The height must be more than 0.9 times the width, or
  // the shoulder sinks below the ground.
  const [w, h, shoulder] = [width / 2, height, height - width * 0.9];
  const face = (corners: Point[], paint: string) => shape(polygon(corners), paint);
  return place(
    0,
    0,
    face(
      [
        [-w, 0],
        [-w, -shoulder],
        [-w * 0.3, -shoulder + w * 0.3],
        [-w * 0.3, 0],
      ],
      slant(blend(light, '#ffffff', 0.3), colour),
    ) +
      face(
        [
          [-w * 0.3, 0],
          [-w * 0.3, -shoulder + w * 0.3],
          [w * 0.4, -shoulder + w * 0.2],
          [w * 0.4, 0],
        ],
        slant(light, colour, dark),
      ) +
      face(
        [
          [w * 0.4, 0],
          [w * 0.4, -shoulder + w * 0.2],
          [w, -shoulder - w * 0.1],
          [w, 0],
        ],
        slant(colour, dark),
      ) +
      face(
        [
          [-w, -shoulder],
          [0, -h],
          [-w * 0.3, -shoulder + w * 0.3],
        ],
        blend(light, '#ffffff', 0.6),
      ) +
      face(
        [
          [-w * 0.3, -shoulder + w * 0.3],
          [0, -h],
          [w * 0.4, -shoulder + w * 0.2],
        ],
        blend(light, '#ffffff', 0.2),
      ) +
      face(
        [
          [w * 0.4, -shoulder + w * 0.2],
          [0, -h],
          [w, -shoulder - w * 0.1],
        ],
        colour,
      ),
    { angle: lean },
  );
}

/** Crystals that spread from one root, with the longest in the middle. */
export function druse(seed: number, height: number, count: number, tones: Tones, glow = tones.light) {
  const roll = dice(seed);
  // Five crystals get the spreads -0.4, -0.2, 0, 0.2 and 0.4. The sort puts the outer ones first,
  // so the middle one is painted over them.
  const order = Array.from({ length: count }, (_, i) => (i + 0.5) / count - 0.5).sort((a, b) => Math.abs(b) - Math.abs(a));
  return (
    shine(0, -height * 0.4, height * 0.8, glow, 0.3) +
    order
      .map((spread) => {
        // A spread of 0.4 leaves 0.56 of the height before the roll, and leans the crystal by 30.4
        // degrees.
        const tall = height * (1 - Math.abs(spread) * 1.1) * (0.82 + roll() * 0.18);
        return place(spread * height * 0.5, 0, crystal(tall, height * (0.13 + roll() * 0.07), tones, spread * 76));
      })
      .join('')
  );
}

/** A heap of treasure seen from far away: many coins, and a few sparks. */
export function hoard(seed: number, width: number, height: number, { light, colour, dark }: Tones) {
  const roll = dice(seed);
  // Here x runs from -1 to 1: the curve gives the full height at 0, about 0.65 of it at 0.5, and 0
  // at both ends.
  const top = (x: number) => height * (1 - Math.abs(x) ** 1.5);
  const rim = Array.from({ length: 15 }, (_, i): Point => [((i / 7 - 1) * width) / 2, -top(i / 7 - 1)]);
  const coins = Array.from({ length: Math.round((width * height) / 190) }, (): Point => {
    const x = (roll() * 2 - 1) * 0.97;
    // The highest coins come first, so lower ones overlap them like a pile seen from the front.
    return [(x * width) / 2, -top(x) * roll()];
  }).sort((a, b) => a[1] - b[1]);
  // The outline reaches 30 below the ground, which hides its flat base. With 200 coins, 12 get a
  // spark.
  return (
    shape(polygon([...rim, [width / 2, 30], [-width / 2, 30]]), slant(light, colour, dark)) +
    coins.map(([x, y]) => oval(x, y + 3, 10, 4.6, dark) + oval(x, y, 10, 4.6, blend(light, colour, roll()))).join('') +
    dots(
      coins.filter((_, i) => i % 17 === 0),
      blend(light, '#ffffff', 0.8),
      5,
    )
  );
}
