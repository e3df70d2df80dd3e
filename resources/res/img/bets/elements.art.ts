/*
 * Makes round tokens, each a coloured ring with a motif painted over it. The five elements have
 * their own motifs, while the three sides of a duel share the crossed swords and differ just in
 * the colour of the ring. Motifs are drawn around (0,0) to fit the ring's radius of 52.
 */
import { bulge } from '#art/cannons/parts';
import { clipped, down, line, lines, onBothSides, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { flame } from '#art/effects/flame';
import { ring } from '#art/hud';
import { glint, ink, post, thing } from '#art/items';

const element = (colour: string, motif: string) => picture(120, 120, ring(colour, 52) + motif);

const blade =
  thing('0,-54 0,-54 11,-40 9,18 9,18 -9,18 -9,18 -11,-40', '#dceaff', 3.6) +
  shape('M0 -46L0 15L5 15L7 -38Z', '#8fb0dc') +
  thing('-23,13 -23,13 23,13 23,13 26,20 23,26 23,26 -23,26 -23,26 -26,20', '#ffbb2c', 3.4) +
  post('-5,25 5,25 5,39 -5,39', '#a8502a', 3) +
  oval(0, 42, 8, 8, ink) +
  oval(0, 42, 5, 5, '#ffd23e');
/**
 * One upright sword turned both ways. The second is painted over the first where they cross, and
 * the glint sits near the tip of the one that leans left.
 */
const metal = place(0, 0, blade, { angle: -42, scale: 0.98 }) + place(0, 0, blade, { angle: 42, scale: 0.98 }) + glint(-33, -33, 12);

/**
 * The vein has its own coordinates and does not follow the outline, so change both together.
 */
const leafOf = (outline: string, vein: string, colour: string) => thing(outline, colour, 4) + line(vein, '#1f7a1a', 3.6);
/**
 * The stem is a brown line of 7 over a dark one of 14, which leaves an outline of 3.5 on either
 * side. The leaves come last and cover its upper end.
 */
const wood =
  thing('-30,37 -16,26 0,23 16,26 30,37 16,44 -16,44', '#a8602e', 4) +
  lines('M0 28Q-5 4 1 -16', [ink, 14], ['#9a6a34', 7]) +
  leafOf('-2,8 -16,11 -36,2 -48,-18 -48,-18 -26,-23 -8,-10', 'M-8 2Q-22 -10 -36 -15', '#4fc83a') +
  leafOf('2,2 4,-14 24,-28 46,-26 46,-26 42,-4 20,8', 'M8 -3Q20 -14 36 -20', '#6fe04a') +
  leafOf('0,-14 -14,-28 -8,-46 4,-56 4,-56 16,-42 12,-24', 'M1 -18Q2 -34 4 -45', '#a0f25c');

const drop = smooth('0,-54 0,-54 14,-30 32,-6 36,16 24,36 0,43 -24,36 -36,16 -32,-6 -14,-30');
/**
 * The waterline runs from -50 to 50, wider than the drop's 36, and relies on `solid` to cut the
 * marks off at the outline.
 */
const water =
  solid(drop, down('#d0f6ff', '#4fc0ff 45%', '#1a6ae8'), '#0b2f6b', 5, {
    marks: shape('M-50 14Q-34 2 -18 14T14 14T46 14L50 60H-50Z', '#1560d8a0') + line('M-50 14Q-34 2 -18 14T14 14T46 14', '#ffffffc0', 4),
  }) + line('M-20 0Q-19 -12 -9 -24', '#ffffff', 6);

/**
 * The two smaller flames come first, so the large one stands in front of them.
 */
const fire = place(-25, 34, flame(62, 17, -4)) + place(26, 34, flame(72, 17, 3)) + place(0, 43, flame(94, 29, 2));

/**
 * `cap` is the pale top. It may be wider than the peak, as just its zigzag lower edge has to fit
 * the slopes.
 */
const peak = (outline: string, cap: string, colour: string) => {
  const d = smooth(outline);
  return solid(d, bulge(colour), ink, 4.4, { marks: shape(cap, '#fff6dc') });
};
/**
 * The side peaks are painted first and the middle one overlaps them. The outline for clipping the
 * cracks repeats that of the middle peak, so keep the two in step.
 */
const earth =
  onBothSides(place(32, 6, peak('0,-22 0,-22 12,4 22,30 22,30 -24,30 -24,30 -12,2', 'M-30 -30H30V-8L6 -2L0 -9L-7 -3L-30 -8Z', '#b8743a'))) +
  peak('-2,-50 8,-46 8,-46 22,-14 42,38 42,38 -42,38 -42,38 -22,-12', 'M-40 -60H40V-18L16 -10L6 -20L-4 -8L-14 -18L-40 -10Z', '#d8923e') +
  clipped(smooth('-2,-50 8,-46 22,-14 42,38 -42,38 -22,-12'), line('M-12 6L-20 34M6 -2L12 20L6 36', '#8a4a1ca0', 4)) +
  thing('-46,36 -20,30 0,33 20,30 46,36 30,45 -30,45', '#6fc83a', 3.6);

/** What players bet on: the five elements metal, wood, water, fire and earth, and in a duel blue, red or a draw. */
export default {
  element_1: element('#8a98b8', metal),
  element_2: element('#1f9a4a', wood),
  element_3: element('#1f5ae0', water),
  element_4: element('#c81e1e', fire),
  element_5: element('#a8641e', place(0, 0, earth, { scale: 0.9 })),
  side_1: element('#2a8aff', metal),
  side_2: element('#f04a3a', metal),
  side_3: element('#d89a28', metal),
};
