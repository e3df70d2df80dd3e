/*
 * Makes the snowman cannon, where the barrel is the tall hat and the housing is the head that
 * wears it. The brim is drawn in the housing, after the snow, so that it lies across the forehead;
 * the scarf, the eyes and the carrot nose follow. On the side a stick arm comes first, then the
 * thumb, the mitten over it and the white cuff.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes } from '#art/cannons/faces';
import { rod } from '#art/cannons/inked';
import { band, bulge, column, mouth, piece, rays, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { down, smooth } from '#art/draw';

/**
 * Ties together the crown and the ring in the barrel with the brim in the housing. Since these sit
 * in two separate parts, a different colour in one would split the hat.
 */
const hat = '#40406a';

/** A snowman who lifts his hat. */
export default cannon({
  light: shots[10220].light,
  muzzle: 110,
  way: spit,
  flash: rays(0, 6, 16, 54, 54),
  side:
    rod('M12 26L80 -2M56 8L64 22', '#a8622a', 5.4) +
    piece(smooth('72,-26 64,-34 64,-44 74,-42 80,-32'), bulge('#3fa8f0'), 2.6) +
    piece(smooth('74,4 70,-18 78,-40 94,-46 106,-36 104,-14 94,6'), bulge('#3fa8f0')) +
    piece('M70 -6L98 2L95 13L67 5Z', '#ffffff', 2.6),
  barrel: column('28,-92 28,-92 25,-60 27,-20 27,-20 0,-10', hat) + band(-50, 27, 13, '#f0404a') + mouth(-110, 32, hat, '#8fe8ff'),
  housing:
    piece(smooth('0,-36 30,-32 46,-10 46,18 30,42 0,50 -30,42 -46,18 -46,-10 -30,-32'), bulge('#eef6ff')) +
    piece('M-46 -22Q0 -44 46 -22Q48 -10 40 -10Q0 -28 -40 -10Q-48 -10 -46 -22Z', round(hat)) +
    piece(smooth('-38,30 0,40 38,30 42,40 30,50 0,58 -30,50 -42,40'), bulge('#f0404a')) +
    piece(smooth('16,44 30,42 38,66 22,72'), bulge('#f0404a')) +
    eyes(16, 2, 7, '#2a2a3a') +
    piece(smooth('-5,10 4,8 26,18 26,18 2,20'), down('#ffb04a', '#f0701a'), 2.4) +
    cheeks(30, 16),
});
