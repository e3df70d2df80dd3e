/*
 * Draws a barrel flanked by golden prongs, with a ready-made housing and a gem as its core. The
 * prong peaks at y = -108, so the mouth at -116 stands clear of it by 8.
 */
import { cannon } from '#art/cannons/cannon';
import { band, column, gem, gold, housing, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line } from '#art/draw';

/**
 * Ties the barrel, the housing and the side ornament together in one colour.
 */
const sea = '#18b8a8';

/** A trident, with the barrel between its outer prongs. */
export default cannon({
  light: shots[6].light,
  muzzle: 116,
  side:
    piece('M10 26Q46 22 48 -16L48 -66L38 -58L55 -108L72 -58L62 -66L62 -12Q60 40 12 46Z', round(gold)) +
    piece('M40 22L62 34L78 22L70 44L40 48L28 38Z', round(sea)) +
    line('M55 -92L55 -14', '#fff6c0', 3),
  barrel: column('18,-90 18,-90 22,-40 28,4 28,4 0,14', sea) + band(-34, 27, 9) + band(-62, 23, 8) + mouth(-116, 28, gold, '#5fffe0'),
  housing: housing(40, gold, sea),
  core: gem(16, '#5fffe0'),
});
