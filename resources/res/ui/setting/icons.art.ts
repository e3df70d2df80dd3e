/*
 * Draws the setting icons for music, effects and chat in gold with a dark blue outline, each
 * joined from strokes and shapes and put on a picture of 64 by 64.
 */
import { down, lines, outlined, oval, palette, picture } from '#art/draw';

const ink = '#08275a';
const gold = down(...palette.gold);
/**
 * The ink is 7 wider than the gold, which leaves a border of 3.5 on each side.
 */
const drawn = (d: string, width: number) => lines(d, [ink, width + 7], ['#ffd23e', width]);
const icon = (drawing: string) => picture(64, 64, drawing);

const note =
  drawn('M-8 16V-18L16 -23V9', 5) + [-14, 10].map((x, i) => oval(x, 17 - i * 7, 10.5, 8.5, ink) + oval(x, 17 - i * 7, 7, 5, gold)).join('');
const speaker = drawn('M10 -9Q16 0 10 9M18 -17Q29 0 18 17', 5) + outlined('M-26 -8H-15L1 -21V21L-15 8H-26Z', gold, ink, 4);
const chat =
  outlined('M-16 -22H16Q27 -22 27 -11V3Q27 14 16 14H1L-13 26V14H-16Q-27 14 -27 3V-11Q-27 -22 -16 -22Z', gold, ink, 4) +
  [-12, 0, 12].map((x) => oval(x, -4, 3.4, 3.4, ink)).join('');

export default { music: icon(note), effects: icon(speaker), chat: icon(chat) };
