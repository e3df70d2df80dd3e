/*
 * Spreads six copies of one leaf, each on a short stalk.
 */
import { rod } from '#art/cannons/inked';
import { piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/**
 * The lower half mirrors the upper one across y = 0, so change points in pairs. The leaf begins at
 * 20 while its stalk runs to 24, and this overlap keeps a gap from showing between them.
 */
const leaf = smooth(
  '20,0 46,-12 40,-38 40,-38 62,-26 72,-52 72,-52 86,-28 112,-36 112,-36 108,-16 140,0 140,0 108,16 112,36 112,36 86,28 72,52 72,52 62,26 40,38 40,38 46,12',
);

/** Maple leaves in autumn. */
export default along(
  6,
  rod('M0 0L24 0', '#b0602a', 4) +
    piece(leaf, across('#ffd23c', '#ff8a1f 45%', '#e2341f')) +
    line('M22 0L124 0M46 0L74 -38M46 0L74 38M70 0L102 -26M70 0L102 26', '#a01c1490', 3),
  '#b0602a',
  '#ffd23c',
  { last: 0.56 },
);
