import { ItemId } from '#rules/ItemId';
import { held } from '../../../accounts/award';
import type { Feature } from '../../../Feature';
import { type Gift, payOut } from '../../../give';
import { table } from '../../../tables';
import { draw } from './draw';

/**
 * The boxes by their numbers: the row of `CfgConfig` with prices and prizes, the item that opens the box, and how often each prize is
 * drawn.
 */
const boxes: Readonly<Record<number, { row: string; item: ItemId; often: readonly number[] }>> = {
  1: { row: 'wuyihaohua', item: ItemId.HeroToken, often: [30, 20, 14, 12, 10, 8, 4, 3, 2, 1] },
  2: { row: 'wuyizhizun', item: ItemId.WhiteTigerToken, often: [30, 20, 14, 12, 10, 8, 4, 3, 2, 1] },
};

const rowOf = (box: number) => table('CfgConfig').find(({ Variable }) => Variable === boxes[box]?.row);

/** Boxes with surprises. They are opened with tokens that fall from bosses. */
export default {
  messages: {
    ActivityTokenCountResp({ account }) {
      const [Count1, Count2] = [held(account, ItemId.HeroToken), held(account, ItemId.WhiteTigerToken)];
      return { Count1, Count2, Count3: Math.floor(Count2 / (rowOf(2)?.Value2 ?? 1)) };
    },
    LuckyBoxLotteryReq(player, { Id = 0, Times = 0 }) {
      const box = boxes[Id];
      const row = rowOf(Id);
      const count = Times === 1 ? row?.Value2 : Times === 10 ? row?.Value3 : undefined;
      if (!box || count === undefined) return { ResCode: 'failed' };
      const prizes = ((row?.Value5 ?? []) as Gift[]).map((gift, place) => ({ gift, often: box.often[place] ?? 0 }));
      const won = draw(player, 'luckyBoxes', { item: box.item, count }, Times, prizes)?.map(({ gift }) => gift);
      return won ? { ResCode: 'done', ...payOut(player, won) } : { ResCode: 'tooFew' };
    },
  },
} satisfies Feature;
