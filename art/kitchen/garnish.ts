/*
 * Builds garnish as strings of drawing markup joined with +, so later pieces are painted over
 * earlier ones. Pieces with nothing to choose are constants made once on load; those with a
 * colour, size or place are functions. `noodles` and `mound` work alike: a smooth outline is
 * stroked in ink, filled, and then used again as the clip for the strands or grains inside it.
 */
import { deep } from '../cannons/parts';
import { ball, blend, clipped, dice, dots, line, lines, oval, type Point, place, pointsOf, shape, smooth } from '../draw';
import { ink, post, thing } from '../items';

// Side dishes and garnish. Those without a size are about 30 wide, centred on (0,0).

export const leaf = (colour = '#4fc83a') =>
  thing('0,0 -12,-9 -14,-22 0,-34 14,-22 12,-9', colour, 3) + line('M0 -3L0 -25M0 -10L7 -17M0 -10L-7 -17', deep(colour), 2.2);
/**
 * The leaf's stem end is at (0,0), so three leaves turned about that point make a fan. `leaf` has
 * to stand above this line, because it is called on load.
 */
export const sprig = [-40, 0, 40].map((angle) => place(0, 0, leaf(), { angle, scale: 0.62 })).join('');

/**
 * Each wedge is 7.2 wide at a distance of 8, about 48 degrees seen from the middle, so steps of 60
 * degrees leave pale gaps of about 12 degrees.
 */
export const lemon =
  oval(0, 0, 15.4, 15.4, ink) +
  oval(0, 0, 12.6, 12.6, '#ffd42e') +
  oval(0, 0, 10, 10, '#fff8c8') +
  [0, 60, 120, 180, 240, 300].map((angle) => place(0, 0, shape('M0 -1.4L-3.6 -8Q0 -10 3.6 -8Z', '#ffe04a'), { angle })).join('');

export const chilli = (colour = '#f0281e') =>
  thing('-4,-14 5,-13 9,-2 7,12 -2,24 -2,24 -3,10 -8,-2', colour, 3) +
  thing('-5,-13 0,-18 6,-13 4,-9 -4,-9', '#4fc83a', 2.6) +
  lines('M1 -17Q0 -24 5 -26', [ink, 5.4], ['#4fc83a', 2.4]) +
  line('M-1 -5Q4 2 2 10', '#ffffffb0', 2.4);

export const egg =
  oval(0, 0, 15, 18, ink) +
  oval(0, 0, 12.2, 15.2, '#ffffff') +
  oval(0, 2, 7.6, 8, ball('#ffe89a', '#ffb01e 60%', '#e8820f')) +
  oval(-3, -1, 2, 1.6, '#ffffff');

export const tomato =
  oval(0, 0, 12, 11.4, ink) + oval(0, 0, 9.4, 8.8, ball('#ffb0a0', '#f0302a 50%', '#a8101a')) + oval(-3, -3, 2.6, 1.8, '#ffffffd0');

/** Two chopsticks that lean on the rim. */
export const sticks = (x: number, y: number, angle: number) =>
  place(
    x,
    y,
    [-5, 5]
      .map((at) =>
        place(at, 0, post('-2.6,-60 2.6,-60 2,44 -2,44', '#c8402e', 2.6) + line('M0 -58L0 -44', '#ffd23e', 4), { angle: at * 0.6 }),
      )
      .join(''),
    { angle },
  );

/** A shiny sauce that has run a little. */
export const sauce = (outline: string, colour: string) =>
  line(smooth(outline), deep(colour), 4) + shape(smooth(outline), ball(blend(colour, '#ffffff', 0.4), `${colour} 55%`, deep(colour)));

/** A nest of noodles, centred on (0,0). */
export function noodles(wide: number, high: number, colour: string) {
  const d = smooth([
    [-wide, 0],
    [-wide * 0.7, -high * 0.8],
    [0, -high],
    [wide * 0.7, -high * 0.8],
    [wide, 0],
    [wide * 0.6, high * 0.6],
    [0, high * 0.74],
    [-wide * 0.6, high * 0.6],
  ]);
  const strand = (i: number) => {
    // Runs from -0.875 to 1.125 in steps of 0.25. The last strands start below the outline, but
    // their crests rise into it.
    const k = (i - 3.5) / 4;
    // T mirrors the control point of Q, so a crest on the left, with its control at high * (k -
    // 0.75), becomes a trough on the right at high * (k + 0.75).
    return `M${-wide} ${high * k + 4}Q${-wide * 0.3} ${high * (k - 0.75)} ${wide * 0.2} ${high * k}T${wide} ${high * (k - 0.2)}`;
  };
  const all = Array.from({ length: 9 }, (_, i) => strand(i));
  return (
    line(d, ink, 7) +
    shape(d, deep(colour)) +
    clipped(
      d,
      all.map((one) => lines(one, [blend(deep(colour), ink, 0.4), 6.4], [colour, 4.2], [blend(colour, '#ffffff', 0.5), 1.2])).join(''),
    )
  );
}

/** Melted cheese with drops. */
export const cheese = (outline: string) =>
  line(smooth(outline), ink, 6.4) +
  shape(smooth(outline), ball('#fff8c0', '#ffd03a 55%', '#f0981c')) +
  clipped(smooth(outline), dots('-22,-8 10,-12 28,2 -6,4 -34,6', '#e8882090', 6));

const onion = oval(0, 0, 5, 3.8, ink) + oval(0, 0, 3.4, 2.4, '#7ada4a') + oval(0, 0, 1.3, 0.9, '#f4ffe0');
/** Rings of spring onion at these places. */
export const onions = (places: string) =>
  pointsOf(places)
    .map(([x, y]) => place(x, y, onion))
    .join('');

/** Cooked grains in a dome that stands on the height 0. */
export function mound(wide: number, high: number, colour: string, bits: readonly string[], seed = 4) {
  const d = smooth([
    [-wide, -4],
    [-wide * 0.82, -high * 0.62],
    [-wide * 0.36, -high * 0.97],
    [wide * 0.36, -high * 0.97],
    [wide * 0.82, -high * 0.62],
    [wide, -4],
    [wide * 0.6, 8],
    [-wide * 0.6, 8],
  ]);
  // The grains share this one sequence and take three numbers each, so another count or order of
  // calls moves the grains that follow.
  const roll = dice(seed);
  const grain = (paint: string, size: number): string => {
    // With `wide` 50 and `high` 40, rolls of 0.75 and 0.5 give (21.5, -15.2). The corners of this
    // range lie outside the dome, where the clip cuts grains off.
    const at: Point = [(roll() * 2 - 1) * wide * 0.86, 4 - roll() * high * 0.96];
    return place(...at, oval(0, 0, size * 1.7, size, paint), { angle: roll() * 180 });
  };
  return (
    line(d, ink, 7.4) +
    shape(d, ball('#ffffff', `${colour} 55%`, blend(colour, deep(colour), 0.7))) +
    clipped(
      d,
      Array.from({ length: 26 }, (_, i) => grain(i % 2 ? `${deep(colour)}60` : '#ffffffb0', 2.3)).join('') +
        bits.flatMap((bit) => Array.from({ length: 6 }, () => grain(bit, 3))).join(''),
    )
  );
}
