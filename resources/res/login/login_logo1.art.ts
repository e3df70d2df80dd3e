import {
  ball,
  bent,
  clipped,
  dots,
  down,
  glow,
  inset,
  line,
  lines,
  oval,
  type Point,
  palette,
  picture,
  place,
  polygon,
  shape,
  short,
  smooth,
} from '#art/draw';
import clownfish from '../../Game/fishuv/fishgroup1/clownfish.art';

const ink = palette.brownInk;
const deep = '#0b2a6b';
/** The colour behind the words. */
const plate = '#1547a4';

/** The letters of the game's name, as the path of a broad brush. They are 100 high, and their lower edge is at y = 0. */
const letters: Record<string, { d: string; width: number }> = {
  S: { d: 'M62 -82C54 -100 10 -106 8 -74C6 -44 64 -58 64 -26C64 6 14 6 4 -18', width: 68 },
  E: { d: 'M60 -98L8 -98L8 -2L62 -2M8 -51L52 -51', width: 64 },
  A: { d: 'M0 0L38 -98L76 0M20 -44L56 -44', width: 76 },
  C: { d: 'M70 -78C58 -106 4 -108 4 -50C4 8 58 6 70 -22', width: 72 },
  N: { d: 'M6 0L6 -98L70 -2L70 -100', width: 76 },
  O: { d: 'M44 -100C12 -100 4 -76 4 -50C4 -24 12 0 44 0C76 0 84 -24 84 -50C84 -76 76 -100 44 -100Z', width: 88 },
};

interface Word {
  scale: number;
  /** The height of the lower edge of the middle letters. */
  y: number;
  /** The gap between the paths of two letters. */
  gap: number;
  /** How much lower than its middle the ends of the word are. */
  rise: number;
}

/** The path of a whole word, which is curved like a wave. */
function word(text: string, { scale, y, gap, rise }: Word): string {
  const chosen = [...text].map((letter) => letters[letter] as { d: string; width: number });
  const width = chosen.reduce((sum, letter) => sum + letter.width + gap, -gap) * scale;
  let left = -width / 2;
  return chosen
    .map((letter, i) => {
      const hop = i % 2 ? -3 : 3;
      const moved = bent(letter.d, ([px, py]): Point => {
        const x = left + px * scale;
        return [x, y + hop + py * scale + rise * (x / (width / 2)) ** 2];
      });
      left += (letter.width + gap) * scale;
      return moved;
    })
    .join('');
}

const sea = word('SEA', { scale: 0.88, y: -26, gap: 46, rise: 8 });
const cannons = word('CANNONS', { scale: 0.94, y: 102, gap: 37, rise: 26 });

/** Draws letters with a dark edge, their face, and light on their upper left. */
const lettering = (d: string, brush: number, edge: string, face: string, light: string) =>
  lines(d, [edge, brush + 12], [face, brush]) +
  `<g transform="translate(${short(-brush * 0.13)} ${short(-brush * 0.2)})">${line(d, light, brush * 0.2)}</g>`;

const piece = (d: string, paint: string) => line(d, ink, 7) + shape(d, paint);
/** Paint for round metal that is lit from above. */
const steel = down('#16306e', '#7cc8ff 24%', '#e2f7ff 36%', '#3787dd 62%', '#12306c');
const gold = down('#b8660f', '#ffe88a 26%', '#fffbd8 38%', '#f5ae2e 64%', '#9a4a08');
const band = (x: number, half: number, width: number) =>
  piece(`M${x} ${-half}Q${x + 7} 0 ${x} ${half}L${x + width} ${half}Q${x + width + 7} 0 ${x + width} ${-half}Z`, gold);
const star = polygon(
  Array.from({ length: 18 }, (_, i): Point => {
    const [turn, reach] = [(i / 18) * 2 * Math.PI, i % 2 ? 17 : i % 4 ? 34 : 46];
    return [106 + Math.cos(turn) * reach, Math.sin(turn) * reach];
  }),
);
/** A cannon that points to the right. */
const barrel =
  oval(106, 0, 70, 70, glow('#fff3b0e0', '#ffb02e70 45%', '#ff7a1f00')) +
  line(star, '#b8340a', 5) +
  shape(star, '#ff9a2e') +
  clipped(star, oval(106, 0, 30, 30, glow('#ffffff', '#fff6a0 55%', '#ffd23c00'))) +
  piece(smooth('-62,-22 -62,-22 -30,-27 30,-21 62,-18 62,-18 62,18 62,18 30,21 -30,27 -62,22 -62,22 -72,0'), steel) +
  piece('M-84 -9C-72 -12 -66 -8 -62 -6L-62 6C-66 8 -72 12 -84 9C-92 6 -92 -6 -84 -9Z', gold) +
  band(-50, 28, 12) +
  band(4, 25, 10) +
  piece('M58 -20L78 -26Q86 0 78 26L58 20Q64 0 58 -20Z', gold) +
  oval(79, 0, 7.5, 21, '#2a0f08');
const wheel =
  oval(0, 0, 34, 34, ink) +
  oval(0, 0, 30.5, 30.5, ball('#ffdc8a', '#c9783a 55%', '#7a3a1a')) +
  oval(0, 0, 20, 20, ink) +
  oval(0, 0, 17.5, 17.5, ball('#a8602c', '#5a2a12')) +
  line('M-16 0L16 0M0 -16L0 16', '#e0a050', 6) +
  oval(0, 0, 8.5, 8.5, ink) +
  oval(0, 0, 6, 6, ball('#fffbd0', '#f0a52c'));
const cannon = place(0, -22, barrel, { angle: -34 }) + place(-6, 10, wheel);

const fish = inset(clownfish.clownfish_2 ?? '', 'c');

const bubbles: readonly (readonly [number, number, number])[] = [
  [-322, -18, 9],
  [-336, -52, 6],
  [326, -6, 10],
  [342, -44, 6],
  [128, -168, 7],
  [104, -152, 4.5],
];
const bubble = ([x, y, r]: readonly [number, number, number]) =>
  oval(x, y, r, r, glow('#ffffff20 55%', '#c8f6ff')) + dots([[x - r * 0.35, y - r * 0.4]], '#ffffff', r * 0.5);

const both = sea + cannons;
const drawing =
  lines(both, [deep, 74], ['#7fdcff', 64], [plate, 55]) +
  shape(both, plate) +
  // Fills the gap between the words.
  line('M-128 -6Q0 -26 124 -8', plate, 36) +
  place(-216, -72, cannon, { scale: 1.12 }) +
  lettering(sea, 27, '#0d3f98', down('#ffffff', '#e4faff 35%', '#5cc8ff'), '#ffffff') +
  lettering(cannons, 31, ink, down('#fffbd0', '#ffdc4a 42%', '#f59a1c 70%', '#e0700c'), '#ffffffc0') +
  place(216, -88, fish, { scale: 1.45, angle: 14, flip: true }) +
  bubbles.map(bubble).join('');

export default { login_logo1: picture(800, 410, drawing, [400, 232]) };
