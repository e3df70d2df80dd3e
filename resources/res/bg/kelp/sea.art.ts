/*
 * Builds an evening scene of tall plants and broken buildings in layers. The most distant plants
 * belong to the water layer itself, behind the far hills and ruins, and the nearest ones frame
 * both sides. Each layer is one joined string, painted from first to last, so crags and ground
 * come after the stems whose feet they cover. Planted hands a seed to its callback, and the middle
 * layer adds 4 to it before drawing kelp.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook } from '#art/sea/light';
import { anemone, creepers, kelp, planted, ribbons } from '#art/sea/plants';
import { column, gateway, stairs } from '#art/sea/ruins';

const water = '#4a5fa4';
/**
 * One green for two depths: farthest takes it with 0.74 and stems with 0.56, so a change here
 * recolours the plants of the water and middle layers together. The plants at the sides start from
 * a green of their own.
 */
const weed = '#6f9a5a';
/**
 * The third number falls as things come closer: 0.74 here, 0.62 for the ruins, 0.56 for the stems,
 * 0.45 for the stone, 0.34 for the near plants and 0.3 for the rock. A new colour should fit into
 * that row to look right at its depth.
 */
const farthest = tones(weed, '#8a78b4', 0.74, '#2a2a68');
const far = tones('#c0a8b8', '#7f74b4', 0.62, '#2a2a68');
const stems = tones(weed, water, 0.56, '#141c50');
const stone = tones('#9a90b8', water, 0.45, '#141c50');
const near = tones('#8fae4a', '#1f3470', 0.34, '#081038');
/**
 * Colours the crags at both sides and the leaning column on the right. The creepers are placed
 * separately at -128, -232 to hang on that column, so they have to be moved with it.
 */
const rock = tones('#5c5a98', '#1f2f6c', 0.3, '#081038');
const ground = [244, 266, 280, 302, 308, 298, 278, 270, 246];

/** A kelp forest in the evening, with the ruins of a town. */
export default {
  water: soft(
    depths(['#cc8a8c', '#8c74b2 26%', '#445ca2 58%', '#182c64'], '#ffe2b0', 220, 0.9) +
      blurred(
        4,
        planted('-700,330,1.5 -560,330,1.3 -410,330,1 380,330,-1.1 500,330,1.4 660,330,-1.5 790,330,1.2', (seed) =>
          ribbons(seed, 560, 5, farthest, 0.42),
        ),
      ),
  ),
  far: hazy(
    blurred(3, worn(6, 14, hills([40, 120, 190, 216, 230, 220, 180, 110, 60], down('#8a7cbc', '#4f64a8 60%', '#3f569c')))) +
      blurred(
        1.6,
        worn(
          7,
          5,
          place(-300, 312, gateway(200, 250, far)) +
            place(-160, 314, column(190, far, true)) +
            place(330, 314, column(270, far)) +
            place(400, 316, column(210, far, true)) +
            place(-230, 318, stairs(360, 2, 14, far)),
        ),
      ),
  ),
  middle: clear(
    blurred(
      0.8,
      planted('-700,360,1.2 -580,350,0.95 590,350,-1 710,360,1.2', (seed) => kelp(seed + 4, 560, stems, 60)),
    ) +
      worn(
        4,
        5,
        place(-590, 320, column(230, stone, true)) + place(600, 320, column(290, stone)) + place(500, 322, column(120, stone, true)),
      ) +
      rough(8, 9, place(-760, 380, crag(4, 320, 180, stone))) +
      rough(9, 9, place(770, 380, crag(9, 320, 200, stone))) +
      rough(2, 5, hills(ground, down('#a8a4d0', '#5564a8 45%', '#24387c')), 0.7) +
      rippled(6, hills(ground, '#ffe8d060')) +
      place(-420, 320, column(150, stone, true), { angle: 84 }) +
      place(420, 318, ribbons(4, 70, 8, stems)) +
      corners('#0c1648'),
  ),
  left: left(
    place(10, 0, kelp(3, 740, near, 40)) +
      place(92, 0, kelp(6, 520, near, -24)) +
      place(150, -20, ribbons(8, 200, 8, near)) +
      rough(4, 8, place(30, 30, crag(3, 260, 140, rock)) + place(190, 40, crag(6, 230, 90, rock))) +
      place(214, -30, anemone(4, 90, tones('#ff8a7a', '#1f3470', 0.25, '#081038'))) +
      nook('#070e34'),
  ),
  right: right(
    place(-14, 0, kelp(4, 700, near, -36)) +
      place(-96, 0, kelp(9, 450, near, 30)) +
      worn(5, 3, place(-120, 0, column(260, rock, true), { angle: 5 })) +
      place(-128, -232, creepers(3, 60, 110, near)) +
      rough(6, 8, place(-30, 30, crag(5, 270, 150, rock)) + place(-200, 40, crag(8, 240, 90, rock))) +
      place(-220, -30, ribbons(5, 130, 8, near)) +
      nook('#070e34', -1),
  ),
  rays: soft(beams(11, 8, '#ffd8a8', 220, 0.36)),
  speck: mote('#ffe8b8'),
} satisfies Sea;
