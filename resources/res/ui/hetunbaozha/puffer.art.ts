/*
 * Renders the 30 frames of a puffer that swells and bursts, keyed by frame number. Frames 0 to 13
 * take the fish's size from a table; from frame 14 a time from 0 to 1 drives coins, spines, foam
 * and flash. The pieces are set up once, so each keeps its path through all frames.
 */
import { dice, faded, inset, oval, picture, place, shape } from '#art/draw';
import { goldCoin } from '#art/effects/coin';
import { crack, halo } from '#art/effects/light';
import { puffer } from '#art/effects/puffer';
import { foam } from '#art/effects/smoke';

const burst = 14;
const roll = dice(8);
/**
 * Steps of 2.4 radians scatter the pieces around the circle, and far stays between 0.5 and 1. Even
 * pieces are coins, odd ones spines.
 */
const bits = Array.from({ length: 20 }, (_, i) => ({
  turn: i * 2.4,
  far: 0.5 + 0.5 * ((i * 0.57) % 1),
  coin: i % 2 === 0,
  spin: roll() * 8,
}));
const spine = shape('M0 -14L6 10L-6 10Z', '#54300a') + shape('M0 -8L3 7L-3 7Z', '#fff3c4');

/** Draws a frame of the puffer's end: it swells in several steps, holds its breath, trembles and bursts. */
function frame(i: number) {
  if (i < burst) {
    // Each gulp is followed by a slight dip, and the last size drops to 1.74 just before the
    // burst.
    const gulp = [1.14, 1.1, 1.3, 1.26, 1.46, 1.42, 1.62, 1.58, 1.78, 1.76, 1.9, 1.86, 1.93, 1.74][i] ?? 1.9;
    // Zero up to frame 3 and 1 at frame 12; frame 13 would give 1.11, so the call limits it.
    const strain = Math.max(0, (i - 3) / 9);
    const shake = i > 7 ? (i % 2 ? 4 : -4) : 0;
    return place(shake, 0, puffer({ full: gulp, strain: Math.min(1, strain), fins: i % 2 ? 1 : -1 }));
  }
  // Frame 14 gives 0 and frame 29 gives 1, so a new frame count has to change here too.
  const time = (i - burst) / (29 - burst);
  const out = 1 - (1 - time) ** 3;
  // Stays 1 until time is about 0.58, then falls to 0 in the last frame.
  const fade = Math.min(1, (1 - time) * 2.4);
  const debris = bits
    .map(({ turn, far, coin, spin }, k) => {
      const [x, y] = [Math.sin(turn) * 130 * far * (0.3 + 0.7 * out), -Math.cos(turn) * 112 * far * (0.3 + 0.7 * out) + 60 * time ** 2];
      return coin
        ? place(x, y, goldCoin(((k + i) % 8) / 8), { scale: 0.66 })
        : place(x, y, spine, { angle: (turn * 180) / Math.PI + spin * i, scale: 1 });
    })
    .join('');
  // Only frames 14 to 16 have a flash; later ones fall back to 0, which leaves it out.
  const star = [1.05, 0.86, 0.4][i - burst] ?? 0;
  return (
    (i > burst && i < burst + 7 ? faded(1 - (i - burst) / 7, halo(60 + (i - burst) * 12, '#ffc8a8')) : '') +
    (i > burst ? faded(fade * 0.9, place(0, -time * 22, inset(foam, 'f'), { scale: 0.7 + out * 0.6, angle: i * 5 })) : '') +
    faded(fade, debris) +
    (star ? place(0, 0, crack(122, 8, 13) + oval(0, 0, 40, 40, '#ffffff'), { scale: star, angle: (i - burst) * 8 }) : '')
  );
}

export default Object.fromEntries(Array.from({ length: 30 }, (_, i) => [`hetun_Baozha_Ani_${i}`, picture(290, 270, frame(i))]));
