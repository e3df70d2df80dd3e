import { blend, dice, down, glow, line, type Point, picture, place, polygon, shape, smooth } from '#art/draw';

const [half, high] = [240, 160];
const roll = dice(7);

/** The groups of crystals: x, y, the angle towards the middle in degrees, and the length. The largest ones are in the corners. */
const clusters = [
  [-half, -high, 124, 92],
  [half, -high, -124, 96],
  [-half, high, 56, 98],
  [half, high, -56, 90],
  ...[-170, -106, -40, 30, 98, 166].flatMap((x, i) => [
    [x, -high - 2, 180 + (i % 2 ? 9 : -7), i % 2 ? 30 : 46],
    [x + 24, high + 2, i % 2 ? 8 : -8, i % 2 ? 44 : 30],
  ]),
  ...[-84, -24, 40, 96].flatMap((y, i) => [
    [-half - 2, y, i % 2 ? 84 : 98, i % 2 ? 34 : 50],
    [half + 2, y + 10, i % 2 ? -98 : -84, i % 2 ? 48 : 32],
  ]),
] as const;

/** A crystal that points upwards, with its light side on the left. */
function crystal(long: number, wide: number) {
  const colour = blend('#7fcaff', '#bfeaff', roll());
  const neck = -long + wide * 1.7;
  const outline = polygon([
    [-wide, 8],
    [-wide, neck],
    [wide * 0.1, -long],
    [wide, neck + wide * 0.5],
    [wide, 8],
  ]);
  return (
    line(outline, '#2a74c8b0', 2.2) +
    shape(outline, down('#ffffff', `${colour}f0 60%`, `${colour}c0`)) +
    shape(
      polygon([
        [wide * 0.2, 8],
        [wide * 0.2, neck + wide],
        [wide * 0.1, -long],
        [wide, neck + wide * 0.5],
        [wide, 8],
      ]),
      '#3f9ae890',
    ) +
    line(`M${-wide * 0.55} ${-long * 0.15}L${-wide * 0.55} ${neck + wide * 0.4}`, '#ffffff', 1.6)
  );
}
const cluster = (long: number) =>
  [
    [-38, 0.58],
    [36, 0.62],
    [-17, 0.82],
    [17, 0.74],
    [0, 1],
  ]
    .map(([angle = 0, part = 1]) =>
      place(0, 0, crystal(long * part * (0.9 + roll() * 0.2), 3.4 + long * part * 0.085), { angle: angle + (roll() - 0.5) * 8 }),
    )
    .join('');

/** The wavy inner edge of the ice on the border. */
const inner = Array.from({ length: 56 }, (_, i): Point => {
  const turn = (-i / 56) * 2 * Math.PI;
  const [x, y] = [Math.cos(turn), Math.sin(turn)];
  // Gives the edge the shape of a rounded rectangle.
  const reach = (Math.abs(x) ** 5 + Math.abs(y) ** 5) ** (-1 / 5);
  const depth = 13 + roll() * 9 + 16 * Math.abs(x * y);
  return [x * reach * (half - depth), y * reach * (high - depth)];
});
const rim = `M${-half} ${-high}L${half} ${-high}L${half} ${high}L${-half} ${high}Z${smooth(inner)}`;

const flake = (r: number) =>
  [0, 60, 120, 180, 240, 300]
    .map((angle) =>
      place(0, 0, line(`M0 0L0 ${-r}M${-r * 0.3} ${-r * 0.86}L0 ${-r * 0.56}L${r * 0.3} ${-r * 0.86}`, '#ffffff', 1.7), { angle }),
    )
    .join('');

/** The sea freezes from its edges inwards, and its middle stays clear. The room stretches the picture over the whole screen. */
export default {
  fish_ice5: picture(
    half * 2,
    high * 2,
    shape(`M${-half} ${-high}H${half}V${high}H${-half}Z`, glow('#c8f0ff10 42%', '#b8e8ff2c 64%', '#d8f4ff60 84%', '#f0faffa0')) +
      line(smooth(inner), '#2a74c870', 3) +
      shape(rim, down('#ffffff', '#d4f0ff 30%', '#b4e2ff 70%', '#f0faff')) +
      line(smooth(inner), '#ffffff', 1.6) +
      clusters.map(([x, y, angle, long]) => place(x, y, cluster(long), { angle })).join('') +
      [
        [-158, -84, 14],
        [-118, -112, 7],
        [150, -94, 12],
        [186, -52, 7],
        [-176, 62, 11],
        [-140, 106, 8],
        [164, 78, 15],
        [122, 114, 7],
        [-66, 112, 9],
        [34, -116, 10],
        [-196, -24, 6],
        [192, 18, 8],
      ]
        .map(([x = 0, y = 0, r = 0]) => place(x, y, flake(r), { angle: x }))
        .join(''),
  ),
};
