/*
 * Builds the lion cannon as a single options object handed to cannon(), whose result is the
 * default export. The parts are strings of shapes joined with +, so the order of the terms is the
 * stacking order: the ears come before the head that overlaps them, then the jaw, the fangs, the
 * muzzle and the eyes. The muzzle value 114 repeats the height in mouth(-114) with the sign turned
 * round, so move the two together.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, pair, piece, rays } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, line, outlined, oval, polygon, smooth } from '#art/draw';

/**
 * Shared by the ears and the head, so both change together; the darker inner ear has its own
 * colour.
 */
const fur = '#ffb21f';

/** A golden lion that roars. */
export default cannon({
  light: shots[10210].light,
  muzzle: 114,
  aura: piece(rays(8, 18, 54, 76), down('#ff9a2a', '#e2501a 60%', '#a82a10')),
  barrel: column('20,-88 20,-88 24,-40 31,4 31,4 0,14', '#d8303c') + band(-56, 25, 9) + band(-74, 22, 7) + mouth(-114, 31, gold, '#fff07a'),
  housing:
    pair(piece(smooth('20,-30 34,-42 46,-32 40,-16'), bulge(fur)) + oval(35, -29, 5, 5, '#a84a1a')) +
    piece(smooth('0,-32 26,-28 42,-8 40,16 26,36 0,46 -26,36 -40,16 -42,-8 -26,-28'), bulge(fur)) +
    outlined('M-18 22Q0 14 18 22Q20 44 0 46Q-20 44 -18 22Z', '#8a1024', ink, 3) +
    pair(piece(polygon('8,21 16,23 12,33'), '#ffffff', 1.4) + piece(smooth('0,8 14,8 22,16 16,25 2,22'), '#fff0c8', 2)) +
    piece(smooth('-9,4 0,2 9,4 0,14'), '#7a2a10', 1.6) +
    pair(
      outlined(smooth('8,-2 14,-12 30,-14 30,-14 26,-2 16,2'), '#ffffff', ink, 2.4) +
        oval(19, -6, 3.4, 4.6, ink) +
        line('M6 -9Q16 -20 33 -20', ink, 5),
    ),
});
