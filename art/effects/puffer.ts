/*
 * Draws one still picture of a puffer fish from three numbers, so that calls with rising values
 * give the stages of its swelling. Most positions are multiples of the body's radius, which
 * follows `full`, while `strain` shifts the colours, narrows the pupils and changes the mouth. The
 * parts are joined from back to front, and later ones cover earlier ones.
 */
import { ball, blend, clipped, dice, glow, line, onBothSides, oval, type Point, place, polygon, shape, smooth } from '../draw';

const ink = '#54300a';

interface Mood {
  /** How much it is blown up: 1 at rest, 2 just before it bursts. */
  full: number;
  /** How much it suffers, from 0 to 1. */
  strain?: number;
  /** The position of its fins, from -1 to 1. */
  fins?: number;
}

/** The puffer fish from the front, about 110 wide at rest. */
export function puffer({ full, strain = 0, fins = 0 }: Mood): string {
  const r = 46 * full;
  // The dice start from the same seed in each drawing, so that the spines keep their uneven
  // lengths while the fish swells.
  const roll = dice(4);
  // Odd points are tips and even ones the notches between them. The count must be even, or two
  // notches would meet where the outline closes. At rest a tip is 64 from the middle before its
  // roll, and a notch 44.16, just inside the body that covers it.
  const spines = Array.from({ length: 44 }, (_, i): Point => {
    const turn = (i / 44) * 2 * Math.PI;
    const far = i % 2 ? r + 11 + 7 * full + roll() * 3 : r * 0.96;
    return [Math.sin(turn) * far * 1.06, -Math.cos(turn) * far];
  });
  const skin = blend('#ffc82e', '#ff6a3a', strain * 0.85);
  const light = blend('#fff0a0', '#ffc0a0', strain);
  const dark = blend('#c8700f', '#b01a1a', strain);
  const round = smooth([0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => [Math.sin(i * 0.7854) * r * 1.06, -Math.cos(i * 0.7854) * r]));
  const fin = smooth([
    [0, -8],
    [18, -20],
    [34, -15],
    [30, -2],
    [36, 10],
    [20, 16],
    [0, 8],
  ]);
  const eyes = 0.32 * r + 5;
  // Each spot has its place as a part of the radius, then its size, which grows with `full`.
  const spots = [
    [-0.5, -0.62, 8],
    [-0.16, -0.78, 10],
    [0.24, -0.76, 7],
    [0.56, -0.56, 9],
    [0.02, -0.54, 6],
    [-0.72, -0.3, 6],
    [0.74, -0.26, 7],
  ];
  return (
    onBothSides(
      place(r * 0.98, 6, line(fin, ink, 8) + shape(fin, '#ff9a2e') + line('M6 -4L26 -9M6 2L26 5', '#b8560a', 3), { angle: fins * 20 - 8 }),
    ) +
    line(polygon(spines), ink, 6.4) +
    shape(polygon(spines), '#fff3c4') +
    line(round, ink, 8) +
    shape(round, ball(light, `${skin} 55%`, dark)) +
    clipped(
      round,
      oval(0, r * 0.92, r * 0.98, r * 0.72, '#fff6dc') +
        oval(0, r * 1.1, r * 0.8, r * 0.5, '#ead0a0') +
        spots.map(([x = 0, y = 0, size = 0]) => oval(x * r * 1.06, y * r, (size * full) / 1.8, (size * full) / 2.1, `${dark}c0`)).join(''),
    ) +
    oval(-r * 0.4, -r * 0.58, r * 0.26, r * 0.14, '#ffffffc0') +
    onBothSides(oval(r * 0.64, r * 0.22, r * 0.18, r * 0.11, '#ff5a4a80')) +
    [-1, 1]
      .map((side) => {
        // The eyes grow more slowly than the body: 16 at rest, but only 22 with `full` 2 and
        // `strain` 1. Meanwhile the pupil's half width shrinks from 8.96 to 6.6.
        const size = 13 + 3 * full + strain * 3;
        return (
          oval(side * eyes, -r * 0.12, size + 3, size + 3, ink) +
          oval(side * eyes, -r * 0.12, size, size, ball('#ffffff', '#ffffff 55%', '#b9d3ea')) +
          oval(side * (eyes - 3), -r * 0.12 + 1, size * (0.56 - strain * 0.26), size * (0.6 - strain * 0.28), '#1d1020') +
          oval(side * (eyes - 3) - 2.4, -r * 0.12 - 4, size * 0.2, size * 0.2, '#ffffff') +
          line(
            `M${side * (eyes - size)} ${-r * 0.12 - size - 6 + strain * 4}L${side * (eyes + size)} ${-r * 0.12 - size - 6 - strain * 8}`,
            ink,
            5,
          )
        );
      })
      .join('') +
    (strain > 0.5
      ? oval(0, r * 0.42, 7, 9, ink) + glowDrop(r)
      : line(`M-13 ${r * 0.36}Q0 ${r * 0.36 + 12} 13 ${r * 0.36}`, ink, 5) + oval(0, r * 0.36 + 9, 6, 3, '#ff8a7a'))
  );
}

/** Drops of sweat. */
const glowDrop = (r: number) =>
  [-1, 1]
    .map((side) => place(side * r * 0.86, -r * 0.74, shape('M0 -13Q9 2 0 8Q-9 2 0 -13Z', glow('#ffffff', '#8ad8ff')), { angle: side * 26 }))
    .join('');
