/*
 * Paints a backdrop out of five layers that `world` receives: water, far, middle, mist and rays.
 * Within a layer the pieces are strings joined with `+`, and their order decides what covers what.
 * The far mountain gets the strongest blur, the gateway and the flames beside it less, and the
 * rocks of the middle layer none.
 */
import { down, place, shape } from '#art/draw';
import { blurred, cloudy, rippled, rough, worn } from '#art/sea/brush';
import { glowingRock } from '#art/sea/glowing';
import { ceiling, hills, tones } from '#art/sea/ground';
import { clear, foot, hazy, side, soft } from '#art/sea/layers';
import { beams, corners, depths, shine } from '#art/sea/light';
import { flames } from '#art/sea/moods';
import { gateway } from '#art/sea/ruins';
import { world } from '#art/sea/world';

const fire = ['#c8281c', '#ff6a1c', '#ffc04a'];
const water = '#5c1c34';
/**
 * `far` mixes the gateway's colours for the distance, while `basalt` takes in the `water` colour,
 * so a change to `water` also tints the rocks in front.
 */
const far = tones('#d87a50', '#8a2c3c', 0.5, '#3a0c20');
const basalt = tones('#8a4450', water, 0.4, '#1c0614');
/**
 * Both the solid ground and the rippled glow over it use these heights. One shared list keeps the
 * glow on the slope when the shape is changed.
 */
const ground = [226, 248, 284, 302, 308, 300, 282, 250, 228];
/**
 * A rectangle over the full width, from 80 down to `foot`, that holds the mist. Its gradient
 * starts fully transparent (`00` at the end of the colour), so the upper edge doesn't show.
 */
const screen = `M${-side} 80H${side}V${foot}H${-side}Z`;

/** The mountain of flames, with the gate to the bull king's cave. */
export default world({
  water: soft(depths(['#a04a44', '#642444 28%', '#3a1438 62%', '#180820'], '#ffb880', 0, 0.45) + shine(0, 200, 640, '#ff7a2c', 0.36)),
  far: hazy(
    blurred(3, worn(9, 14, hills([30, 90, 40, -80, -190, -80, 40, 90, 30], down('#8a3440', '#541c3c 60%', '#441636')))) +
      blurred(1.6, worn(3, 6, place(0, 322, gateway(400, 330, far)))) +
      shine(0, 230, 190, '#ffb04a', 0.8) +
      blurred(2, worn(5, 9, place(-360, 316, flames(4, 260, 210, fire)) + place(370, 316, flames(7, 260, 190, fire)))),
  ),
  middle: clear(
    worn(6, 12, ceiling(7, 170, down('#1c0614', '#5a1c30'), 0.3)) +
      place(-790, 390, glowingRock(4, 340, 360, basalt)) +
      place(800, 390, glowingRock(9, 340, 390, basalt)) +
      rough(2, 5, hills(ground, down('#c8604a', '#6a2434 45%', '#240a1c')), 0.9) +
      rippled(6, hills(ground, '#ff8a3cb0'), '.01 .03', 1.2) +
      blurred(1.2, worn(5, 8, place(-590, 360, flames(9, 190, 200, fire)) + place(600, 360, flames(3, 190, 220, fire)))) +
      corners('#18040f'),
  ),
  mist: hazy(blurred(6, cloudy(7, shape(screen, down('#ffb07a00', '#ffb07a70 50%', '#ff8a5a30')), '.004 .012'))),
  rays: soft(beams(53, 8, '#ffb070', 0, 0.3)),
});
