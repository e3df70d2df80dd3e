/*
 * Describes a cannon built from gears, with a dial as its housing. On the side the golden gear and
 * its hub come after the copper one and lie in front of it. The copper pipes are painted before
 * the barrel's column, which hides their lower ends.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, cog, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line, lines, oval } from '#art/draw';

const copper = '#e07a3c';
/**
 * The dark oval is 2.6 larger than the copper one, so a radius of 6 gives a border out to 8.6.
 * Each hub must get the same centre as its gear.
 */
const hub = (x: number, y: number, r: number) => oval(x, y, r + 2.6, r + 2.6, ink) + oval(x, y, r, r, bulge(copper));

/** Gears of brass and copper. */
export default cannon({
  light: shots[10206].light,
  muzzle: 108,
  side: piece(cog(66, -16, 20, 8), bulge(copper)) + hub(66, -16, 6) + piece(cog(52, 22, 28, 10), bulge(gold)) + hub(52, 22, 9),
  barrel:
    pair(lines('M22 4Q40 -20 30 -44Q26 -56 18 -60', [ink, 12], [copper, 6])) +
    column('18,-86 18,-86 21,-40 27,4 27,4 0,14', gold) +
    band(-34, 26, 10, copper) +
    band(-66, 22, 9, copper) +
    mouth(-108, 28, copper, '#ffe26a'),
  housing:
    piece(cog(0, 8, 46, 14), round(gold)) +
    oval(0, 8, 33, 31, ink) +
    oval(0, 8, 30, 28, bulge('#fff6dc')) +
    line('M0 -15L0 -11M0 27L0 31M-24 8L-20 8M20 8L24 8', ink, 3.4) +
    line('M0 8L0 -8M0 8L11 14', ink, 4.4) +
    oval(0, 8, 4, 4, '#e2303c'),
});
