/*
 * Puts together a cannon whose parts are strings, stacked in the order they are joined. The
 * housing relies on this: body, belly, feather marks, eyes, then the beak, which lies partly over
 * the eyes. Each eye starts with its largest oval, 20.4, and ends with the small white glint, so
 * moving a large one later would hide those inside it.
 */
import { cannon } from '#art/cannons/cannon';
import { fan } from '#art/cannons/fan';
import { band, bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { flap } from '#art/cannons/ways';
import { down, line, oval, polygon, shape, smooth } from '#art/draw';

/**
 * Fills both the wing in side and the body in housing, so the two change together.
 */
const plume = '#7a5ab8';
/**
 * Each x makes one dip 12 wide: scallops(36, -6, 6) gives 'M-12 36Q-6 46 0 36M0 36Q6 46 12 36'.
 * Values 12 apart make neighbours touch, and the row at 36 is shifted by 6 against the row at 27.
 */
const scallops = (y: number, ...xs: number[]) =>
  line(xs.map((x) => `M${x - 6} ${y}Q${x} ${y + 10} ${x + 6} ${y}`).join(''), '#fff4dcc0', 3);

/** An owl in the moonlight. */
export default cannon({
  light: shots[10237].light,
  muzzle: 114,
  lift: 28,
  way: flap,
  aura: fan(5, 30, piece(smooth('0,30 10,50 9,74 0,84 -9,74 -10,50'), down('#9a7ad8', '#4a2a88'))),
  side:
    piece(smooth('10,-14 38,-36 72,-46 92,-34 92,-34 84,-20 92,-10 92,-10 78,2 82,14 82,14 62,20 60,32 60,32 34,32 14,28'), bulge(plume)) +
    line('M34 -18Q52 -30 74 -32M34 -2Q54 -12 74 -12M34 14Q48 6 62 8', '#d8c0ffb0', 4),
  barrel:
    column('20,-88 20,-88 23,-40 29,4 29,4 0,14', '#3a3f8a') +
    shape(smooth('4,-80 -8,-74 -10,-60 -2,-50 8,-50 -2,-58 -3,-70'), '#ffe88a') +
    band(-38, 24, 8) +
    mouth(-114, 30, gold, '#ffe88a'),
  housing:
    piece(smooth('0,-22 22,-28 44,-50 44,-50 46,-14 46,16 30,42 0,52 -30,42 -46,16 -46,-14 -44,-50 -44,-50 -22,-28'), bulge(plume)) +
    shape(smooth('0,16 26,20 26,36 0,49 -26,36 -26,20'), '#fff4dc') +
    scallops(27, -12, 0, 12) +
    scallops(36, -6, 6) +
    pair(
      oval(19, -4, 20.4, 20.4, ink) +
        oval(19, -4, 18, 18, '#fff4dc') +
        oval(18, -4, 13, 13, bulge('#ffb02a')) +
        oval(18, -4, 7.4, 8, '#1d1020') +
        oval(15, -8, 3, 3, '#ffffff'),
    ) +
    piece(polygon('-8,4 8,4 0,20'), bulge('#ff9a2a'), 2.4),
});
