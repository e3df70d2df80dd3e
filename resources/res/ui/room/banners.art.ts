import { deep } from '#art/cannons/parts';
import { ball, blend, down, faded, glow, inset, line, lines, onBothSides, oval, picture, place, shape } from '#art/draw';
import { crown } from '#art/festive';
import { board, glass, ink, metal, ring } from '#art/hud';
import { thing } from '#art/items';
import { heap } from '#art/treasure';
import skills from '../../img/item/skills.art';

/** Feathers at both ends of the strip with news about VIP players. */
const feathers =
  thing('96,-4 118,-30 150,-34 150,-34 144,-22 152,-16 144,-6 148,2 136,8 138,16 110,18', '#ffcf5a', 3.4) +
  line('M108 4L140 -24M112 10L142 -10M116 14L138 4', '#a8600f', 2.6);
const lamp = picture(
  320,
  84,
  onBothSides(feathers) +
    shape(board(236, 62, 30), ink) +
    shape(board(230, 56, 27), metal) +
    shape(board(218, 44, 21), '#2a0a3a') +
    shape(board(214, 40, 20), down('#b866ff', '#6a24b8 50%', '#2f0d68')) +
    shape(board(190, 12, 6), '#ffffff38').replace('/>', ' transform="translate(0 -11)"/>') +
    [-105, 105].map((x) => oval(x, 0, 9, 9, ink) + oval(x, 0, 6.6, 6.6, ball('#ffffff', '#ff7ad0 40%', '#a01a6a'))).join(''),
);

/** The background for news of a great catch: the fish is shown in the round window, followed by the player, the multiple and the gold. */
const news = picture(
  452,
  120,
  place(
    22,
    0,
    faded(0.4, place(0, 3, shape(board(404, 88, 40), '#020c1f'))) +
      shape(board(398, 84, 36), ink) +
      shape(board(392, 78, 33), metal) +
      shape(board(380, 66, 27), '#2a0508') +
      shape(board(376, 62, 26), down('#c8283a', '#7a0f1c 55%', '#3a060c')) +
      shape(board(340, 16, 8), '#ffffff28').replace('/>', ' transform="translate(0 -19)"/>'),
  ) + place(-166, 0, ring('#1f78d8', 54)),
);

/** The colours for the stages of the coupon pool, from the smallest to the largest. */
const stages = ['#3fae5a', '#c8743a', '#8fa8c8', '#f0a820', '#a84af2', '#f0402e'];
const stage = (colour: string) =>
  picture(
    128,
    40,
    shape(board(126, 36, 12), ink) +
      shape(board(121, 31, 10), blend(colour, '#ffffff', 0.55)) +
      shape(board(117, 27, 9), down(blend(colour, '#ffffff', 0.28), `${colour} 45%`, deep(colour))) +
      shape(board(106, 9, 4), '#ffffff48').replace('/>', ' transform="translate(0 -7)"/>'),
  );

const relief =
  oval(0, 8, 62, 46, glow('#fff6b0', '#ffd23e90 45%', '#ffb01a00')) +
  place(0, 40, heap(42, 40, 5), { scale: 0.92 }) +
  lines('M0 -46A24 24 0 1 1 0 2A24 24 0 1 1 0 -46Z', [ink, 19], ['#ffffff', 13]) +
  line(
    'M-9.2 -44.2A24 24 0 0 1 9.2 -44.2M22.2 -31.2A24 24 0 0 1 22.2 -12.8M9.2 0.2A24 24 0 0 1 -9.2 0.2M-22.2 -12.8A24 24 0 0 1 -22.2 -31.2',
    '#f0402e',
    13,
  ).replace('/>', ' stroke-linecap="butt"/>') +
  line('M-17 -38Q-8 -48 4 -46', '#ffffffc0', 3);

export default {
  /** The strip on which the news move, and the horn in front of it. */
  marquee: glass(120, 48, 19, { rim: '#6db4f2', opacity: 0.76 }),
  marquee_horn: picture(52, 52, place(0, 0, inset(skills.item_10050 ?? '', 'h'), { scale: 0.52 })),
  vip_lamp: lamp,
  vip_lamp_crown: picture(76, 52, place(0, 7, crown(66))),
  news,
  /** The panel of the pool from which fish coupons are drawn. */
  pool: glass(120, 90, 18, { rim: '#ffd25a', face: ['#5a2a9c', '#1a0a3c'], opacity: 0.88 }),
  ...Object.fromEntries(stages.map((colour, i) => [`stage_${i}`, stage(colour)])),
  /** The sign that offers free coins to a player who has none left. */
  relief: picture(130, 110, relief),
};
