/*
 * Describes a cannon overgrown with coral, in layers for the side, barrel, housing and core. On
 * the barrel the coral is painted over the blue column, while the band and the mouth come after it
 * and therefore stay in front of the growth. The pale dots are placed by hand on the branches, so
 * moving a branch means moving its dots too.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gem, housing, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, smooth } from '#art/draw';

const coral = '#ff4f5a';

/** A barrel on which red coral has grown. */
export default cannon({
  light: shots[1].light,
  muzzle: 108,
  side:
    piece(
      smooth(
        '14,4 34,-6 38,-28 34,-48 42,-56 50,-48 50,-30 60,-46 70,-46 70,-36 58,-18 56,-4 74,-14 84,-8 80,2 62,10 76,16 78,26 66,28 46,22 14,30',
      ),
      bulge(coral),
    ) + dots('42,-46 44,-24 62,-38 46,-4 74,-6 58,6 68,21 34,12', '#ffd0c8', 4.4),
  barrel:
    column('18,-86 18,-86 22,-40 28,4 28,4 0,14', '#2f8be6') +
    piece(smooth('-30,0 -26,-30 -12,-40 -16,-54 -8,-60 -2,-50 0,-36 8,-44 16,-40 12,-28 0,-20 6,-6 20,-14 28,-8 22,4 4,12'), bulge(coral)) +
    dots('-10,-52 -8,-36 10,-36 -16,-22 -4,-8', '#ffd0c8', 4) +
    band(-74, 21, 7) +
    mouth(-108, 28),
  housing: housing(40),
  core: gem(15, '#1fd0f0'),
});
