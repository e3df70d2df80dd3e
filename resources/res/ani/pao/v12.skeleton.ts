/*
 * Draws a crowned, bearded face under a banded barrel, with a trident at the side. The housing
 * depends on its paint order: the beard lies under the face so that its fringe shows, the crown
 * covers the top of the head, and the nose comes last to hide where the two halves of the
 * moustache meet. The side trident is one closed path, mirrored around x = 54.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, down, eye, line, polygon, smooth } from '#art/draw';

/**
 * The crown's jewels are two runs of dots at the same points, large ink ones under smaller red
 * ones. They sit one unit above the crown's tips, so both lists must follow if a tip moves.
 */
const royal = '#6a3cf0';

/** The king of the sea with his crown and tridents. */
export default cannon({
  light: shots[12].light,
  muzzle: 116,
  side:
    piece(smooth('10,0 40,0 62,14 70,44 70,44 40,48 14,40'), bulge('#e2304a')) +
    piece(
      'M49 44L49 -30L36 -34L34 -62L38 -70L44 -62L45 -46L49 -44L49 -70L54 -84L59 -70L59 -44L63 -46L64 -62L70 -70L74 -62L72 -34L59 -30L59 44Z',
      round(gold),
    ),
  barrel: column('20,-90 20,-90 24,-40 31,4 31,4 0,14', royal) + band(-62, 24, 8) + mouth(-116, 31, gold, '#b48aff'),
  housing:
    piece(
      smooth('36,4 46,20 34,24 42,40 26,42 24,56 10,52 0,64 -10,52 -24,56 -26,42 -42,40 -34,24 -46,20 -36,4'),
      down('#ffffff', '#bfe0f4'),
    ) +
    piece(smooth('0,-20 28,-18 32,4 24,24 0,30 -24,24 -32,4 -28,-18'), bulge('#ffc49a')) +
    piece(polygon('-34,-12 -42,-46 -24,-32 -16,-54 0,-34 16,-54 24,-32 42,-46 34,-12'), round(gold)) +
    dots('-42,-47 -16,-55 16,-55 42,-47', ink, 12) +
    dots('-42,-47 -16,-55 16,-55 42,-47', '#ff4a6a', 7.6) +
    pair(
      eye(13, 4, 6.4) +
        line('M5 -6Q14 -12 24 -5', '#ffffff', 5) +
        piece(smooth('0,17 12,14 26,20 34,30 34,30 18,31 4,26'), down('#ffffff', '#d4ecfa'), 2.2),
    ) +
    piece(smooth('0,6 7,13 0,19 -7,13'), bulge('#ff9a7a'), 2),
});
