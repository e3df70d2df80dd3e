import { across, blend, clipped, down, edge, line, oval, type Point, pair, place, polygon, shape, short } from '../draw';
import { scallop } from '../town';
import type { Tones } from './ground';
import { cut } from './ruins';

// Things for a contest: seats, flags, banners. They stand on the point (0,0).

/** A place on one of the rings of seats around the arena, seen from the arena. `along` runs from 0 on the left to 1 on the right. */
function onRing(ring: number, along: number, lift = 0): Point {
  const [radius, angle] = [1 + ring * 0.13, Math.PI * along];
  const near = 350 / (0.34 + radius * Math.sin(angle));
  return [-Math.cos(angle) * radius * near * 1.7, -(0.1 + ring * 0.2 + lift) * near];
}

const between = (count: number) => Array.from({ length: count }, (_, i) => 0.1 + (0.8 * i) / (count - 1));

/** Rings of shell seats around the arena. */
export const stands = (rings: number, { light, colour, dark }: Tones, shells: readonly string[]) =>
  Array.from({ length: rings }, (_, i) => {
    const ring = rings - i - 1;
    const seats = between(35 + ring * 4);
    const backs = seats
      .map((along, seat) => {
        const [[x, y], [next]] = [onRing(ring, along), onRing(ring, along + 0.8 / seats.length)];
        const r = Math.abs(next - x) * 0.48;
        const shell = blend(shells[(seat + ring) % shells.length] ?? colour, colour, 0.55);
        const ribs = [-0.55, 0, 0.55].map((part) => `M${pair([x, y + r])}L${pair([x + part * r * 1.6, y - r])}`).join('');
        return oval(x, y, r, r * 1.1, down(blend(shell, light, 0.5), shell)) + line(ribs, `${dark}40`, r * 0.08);
      })
      .join('');
    const wall = [...seats.map((along) => onRing(ring, along)), ...seats.map((along) => onRing(ring, along, -0.24)).reverse()];
    return backs + shape(polygon(wall), down(blend(colour, light, 0.5), `${blend(colour, dark, 0.2)} 30%`, blend(colour, dark, 0.42)));
  }).join('');

/** Small flags on poles behind the upper ring. */
export const pennants = (rings: number, count: number, colours: readonly string[], pole: string) =>
  between(count)
    .map((along, i) => {
      const [[x, y], [, top]] = [onRing(rings, along), onRing(rings, along, 0.3)];
      const size = (y - top) * 0.5;
      const flag = `M${pair([x, top])}q${short(size * 0.5)} ${short(-size * 0.2)} ${short(size * 1.1)} ${short(size * 0.24)}q${short(-size * 0.6)} ${short(size * 0.06)} ${short(-size * 1.1)} ${short(size * 0.5)}Z`;
      return line(`M${pair([x, y + 20])}L${pair([x, top])}`, pole, size * 0.08) + shape(flag, colours[i % colours.length] ?? pole);
    })
    .join('');

/** A long banner with a shell on it, which hangs from a post. */
export function banner(height: number, colour: string, post: Tones, gold: Tones) {
  const cloth = `M8 ${-height + 26}H112V${-height * 0.42}Q86 ${-height * 0.44} 60 ${-height * 0.34}Q34 ${-height * 0.44} 8 ${-height * 0.42}Z`;
  const dark = blend(colour, post.dark, 0.6);
  const shell = scallop(0, 22, 62, 58, 7, {
    wall: gold.colour,
    roof: gold.colour,
    gold: gold.colour,
    lamp: gold.light,
    ink: dark,
    line: 1.6,
  });
  return (
    shape(cloth, across(blend(colour, post.dark, 0.2), blend(colour, post.dark, 0.36), blend(colour, post.dark, 0.14), dark)) +
    clipped(cloth, line(cloth, gold.colour, 12) + line(`M40 ${-height}V0M84 ${-height}V0`, `${dark}60`, 7)) +
    place(60, -height * 0.7, shell, { scale: 1.2 }) +
    cut(`M-14 0H14V${-height}H-14Z`, post) +
    cut(`M-26 ${-height + 14}H122V${-height + 30}H-26Z`, gold) +
    oval(0, -height - 10, 17, 17, gold.colour) +
    oval(-5, -height - 15, 6, 5, gold.light) +
    edge(cloth, 'above', 4, '#ffffff40')
  );
}
