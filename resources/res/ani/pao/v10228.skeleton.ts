/*
 * Draws the lotus cannon from one petal function used at two sizes: tall petals fanned out behind
 * as the aura and short ones in the housing. The leaves come before the tall petals and the seed
 * head after the short ones. The seeds are the same seven points drawn twice, dark at size 7 and
 * light at size 3.
 */
import { cannon } from '#art/cannons/cannon';
import { fan } from '#art/cannons/fan';
import { blossom } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, gold, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { dots, down, line, smooth } from '#art/draw';

/**
 * Height and half width set the outline, and the foot stays at y 14. For petal(98, 20, …) the tip
 * is at y -90 and the widest point, 20 to either side, at about -52.8. The centre vein then runs
 * from -78 to -29.4; it would turn upside down for a height below about 28.6.
 */
const petal = (height: number, half: number, from: string) =>
  piece(
    smooth(
      `0,${8 - height} 0,${8 - height} ${half},${8 - height * 0.62} ${half * 0.8},0 0,14 ${-half * 0.8},0 ${-half},${8 - height * 0.62}`,
    ),
    down(from, '#ffb0dc 45%', '#ffffff'),
  ) + line(`M0 ${20 - height}L0 ${-height * 0.3}`, '#e04a9a90', 2.6);

/** A lotus that opens with every shot. */
export default cannon({
  light: shots[10228].light,
  muzzle: 110,
  lift: 28,
  way: bloom,
  flash: blossom,
  aura:
    pair(piece(smooth('4,40 40,36 78,50 88,66 60,74 24,68'), bulge('#2fb46a')) + line('M14 50Q50 48 78 62', '#0a7040a0', 3)) +
    fan(8, 112, petal(98, 20, '#f03a9a')),
  barrel: column('15,-86 15,-86 17,-40 26,4 26,4 0,14', '#6ad06a') + band(-60, 18, 7) + mouth(-110, 26, gold, '#fff07a'),
  housing:
    fan(7, 90, petal(60, 17, '#ff5aaa')) +
    knob(0, 10, 26.8, 23.8, bulge('#e8e04a')) +
    dots('0,10 14,10 -14,10 7,-1 -7,-1 7,21 -7,21', '#6a8a1a', 7) +
    dots('0,10 14,10 -14,10 7,-1 -7,-1 7,21 -7,21', '#c8f06a', 3),
});
