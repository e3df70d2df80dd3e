/*
 * Draws the bases of the cannons from one template. Each entry of the export hands a Look to
 * pedestal, which adds the common body, rivets and lit socket, so the bases share one size and one
 * origin. The side drawing is painted first and the body covers its inner end, while the marks are
 * cut off at the outline of the face. The helpers between the template and the export therefore
 * use the template's coordinates, and the side ornaments are drawn for the right side only.
 */
import { bulge, cog, deep, gold, ink, pair, piece, rays, round } from '#art/cannons/parts';
import { across, blend, clipped, dots, down, glow, line, oval, picture, place, polygon, shape, smooth } from '#art/draw';

/**
 * What may differ between two bases. The three colours must be plain ones, because pedestal
 * appends stop positions to them, such as 52%, 40% and 55%.
 */
interface Look {
  /**
   * Colours both the body and the ring around the socket, and falls back to gold.
   */
  rim?: string;
  /**
   * pedestal receives this under the name colour, since face already means the outline there.
   */
  face: string;
  /** The colour of the light under the cannon. */
  light: string;
  /** A drawing on the right side. It is mirrored for the left side. */
  side?: string;
  /** A drawing on the face. */
  marks?: string;
}

/**
 * The foot at 66 lies on the lower edge of the picture: the height of 128 less the 62 above the
 * origin. A change to either number leaves a gap or cuts the foot off.
 */
const body = 'M-82 66C-82 14 -64 -16 0 -16C64 -16 82 14 82 66Z';
/**
 * Stays 11 inside the body at the foot (71 against 82) and 11 below its top (-5 against -16), and
 * that margin is the visible rim. The same outline serves as ink line, fill and clip, so the marks
 * follow when it changes.
 */
const face = 'M-71 66C-71 20 -55 -5 0 -5C55 -5 71 20 71 66Z';

/**
 * The base on which a cannon turns. The game turns it upside down at the upper edge of the screen, so it is drawn around its own middle.
 */
const pedestal = ({ rim = gold, face: colour, light, side = '', marks = '' }: Look) =>
  picture(
    212,
    128,
    pair(side) +
      piece(body, across(deep(rim), `${blend(rim, '#ffffff', 0.62)} 24%`, `${rim} 52%`, `${blend(rim, '#ffffff', 0.2)} 76%`, deep(rim))) +
      line(face, ink, 5) +
      shape(face, down(blend(colour, '#ffffff', 0.4), `${colour} 40%`, deep(colour))) +
      clipped(face, marks + oval(0, -6, 62, 26, `${ink}50`) + line('M-64 60C-63 24 -46 3 0 3C46 3 63 24 64 60', '#ffffff50', 2.6)) +
      dots('-76,40 -69,14 -50,-4 50,-4 69,14 76,40', '#5a2a08', 6.4) +
      dots('-76.6,39 -69.6,13 -50.6,-5 49.4,-5 68.4,13 75.4,39', '#fff6cc', 3.6) +
      oval(0, -13, 50, 17, ink) +
      oval(0, -14, 46.5, 14, round(rim)) +
      oval(0, -13, 37, 10.4, ink) +
      oval(0, -12.6, 34.5, 8.6, glow('#ffffff', `${light} 55%`, deep(light))),
    [106, 62],
  );

/**
 * Eleven strokes, the sixth through the middle. They run from 70 up to -14, beyond the face on
 * purpose, as the clip trims them. The lean moves the foot one way and the top the other: with -7
 * the middle bar goes from x 7 at the foot to x -7 at the top.
 */
const bars = (colour: string, width: number, every: number, lean = 0) =>
  line(Array.from({ length: 11 }, (_, i) => `M${(i - 5) * every - lean} 70L${(i - 5) * every + lean} -14`).join(''), colour, width);

/**
 * The ribs start close together around x 66 to 69 and spread to the outer edge. Their starts are
 * hidden, because the body reaches to about x 81 at that height.
 */
const scallop =
  piece(smooth('62,44 64,20 74,0 74,0 82,-6 90,-2 96,6 98,16 96,28 90,38 80,46'), bulge('#ff9aa8')) +
  line('M66 42L78 0M67 43L90 4M68 44L96 18M69 45L94 32', '#b8304c90', 2.6);
/**
 * The outline is a list of points, but the ridge is path data with its own M and L. The ridge is
 * painted over the finished piece.
 */
const shard = (outline: string, ridge: string) =>
  piece(polygon(outline), down('#f4feff', '#7fe0ff 35%', '#2a94f0 75%', '#1450b8')) + line(ridge, '#ffffffc0', 2.2);
const flame = (outline: string) => piece(smooth(outline), down('#fff27a', '#ffae2a 40%', '#f0401a'));
/**
 * Two bones that cross. The lighter one is painted second and lies over the other.
 */
const bone =
  piece(smooth('58,34 78,6 76,-4 84,-9 88,-3 96,-4 98,5 91,9 70,44'), bulge('#f6ead0')) +
  piece(smooth('62,26 88,32 93,26 101,29 100,36 104,42 97,48 90,43 60,42'), bulge('#fff6e0'));
/**
 * The colour is a parameter so that the ornament can match the face of its base; the porcelain one
 * passes the same white for both and adds its own blue line on top.
 */
const wave = (colour: string) => piece(smooth('58,48 64,18 78,2 94,0 100,12 94,22 86,18 84,12 78,24 82,38 76,50'), bulge(colour));
/**
 * The claws are drawn twice, first thick in ink and then thinner and one unit shorter in a light
 * colour, so the ink remains as an outline around the tip. Move both lines together.
 */
const paw =
  piece(smooth('56,52 58,22 70,8 86,8 98,18 100,36 94,50'), bulge('#f0922a')) +
  dots('70,13 82,10 93,17', '#ffd08a', 11) +
  line('M68 9L66 2M81 6L81 -2M94 13L98 6', ink, 8) +
  line('M68 9L66 3M81 6L81 -1M94 13L97 7', '#fff8e0', 4);

/**
 * One blade turned around the origin in steps of 120. The blades reach about 23 from the middle,
 * so they fit on the yellow disc of radius 27 on which the bomb launcher's base places them.
 */
const trefoil =
  [0, 120, 240].map((angle) => place(0, 0, shape('M-4 -7L-12 -20Q0 -26 12 -20L4 -7Z', '#2a1408'), { angle })).join('') +
  oval(0, 0, 4.6, 4.6, '#2a1408');

/**
 * Entries without a rim get the golden one. Colours with eight digits carry their opacity in the
 * last two, which lets the face show through the marks. Where marks repeat, their steps depend on
 * each other: in paidodizuo_10209 six triangles of width 24 start at -72 and end at 72, and the
 * golden zigzag over them uses the same corners; in paidodizuo_10207 odd rows move by 11, half of
 * a scale's width of 22, so that the scales interlock.
 */
export default {
  /** For the usual cannons. */
  paotaidizuo: pedestal({ face: '#2f74c8', light: '#6fe8ff', side: scallop, marks: bars('#0b3c8638', 9, 26, -7) }),
  /** For the cannons of candy, ice, lava, pirates and porcelain. */
  paidodizuo_10201: pedestal({
    rim: '#ffb0d0',
    face: '#ff6fa8',
    light: '#fff0a0',
    marks: bars('#ffffffd8', 13, 27, -12),
    side:
      piece(smooth('60,50 62,24 70,10 84,6 96,14 98,28 88,36 80,30 82,24 76,26 74,50'), '#fff') +
      line('M62 36L74 42M65 18L78 26M78 7L84 18M92 10L88 22M98 24L88 27', '#f0406a', 6),
  }),
  paidodizuo_10202: pedestal({
    rim: '#a8e4ff',
    face: '#2a84e0',
    light: '#b8fbff',
    marks: shape(polygon('-60,70 -34,8 -14,70') + polygon('-10,70 10,4 30,70') + polygon('28,70 50,16 66,70'), '#d8f8ff70'),
    side: shard('60,48 68,-6 84,-36 88,-4 80,48', 'M83 -30L74 46') + shard('72,50 92,6 103,0 100,28 88,50', 'M101 4L84 48'),
  }),
  paidodizuo_10203: pedestal({
    rim: '#8a4a3a',
    face: '#4a2028',
    light: '#ffb02a',
    marks:
      line('M-64 40L-44 24L-30 38L-8 14L6 34L28 12L42 36L64 26M-44 24L-50 4M-30 38L-34 66M6 34L2 66M42 36L48 66', '#ff8a1a', 5) +
      line('M-44 24L-30 38L-8 14L6 34L28 12L42 36', '#ffe45a', 2),
    side: flame('58,50 62,18 74,22 74,-4 88,-30 88,-30 90,-6 100,4 103,28 94,50'),
  }),
  paidodizuo_10204: pedestal({
    rim: '#8f98a8',
    face: '#7a4422',
    light: '#6aff5a',
    marks: line('M-70 22H70M-72 42H72', '#3a1808a0', 4) + bars('#3a180850', 3, 34),
    side: bone,
  }),
  paidodizuo_10205: pedestal({
    rim: '#3a6ae0',
    face: '#eef6ff',
    light: '#8ad0ff',
    marks: line(
      'M-62 46C-50 24 -36 26 -34 38C-33 48 -44 46 -43 39M62 46C50 24 36 26 34 38C33 48 44 46 43 39M-24 20C-12 10 12 10 24 20',
      '#2a5ad8',
      4,
    ),
    side: wave('#eef6ff') + line('M66 44C68 22 80 8 93 8', '#2a5ad8', 3),
  }),
  /** For the cannons with gears, a carp, armour, a mosaic and a lion. */
  paidodizuo_10206: pedestal({
    rim: '#e0a040',
    face: '#7a4a2a',
    light: '#ffe08a',
    marks: shape(cog(-40, 44, 24, 9) + cog(42, 40, 20, 8), '#d9963a90') + oval(-40, 44, 8, 8, '#5a3018') + oval(42, 40, 7, 7, '#5a3018'),
    side: piece(cog(80, 22, 25, 9), bulge('#e8a84a')) + oval(80, 22, 10, 10, ink) + oval(80, 22, 7, 7, bulge('#ffd87a')),
  }),
  paidodizuo_10207: pedestal({
    face: '#f0503a',
    light: '#ffe0a0',
    marks: [0, 1, 2, 3]
      .map((row) =>
        line(
          [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `M${i * 22 + (row % 2) * 11 - 11} ${row * 15 + 6}q11 17 22 0`).join(''),
          '#fff0d8a0',
          2.8,
        ),
      )
      .join(''),
    side:
      piece(smooth('58,50 62,22 78,2 98,-14 98,-14 96,6 104,16 96,26 100,40 84,50'), down('#fff4e8', '#ff9a6a 55%', '#e8402a')) +
      line('M66 42L92 -4M70 45L96 18M74 48L94 36', '#b8301c90', 2.6),
  }),
  paidodizuo_10208: pedestal({
    rim: '#c8d4e4',
    face: '#3a4a68',
    light: '#3ae8ff',
    marks: line('M-66 40L-40 14H40L66 40', '#3ae8ff', 3.4) + bars('#0b143080', 3, 30),
    side:
      piece(polygon('60,50 62,14 78,-6 94,-2 104,18 98,50'), bulge('#eef4fc')) +
      piece(polygon('74,40 76,12 90,4 96,18 92,40'), bulge('#ff8a2a'), 2.4),
  }),
  paidodizuo_10209: pedestal({
    face: '#8a5ad8',
    light: '#ffffff',
    marks:
      ['#ff6a9a', '#ffd23e', '#3fd07a', '#4fb8ff', '#ff8a3a', '#c87aff']
        .map((colour, i) =>
          shape(
            polygon([
              [-72 + i * 24, 70],
              [-72 + i * 24 + 12, 4],
              [-72 + i * 24 + 24, 70],
            ]),
            `${colour}d0`,
          ),
        )
        .join('') + line('M-72 70L-60 4L-48 70L-36 4L-24 70L-12 4L0 70L12 4L24 70L36 4L48 70L60 4L72 70', gold, 3),
    side:
      piece(polygon('60,46 70,8 88,-4 102,14 98,40 82,52'), bulge('#4fc8ff')) +
      piece(polygon('74,36 80,14 92,12 94,30 84,40'), bulge('#ff7ab0'), 2),
  }),
  paidodizuo_10210: pedestal({
    face: '#c0202a',
    light: '#ffd23e',
    marks: shape(rays(70, 16, 34, 96, 72), '#ff9a2a') + shape(rays(70, 16, 26, 70, 52), '#ffd23e'),
    side: paw,
  }),
  /** For the rocket launcher. */
  dizhuo: pedestal({
    rim: '#e04a3a',
    face: '#dfe8f4',
    light: '#ffb03a',
    marks: bars('#e0382a', 13, 30, -14),
    side: piece(polygon('60,50 64,10 84,-14 92,-14 98,20 102,50'), bulge('#e8402e')),
  }),
  /** For the bomb launcher. */
  nuclear_set_0: pedestal({
    rim: '#ffc62e',
    face: '#ffc62e',
    light: '#ff5a3a',
    marks: bars('#2a1408', 15, 36, -16) + oval(0, 44, 30, 30, ink) + oval(0, 44, 27, 27, bulge('#ffd83c')) + place(0, 44, trefoil),
    side: piece(polygon('60,50 62,16 80,0 96,8 102,50'), bulge('#5a6478')) + line('M70 44L74 18M82 46L84 14M94 46L92 20', '#ffc62e', 4),
  }),
};
