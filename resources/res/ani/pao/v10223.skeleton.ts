/*
 * Builds a launcher cannon with a rocket standing in its tube. The nose cone is given twice,
 * before and after mouth(), so that it stands in front of the ring. Its tip at y -146 reaches well
 * past the muzzle value of 118.
 */
import { cannon } from '#art/cannons/cannon';
import { band, column, gem, housing, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line, smooth } from '#art/draw';

/**
 * Shared by the rocket, the fin, the bands and the trim.
 */
const red = '#f23c34';

/** A tube with a rocket in it. */
export default cannon({
  light: shots[10223].light,
  muzzle: 118,
  side:
    piece('M14 -10L52 -10L76 20L76 48L48 34L14 34Z', round(red)) +
    piece(smooth('38,-46 46,-34 48,-10 48,22 28,22 28,-10 30,-34'), round('#eef3fb')) +
    piece(smooth('38,-46 45,-36 47,-24 47,-24 29,-24 29,-24 31,-36'), round(red)),
  barrel:
    piece(smooth('0,-146 12,-130 18,-104 18,-104 -18,-104 -18,-104 -12,-130'), round(red)) +
    line('M-7 -126Q-10 -116 -11 -108', '#ffffffa0', 3) +
    mouth(-104, 29, '#c8d4e6', red) +
    piece(smooth('0,-146 12,-130 17,-103 17,-103 0,-98 -17,-103 -17,-103 -12,-130'), round(red)) +
    column('20,-80 20,-80 24,-40 30,4 30,4 0,14', '#eef3fb') +
    band(-36, 27, 10, red) +
    band(-62, 24, 8, red),
  housing: housing(40, '#dfe7f2', red),
  core: gem(15, '#3fd0ff'),
});
