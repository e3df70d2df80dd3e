/*
 * Paints a wreck in its own coordinates first, then sets it as a single piece into a scene of 1600
 * by 900. Both are long strings of shapes in which later parts cover earlier ones. The ship uses
 * the middle set of hazed colours, so it belongs to the depth between the far reef and the near
 * corals.
 */
import { blend, clipped, down, line, outlined, picture, place, shape } from '../../../tools/art/draw';
import { bush, dome, fan, grass, tubes } from '../../../tools/art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '../../../tools/art/fish/sea';

/** A galleon that went down long ago, in green water. */
const colours = {
  wood: '#b98455',
  plank: '#5a3524',
  sail: '#e6dcbc',
  gold: '#ffc94d',
  rose: '#e8657f',
  amber: '#f0a050',
  green: '#3fae7c',
  dark: '#2a2440',
  stone: '#6c8f9c',
  shadow: '#12324e',
};
const near = hazed(colours, '#157a92', 0.27);
const middle = hazed(colours, '#157a92', 0.46);
const far = hazed(colours, '#157a92', 0.66);

/**
 * The outline serves twice: once to fill and edge the hull, once to clip the planks. The plank
 * lines start and end beyond the sides, so they need the clip, and a new outline must still lie
 * within their reach.
 */
const hull = 'M-290 -196L-214 -184L-200 -120C-110 -92 60 -88 150 -112L232 -150C226 -70 176 0 110 16L-214 20C-262 -30 -280 -110 -290 -196Z';
/**
 * Used in the same double way: the ribs inside run from y -90 to 20, further than the hole's own
 * -74 to 6, and the clip trims them to its ragged edge.
 */
const breach = 'M-40 -62L-18 -74L2 -58L34 -70L56 -44L92 -40L78 -8L40 2L22 -10L-8 6L-30 -14L-54 -20Z';
/**
 * Masts and yards are drawn twice along the same path, dark and wide, then lighter and narrower.
 * With widths 26 and 18 an edge of 4 stays on each side, so both paths must change together. The
 * holes in the sail are flat patches of a water colour, not openings, so what lies behind does not
 * show through. A suffix such as 90 is the alpha of an eight-digit hex colour and needs a
 * six-digit colour before it.
 */
const ship =
  line('M-120 -100L-140 -420M50 -90L66 -300M226 -146L330 -206', middle.dark, 26) +
  line('M-120 -100L-140 -420M50 -90L66 -300M226 -146L330 -206', middle.wood, 18) +
  line('M-214 -352L-62 -374M0 -262L130 -246', middle.dark, 16) +
  line('M-214 -352L-62 -374M0 -262L130 -246', middle.wood, 10) +
  line('M-138 -410L-284 -194M-138 -410L60 -100M66 -296L320 -202M66 -296L-40 -100', `${middle.dark}90`, 3) +
  outlined(
    'M-208 -348C-190 -300 -196 -250 -214 -214L-178 -226L-164 -204L-142 -232L-112 -212L-96 -240L-70 -226C-58 -270 -56 -320 -68 -368Z',
    down(middle.sail, blend(middle.sail, middle.dark, 0.45)),
    middle.dark,
    5,
  ) +
  shape('M-176 -300L-158 -318L-148 -284L-164 -270ZM-104 -330L-90 -322L-96 -296Z', '#0d5672') +
  outlined(hull, down(middle.wood, middle.plank), middle.dark, 8) +
  clipped(
    hull,
    line('M-290 -150Q-40 -40 236 -120M-290 -110Q-40 -8 236 -86M-290 -70Q-40 26 236 -50M-290 -30Q-40 56 236 -10', `${middle.dark}80`, 4) +
      line('M-296 -184Q-250 -172 -206 -176M-206 -112Q-20 -66 240 -142', blend(middle.wood, '#ffffff', 0.25), 9),
  ) +
  outlined(breach, down('#0a2440', '#103a56'), middle.dark, 5) +
  clipped(breach, line('M-26 -90Q-14 -30 -26 20M14 -90Q24 -30 12 20M54 -90Q62 -30 50 20', middle.plank, 9)) +
  outlined(
    'M-268 -160H-244V-130H-262ZM-234 -154H-214V-126H-232ZM-180 -78H-156V-54H-178ZM-120 -66H-96V-42H-118ZM120 -80H142V-58H120Z',
    '#0c2c46',
    middle.gold,
    4,
  );

/**
 * The ship must come before the sand. Its origin is at y 800, while the edge of the sand near x
 * 1130 is at about 791, so the keel looks sunk into the ground. The grass at x 1010 comes earlier
 * still and stands behind the hull.
 */
const drawing =
  water(['#35b5b8', '#168aa0 35%', '#0d6286 68%', '#0a3a66'], '#dcffe9', 560) +
  ridge(21, 740, 400, down('#2494a4', '#12708c'), 50, 0.4) +
  place(330, 700, bush(4, 100, far.rose, far.dark)) +
  place(360, 820, rock(8, 280, 150, far.stone, far.shadow)) +
  place(1010, 790, grass(23, 200, 6, middle.green, middle.shadow)) +
  place(1130, 800, ship, { angle: -11, scale: 1.08 }) +
  shafts(12, 8, '#dcffee', 0.75) +
  place(150, 800, grass(9, 430, 7, middle.green, middle.shadow)) +
  place(230, 850, rock(2, 320, 190, middle.stone, middle.shadow)) +
  place(1480, 830, grass(14, 360, 6, middle.green, middle.shadow)) +
  shape('M-10 822C240 770 520 812 800 800C1080 788 1340 784 1610 812L1610 910L-10 910Z', down('#86bfb0', '#33849a 55%', '#144a74')) +
  pool(520, 834, 260, '#eafff090') +
  pool(800, 850, 320, '#eafff060') +
  place(40, 740, fan(3, 200, near.rose, near.dark)) +
  place(170, 760, bush(17, 160, near.amber, near.dark)) +
  place(70, 930, rock(31, 380, 230, near.stone, near.shadow)) +
  place(290, 890, dome(2, 130, near.rose, near.dark)) +
  place(380, 900, grass(2, 130, 7, near.green, near.shadow)) +
  place(1560, 760, tubes(2, 170, near.amber, near.dark)) +
  place(1540, 930, rock(12, 340, 220, near.stone, near.shadow)) +
  place(1370, 896, bush(3, 110, near.rose, near.dark)) +
  place(1270, 900, grass(5, 120, 7, near.green, near.shadow)) +
  dusk('#07294f');

export default { room100: picture(1600, 900, drawing, [0, 0]) };
