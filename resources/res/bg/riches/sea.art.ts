/*
 * Builds a cave scene with gold at three depths: pale hoards in the far layer, stronger ones in
 * the middle and detailed heaps at the sides. In the middle layer the ground is painted after the
 * hoards and covers their lower edge. At the sides the rock comes first and the treasure lies on
 * top of it, so swapping those terms would hide the gold.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { ceiling, crag, hills, tones } from '#art/sea/ground';
import { hoard } from '#art/sea/jewels';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { heap, openChest } from '#art/treasure';

/**
 * One colour for the glow behind the far hoards and for the two glows in the rays, so they read as
 * light from the same gold.
 */
const shimmer = '#ffd870';
const far = tones('#ffb83c', '#5c6458', 0.56, '#5a3420');
/**
 * Colours the two hoards of the middle layer only. The heaps and the open chest at the sides take
 * no colours from here, so a change to this tone has to be compared with them.
 */
const gold = tones('#ffb838', '#4a5a50', 0.26, '#4a2410');
/**
 * Its dark and main tones also make the gradient of the ceiling, so the roof and the crags match.
 */
const stone = tones('#a86a44', '#2f4458', 0.36, '#2a1420');
const rock = tones('#8a4e30', '#241c28', 0.3, '#140a10');
const ground = [226, 246, 282, 302, 308, 300, 286, 252, 230];

/** Caves full of gold, around clear water. */
export default {
  water: soft(depths(['#6fb4a8', '#2f8090 28%', '#1a5070 62%', '#142c50'], '#fff0b0', -60, 0.9)),
  far: hazy(
    blurred(3, worn(4, 8, ceiling(8, 230, down('#3c5058', '#58746c'), 0.1))) +
      shine(0, 160, 500, shimmer, 0.26) +
      blurred(3, worn(9, 14, hills([-90, 40, 170, 226, 240, 226, 170, 30, -80], down('#6a9a90', '#2f6c7c 60%', '#286074')))) +
      blurred(
        2.4,
        place(-400, 310, hoard(3, 360, 130, far)) +
          place(-130, 310, hoard(5, 260, 70, far)) +
          place(190, 310, hoard(6, 300, 84, far)) +
          place(460, 310, hoard(7, 380, 170, far)),
      ),
  ),
  middle: clear(
    rough(5, 12, ceiling(5, 150, down(stone.dark, stone.colour)), 1.4) +
      rough(8, 9, place(-780, 390, crag(4, 360, 520, stone))) +
      rough(9, 9, place(790, 390, crag(9, 360, 560, stone))) +
      place(-610, 330, hoard(8, 380, 170, gold)) +
      place(620, 330, hoard(9, 380, 190, gold)) +
      rough(2, 5, hills(ground, down('#f8d888', '#b08c58 40%', '#3a3440')), 0.7) +
      rippled(6, hills(ground, '#fff8c880')) +
      corners('#1a0f14'),
  ),
  left: left(
    rough(4, 9, place(-30, 30, crag(3, 210, 600, rock))) +
      place(56, -40, heap(130, 150, 4), { scale: 0.9 }) +
      place(170, -14, heap(90, 50, 6), { scale: 0.9 }) +
      nook('#120a08'),
  ),
  right: right(
    rough(6, 9, place(30, 30, crag(5, 210, 560, rock))) +
      place(-40, -40, heap(140, 90, 7), { scale: 0.9 }) +
      place(-80, -46, openChest, { scale: 0.8, angle: -5 }) +
      place(-180, -10, heap(80, 40, 9), { scale: 0.9 }) +
      nook('#120a08', -1),
  ),
  rays: soft(beams(23, 8, '#ffeaa0', -60, 0.34) + shine(-640, 200, 260, shimmer, 0.16) + shine(640, 180, 280, shimmer, 0.16)),
  speck: mote('#ffe890'),
} satisfies Sea;
