/*
 * Builds SVG markup for five kinds of sea-floor growth, with negative y pointing up. The functions
 * share no state: each makes its own dice from the seed and uses the rolls in the order they are
 * made, so adding or moving a roll changes the parts that come after it. Pieces later in a
 * returned string cover the earlier ones.
 */
import { blend, clipped, dice, dots, down, edge, line, lines, oval, type Point, pair, place, shape, slant, smooth, tube } from '../draw';

// Plants and corals that grow upwards from the point (0,0) on the sea's floor. Each seed gives another plant of the same kind.

/** A coral like a bush without leaves. */
export function bush(seed: number, height: number, colour: string, dark: string) {
  const roll = dice(seed);
  const tips: Point[] = [];
  const levels: string[] = ['', '', '', ''];
  // Angle 0 points straight up. Each call adds its twig to its level's path and branches twice,
  // until level 3 notes the end as a tip. Three stems thus give 3, 6, 12 and 24 twigs, and a
  // deeper bush would need more entries in `levels`.
  const grow = (x: number, y: number, angle: number, length: number, level: number) => {
    const [tx, ty] = [x + Math.sin(angle) * length, y - Math.cos(angle) * length];
    const bow: Point = [(x + tx) / 2 + Math.cos(angle) * length * 0.12, (y + ty) / 2];
    levels[level] += `M${pair([x, y])}${level < 2 ? `Q${pair(bow)} ` : 'L'}${pair([tx, ty])}`;
    if (level === 3) tips.push([tx, ty]);
    else for (const side of [-1, 1]) grow(tx, ty, angle + side * (0.3 + roll() * 0.35), length * (0.66 + roll() * 0.2), level + 1);
  };
  for (const angle of [-0.55, 0, 0.5]) grow(0, 0, angle, height * 0.36, 0);
  // One path per level lets the twigs thin out upwards. At height 100 the stems are 12.75 wide in
  // the dark colour and 8.5 in the bright one, which leaves an outline of about 2 on each side.
  // The whole bush is drawn dark first, so no outline crosses a fork.
  const strokes = (paint: string, thick: number) => levels.map((d, i) => line(d, paint, height * (0.085 - i * 0.014) * thick)).join('');
  return (
    strokes(dark, 1.5) +
    strokes(colour, 1) +
    place(-height * 0.012, -height * 0.01, strokes(`${blend(colour, '#ffffff', 0.5)}80`, 0.3)) +
    dots(tips, blend(colour, '#ffffff', 0.45), height * 0.055)
  );
}

/** Tubes of a sponge, open at the top. */
export function tubes(seed: number, height: number, colour: string, dark: string) {
  const roll = dice(seed);
  // The list runs from back to front: the short outer tubes come first and the tall middle one
  // last.
  return [-0.42, 0.4, -0.16, 0.18, 0]
    .map((x, i) => {
      const [tall, r] = [height * (0.5 + 0.12 * i + roll() * 0.08), height * (0.09 + roll() * 0.03)];
      const [foot, top] = [x * height * 0.5, x * height];
      const d = `M${pair([foot - r * 0.7, 0])}Q${pair([foot - r * 0.8, -tall * 0.5])} ${pair([top - r, -tall])}L${pair([top + r, -tall])}Q${pair([foot + r * 0.9, -tall * 0.5])} ${pair([foot + r * 0.7, 0])}Z`;
      return (
        line(d, dark, height * 0.018) +
        shape(d, slant(blend(colour, '#ffffff', 0.35), colour, dark)) +
        oval(top, -tall, r * 1.06, r * 0.42, blend(colour, '#ffffff', 0.4)) +
        oval(top, -tall + r * 0.06, r * 0.76, r * 0.27, dark)
      );
    })
    .join('');
}

/** A round coral with winding grooves. */
export function dome(seed: number, width: number, colour: string, dark: string) {
  const roll = dice(seed);
  const r = width / 2;
  // The curve peaks at three quarters of its handles' height, about 0.79 r, while the top row of
  // grooves starts at 0.78 r. Grooves that reach past the curve are clipped.
  const d = `M${-r} 0C${pair([-r * 1.05, -r * 1.05])} ${pair([r * 1.05, -r * 1.05])} ${r} 0Z`;
  let furrows = '';
  for (let row = 0; row < 5; row++) {
    for (let i = 0; i < 6; i++) {
      const x = -r + (i + (row % 2) * 0.5) * r * 0.36;
      const y = -row * r * 0.19 - r * 0.02;
      furrows += `M${pair([x, y])}Q${pair([x + r * 0.1, y - r * (0.12 + roll() * 0.1)])} ${pair([x + r * 0.2, y - r * 0.02])}`;
    }
  }
  return (
    shape(d, down(blend(colour, '#ffffff', 0.3), colour, dark)) +
    clipped(d, line(furrows, `${dark}90`, r * 0.06)) +
    edge(d, 'above', r * 0.12, '#ffffff50')
  );
}

/** A fan of fine twigs. */
export function fan(seed: number, height: number, colour: string, dark: string) {
  const roll = dice(seed);
  const rim = Array.from({ length: 13 }, (_, i): Point => {
    const angle = (i / 12 - 0.5) * 2.5;
    const far = height * (0.82 + roll() * 0.2);
    return [Math.sin(angle) * far * 0.72, -height * 0.16 - Math.cos(angle) * far * 0.84];
  });
  // The twigs meet inside the stalk, which is drawn last and hides their joint.
  const twigs = rim.map((p) => `M${pair([0, -height * 0.1])}Q${pair([p[0] * 0.25, p[1] * 0.6])} ${pair(p)}`).join('');
  const shrunk = (part: number) => rim.map(([x, y]): Point => [x * part, y * part]);
  const net = [0.45, 0.62, 0.78, 0.92].map((part) => smooth(shrunk(part), false)).join('');
  return (
    shape(smooth([[0, 0], [0, 0], ...rim]), `${colour}70`) +
    line(net, `${colour}b0`, height * 0.012) +
    lines(twigs, [dark, height * 0.035], [colour, height * 0.02]) +
    line(`M0 0L${pair([0, -height * 0.16])}`, dark, height * 0.06)
  );
}

/** Blades of sea grass. */
export function grass(seed: number, height: number, count: number, colour: string, dark: string) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const [foot, tall, r] = [(i - (count - 1) / 2) * height * 0.09, height * (0.55 + roll() * 0.45), height * (0.022 + roll() * 0.012)];
    const side = (roll() - 0.5) * height * 0.3;
    // Raising `far` to 1.6 keeps the foot nearly upright and bends the tip most. The half width
    // falls from r + 0.3 to 0.3, so the tip doesn't shrink to nothing.
    const spine = [0, 0.35, 0.7, 1].map((far) => [
      foot + side * far ** 1.6 + Math.sin(far * 5 + i) * height * 0.025,
      -tall * far,
      r * (1 - far ** 3) + 0.3,
    ]);
    const d = smooth(tube(spine));
    return shape(d, i % 2 ? down(colour, dark) : down(blend(colour, '#ffffff', 0.2), blend(colour, dark, 0.6)));
  }).join('');
}
