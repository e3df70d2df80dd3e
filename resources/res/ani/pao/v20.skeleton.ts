/*
 * Draws an orange pumpkin face as the housing, with a green barrel and a leaf at the side. The
 * ribs are laid on the body before the eyes and the mouth, so the cut-out shapes interrupt them.
 * Both eyes are one path with two closed triangles.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { glow, line, outlined, smooth } from '#art/draw';

const leaf = '#4fbf3a';
/**
 * The eyes and the mouth share this fill, pale in the middle and orange at the edge, so they look
 * lit from within.
 */
const carved = glow('#fffbc0', '#ffd23c 50%', '#ff8a1a');

/** A grinning pumpkin. Its stalk is the barrel. */
export default cannon({
  light: shots[20].light,
  muzzle: 108,
  side: piece(smooth('14,4 30,-26 54,-40 50,-24 66,-22 58,-6 66,8 46,10 30,18'), bulge(leaf)) + line('M24 2Q38 -10 56 -20', '#175a1a', 2.8),
  barrel:
    column('18,-86 18,-86 20,-50 30,6 30,6 0,14', leaf) +
    line('M-6 -80Q-2 -40 -10 -10M8 -80Q10 -40 12 -10', '#175a1a90', 3) +
    band(-56, 22, 8, '#ff8a1f') +
    mouth(-108, 27, '#ff8a1f', '#ffd23c'),
  housing:
    piece(smooth('24,-24 44,-16 52,10 42,36 22,46 0,44 -22,46 -42,36 -52,10 -44,-16 -24,-24 0,-28'), bulge('#ff8a1f')) +
    line('M0 -26Q4 10 0 42M-20 -24Q-34 10 -18 44M20 -24Q34 10 18 44', '#a83a06a0', 3) +
    outlined('M7 8L29 8L21 -8ZM-7 8L-29 8L-21 -8Z', carved, '#7a2404', 3) +
    outlined('M-31 18Q0 28 31 18Q22 40 11 38L6 32L0 39L-6 32L-11 38Q-22 40 -31 18Z', carved, '#7a2404', 3),
});
