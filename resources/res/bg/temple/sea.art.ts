/*
 * Assembles a sea of layers in which one yellow links the clock far away with the signs on the
 * front pillars. The clock is built first, then set on the temple, which the far layer scales to
 * 0.9 and puts between two gateways. The pillars come from one function called with 1 for the left
 * and -1 for the right. Each layer is a string whose later parts cover the earlier ones.
 */
import { down, hoop, line, oval, place, shape } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, paving, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { creepers, ribbons } from '#art/sea/plants';
import { box, column, courses, cut, gateway, stairs } from '#art/sea/ruins';

const water = '#1c7f7c';
/**
 * The marks and hands of the clock and the signs on the pillars use this colour with an alpha of
 * d0 or a shine added, so it must stay a plain six-digit hex value.
 */
const glow = '#ffe88a';
/**
 * The largest share of the second colour, 0.62, belongs to the most distant stone. The nearer sets
 * go down to 0.45 and 0.28.
 */
const far = tones('#c8c890', '#4fae94', 0.62, '#0a4450');
/**
 * Four standing columns in the middle layer use this. The outer two are 390 high and the inner two
 * 250, since i % 3 is zero only for the first and the last, and the one at x -560 is broken.
 */
const stone = tones('#a0a878', water, 0.45, '#06303c');
/**
 * For the front pillars and rocks. Its dark tone, with alpha 80, also draws the joints between the
 * stones.
 */
const near = tones('#8f9a64', '#0c4c54', 0.28, '#04202c');
/**
 * Creepers and front ribbons share this. The ribbons in the middle layer mix their green with the
 * water instead, to look further away.
 */
const moss = tones('#7fc05a', '#0c4c54', 0.26, '#04202c');
/**
 * Read by both the ground and its ripples, which must follow the same line.
 */
const ground = [262, 276, 294, 304, 306, 304, 294, 276, 262];

/** A clock: a ring with twelve marks and two hands. */
const dial =
  shine(0, 0, 300, glow, 0.5) +
  [128, 96].map((r) => hoop(r, far.light, r / 9)).join('') +
  Array.from({ length: 12 }, (_, i) => place(0, 0, line('M0 -104V-120', glow, 7), { angle: i * 30 })).join('') +
  line('M0 0L-34 -52M0 0L52 -50', glow, 7) +
  oval(0, 0, 13, 13, glow);

/**
 * The parts are stacked by hand. Seven steps of 30 rise to 210, the columns start at -208 to
 * overlap them a little, and at 112 high they end at -320, just short of the beam at -328. The
 * clock comes last because it overlaps the beam: its centre is at -420 and its outer ring has
 * radius 128, so it reaches down to about -292. A change in one height means moving everything
 * above it.
 */
const temple =
  place(0, 0, stairs(760, 7, 30, far, 0.095)) +
  shape('M-44 0L-30 -210H30L44 0Z', `${far.light}70`) +
  [-118, -64, 64, 118].map((x) => place(x, -208, column(112, far))).join('') +
  cut(box(0, -328, 320, 22), far) +
  place(0, -420, dial);

/** A pillar with glowing signs. */
const signs = (turn: number) =>
  cut(box(turn * 44, 0, 96, 520), near, place(turn * 44, 0, courses(5, 96, 520, `${near.dark}80`, 60))) +
  cut(box(turn * 44, -520, 124, 30), near) +
  cut(box(turn * 44, -550, 104, 22), near) +
  [-170, -250, -330, -410]
    .map((y, i) =>
      place(
        turn * 44,
        y,
        shine(0, 0, 46, glow, 0.4) +
          line(
            ['M-14 14V-14H14V6H-2', 'M0 -16L16 12H-16Z', 'M-14 -12H14M-14 12H14M0 -12V12', 'M-14 0A14 14 0 1 1 0 14M0 0V14'][i] ?? '',
            `${glow}d0`,
            5,
          ),
      ),
    )
    .join('');

/** The temple of time, with its great glowing clock. */
export default {
  water: soft(depths(['#9ad89a', '#3fa68a 28%', '#15706e 62%', '#083c4a'], '#fff6b8', 0, 0.85)),
  far: hazy(
    blurred(3, worn(9, 14, hills([20, 90, 180, 226, 240, 226, 180, 90, 10], down('#4fae90', '#24847c 60%', '#1c7674')))) +
      blurred(
        1.5,
        worn(
          3,
          4,
          place(0, 316, temple, { scale: 0.9 }) + place(-450, 318, gateway(160, 220, far)) + place(450, 318, gateway(160, 220, far)),
        ),
      ),
  ),
  middle: clear(
    worn(4, 5, [-680, -560, 560, 680].map((x, i) => place(x, 330, column(i % 3 ? 250 : 390, stone, i === 1))).join('')) +
      rough(8, 9, place(-780, 380, crag(4, 300, 200, stone))) +
      rough(9, 9, place(780, 380, crag(9, 300, 220, stone))) +
      rough(2, 4, hills(ground, down('#c0d8a0', '#4a9c88 45%', '#125058')), 0.7) +
      paving(306, '#e8f0b838') +
      rippled(6, hills(ground, '#fffcd060')) +
      place(-430, 322, column(130, stone, true), { angle: 82 }) +
      place(440, 316, ribbons(4, 66, 8, tones('#7fc05a', water, 0.5))) +
      corners('#042c38'),
  ),
  left: left(
    worn(5, 2.4, signs(1)) +
      place(50, -505, creepers(3, 110, 190, moss)) +
      rough(4, 8, place(30, 30, crag(3, 260, 130, near)) + place(190, 40, crag(6, 230, 90, near))) +
      place(170, -40, ribbons(8, 170, 9, moss)) +
      nook('#03202a'),
  ),
  right: right(
    worn(6, 2.4, signs(-1)) +
      place(-50, -505, creepers(6, 110, 230, moss)) +
      rough(6, 8, place(-30, 30, crag(5, 260, 130, near)) + place(-190, 40, crag(8, 230, 90, near))) +
      place(-180, -40, ribbons(5, 150, 9, moss)) +
      nook('#03202a', -1),
  ),
  rays: soft(beams(17, 9, '#fff0a8', 0, 0.34)),
  speck: mote('#fff2a8'),
} satisfies Sea;
