/*
 * Hands cannon a set of drawings made from two kinds of outline: point lists that smooth takes
 * directly, and strands that lock makes from a path. The five strands in side are laid from the
 * bottom up, so a higher one overlaps the one below it. Two more come at the end of housing, where
 * they fall over the finished head.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes } from '#art/cannons/faces';
import { bulge, pair, piece, rays, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { peck } from '#art/cannons/ways';
import { line, oval, shape, smooth, tube } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Each point in along has three numbers, a position and then a size: '6,42,8 32,56,10' up to
 * '84,60,2' starts at 8, swells to 10 and tapers to 2. Tube has to turn these into an outline
 * before smooth gets them.
 */
const lock = (along: string, colour: string) => piece(smooth(tube(along)), bulge(colour));

/** A unicorn with a rainbow-coloured mane. */
export default cannon({
  light: shots[10233].light,
  muzzle: 122,
  lift: 28,
  way: peck,
  flash: rays(0, 4, 13, 54),
  side:
    lock('6,42,8 32,56,10 58,54,8 76,66,4 84,60,2', '#6a8aff') +
    lock('8,30,9 40,40,11 68,32,9 86,42,5 96,34,2', '#4ae0d0') +
    lock('8,14,9 42,20,11 74,8,9 94,14,5 104,4,2', '#ffe04a') +
    lock('8,-2,9 40,0,11 70,-18,9 90,-16,5 98,-28,2', '#ff9a4a') +
    lock('6,-18,9 34,-22,10 58,-44,8 76,-46,5 82,-58,2', '#ff6ab8'),
  barrel:
    piece(smooth(symmetric('0,-128 6,-112 14,-64 22,0 0,12')), round('#ffd35a')) +
    line('M-4 -108L6 -114M-7 -92L9 -100M-10 -74L12 -84M-13 -56L15 -67M-16 -38L17 -50', '#c07a1ac0', 3.6),
  housing:
    pair(piece(smooth('14,-24 26,-52 36,-42 36,-18'), bulge('#ffffff')) + shape(smooth('21,-26 27,-42 31,-38 30,-24'), '#ffa8d0')) +
    piece(smooth('0,-34 22,-30 36,-12 34,10 26,26 24,42 12,52 0,54 -12,52 -24,42 -26,26 -34,10 -36,-12 -22,-30'), bulge('#ffffff')) +
    piece(smooth('0,28 18,30 22,42 12,51 0,53 -12,51 -22,42 -18,30'), bulge('#ffd0e4'), 1.8) +
    eyes(18, 4, 9, '#8a4af0') +
    pair(oval(8, 38, 2.6, 3.4, '#c0508a')) +
    cheeks(26, 20) +
    lock('-6,-22,7 6,-32,8 20,-24,6 24,-12,2', '#ff6ab8') +
    lock('8,-24,6 -6,-34,8 -20,-26,6 -24,-14,2', '#6a8aff'),
});
