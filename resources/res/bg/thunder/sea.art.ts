/*
 * Layers a stormy court: clouds and lightning at the back, rocks and paving in the middle, a
 * dragon pillar on each side. Tones are made once from a few colours and shared, and the share of
 * the second colour rises from 0.2 for gold to 0.55 for the far steps. One pillar function serves
 * both sides through the sign of its argument.
 */
import { down, faded, place, shape } from '#art/draw';
import { bolt } from '#art/effects/lightning';
import { blurred, cloudy, rippled, rough, worn } from '#art/sea/brush';
import { coiledDragon } from '#art/sea/dragon';
import { ceiling, crag, hills, paving, tones } from '#art/sea/ground';
import { clear, foot, hazy, left, right, type Sea, side, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { box, cut, stairs } from '#art/sea/ruins';

/**
 * Mixed into the middle stone and the far tones only. The front rock, scales and gold use darker
 * blues.
 */
const water = '#1c4a70';
/**
 * The bands and the dragon take the same gold, so they look like one piece of metalwork.
 */
const gold = tones('#ffc040', '#123050', 0.2, '#3a1c18');
const stone = tones('#6a8ab0', water, 0.42, '#081c38');
const rock = tones('#3c5c88', '#0c2440', 0.3, '#040e20');
const far = tones('#80a8c8', water, 0.55, '#0c2c50');
/**
 * Only the light tone of this set is used, as the last colour given to the dragon.
 */
const scales = tones('#38c0a0', '#0c2440', 0.2, '#04182c');
/**
 * The ceiling of cloud fades from the dark tone to the light one. The separate haze in the water
 * layer is a box that starts at foot and is twice foot high, so it spans the full view from -foot
 * to foot.
 */
const cloud = tones('#5a7aa8', '#1c3c68', 0.4, '#081830');
/**
 * The ground and the ripples on it share these values, and the paving starts at 306, near the
 * lowest of them.
 */
const ground = [262, 276, 296, 306, 308, 306, 296, 276, 262];

/**
 * A turn of 1 or -1 moves the pillar 70 inwards from its edge and flips the dragon on the right.
 * The order matters: bands over the shaft, then the dragon over both. Bands of 84 on a shaft of 66
 * stand out by 9 on each side. The dragon gets the same 66 and has to change with the shaft. The
 * top band, from -520 to -544, stays below the top at -560.
 */
const pillar = (turn: number) =>
  cut(box(turn * 70, 0, 66, 560), stone) +
  [-40, -300, -520].map((y) => cut(box(turn * 70, y, 84, 24), gold)).join('') +
  place(turn * 70, -80, coiledDragon(66, 4, gold, scales.light), { flip: turn < 0 });

/** The home of the thunder god's dragon: a court between golden pillars, in a storm. */
export default {
  water: soft(
    depths(['#3a78a8', '#245884 28%', '#123660 62%', '#081a38'], '#c8f0ff', 0, 0.7) +
      shine(0, -120, 460, '#ffd878', 0.3) +
      cloudy(7, shape(box(0, foot, side * 2, foot * 2), '#0a204880'), '.004 .009'),
  ),
  far: hazy(
    blurred(5, worn(8, 22, ceiling(4, 230, down(cloud.dark, cloud.light), 0.1))) +
      faded(0.4, blurred(1.6, bolt([-430, -330], [-330, 210], 7, 3) + bolt([470, -330], [350, 190], 7, 8))) +
      blurred(2, worn(9, 14, hills([60, 160, 230, 262, 270, 262, 230, 160, 60], down(far.light, `${far.colour} 60%`, far.dark)))) +
      blurred(1.4, place(0, 300, stairs(560, 5, 16, far))),
  ),
  middle: clear(
    rough(8, 9, place(-730, 390, crag(4, 320, 430, stone)) + place(-560, 390, crag(6, 220, 160, stone))) +
      rough(9, 9, place(740, 390, crag(9, 320, 450, stone)) + place(560, 390, crag(3, 220, 160, stone))) +
      rough(2, 5, hills(ground, down('#a0c8e0', '#38688c 45%', '#0c2444')), 0.7) +
      paving(306, '#ffe8a848') +
      rippled(6, hills(ground, '#e0f8ff60')) +
      corners('#04122c'),
  ),
  left: left(
    place(0, 0, worn(2, 1, pillar(1))) +
      rough(4, 8, place(20, 30, crag(3, 240, 110, rock)) + place(190, 40, crag(6, 230, 90, rock))) +
      nook('#030c20'),
  ),
  right: right(
    place(0, 0, worn(2, 1, pillar(-1))) +
      rough(6, 8, place(-20, 30, crag(5, 240, 110, rock)) + place(-190, 40, crag(8, 230, 90, rock))) +
      nook('#030c20', -1),
  ),
  rays: soft(beams(23, 7, '#ffe8a8', 0, 0.3)),
  speck: mote('#ffe890', 26),
} satisfies Sea;
