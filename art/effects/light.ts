import { dice, glow, oval, type Point, place, polygon, shape } from '../draw';

// Lights that are added to the colours below them: flashes, rings and stars. They are white in the middle, so that they never make the sea
// look dirty.

/**
 * The outline of a star with uneven points. `foot` is the distance from the middle to the corners between the points. The seed decides
 * which points are long.
 */
export function spikes(count: number, reach: number, foot: number, seed = 1): string {
  const roll = dice(seed);
  return polygon(
    Array.from({ length: count * 2 }, (_, i): Point => {
      const turn = ((i + (i % 2 ? 0 : (roll() - 0.5) * 0.5)) / count) * Math.PI;
      const far = i % 2 ? foot : reach * (i % 4 ? 0.55 + roll() * 0.2 : 0.85 + roll() * 0.15);
      return [Math.sin(turn) * far, -Math.cos(turn) * far];
    }),
  );
}

export const orb = (r: number, colour: string, heart = '#ffffff') =>
  oval(0, 0, r, r, glow(heart, `${heart}f0 14%`, `${colour}b0 32%`, `${colour}48 62%`, `${colour}00`));

/** A ring of light that is sharp outside and soft inside. */
export const halo = (r: number, colour: string, thin = 0.2) =>
  oval(
    0,
    0,
    r,
    r,
    glow(`${colour}00 ${100 - thin * 190}%`, `${colour}60 ${100 - thin * 75}%`, '#ffffff 94%', `${colour}80 97%`, `${colour}00`),
  );

/** A star of hot light as in a comic, for the moment of a blow. */
export const crack = (reach: number, seed = 5, count = 9) =>
  shape(spikes(count, reach, reach * 0.4, seed), '#e0500c') +
  place(0, 0, shape(spikes(count, reach, reach * 0.4, seed), glow('#ffffff 32%', '#fff2a0 56%', '#ffb01e')), { scale: 0.85 });

/** A flash with long thin points. */
export const flare = (r: number, colour: string, seed = 1, points = 9) =>
  orb(r * 0.62, colour) +
  shape(spikes(points, r, r * 0.12, seed), glow('#ffffff', '#ffffffe0 30%', `${colour}a0 62%`, `${colour}00`)) +
  oval(0, 0, r * 0.2, r * 0.2, glow('#ffffff 50%', '#ffffff00'));

/** A twinkling star. */
export const twinkle = (r: number, colour = '#fff2b0') =>
  orb(r * 0.5, colour) +
  shape(
    `M0 ${-r}Q${r * 0.08} ${-r * 0.08} ${r} 0Q${r * 0.08} ${r * 0.08} 0 ${r}Q${-r * 0.08} ${r * 0.08} ${-r} 0Q${-r * 0.08} ${-r * 0.08} 0 ${-r}Z`,
    '#ffffff',
  );

/** A white flash that is bright on any water, without being added to the colours below it. */
export const flash =
  oval(0, 0, 58, 58, glow('#ffffff 18%', '#fffaf0c8 36%', '#fff2e070 62%', '#ffeede00')) +
  shape(spikes(10, 59, 15, 4), glow('#ffffff 40%', '#ffffffb0 70%', '#ffffff00'));
