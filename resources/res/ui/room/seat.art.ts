import { across, ball, clipped, dots, down, faded, glow, line, lines, oval, picture, place, polygon, shape, smooth } from '#art/draw';
import { crown } from '#art/festive';
import { board, disc, drawn, glass, ink, metal, night, ring, steel } from '#art/hud';

/** The plate for the player's own numbers. Only this one has a thick golden frame. */
const ownPlate = picture(
  120,
  80,
  faded(0.45, place(0, 2, shape(board(120, 76, 19), '#020c1f'))) +
    shape(board(117, 75, 18), ink) +
    shape(board(113, 71, 16), metal) +
    line(board(110, 68, 15), '#fffbe090', 1.4) +
    shape(board(103, 61, 12), '#2a1203') +
    shape(board(100, 58, 11), down('#1c4a8c', '#0a2148 55%', '#061530')) +
    clipped(board(100, 58, 11), shape('M-60 -30H60V-12Q0 -2 -60 -12Z', '#8fd0ff20')) +
    dots('-52,-30 52,-30 -52,30 52,30', '#7a3d08', 6) +
    dots('-52.6,-31 51.4,-31 -52.6,29 51.4,29', '#fff8d0', 3.2),
);

const amethyst = (x: number, y: number) =>
  place(
    x,
    y,
    shape('M0 -10L10 0L0 10L-10 0Z', ink) +
      shape('M0 -7.4L7.4 0L0 7.4L-7.4 0Z', metal) +
      shape('M0 -4.6L4.6 0L0 4.6L-4.6 0Z', ball('#ffffff', '#ff9aff 40%', '#a02ad0')),
  );

const vipPlate = picture(
  120,
  80,
  faded(0.4, place(0, 2, shape(board(118, 76, 18), '#020c1f'))) +
    faded(0.86, shape(board(113, 71, 16), down('#5a2a9c', '#2a1258 55%', '#150830'))) +
    clipped(board(113, 71, 16), shape('M-60 -40H60V-16Q0 -6 -60 -16Z', '#e8b0ff24')) +
    lines(board(111, 69, 15), [ink, 6.4], ['#ffc65a', 3.4]) +
    line(board(101, 59, 10), '#e8b0ff70', 1.6) +
    [-47, 47].map((x) => amethyst(x, -27) + amethyst(x, 27)).join(''),
);

/** A round button with a symbol. */
const push = (face: readonly [string, string, string], edge: string, sign: string) =>
  picture(
    52,
    54,
    oval(0, 2, 24, 24, `${night}70`) +
      oval(0, 0, 23, 23, edge) +
      oval(0, -1.6, 20, 20, down(...face)) +
      oval(0, -10, 13, 6.6, '#ffffff66') +
      drawn(sign, '#ffffff', 5.6, 5, edge),
  );
const green = ['#c4ff8a', '#55c534', '#1f8a1f'] as const;

const around = 'M-21 5A22 22 0 0 1 12 -19M21 -5A22 22 0 0 1 -12 19';
const heads = [shape(polygon('8,-29 24,-16 5,-10'), ink), shape(polygon('-8,29 -24,16 -5,10'), ink)];
const tips = [shape(polygon('11,-24 19,-17 9,-14'), '#ffe45a'), shape(polygon('-11,24 -19,17 -9,14'), '#ffe45a')];
const ammunition = oval(0, 0, 12, 12, ink) + oval(0, 0, 9, 9, ball('#ffffff', '#6fd0ff 40%', '#1560c4')) + oval(-3, -3.6, 3, 2, '#ffffff');
/** Arrows around ammunition: the symbol for automatic fire. */
const endless = line(around, ink, 11.5) + heads.join('') + line(around, '#ffe45a', 5.6) + tips.join('') + ammunition;

const hand =
  line('M-12 10L-16 -4M-4 2V-24M5 2V-16M13 4V-11', ink, 15) +
  shape(smooth('-14,6 -6,-2 16,-2 20,4 19,18 10,28 -4,28 -12,20'), ink) +
  line('M-12 10L-16 -4M-4 2V-24M5 2V-16M13 4V-11', '#ffffff', 7.4) +
  shape(smooth('-12,7 -6,0 14,0 16.6,5 15.6,17 8,24.6 -3,24.6 -10,18'), down('#ffffff', '#c8dcf2')) +
  lines('M-8 -24Q-4 -31 1 -25M-14 -21Q-4 -41 8 -22', [ink, 6.4], ['#8cf25c', 3]);

/** The colours of a free seat, whose cannon is only a shadow in the water. The picture also looks right when it is turned upside down. */
const shade = ['#dff2ff', '#8fc0ee'] as const;
const free = picture(
  220,
  200,
  faded(
    0.62,
    shape('M-82 96C-82 46 -64 18 0 18C64 18 82 46 82 96Z', down(`${shade[1]}f0`, '#3f78b8c0')) +
      line('M-82 96C-82 46 -64 18 0 18C64 18 82 46 82 96', shade[0], 4) +
      shape(smooth('-20,12 -22,-46 -28,-50 -30,-72 -30,-72 30,-72 30,-72 28,-50 22,-46 20,12'), across('#f0f9ff', shade[1], '#5f94ca')) +
      oval(0, -73, 30, 10, shade[0]) +
      oval(0, -73, 21, 6, '#4f86c0') +
      line('M-23 -46H23M-21 -24H21', '#e4f4ff', 5) +
      oval(0, 16, 44, 40, across('#f0f9ff', shade[1], '#5f94ca')) +
      oval(0, 16, 30, 27, '#4f86c0'),
  ) +
    oval(0, 16, 24, 22, '#1d5590') +
    shape('M-12 3H12L2.4 16L12 29H-12L-2.4 16Z', '#ffffff') +
    shape('M-7 6.4H7L0 13.6Z M-8 26L0 20L8 26Z', '#ffb52e') +
    line('M-13 2H13M-13 30H13', '#ffffff', 4.4),
);

/** A soft light under a cannon. */
const pool = (...colours: string[]) => picture(300, 230, oval(0, 0, 148, 113, glow(...colours)));

/** An arrow that points at the player's own seat. */
const here = picture(
  84,
  92,
  shape(smooth('-17,-40 -17,-40 17,-40 17,-40 17,-6 17,-6 35,-6 35,-6 0,38 0,38 -35,-6 -35,-6 -17,-6 -17,-6'), ink).replace(
    '/>',
    ` stroke="${ink}" stroke-width="8"/>`,
  ) +
    shape('M-17 -40H17V-6H35L0 38L-35 -6H-17Z', metal) +
    shape('M-12 -35H-3V-2H-25L-12 -2Z', '#ffffff90') +
    line('M12 -36V-2H29L2 32', '#b8640a70', 3),
);

/** The tip of a speech bubble. It points down at the player who speaks. */
const tail = picture(44, 34, shape('M-18 -17H18Q12 6 -8 16Q-2 0 -18 -17Z', ink) + shape('M-13 -17H13Q8 2 -3 9Q0 -4 -13 -17Z', '#e4f2ff'));
const speech = picture(
  84,
  72,
  shape(board(80, 68, 24), ink) + shape(board(73, 61, 21), down('#ffffff', '#e4f2ff')) + line(board(68, 56, 19), '#ffffff', 2),
);

const vipCrown = picture(64, 44, place(0, 6, crown(54)));

export default {
  /** The plates for the numbers of other players, of the player, and of VIP players. */
  seat_plate: glass(120, 80, 16, { rim: '#6db4f2a0', opacity: 0.74 }),
  seat_plate_own: ownPlate,
  seat_plate_vip: vipPlate,
  seat_crown: vipCrown,
  /** The background of the cannon's multiple. */
  seat_bet: glass(96, 44, 17, { rim: '#a8c8ea', opacity: 0.94 }),
  seat_bet_own: picture(
    104,
    46,
    shape(board(102, 42, 20), ink) +
      shape(board(97, 37, 18), metal) +
      shape(board(89, 29, 14), '#2a1203') +
      shape(board(86, 26, 13), down('#0a1c3c', '#12305f')),
  ),
  seat_plus: push(green, '#0b3f0d', 'M-9.6 -1.6H9.6M0 -11.2V8'),
  seat_minus: push(green, '#0b3f0d', 'M-9.6 -1.6H9.6'),
  /** The buttons that start automatic fire and end it. */
  seat_auto: disc('#1f78d8', endless, 0.8),
  seat_hand: disc('#2f9a3a', place(-1, 2, hand), 0.8),
  seat_auto_glow: picture(120, 120, oval(0, 0, 58, 58, glow('#8cf25c00 58%', '#b8ff8ae0 70%', '#8cf25c00'))),
  /** The background of the time for which the card for automatic fire is still valid. */
  seat_time: glass(150, 42, 16, { rim: '#8cf25ca0' }),
  seat_free: free,
  seat_free_plate: glass(150, 46, 18, { rim: '#a8c8ea', opacity: 0.8 }),
  seat_light: pool('#bffcff90', '#3ae0d058 45%', '#2ad0c000'),
  seat_light_vip: pool('#ffe6a8b0', '#ff9a3a60 48%', '#c0601000'),
  seat_here: here,
  /** The background of the number of shots that the thunder cannon has left. */
  seat_shots: picture(60, 60, ring('#2a3a8c', 24, steel) + drawn('M4 -15L-7 2H2L-4 15', '#ffe45a', 5)),
  chat: speech,
  chat_tail: tail,
};
