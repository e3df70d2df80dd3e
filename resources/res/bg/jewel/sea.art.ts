/*
 * Builds a cave scene whose jewels get stronger in colour from the blurred far layer to the two
 * sides. Parts of a layer are painted in the order they are joined. In the middle layer the big
 * clusters come before the crags and the ground, while the two small ones come after the ground
 * and lie on top of it. The same 60 goes to depths and to beams, so a change to one belongs in the
 * other as well.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { ceiling, crag, hills, tones } from '#art/sea/ground';
import { druse } from '#art/sea/jewels';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';

/**
 * Tints the stone and the four clusters of the middle layer, which take it at 0.45 or 0.4. The
 * water layer lists its own colours, so changing this one leaves the water as it is.
 */
const water = '#4a3cb0';
const haze = tones('#b090f0', '#6a58d0', 0.62, '#1c1468');
const stone = tones('#7a62c8', water, 0.4, '#140c50');
const rock = tones('#54409c', '#24186c', 0.3, '#0c0638');
/**
 * Shares its second colour and its 0.16 with blue, so neither stands out more. The sides alternate
 * them in opposite order: pink, blue, pink on the left and blue, pink, blue on the right.
 */
const pink = tones('#ff6ad0', '#3a2488', 0.16, '#3a0c68');
const blue = tones('#4ac8ff', '#3a2488', 0.16, '#10206c');
const ground = [228, 250, 284, 300, 306, 304, 282, 254, 232];

/** A cave full of jewels. Light falls through a hole in its roof. */
export default {
  water: soft(depths(['#9a7cf0', '#6250cc 28%', '#3a3098 62%', '#1a1458'], '#ffe0ff', 60, 0.9)),
  far: hazy(
    blurred(3, worn(4, 8, ceiling(8, 230, down(haze.dark, haze.colour), 0.1))) +
      blurred(3, worn(9, 14, hills([-60, 60, 170, 220, 236, 216, 170, 70, -40], down('#7a64dc', '#4a3cb0 60%', '#4034a0')))) +
      blurred(
        2,
        place(-470, 240, druse(3, 240, 5, haze)) +
          place(-310, 312, druse(5, 140, 5, haze)) +
          place(410, 306, druse(7, 220, 5, haze)) +
          place(600, 240, druse(9, 300, 5, haze)),
      ),
  ),
  middle: clear(
    place(-600, 260, druse(4, 240, 5, tones('#50c0f0', water, 0.45, '#10206c'))) +
      place(600, 250, druse(6, 260, 5, tones('#f080e0', water, 0.45, '#3a0c68'))) +
      rough(5, 12, ceiling(5, 150, down(stone.dark, stone.colour)), 1.4) +
      rough(8, 9, place(-760, 390, crag(4, 340, 330, stone)) + place(-560, 390, crag(6, 260, 170, stone))) +
      rough(9, 9, place(770, 390, crag(9, 340, 350, stone)) + place(560, 390, crag(3, 260, 190, stone))) +
      rough(2, 5, hills(ground, down('#b8a4f4', '#6450c4 45%', '#2a1e78')), 0.7) +
      rippled(6, hills(ground, '#ffe8ff70')) +
      place(-430, 308, druse(8, 70, 5, tones('#f080e0', water, 0.4, '#3a0c68'))) +
      place(440, 308, druse(2, 76, 5, tones('#50c0f0', water, 0.4, '#10206c'))) +
      corners('#100a44'),
  ),
  left: left(
    place(10, -250, druse(4, 260, 7, pink)) +
      place(112, -56, druse(7, 160, 7, blue)) +
      rough(4, 9, place(0, 30, crag(3, 210, 330, rock)) + place(160, 40, crag(6, 230, 120, rock))) +
      place(206, -36, druse(5, 84, 5, pink)) +
      nook('#0a0634'),
  ),
  right: right(
    place(-10, -220, druse(6, 280, 7, blue)) +
      place(-116, -56, druse(3, 170, 7, pink)) +
      rough(6, 9, place(0, 30, crag(5, 210, 310, rock)) + place(-160, 40, crag(8, 230, 120, rock))) +
      place(-210, -36, druse(9, 80, 5, blue)) +
      nook('#0a0634', -1),
  ),
  rays: soft(beams(19, 7, '#f8d8ff', 60, 0.36) + shine(-500, 100, 200, '#50c0ff', 0.12) + shine(520, 80, 240, '#ff70e0', 0.12)),
  speck: mote('#ffd8ff'),
} satisfies Sea;
