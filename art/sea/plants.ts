/*
 * Draws plants and soft animals from a seed, as strings without outlines. Leaves are built as
 * spines: lists of x, y and thickness, which `tube` and `smooth` turn into a shape. Rolls are used
 * up in the order of the code, so a roll added or moved changes the look of whatever is drawn
 * after it. `planted` repeats a drawing at several places and gives it a new seed at each one.
 */
import { across, blend, dice, dots, down, line, lines, oval, type Point, pair, place, shape, smooth, tube } from '../draw';
import type { Tones } from './ground';

// Plants and soft animals of the sea's floor, which grow upwards from the point (0,0). They have no outlines, so that they fit at any
// distance.

/** A stem of kelp with leaves on both sides. Its top leans to the side by `lean`. */
export function kelp(seed: number, height: number, { light, colour, dark }: Tones, lean = 40) {
  const roll = dice(seed);
  // `far` runs from 0 at the root to 1 at the top. The power bends the stem mostly near the top:
  // with a lean of 40, the middle has moved only about 13. The sine adds a sway of up to 2.2% of
  // the height, at the root too.
  const at = (far: number): Point => [lean * far ** 1.6 + Math.sin(far * 7 + seed) * height * 0.022, -height * far];
  // One leaf for about 26 units: a height of 400 gives 15. Below 13 there are none.
  const count = Math.round(height / 26);
  const blades = Array.from({ length: count }, (_, i) => {
    const far = (i + 0.6) / count;
    const [x, y] = at(far);
    const turn = i % 2 ? 1 : -1;
    // Leaves get shorter towards the top, from nearly 1.1 of the rolled length down to about 0.65.
    const long = (46 + roll() * 34) * (1.1 - far * 0.45);
    const thick = long * (0.15 + roll() * 0.05);
    const droop = roll() * 16 - 8;
    // The leaf rises until about 0.8 of its length and then dips, because the second power
    // overtakes the first term. The sine makes it thick in the middle and brings the tip to zero,
    // where the added 0.4 keeps a little thickness.
    const spine = [0, 0.3, 0.6, 0.85, 1].map((part) => [
      x + turn * long * part,
      y - long * (0.55 * part - 0.32 * part ** 2.4) + droop * part + Math.sin(part * 6 + i) * 2.5,
      thick * Math.sin(Math.PI * (0.12 + part * 0.88)) + 0.4,
    ]);
    // Leaves on the left are light at the tip, those on the right are darker at both ends. Both
    // kinds are darker near the stem, so it stands out.
    const paint =
      turn < 0 ? across(light, colour, blend(colour, dark, 0.4)) : across(blend(colour, dark, 0.45), colour, blend(colour, dark, 0.25));
    return shape(smooth(tube(spine)), paint);
  });
  const stem = smooth([0, 0.2, 0.4, 0.6, 0.8, 1].map(at), false);
  // These are the same positions as those of the leaves, so the floats cover the places where
  // leaves meet the stem. They must be joined last for that.
  const floats = Array.from({ length: count }, (_, i) => at((i + 0.6) / count));
  return blades.join('') + lines(stem, [dark, 6], [colour, 3]) + dots(floats, dark, 11) + dots(floats, light, 6);
}

/** Broad leaves that sway from one root. */
export function ribbons(seed: number, height: number, count: number, { light, colour, dark }: Tones, broad = 1) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const spread = (i + 0.5) / count - 0.5;
    // A leaf bends to the side it stands on, which opens the bunch like a fan. The roll adds up to
    // 15 units either way, so leaves near the middle may bend across.
    const [tall, bow, wide] = [
      height * (0.55 + roll() * 0.45),
      spread * height * 0.55 + (roll() - 0.5) * 30,
      height * (0.028 + roll() * 0.018) * broad,
    ];
    // Leaves are widest a little above the middle. The factor with the sixth power closes the tip
    // without making the rest much thinner.
    const spine = [0, 0.2, 0.4, 0.6, 0.8, 1].map((far) => [
      spread * height * 0.3 + bow * far ** 1.8 + Math.sin(far * 6.5 + i * 1.7) * height * 0.03,
      -tall * far,
      wide * (0.5 + Math.sin(far * 2.6) * 0.6) * (1 - far ** 6) + 0.4,
    ]);
    // The leaves 0, 3, 6 and so on are darker, which gives the bunch depth. The others change
    // between a light and a plain top.
    return shape(smooth(tube(spine)), i % 3 ? down(i % 2 ? light : colour, colour, dark) : down(blend(colour, dark, 0.25), dark));
  }).join('');
}

/** An anemone with bright tips. */
export function anemone(seed: number, width: number, { light, colour, dark }: Tones) {
  const roll = dice(seed);
  // The rows go from back to front. A larger value makes the arms longer and darker, so the back
  // row shows above the front one.
  const rows = [0.62, 0.3, 0];
  const root = oval(0, 0, width * 0.37, width * 0.13, blend(colour, dark, 0.6));
  return (
    root +
    rows
      .map((back, row) => {
        // The rows have 11, 10 and 9 arms, so most arms do not stand exactly behind one another.
        const count = 11 - row;
        return Array.from({ length: count }, (_, i) => {
          const spread = (i + 0.5) / count - 0.5;
          // For a width of 100, the middle arm is 59 to 73 high in the back row and 34 to 48 in
          // the front row. Outer arms are shorter.
          const tall = width * (0.34 + roll() * 0.14 + back * 0.4) * (1 - spread ** 2 * 1.4);
          const [x, tip] = [spread * width * 0.7, spread * width * 1.25 + (roll() - 0.5) * width * 0.1];
          const spine = `M${pair([x, 0])}Q${pair([x * 0.9, -tall * 0.6])} ${pair([tip, -tall])}`;
          const paint = blend(colour, dark, back * 0.9 + (i % 2) * 0.12);
          // The second line starts and ends at the same point. With round line caps this shows as
          // a dot, the bright tip.
          return (
            line(spine, paint, width * 0.068) +
            line(`M${pair([tip, -tall])}L${pair([tip, -tall])}`, blend(light, dark, back * 0.6), width * 0.085)
          );
        }).join('');
      })
      .join('')
  );
}

/** Plates of coral, one above the other. */
export function plates(seed: number, width: number, { light, colour, dark }: Tones) {
  const roll = dice(seed);
  // From the lowest plate to the highest: for a width of 100 they lie 20, 46 and 70 above the
  // ground and reach 50, 40 and 30 to each side. The upper ones are painted over the lower ones.
  const levels = [0.2, 0.46, 0.7].map((y, i) => [(roll() - 0.5) * width * 0.3, -width * y, width * (0.5 - i * 0.1)] as const);
  // The stalk starts 10 below the ground and leads to the middle plate's x, but ends just below
  // the top plate.
  return (
    line(`M0 10L${pair([levels[1]?.[0] ?? 0, -width * 0.66])}`, dark, width * 0.12) +
    levels
      .map(([x, y, r]) => {
        const under = `M${pair([x - r, y])}Q${pair([x - r * 0.3, y + r * 0.3])} ${pair([x, y + r * 0.42])}Q${pair([x + r * 0.3, y + r * 0.3])} ${pair([x + r, y])}Z`;
        return (
          shape(under, down(dark, blend(dark, colour, 0.3))) +
          oval(x, y, r, r * 0.19, across(light, colour, blend(colour, dark, 0.4))) +
          oval(x - r * 0.1, y - r * 0.02, r * 0.74, r * 0.11, `${light}70`)
        );
      })
      .join('')
  );
}

/** Plants that hang down from (0,0). */
export function creepers(seed: number, width: number, length: number, { light, colour, dark }: Tones) {
  const roll = dice(seed);
  const count = Math.round(width / 16);
  return Array.from({ length: count }, (_, i) => {
    const [x, long] = [(i / count - 0.5) * width + roll() * 10, length * (0.3 + roll() * 0.7)];
    // The stem starts 6 above the given point, so its upper end can hide behind the thing it hangs
    // from.
    const d = `M${pair([x, -6])}Q${pair([x + 8 - roll() * 16, long * 0.5])} ${pair([x + roll() * 10 - 5, long])}`;
    // A leaf every 13 units, left and right in turn: a length of 130 gives 10, from y 4 to 121.
    // They follow a straight line, which works because the stem strays from it by less than 8.
    const leaves = Array.from({ length: Math.round(long / 13) }, (_, leaf): Point => [x + (leaf % 2 ? 4 : -4) + roll() * 3, leaf * 13 + 4]);
    return (
      line(d, dark, 3) +
      dots(leaves, i % 2 ? colour : blend(colour, dark, 0.4), 11) +
      dots(
        leaves.filter((_, leaf) => leaf % 3 === 0),
        light,
        5,
      )
    );
  }).join('');
}

/** The same plant in many places, each given as 'x,y,size'. A negative size mirrors the plant. */
export const planted = (places: string, draw: (seed: number) => string) =>
  places
    .split(' ')
    .map((text, i) => {
      // '300,-5,-0.8' gives a mirrored plant at 0.8 of its size. Use single spaces between places:
      // an empty piece counts as a plant at 0,0 with size 1.
      const [x = 0, y = 0, size = 1] = text.split(',').map(Number);
      // The seed comes from the position in the list, so a place added in front changes the look
      // of the plants after it.
      return place(x, y, draw(i + 3), { scale: Math.abs(size), flip: size < 0 });
    })
    .join('');
