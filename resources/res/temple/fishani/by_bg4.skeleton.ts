/*
 * Paints a violet valley as layers for `world`, each a string of markup in which later pieces
 * cover earlier ones. Skulls and ribs appear twice: large, blurred and in hazy colours far away,
 * and sharp in bone colours in front. The small skulls in front come after the ground and its
 * ripples, so they lie on top of it, and the glow comes after them.
 */
import { down, place } from '#art/draw';
import { blurred, cloudy, rippled, rough, worn } from '#art/sea/brush';
import { ceiling, crag, hills, tones } from '#art/sea/ground';
import { clear, foot, hazy, side, soft } from '#art/sea/layers';
import { beams, corners, depths, shine } from '#art/sea/light';
import { skullRock } from '#art/sea/pirates';
import { world } from '#art/sea/world';
import { ribs } from '#art/sea/wrecks';

/**
 * Shared by the far skulls, the near skulls and the glow. Two `shine` spots lie over the near
 * skulls at -460 and 500, so a skull that is moved needs its spot moved too.
 */
const violet = '#d06aff';
const water = '#5a2c90';
const far = tones('#e8c8d8', '#8a54b8', 0.58, '#2c1050');
/**
 * Bones and stone both mix in the `water` colour, which ties the things in front to the sea around
 * them. `far` has its own paler mixture.
 */
const bones = tones('#fff0dc', water, 0.34, '#2a0e4a');
const stone = tones('#8a6aa8', water, 0.4, '#1c0a38');
/**
 * Heights for the solid ground and for the pale ripples over it; the two belong together and share
 * this list.
 */
const ground = [236, 250, 274, 298, 308, 298, 274, 250, 236];
/**
 * Outline of the mist, across the full width from 90 down to `foot`. It is put straight into a
 * `path` element, whose gradient is clear at the top, densest halfway and faint at the bottom.
 */
const screen = `M${-side} 90H${side}V${foot}H${-side}Z`;

/** The valley of the white-bone lady, with the bones of the dead and violet lights that float around. */
export default world({
  water: soft(depths(['#a85ac8', '#642e9c 28%', '#381868 62%', '#160832'], '#ffd0ff', 0, 0.62)),
  far: hazy(
    blurred(3, worn(9, 14, hills([-90, 50, 170, 226, 240, 226, 170, 50, -90], down('#8a4cb4', '#5a2c90 60%', '#4c2484')))) +
      blurred(
        1.6,
        worn(3, 6, place(-380, 330, skullRock(250, far, violet)) + place(420, 330, skullRock(200, far, violet))) +
          place(-190, 322, ribs(6, 170, far)) +
          place(230, 322, ribs(6, 150, far), { flip: true }),
      ),
  ),
  middle: clear(
    worn(6, 12, ceiling(5, 150, down('#1c0a3a', '#4a2484'), 0.35)) +
      rough(8, 9, place(-800, 390, crag(4, 330, 300, stone))) +
      rough(9, 9, place(800, 390, crag(9, 330, 340, stone))) +
      worn(4, 3, place(-660, 330, ribs(6, 330, bones)) + place(680, 330, ribs(6, 300, bones), { flip: true })) +
      rough(2, 5, hills(ground, down('#f0d8e8', '#9a68b4 42%', '#38185c')), 0.8) +
      rippled(6, hills(ground, '#fff0ff50')) +
      worn(
        5,
        2,
        place(-460, 330, skullRock(60, bones, violet)) +
          place(500, 336, skullRock(48, bones, violet)) +
          place(330, 340, skullRock(34, bones, violet)),
      ) +
      shine(-460, 300, 110, violet, 0.4) +
      shine(500, 306, 100, violet, 0.4) +
      corners('#14062c'),
  ),
  mist: hazy(blurred(6, cloudy(7, `<path d="${screen}" fill="${down('#f0c8ff00', '#f0c8ff90 50%', '#e0a8ff30')}"/>`, '.004 .012'))),
  rays: soft(beams(43, 8, '#f0b8ff', 0, 0.3)),
});
