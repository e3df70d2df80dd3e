/*
 * Draws a golden toad in five colours that sits before a fan of five flames and breathes. Unlike a
 * jointed figure, it is rebuilt by sit for each moment: rays and sparks at the back, then the
 * flames, the toad, and a soft light with glints on top. One sine value drives the throat, the
 * hind legs and the rise and fall of the body, so they keep in step. The helpers piece and skin
 * give the limbs and the trunk a common finish, and flip builds left and right from one list of
 * points.
 */
import { deep } from '#art/cannons/parts';
import {
  ball,
  bentDrawing,
  blend,
  clipped,
  down,
  glow,
  line,
  lines,
  oval,
  type Point,
  type Points,
  picture,
  place,
  shape,
  smooth,
  solid,
  strip,
} from '#art/draw';
import { gleam, rays, sparks } from '#art/fish/precious';
import { twinkle } from '#art/fish/shine';
import { turned } from '#art/fish/turn';
import { symmetric } from '#art/skeletons/points';

const ink = '#341060';
/** The colours of the five elements: fire, earth, wood, water, metal. */
const five = ['#ff3f5a', '#ffae1a', '#2fd070', '#2f9cff', '#b04cff'] as const;
const golden = ball('#fffde0', '#ffdc4a 42%', '#ff9a2a 76%', '#d0562a');

/**
 * The wide, half-clear white stroke goes below the solid shape. It leaves a pale rim that
 * separates each piece from whatever was painted before it.
 */
const piece = (outline: Points, paint: string, marks = '', width = 3.6) => {
  const d = smooth(outline);
  return line(d, '#ffffff80', 13) + solid(d, paint, ink, width, { marks, rim: '#ffffff90' });
};
/**
 * Runs from a tint that is 72 percent of the way to white, through the colour itself, to the shade
 * that deep returns.
 */
const skin = (colour: string) => ball(blend(colour, '#ffffff', 0.72), `${colour} 50%`, deep(colour));

/** One of the five flames behind the toad. */
const petal = (i: number, time: number) => {
  const colour = five[i] as string;
  // All flames share this outline, which starts at 0,0. The same point is the centre of the turn,
  // so they spread like a fan from one root.
  const d = smooth('0,0 -20,-40 -33,-76 -31,-102 -14,-118 8,-132 8,-132 12,-114 30,-100 34,-76 20,-40');
  // The flames stand at -72, -36, 0, 36 and 72 degrees and waver by 4 degrees. Each lags 0.16 of a
  // cycle behind the one before, so a ripple passes through the fan.
  const lean = (i - 2) * 36 + 4 * Math.sin(2 * Math.PI * (time - i * 0.16));
  return turned(
    lines(d, ['#ffffff80', 13], [ink, 6.6]) +
      shape(d, down(blend(colour, '#ffffff', 0.45), `${colour} 55%`, deep(colour))) +
      clipped(d, line(d, '#ffffffa0', 6)) +
      shape(smooth('0,-30 -12,-62 -16,-88 -3,-104 4,-110 4,-110 8,-100 17,-88 12,-62'), '#ffffff80') +
      oval(1, -86, 8, 9, ball('#ffffff', blend(colour, '#ffffff', 0.5), colour)),
    [0, 0],
    lean,
  );
};

/**
 * Each place is x, y and radius, with single spaces between the groups. The cast hides a missing
 * number from the type checker, and the oval would then get NaN.
 */
const spots = (places: string, size = 1) =>
  places
    .split(' ')
    .map((place) => place.split(',').map(Number) as [number, number, number])
    .map(([x, y, r]) => oval(x, y, r * size, r * size * 0.84, '#fff6c8d0'))
    .join('');

/**
 * Uses flip, a constant that is set further down. That works because the legs are built only when
 * sit runs, so neither hind nor fore may be called while the module is still above that point.
 */
const hind = (side: 1 | -1, colour: string) =>
  piece(flip('38,6 62,-14 86,-4 92,26 74,48 44,48', side), skin(colour), spots(`${side * 70},4,6 ${side * 82},20,4.6 ${side * 60},22,4`)) +
  piece(flip('48,44 78,38 104,46 102,54 88,54 92,64 76,58 72,68 58,56', side), skin(colour), '', 3.2);
const fore = (side: 1 | -1, colour: string) =>
  piece(flip('14,16 36,14 40,40 52,54 44,60 36,55 31,64 22,56 10,60 16,44', side), skin(colour), '', 3.4);
/**
 * Points are written for the side where x is positive; -1 mirrors them. The foot and the leg go
 * through it alike and stay joined.
 */
const flip = (points: string, side: 1 | -1): Point[] =>
  points.split(' ').map((point) => {
    const [x = 0, y = 0] = point.split(',').map(Number);
    return [side * x, y] as const;
  });

const head = symmetric('0,-58 -34,-62 -64,-50 -78,-24 -62,0 -30,10 0,12');
/**
 * Kept apart because gleam needs the finished path, while piece takes the points and smooths them
 * itself.
 */
const headOutline = smooth(head);
const lump = (side: 1 | -1) => piece(flip('18,-50 22,-78 44,-86 64,-74 64,-48 44,-38', side), golden);

/**
 * Draws both eyes at x -43 and 43. The highlights are shifted the same way in both, not mirrored,
 * as if lit from one side. A closed eye is a sagging line: the left one goes from -58,-62 through
 * a pull at -43,-50 to -28,-62.
 */
const looks = (open: boolean) =>
  [-43, 43]
    .map((x) =>
      open
        ? oval(x, -62, 17.4, 18, ink) +
          oval(x, -62, 14.4, 15, ball('#ffffff', '#8af0ff 45%', '#2a6af0')) +
          oval(x, -61, 9, 7.4, '#1d1020') +
          oval(x - 5, -68, 4.8, 4.2, '#fff') +
          oval(x + 6, -55, 2.2, 2.2, '#ffffffd0')
        : line(`M${x - 15} -62Q${x} -50 ${x + 15} -62`, ink, 5),
    )
    .join('');

/** A jewel that shows the toad's element once it is known. */
const jewel = five
  .map((colour, i) => place(0, 0, oval(0, -8.4, 6.4, 7.6, ink) + oval(0, -8.4, 4.6, 5.8, skin(colour)), { angle: i * 72 }))
  .join('');

function sit(time: number) {
  const swell = Math.sin(2 * Math.PI * time);
  // Stretches only the width, by at most 3 percent, and is applied to the hind legs alone.
  const breathe = ([x, y]: Point): Point => [x * (1 + 0.03 * swell), y];
  const throat =
    oval(0, 14, 45 + 4 * swell, 19 + 7 * swell, ink) +
    oval(0, 14, 41.6 + 4 * swell, 15.6 + 7 * swell, ball('#ffffff', '#fff2c0 50%', '#ffb45a'));
  // Later strings cover earlier ones. The flames go in the order 0, 4, 1, 3, 2, so the middle one
  // ends in front, and the head is drawn after the throat and lumps to hide their edges. Both
  // throat ovals grow by the same amount, which keeps the rim at 3.4. The eyes close from 0.5 to
  // 0.58; in steps of a twelfth, that is the single step at 0.5.
  return (
    rays(134, time) +
    sparks(80, 130, time, five) +
    place(0, 8, [0, 4, 1, 3, 2].map((i) => petal(i, time)).join('')) +
    place(
      0,
      18 + 3 * swell,
      bentDrawing(hind(-1, five[0]) + hind(1, five[3]), breathe) +
        piece(symmetric('0,-30 -46,-24 -62,6 -52,38 -28,52 0,54'), skin(five[4])) +
        shape(smooth('0,0 28,8 33,30 18,47 0,50 -18,47 -33,30 -28,8'), '#fff4d0') +
        fore(-1, five[1]) +
        fore(1, five[2]) +
        throat +
        lump(-1) +
        lump(1) +
        piece(head, golden, spots('-58,-32,6 -46,-42,4 60,-30,6 48,-42,4 -66,-18,4 66,-16,4')) +
        gleam(headOutline, time) +
        looks(time < 0.5 || time > 0.58) +
        oval(-54, -8, 10, 6, '#ff5a6a70') +
        oval(54, -8, 10, 6, '#ff5a6a70') +
        line('M-62 -22Q-40 -2 0 -1Q40 -2 62 -22', ink, 4.8) +
        line('M-9 -27L-8 -23M9 -27L8 -23', ink, 4) +
        place(0, -47, jewel + oval(0, 0, 5, 5, ink) + oval(0, 0, 3.4, 3.4, '#fff')),
    ) +
    oval(0, -29, 30, 30, glow('#ffffff50', '#ffffff00')) +
    twinkle(-84, -66, 18, time, 0.1) +
    twinkle(82, -56, 22, time, 0.4) +
    twinkle(-72, 66, 18, time, 0.65) +
    twinkle(86, 58, 16, time, 0.9)
  );
}

/**
 * Here strip gets a plain function of time instead of jointed parts, so every movement has to come
 * from sit.
 */
export default strip('colourtoad', 12, (time) => picture(280, 268, sit(time)));
