import { deep } from './cannons/parts';
import { ball, blend, clipped, down, edge, hoop, line, oval, type Point, place, shape, smooth } from './draw';
import { ink } from './items';

// Mooncakes, seen from the front and a little from above. They are about 130 wide, centred on (0,0).

const [half, flat, top] = [60, 0.62, -14];

/** A point of the wavy edge, seen from above. `turn` is its angle. */
const rim = (turn: number, reach = half): Point => {
  const r = reach * (1 - 0.07 * Math.abs(Math.sin(turn * 7)) ** 3);
  return [Math.cos(turn) * r, top + Math.sin(turn) * r * flat];
};
const arc = (from: number, to: number, reach?: number) =>
  Array.from({ length: 57 }, (_, i): Point => rim(from + ((to - from) * i) / 56, reach));

/** The pattern pressed into the top: petals around a ring. */
const stamp = (light: string, dark: string) => {
  const petals = Array.from({ length: 8 }, (_, i) => {
    const turn = ((i + 0.5) / 8) * 2 * Math.PI;
    return oval(Math.cos(turn) * 30, Math.sin(turn) * 30, 11, 11, light);
  }).join('');
  const rings = [46, 10].map((r) => hoop(r, dark, 7) + hoop(r, light, 3)).join('');
  return `<g transform="translate(0 ${top}) scale(1 ${flat})">${place(0, 3, petals.replaceAll(light, dark))}${petals}${rings}</g>`;
};

export interface Crust {
  colour: string;
  /** The colour of the pressed pattern, if it differs from the crust. */
  print?: string;
}

/** A whole mooncake. */
export function mooncake({ colour, print = blend(colour, '#ffffff', 0.55) }: Crust): string {
  const wall = smooth([...arc(0, Math.PI), [-half, 8], ...arc(Math.PI, 0, half * 0.97).map(([x, y]): Point => [x, y + 44]), [half, 8]]);
  const lid = smooth(arc(0, 2 * Math.PI).slice(0, -1));
  const flutes = Array.from({ length: 7 }, (_, i) => rim(((i + 0.5) / 7) * Math.PI))
    .map(([x, y]) => `M${x} ${y + 4}L${x * 0.97} ${y + 42}`)
    .join('');
  return (
    line(wall + lid, ink, 9) +
    shape(wall, down(colour, deep(colour))) +
    clipped(wall, line(flutes, `${deep(deep(colour))}90`, 4)) +
    edge(wall, 'below', 6, '#ffc27a90') +
    shape(lid, ball(blend(colour, '#ffffff', 0.7), `${colour} 60%`, blend(colour, deep(colour), 0.5))) +
    clipped(lid, stamp(print, deep(colour))) +
    edge(lid, 'above', 4, '#ffffff90')
  );
}

/** A mooncake cut through the middle. `filling` is a drawing on the cut face, from (-52,-8) to (52,30). */
export function cutMooncake({ colour, print = blend(colour, '#ffffff', 0.55) }: Crust, paste: string, filling: string): string {
  const lid = smooth([...arc(Math.PI, 2 * Math.PI), [half, top], [half, top], [-half, top], [-half, top]]);
  const face = smooth('-60,-14 -60,-14 60,-14 60,-14 65,4 61,22 48,35 0,39 -48,35 -61,22 -65,4');
  const heart = smooth('-54,-7 -54,-7 54,-7 54,-7 57,6 53,20 41,29 0,32 -41,29 -53,20 -57,6');
  return (
    line(lid + face, ink, 9) +
    shape(lid, down(blend(colour, '#ffffff', 0.5), colour)) +
    clipped(lid, stamp(print, deep(colour))) +
    edge(lid, 'above', 4.4, '#ffffff90') +
    shape(face, down(blend(colour, deep(colour), 0.35), blend(colour, deep(colour), 0.8))) +
    shape(heart, down(blend(paste, '#ffffff', 0.25), `${paste} 50%`, blend(paste, deep(paste), 0.5))) +
    clipped(heart, filling + line('M-62 -8L62 -8', `${deep(deep(paste))}60`, 6)) +
    edge(face, 'below', 5, '#ffc27a80') +
    line('M-58 -14L58 -14', blend(colour, '#ffffff', 0.7), 2.6)
  );
}
