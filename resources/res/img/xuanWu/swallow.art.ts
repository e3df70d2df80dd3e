/*
 * Draws the swallow from back to front, from the crescent to the tuft on its head. The beaten
 * state removes the crescent and swaps the wing's outline together with the streak on it, so the
 * two must be changed as a pair. The wing is written for one side only and mirrored by eachSide.
 */
import { eachSide, line, oval, shape, slant, smooth } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#1c0f4a';
const feathers = slant('#d0b0ff', '#7a48d8 45%', '#30157a');
/**
 * Also fills the tuft on the head, which stays when the crescent is gone.
 */
const moon = slant('#ffffff', '#fff0a8 45%', '#e0a83a');

/** The swallow of the moon on its crescent, one of the black tortoise's guards. */
export default guard('wei', ink, ({ beaten, part, eyes }) => {
  // When it is beaten, its wings hang down.
  const wing = beaten
    ? '24,-4 54,-28 84,-26 98,4 92,44 76,84 76,84 72,54 60,70 60,70 54,42 40,54 40,54 34,32'
    : '22,12 38,-30 68,-66 106,-92 106,-92 100,-62 116,-58 116,-58 100,-30 110,-18 110,-18 84,2 84,16 84,16 50,34';
  // The crescent's outline follows the outer curve to 108,6 and comes back along the inner one,
  // which makes it 36 thick in the middle, from y 72 to 108.
  return [
    beaten
      ? ''
      : part(
          '-108,6 -92,64 -50,98 0,108 50,98 92,64 108,6 108,6 80,44 42,66 0,72 -42,66 -80,44 -108,6',
          moon,
          oval(-58, 80, 7, 6, '#d8a03a90') + oval(30, 94, 6, 5, '#d8a03a90') + oval(70, 66, 5, 5, '#d8a03a90'),
        ),
    eachSide((side) => part(at(0, 0, '4,50 20,50 34,76 46,108 46,108 22,96 8,74', side), feathers)),
    eachSide((side) =>
      part(
        at(0, 0, wing, side),
        feathers,
        line(smooth(at(0, 0, beaten ? '34,4 66,-8 84,14 84,44' : '36,8 60,-28 98,-66', side), false), '#e8d8ffa0', 7),
      ),
    ),
    part(
      symmetric('0,-62 30,-56 48,-30 48,4 42,40 24,66 0,74'),
      feathers,
      shape(smooth(symmetric('0,0 26,-2 40,14 34,48 0,84')), '#ffffff'),
    ),
    part(symmetric('0,8 20,2 34,8 28,26 12,34 0,44'), slant('#ffb08a', '#e8502a 50%', '#a0201c')),
    eachSide((side) => oval(side * 30, 4, 9, 6, '#ff8a8a90')),
    part(symmetric('0,-12 14,-6 18,4 8,12 0,26 0,26'), slant('#fff0a0', '#ffb02e 50%', '#c8600c'), line('M-20 6Q0 14 20 6', ink, 4)),
    eyes(22, -18, 13, '#4fd0ff'),
    part('6,-40 -8,-42 -14,-54 -6,-66 6,-68 6,-68 0,-58 0,-48', moon),
  ].join('');
});
