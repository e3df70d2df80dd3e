import { clipped, down, inset, lines, picture, place, polygon, shape } from '#art/draw';
import { drawArm } from '#art/fish/arm';
import { ink, metal, ring, steel } from '#art/hud';
import { glint } from '#art/items';
import { petrified } from '#art/skeletons/petrified';
import stones from '../../../img/item/stones.art';

/** The board leans to the right like a wave. */
const board = (inside: number) => {
  const [x, y] = [125 - inside * 1.2, 39.5 - inside];
  return polygon([
    [-x + 8, -y],
    [x + 8, -y],
    [x - 8, y],
    [-x - 8, y],
  ]);
};
/** A tentacle that holds the board from behind. */
const tentacle = (x: number, y: number, angle: number, length: number, curl: number) =>
  drawArm(
    { from: [x, y], angle, length, width: 12, tip: 2.4, curl, wave: 0 },
    { paint: down('#ff9ac4', '#c8347e 50%', '#6a1668'), ink: '#2c0a30', outline: 2.6, suckers: '#ffd9a8', side: curl > 0 ? 1 : -1 },
    0,
  );
const arms = tentacle(104, 30, 8, 78, -250) + tentacle(112, -4, -30, 56, -190) + tentacle(-84, 20, 140, 62, 170);

/** The background of the number of soul stones. The number is written to the right of the stone. */
const gauge = (rim: string, face: readonly string[], more = '') =>
  picture(
    300,
    100,
    arms +
      lines(board(5), [ink, 13], [rim, 8]) +
      shape(board(5), ink) +
      shape(board(8), down(...face)) +
      clipped(board(8), shape('M-140 -40H140V-14Q0 -2 -140 -14Z', '#ffffff48')) +
      more +
      place(-92, 0, ring('#7a2ad0', 34, rim)) +
      place(-92, 0, inset(stones.item_10743 ?? '', 's'), { scale: 0.68 }),
  );

/** These pictures have a folder of their own, because only rooms in which the sea king can be called load them. */
export default {
  /** Shown when the player can call the sea king. */
  xh: gauge(metal, ['#fffbe0', '#ffe07a 50%', '#ffb43a'], glint(106, -29, 11)),
  /** Shown when the player can't call the sea king yet. */
  xhh: petrified(gauge(steel, ['#f4f6fc', '#ccd2e0 50%', '#9aa2b8']), 0.86),
};
