import { down, faded, inset, line, oval, picture, place, polygon, shape } from '#art/draw';
import { board, disc, glass, glasses, ink, metal, night } from '#art/hud';
import { gold, post } from '#art/items';
import stones from '../../img/item/stones.art';

const up = polygon('0,-44 26,-18 12,-18 12,-2 -12,-2 -12,-18 -26,-18');

/** A cannon with an arrow that points up. */
const upgrade =
  post('-13,-2 -13,-2 13,-2 13,-2 16,22 16,22 -16,22 -16,22', gold) +
  oval(0, 28, 27, 17, ink) +
  oval(0, 28, 23.6, 13.6, metal) +
  oval(0, 28, 13, 8, ink) +
  oval(0, 28, 10, 5.6, '#4fd0ff') +
  shape(up, ink).replace('/>', ` stroke="${ink}" stroke-width="8"/>`) +
  shape(up, down('#e4ffb0', '#5fd83a 50%', '#1f8a1f')) +
  line('M-2 -36L-16 -22', '#ffffffc0', 3.4);

/** The panel that slides out of the right edge of the screen. Its right side is therefore straight. */
const sheet = (rim: string, face: readonly [string, string]) => {
  const d = (grow: number) => {
    const [x, y] = [-60 + 4 - grow, 42 - 4 + grow];
    return `M62 ${-y}H${x + 20}Q${x} ${-y} ${x} ${-y + 20}V${y - 20}Q${x} ${y} ${x + 20} ${y}H62Z`;
  };
  return picture(120, 88, faded(0.35, shape(d(3), '#020c1f')) + faded(0.86, shape(d(0), down(...face))) + line(d(-1.5), rim, 2.4));
};

export default {
  /** The panel with the stones for the cannon's next multiple. The second one is shown when the multiple can be unlocked. */
  unlock_sheet: sheet('#6db4f2', ['#123a72', night]),
  unlock_sheet_ready: sheet('#ffd25a', ['#1f62b8', '#0a2450']),
  unlock_stone: picture(76, 76, place(0, 0, inset(stones.item_10104 ?? '', 's'), { scale: 0.78 })),
  unlock_button: disc(glasses.menu, upgrade, 0.7),
  /** The background of a multiple that can be chosen, and that of the chosen one. */
  multiple: glass(112, 52, 17, { rim: '#6db4f2', opacity: 0.92 }),
  multiple_chosen: picture(
    112,
    52,
    shape(board(109, 47, 18), ink) +
      shape(board(104, 42, 16), down('#fff09a', '#ffb52e 50%', '#e07a0c')) +
      shape(board(90, 14, 7), '#ffffff60').replace('/>', ' transform="translate(0 -11)"/>'),
  ),
};
