import { deep } from '../cannons/parts';
import { faded, glow, line, oval, place, shape } from '../draw';
import { harpoon } from '../harpoon';
import { thing } from '../items';
import { spikes } from './light';

// Blows against the dragon, frame by frame, centred on the place that is hit.

/** The weapon while it flies. It comes from `angle`, where 0 is above, and its tip is `away` from (0,0). */
export const flying = (angle: number, away: number, { scale = 1.7, trail = 0, seen = 1 } = {}) =>
  faded(
    seen,
    place(
      0,
      0,
      (trail
        ? shape(
            `M-13 ${-away - 60 * scale}L13 ${-away - 60 * scale}L4 ${-away - 60 * scale - trail}L-4 ${-away - 60 * scale - trail}Z`,
            '#ffffff80',
          ) + line(`M-22 ${-away - 40}L-22 ${-away - 40 - trail * 0.8}M22 ${-away - 50}L22 ${-away - 50 - trail * 0.7}`, '#ffffffa0', 5)
        : '') + place(0, -away - 50 * scale, harpoon, { scale, angle: 180 }),
      { angle },
    ),
  );

/** Scales that fly off the dragon. */
export const scales = ['#2fb88a', '#ff8a3a', '#4fd8a8'].map(
  (colour) =>
    thing('0,19 0,19 -15,6 -14,-8 0,-15 14,-8 15,6', colour, 3.2) + line('M0 12L0 -8M-7 7L-7 -5M7 7L7 -5', `${deep(colour)}b0`, 2.4),
);

/** A ring that runs outwards. */
export const wave = (r: number, width: number, colour = '#fff6d0') =>
  `<ellipse cx="0" cy="0" rx="${r}" ry="${r * 0.92}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** A flash as in a comic, with the hottest colour in the middle. */
export const bang = (reach: number, seed: number, [outside, middle, heart] = ['#e8301a', '#ffb01e', '#fffbe0']) =>
  shape(spikes(13, reach, reach * 0.56, seed), outside) +
  shape(spikes(13, reach * 0.8, reach * 0.46, seed + 1), middle) +
  shape(spikes(13, reach * 0.58, reach * 0.36, seed + 2), heart);

export const smoulder = (r: number, seen: number) =>
  faded(seen, oval(0, 0, r, r * 0.9, glow('#fffdf4d0', '#fff0dc90 45%', '#ffe4cc40 75%', '#ffe4cc00')));
