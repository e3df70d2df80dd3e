import { blend, clipped, dice, down, line, type Point, pair, polygon, shape, short, smooth } from '../draw';
import { foot, side } from './layers';

/** The three colours of stone or sand: in the light, its own one, and in the shade. */
export interface Tones {
  light: string;
  colour: string;
  dark: string;
}

/** The three tones of a colour as they look through water. `part` is how much of the water's colour they take on. */
export const tones = (colour: string, water: string, part: number, dark = '#0a1440'): Tones => ({
  light: blend(blend(colour, '#ffffff', 0.35), water, part),
  colour: blend(colour, water, part),
  dark: blend(blend(colour, dark, 0.62), water, part * 0.85),
});

/** A rock that stands on (0,0), with a light face on its left and a dark one on its right. */
export function crag(seed: number, width: number, height: number, { light, colour, dark }: Tones) {
  const roll = dice(seed);
  const steps = 6;
  const half = (i: number) => (width / 2) * (1 - (i / steps) ** 1.6 * 0.72) * (0.86 + roll() * 0.26);
  const rise = (i: number) => (-height * i) / steps;
  const lefts = Array.from({ length: steps + 1 }, (_, i): Point => [-half(i), rise(i) + (i ? roll() * height * 0.05 : 30)]);
  const rights = Array.from({ length: steps + 1 }, (_, i): Point => [half(i), rise(i) + (i ? (0.4 + roll()) * height * 0.07 : 30)]);
  const d = polygon([...lefts, ...rights.reverse()]);
  const ledges = Array.from({ length: 7 }, (_, i) => {
    const [x, y, wide] = [(roll() - 0.62) * width * 0.7, -height * (0.12 + i * 0.125), width * (0.12 + roll() * 0.2)];
    return polygon([
      [x, y],
      [x + wide, y - 8 - roll() * 12],
      [x + wide * 0.8, y + height * 0.08],
      [x + wide * 0.2, y + height * (0.05 + roll() * 0.1)],
    ]);
  });
  const shade = polygon(
    rights
      .map(([x, y], i): Point => [x * (i % 2 ? 0.42 : 0.2), y])
      .concat([
        [width, 40],
        [width, -height * 1.2],
      ]),
  );
  return (
    shape(d, down(light, `${colour} 35%`, dark)) +
    clipped(
      d,
      shape(shade, `${dark}80`) +
        ledges.map((ledge, i) => shape(ledge, i % 3 ? `${light}60` : `${dark}50`)).join('') +
        line(d, `${light}a0`, width * 0.03),
    )
  );
}

/** Hills from one side to the other. Their `heights` are evenly spaced. */
export function hills(heights: readonly number[], paint: string) {
  const step = (side * 2 + 120) / (heights.length - 1);
  const crest = heights.map((y, i): Point => [-side - 60 + i * step, y]);
  return shape(`${smooth(crest, false)}L${side + 60} ${foot + 60}L${-side - 60} ${foot + 60}Z`, paint);
}

/** The stone slabs of a paved court, from the height `top` downwards. They get smaller in the distance. */
export function paving(top: number, colour: string, slab = 120) {
  const rows = [0, 0.1, 0.24, 0.44, 0.72].map((part) => `M${-side} ${short(top + (foot - top) * part)}H${side}`).join('');
  const lanes = Array.from(
    { length: 25 },
    (_, i) => `M${short((i - 12) * slab * 0.6)} ${top}L${short((i - 12) * slab * 1.5)} ${foot}`,
  ).join('');
  return clipped(`M${-side} ${top}H${side}V${foot}H${-side}Z`, line(rows + lanes, colour, 2.4));
}

/** The roof of a cave, with stones that hang from it. It is open in the middle, and `thick` at the sides. */
export function ceiling(seed: number, thick: number, paint: string, open = 0.3) {
  const roll = dice(seed);
  const aside = (x: number) => Math.max(0, (Math.abs(x) / side - open) / (1 - open));
  const rim = (x: number) => -foot - 34 + 50 * Math.min(1, aside(x) * 4) + thick * aside(x) ** 1.7;
  let d = `M${-side - 20} ${-foot - 90}V${short(rim(-side - 20))}`;
  for (let x = -side - 20; x < side + 20; ) {
    const [width, gap] = [26 + roll() * 60, 12 + roll() * 80];
    const [y, end, next] = [rim(x), x + width, x + width + gap];
    const [middle, tip] = [x + width * (0.4 + roll() * 0.2), y + width * (0.7 + roll() * 2) * Math.min(1, aside(x) * 2.5)];
    const flank = y + (tip - y) * 0.45;
    d += `C${pair([x + width * 0.3, y + 4])} ${pair([middle - width * 0.1, flank])} ${pair([middle, tip])}`;
    d += `C${pair([middle + width * 0.1, flank])} ${pair([end - width * 0.3, rim(end) + 4])} ${pair([end, rim(end)])}L${pair([next, rim(next)])}`;
    x = next;
  }
  return shape(`${d}V${-foot - 90}Z`, paint);
}
