/*
 * Describes a cannon with three guns behind a skull. One gun drawing is reused for all three, and
 * the middle one is painted last so that it stands in front. The skull's scarf also comes after
 * the face and covers its upper edge.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bentDrawing, dots, glow, line, outlined, polygon, smooth } from '#art/draw';

const bone = '#fff0cc';
const flame = glow('#f0ffc0', '#6aff5a 45%', '#0aa04a');
/**
 * Drawn upright around x = 0 and then moved point by point. For the outer guns the mouth at (0,
 * -100) goes to (38, -92) and the base at (0, 0) to (26, 8), so they lean outwards. The middle gun
 * moves up by 10, which puts its mouth at -110, matching the muzzle distance.
 */
const gun = column('14,-80 14,-80 18,0 18,0 0,8', '#4a4a62') + band(-40, 19, 9, '#8a8aa4') + mouth(-100, 21, '#6a6a86', '#6aff5a');

/** A pirate's skull, with a gun in the middle and one on each side. */
export default cannon({
  light: shots[10204].light,
  muzzle: 110,
  side:
    piece(smooth('10,20 56,-18 54,-32 66,-38 74,-28 84,-24 80,-12 68,-10 20,34'), round(bone)) +
    piece(smooth('10,-4 60,28 70,24 82,30 80,42 72,46 68,56 56,54 54,42 12,16'), round(bone)),
  barrel: pair(bentDrawing(gun, ([x, y]) => [x + 26 - y * 0.12, y + 8])) + bentDrawing(gun, ([x, y]) => [x, y - 10]),
  housing:
    piece(smooth('0,-36 30,-30 44,-6 40,14 28,24 26,42 26,42 0,48 -26,42 -26,42 -28,24 -40,14 -44,-6 -30,-30'), bulge(bone)) +
    pair(outlined(smooth('6,2 18,-8 32,-2 30,12 18,16 8,12'), flame, ink, 3)) +
    outlined(polygon('0,14 6,24 -6,24'), ink, ink, 2) +
    line('M-18 32L18 32M-12 27L-12 40M-4 28L-4 42M4 28L4 42M12 27L12 40', ink, 3) +
    piece(smooth('-44,-14 -36,-38 0,-50 36,-38 44,-14 44,-14 0,-26 -44,-14'), bulge('#e2303c')) +
    dots('-18,-32 2,-37 22,-31', '#ffffff', 6.4),
});
