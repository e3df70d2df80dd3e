/*
 * Builds the arena scene: distant stands with pennants, a court between columns, and one large
 * banner at each side. The four cloth colours tie these together, pure on the banners and mixed
 * with blue in the distance. Within a layer later parts cover earlier ones, so the sand lies over
 * the feet of the columns and crags.
 */
import { blend, down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { banner, pennants, stands } from '#art/sea/contest';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { anemone } from '#art/sea/plants';
import { column } from '#art/sea/ruins';

const water = '#4a58c8';
/**
 * The order counts: the left banner takes the first colour and the right one the third. The empty
 * string after ?? only satisfies the type checker while the list has at least three colours.
 */
const cloth = ['#ff6a8a', '#ffc850', '#40d0c0', '#a87aff'];
const seats = tones('#e8b0d0', '#5a70dc', 0.6, '#1c2080');
/**
 * Also colours the four columns, whose size comes from their distance to the middle: 700 - 330 =
 * 370 for the outer ones and 590 - 330 = 260 for the inner ones.
 */
const stone = tones('#a8a0e8', water, 0.42, '#141860');
const marble = tones('#b8a8e8', '#22267c', 0.34, '#0a0c40');
const gold = tones('#ffc848', '#22267c', 0.16, '#3a1440');
const sand = [268, 280, 294, 300, 300, 300, 294, 280, 268];
/**
 * A list here, in the same order as cloth. It is mixed half and half with the blue that seats also
 * uses, so flags and stands fade alike.
 */
const hazed = cloth.map((colour) => blend(colour, '#5a70dc', 0.5));

/** The arena: rings of shell seats around a court of white sand, and the flags of the players. */
export default {
  water: soft(depths(['#86a4ff', '#5a74e6 28%', '#3446b0 62%', '#181f6c'], '#fff0f8', 0, 0.9)),
  far: hazy(
    blurred(1.8, place(0, 306, pennants(5, 15, hazed, seats.dark) + stands(5, seats, hazed))) + shine(0, 270, 420, '#fff0f8', 0.22),
  ),
  middle: clear(
    worn(4, 3, [-700, -590, 590, 700].map((x) => place(x, 320, column(Math.abs(x) - 330, stone))).join('')) +
      rough(8, 9, place(-800, 390, crag(4, 300, 200, stone))) +
      rough(9, 9, place(800, 390, crag(9, 300, 220, stone))) +
      rough(2, 4, hills(sand, down('#f4e4f4', '#9c94dc 45%', '#343c9c')), 0.5) +
      rippled(6, hills(sand, '#ffffff80')) +
      corners('#0e1250'),
  ),
  left: left(
    place(22, 0, banner(540, cloth[0] ?? '', marble, gold)) +
      rough(4, 8, place(10, 30, crag(3, 220, 130, marble)) + place(160, 40, crag(6, 220, 90, marble))) +
      place(180, -26, anemone(4, 80, tones('#ffc850', '#22267c', 0.2, '#0a0c40'))) +
      nook('#0a0c3c'),
  ),
  right: right(
    place(-22, 0, banner(540, cloth[2] ?? '', marble, gold), { flip: true }) +
      rough(6, 8, place(-10, 30, crag(5, 220, 130, marble)) + place(-160, 40, crag(8, 220, 90, marble))) +
      place(-180, -26, anemone(6, 80, tones('#ff6a8a', '#22267c', 0.2, '#0a0c40'))) +
      nook('#0a0c3c', -1),
  ),
  rays: soft(beams(29, 9, '#f4e4ff', 0, 0.34)),
  speck: mote('#ffe8f8'),
} satisfies Sea;
