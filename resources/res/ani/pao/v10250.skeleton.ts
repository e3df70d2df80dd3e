/*
 * Makes a cannon's drawings as strings and gives them to cannon. The housing fills the body, clips
 * a pale belly to it, then draws the grooves, eyes and cheeks, so the grooves must stay after the
 * belly to be seen.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes } from '#art/cannons/faces';
import { splash } from '#art/cannons/flashes';
import { band, bulge, column, gold, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { clipped, down, line, smooth } from '#art/draw';

/**
 * Keeps tail, fin and body in one colour.
 */
const skin = '#3a7ae0';
/**
 * Serves as fill and as clip. The belly piece runs out to x 60 and down to y 60, beyond the body's
 * 54 and 50, and the clip trims it to the body's edge.
 */
const body = smooth('0,-34 32,-28 54,-4 54,20 34,42 0,50 -34,42 -54,20 -54,-4 -32,-28');

/** A whale with its fountain. */
export default cannon({
  light: shots[10250].light,
  muzzle: 114,
  way: spit,
  flash: splash,
  aura:
    pair(piece(smooth('4,-26 12,-62 36,-78 56,-66 56,-48 46,-44 44,-56 34,-60 24,-46 18,-22'), down('#ffffff', '#8ae0ff'))) +
    pair(piece(smooth('0,46 14,58 36,56 54,68 54,68 34,82 10,78 0,66'), bulge(skin))),
  side: piece(smooth('30,6 58,-4 82,8 92,30 92,30 68,30 36,32'), bulge(skin)) + line('M50 10Q68 10 78 20', '#b0dcffa0', 4),
  barrel: column('19,-90 19,-90 23,-40 29,4 29,4 0,14', '#8ad8ff') + band(-70, 22, 7) + band(-50, 23, 7) + mouth(-114, 30, gold, '#c0f4ff'),
  housing:
    piece(body, bulge(skin)) +
    clipped(body, piece(smooth('-60,16 -30,24 0,26 30,24 60,16 60,60 -60,60'), bulge('#eaf6ff'), 2)) +
    line('M-24 32Q-22 40 -18 45M-8 34Q-8 42 -6 49M24 32Q22 40 18 45M8 34Q8 42 6 49', '#7aa8d8', 3) +
    eyes(30, 4, 7) +
    cheeks(38, 17, '#ff8ab090'),
});
