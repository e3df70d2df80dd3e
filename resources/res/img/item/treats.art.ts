/*
 * Draws three New Year foods, each from a helper that makes one piece and is called several times.
 * The pieces overlap, and the one added last is in front.
 */
import { ball, dots, line, oval, place } from '#art/draw';
import { drawn } from '#art/hud';
import { glint, icon, ink, thing } from '#art/items';

/**
 * The fruit is slightly flat, with a height of 0.92 of its width. The rim is a fixed 3.4, so it is
 * equally thick at r 19 and r 22, while the pores and the shine move with r.
 */
const tangerine = (x: number, y: number, r: number) =>
  oval(x, y, r + 3.4, r * 0.92 + 3.4, ink) +
  oval(x, y, r, r * 0.92, ball('#ffe89a', '#ff9a1c 50%', '#d8580a')) +
  dots(
    [
      [x - r * 0.3, y + r * 0.3],
      [x + r * 0.1, y + r * 0.5],
      [x + r * 0.4, y + r * 0.1],
    ],
    '#c8500a70',
    2.6,
  ) +
  line(`M${x - r * 0.6} ${y - r * 0.1}Q${x - r * 0.5} ${y - r * 0.5} ${x - r * 0.15} ${y - r * 0.62}`, '#ffffffd0', 3.6);
/**
 * The leaf grows from (0, 0), so x, y is where it is attached and the angle swings it about that
 * point.
 */
const leafy = (x: number, y: number, angle: number) =>
  place(x, y, thing('0,0 6,-11 20,-15 20,-15 16,-2 4,3', '#4fc83a', 3) + line('M3 -1L14 -10', '#1f7a2a', 2), { angle });
const tangerines = icon(
  tangerine(-19, 20, 19) +
    tangerine(19, 21, 19) +
    tangerine(0, -7, 22) +
    leafy(1, -25, -6) +
    leafy(-1, -25, -84) +
    line('M0 -26L0 -32', ink, 5),
);

const dumpling = (x: number, y: number, angle = 0) =>
  place(
    x,
    y,
    thing('-25,-8 -17,-6 -8,-12 0,-14 8,-12 17,-6 25,-8 23,6 12,14 0,16 -12,14 -23,6', '#fff0cc', 3.4) +
      line('M-22 -3Q-12 5 0 5Q12 5 22 -3', '#d8a05a', 2.6) +
      line('M-14 -6L-12 1M-7 -10L-6 3M0 -11L0 4M7 -10L6 3M14 -6L12 1', '#d8a05a', 2.2),
    { angle },
  );
/**
 * The steam and the plate come first; the dumpling at y 14 is last and thus nearest.
 */
const dumplings = icon(
  line('M-14 -29Q-20 -35 -14 -41M2 -30Q-4 -36 2 -43M18 -29Q12 -35 18 -41', '#ffffffa0', 3.4) +
    thing('-43,14 -30,8 30,8 43,14 30,33 14,38 -14,38 -30,33', '#3f8af0') +
    line('M-32 23Q0 38 32 23', '#ffe07a', 3.4) +
    dumpling(-18, 6, -10) +
    dumpling(18, 6, 10) +
    dumpling(0, -10) +
    dumpling(0, 14),
);

/**
 * Takes only a height, because each fruit sits on a stick at x 0. The stick and its fruits are
 * then tilted together.
 */
const haw = (y: number) =>
  oval(0, y, 15, 14.4, ink) +
  oval(0, y, 12, 11.4, ball('#ffb0a0', '#f02a2a 45%', '#a00a18')) +
  line(`M-7 ${y - 2}Q-6 ${y - 7} 0 ${y - 8}`, '#ffffffe0', 3.4) +
  dots(
    [
      [4, y + 4],
      [7, y - 1],
    ],
    '#ffd8a0',
    2.4,
  );
/**
 * The fruits are 22 apart but 28.8 high with their rims, so they overlap. Going from 24 up to -20
 * puts each one over the one below it.
 */
const haws = icon(
  place(-13, 3, drawn('M0 -40L0 44', '#e8b46a', 4) + [24, 2, -20].map(haw).join(''), { angle: 16 }) +
    place(14, -1, drawn('M0 -40L0 44', '#e8b46a', 4) + [24, 2, -20].map(haw).join(''), { angle: 24 }) +
    glint(30, -28, 7),
);

/** Food for the New Year. */
export default { item_10581: tangerines, item_10582: dumplings, item_10583: haws };
