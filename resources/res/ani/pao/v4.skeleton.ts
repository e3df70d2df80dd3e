/*
 * Builds an octopus around a banded barrel, with two curled arms at the side and a third across
 * the top of the housing. That third arm is painted before the head, so the head covers its lower
 * edge.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, ink, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, eye, line, smooth, tube } from '#art/draw';

const skin = '#e85aa0';
/**
 * The first list holds x, y and thickness for points along the arm. A thickness that falls from 10
 * to 2 gives the taper. The suckers are separate x, y points placed by hand, so they must be moved
 * along with the arm.
 */
const arm = (along: string, suckers: string) => piece(smooth(tube(along)), bulge(skin)) + dots(suckers, '#ffd0e4', 5);

/** An octopus that holds on to a diver's pipe. */
export default cannon({
  light: shots[4].light,
  muzzle: 108,
  side:
    arm('14,30,10 40,44,9 64,34,7.5 70,14,6 58,6,4.5 52,16,2', '42,45 56,40 66,30 67,18') +
    arm('14,10,11 42,10,9 60,-10,7.5 58,-34,6 44,-38,4.5 42,-28,2', '44,8 56,-4 61,-18 56,-31'),
  barrel: column('18,-86 18,-86 21,-40 27,4 27,4 0,14', '#3ac0b0') + band(-64, 22, 8) + mouth(-108, 27),
  housing:
    piece(smooth(tube('-34,-26,7 -14,-34,7.5 10,-36,7 26,-44,5.5 24,-54,3')), bulge(skin)) +
    dots('-18,-31 -6,-33 6,-33', '#ffd0e4', 4.4) +
    piece(smooth('0,-34 26,-26 42,0 38,26 22,44 0,48 -22,44 -38,26 -42,0 -26,-26'), bulge(skin)) +
    dots('-22,-14 -28,-6 20,-18', '#ffb0d4', 6) +
    eye(-15, 12, 9.5) +
    eye(15, 12, 9.5) +
    line('M-7 32Q0 38 7 32', ink, 3.4),
});
