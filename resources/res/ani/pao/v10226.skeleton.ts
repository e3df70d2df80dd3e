/*
 * Assembles the peacock cannon, with the neck as its barrel, the head as its housing and a fan of
 * feathers as the aura. The crest is drawn before the head, so the head hides the roots of its
 * stalks. Its three tips are dots laid down twice, size 14 in ink and then size 9 in colour, which
 * gives them a rim.
 */
import { cannon } from '#art/cannons/cannon';
import { eyes } from '#art/cannons/faces';
import { fan } from '#art/cannons/fan';
import { blossom } from '#art/cannons/flashes';
import { bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { dots, down, line, lines, oval, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Joins the neck and the head, which are drawn in separate parts.
 */
const blue = '#2a6af0';
/**
 * One upright feather on x = 0, from its tip at y -100 down to y 10, passed to fan() as a finished
 * string. The eye spot is three ovals that shrink from 10 to 7.4 to 4.6 and move down one unit at
 * a time, so they must stay in this order.
 */
const plume =
  piece(smooth(symmetric('0,-100 13,-90 15,-72 7,-40 5,0 0,10')), down('#b0ff6a', '#1fb88a 45%', '#0a7a8a'), 2.6) +
  oval(0, -80, 10, 11, gold) +
  oval(0, -79, 7.4, 8, '#1fd0e8') +
  oval(0, -78, 4.6, 5, '#2a2ab0');

/** A peacock with its tail spread. */
export default cannon({
  light: shots[10226].light,
  muzzle: 112,
  lift: 28,
  way: bloom,
  flash: blossom,
  aura: fan(9, 98, plume),
  barrel:
    column('17,-88 17,-88 20,-40 28,4 28,4 0,14', blue) +
    line('M-12 -74Q0 -64 12 -74M-13 -60Q0 -50 13 -60M-15 -46Q0 -36 15 -46M-17 -32Q0 -22 17 -32', '#8ae8ffb0', 3) +
    mouth(-112, 27, gold, '#6af0ff'),
  housing:
    lines('M-12 -24L-22 -46M0 -28L0 -52M12 -24L22 -46', [ink, 6], [gold, 2.6]) +
    dots('-23,-48 0,-55 23,-48', ink, 14) +
    dots('-23,-48 0,-55 23,-48', '#3ff0e0', 9) +
    piece(smooth('0,-30 24,-26 38,-6 36,20 20,40 0,48 -20,40 -36,20 -38,-6 -24,-26'), bulge(blue)) +
    pair(piece(smooth('8,0 20,-10 34,-2 32,14 20,20 9,14'), '#ffffff', 1.6)) +
    eyes(19, 4, 7.4, '#1a8a6a') +
    piece(smooth(symmetric('0,8 9,14 7,26 0,36')), bulge(gold), 2.6),
});
