import { across, blend, dice, down, faded, fadingDown, glow, outlined, oval, type Point, polygon, shape, short } from '../draw';

/** Mixes the colours with this part of the water's colour, for things that are far away. */
export const hazed = <Name extends string>(colours: Record<Name, string>, water: string, part: number) =>
  Object.fromEntries(Object.entries<string>(colours).map(([name, colour]) => [name, blend(colour, water, part)])) as Record<Name, string>;

/** The water of a background. It is darker at the bottom, and the sun shines in at the top. */
export const water = (colours: readonly string[], sun: string, x = 800) =>
  shape('M0 0H1600V900H0Z', down(...colours)) + oval(x, 0, 950, 560, glow(`${sun}c8`, `${sun}50 45%`, `${sun}00`));

/** Rays of sunlight that spread from above, with soft sides and ends. */
export function shafts(seed: number, count: number, colour: string, opacity: number, width = 1600, height = 900) {
  const roll = dice(seed);
  const drawing = Array.from({ length: count }, (_, i) => {
    const top = width * ((i + 0.2 + roll() * 0.6) / count);
    const lean = (top / width - 0.42) * 46;
    const wide = width * (0.045 + roll() ** 2 * 0.13);
    const strength = Math.ceil(roll() * 4);
    const [rim, side, core] = [0, 22, 46].map((alpha) => colour + (alpha * strength).toString(16).padStart(2, '0'));
    const paint = across(`${rim}`, `${side} 24%`, `${core} 44%`, `${core} 56%`, `${side} 76%`, `${rim}`);
    return `<path d="M0 -20H${short(wide)}V${height}H0Z" transform="translate(${short(top - wide / 2)})skewX(${short(lean)})" fill="${paint}"/>`;
  }).join('');
  return faded(opacity, fadingDown(height * 0.05, height * 0.9, drawing));
}

/** A worn ridge of rock from one side of the picture to the other. It is lowest at `middle`, from 0 on the left to 1 on the right. */
export function ridge(seed: number, low: number, high: number, paint: string, roughness = 50, middle = 0.5) {
  const roll = dice(seed);
  const points: Point[] = [[-60, 960]];
  for (let x = -60; x < 1660; ) {
    const aside = Math.abs(x / 1600 - middle) / Math.max(middle, 1 - middle);
    const y = low - (low - high) * aside ** 1.7 - roll() * roughness;
    const step = 50 + roll() * 90;
    points.push([x, y + 6], [x + step * 0.45, y], [x + step * 0.8, y + roll() * 10]);
    x += step;
  }
  // The wide stroke in the same paint rounds the corners.
  return outlined(polygon([...points, [1660, 960]]), paint, paint, 30);
}

/** A rock with flat faces. The more a face is turned to the light from above left, the brighter it is. */
export function rock(seed: number, width: number, height: number, colour: string, dark: string) {
  const roll = dice(seed);
  const count = 9;
  const ring = Array.from({ length: count + 1 }, (_, i): Point => {
    const angle = Math.PI * (i / count);
    const far = 0.86 + roll() * 0.22;
    return [(-Math.cos(angle) * width * far) / 2, -(Math.sin(angle) ** 0.7) * height * far];
  });
  const inner = ring.map(
    ([x, y], i): Point => [x * (0.5 + roll() * 0.14) + width * 0.05, i % count === 0 ? 0 : y * (0.56 + roll() * 0.16) - height * 0.04],
  );
  const light = blend(colour, '#ffffff', 0.3);
  const face = (corners: Point[], turned: number) => {
    const paint = turned < 0.4 ? blend(light, colour, turned / 0.4) : blend(colour, dark, (turned - 0.4) / 0.75);
    return shape(polygon(corners), paint);
  };
  const at = (points: Point[], i: number) => points[i] as Point;
  const sides = Array.from({ length: count }, (_, i) =>
    face([at(ring, i), at(ring, i + 1), at(inner, i + 1), at(inner, i)], Math.abs((i + 0.5) / count - 0.36) * 1.2 + roll() * 0.14),
  );
  const front = [0, 3, 6].map((i) =>
    face([...inner.slice(i, i + 4), [at(inner, i + 3)[0], 0], [at(inner, i)[0], 0]], 0.42 + i * 0.05 + roll() * 0.08),
  );
  return (
    outlined(polygon(ring), colour, dark, 5) + front.join('') + sides.join('') + shape(polygon(ring), down(`${dark}00 35%`, `${dark}e0`))
  );
}

/** A patch of light on the sand, or a shadow under a thing. */
export const pool = (x: number, y: number, width: number, colour: string) =>
  oval(x, y, width / 2, width / 12, glow(colour, `${colour.slice(0, 7)}00`));

/** Darkens the ground in the foreground, so that cannons and fish stand out. */
export const dusk = (colour: string, top = 700) => shape(`M0 ${top}H1600V900H0Z`, down(`${colour}00`, `${colour}b0`));
