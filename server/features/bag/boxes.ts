import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { type Award, award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { keptToday } from '../../accounts/keptToday';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, tellDuration, together } from '../../give';
import { Refusal } from '../../Refusal';
import type { Dice } from '../../room/Dice';

/** What a box may contain: the item, its number, and how often it is drawn compared with the others. */
const contents: Readonly<Record<number, readonly (readonly [item: number, count: number, weight: number])[]>> = {
  [ItemId.TreasureChest]: [
    [ItemId.Gold, 5000, 30],
    [ItemId.Gold, 20_000, 12],
    [ItemId.Diamonds, 2, 14],
    [ItemId.Lock, 2, 14],
    [ItemId.Freeze, 1, 12],
    [ItemId.Rage, 1, 10],
    [ItemId.Scatter, 1, 6],
    [ItemId.BronzeBullet, 1, 2],
  ],
};
const TIMES_A_DAY = 50;

const today = keptToday('boxes', () => ({ opened: {} as Record<number, number> }));

/** Players open boxes, several at a time, but only so many a day. */
export default {
  messages: {
    UsePropLoginReq(player, { ID = 0, UseMun = 0 }) {
      const { account } = player;
      const inside = contents[ID];
      if (!inside || UseMun < 1) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      const { opened } = today(player);
      const { items } = bag(account);
      const left = TIMES_A_DAY - (opened[ID] ?? 0);
      const count = Math.min(UseMun, left);
      if (count > 0 && !spend(account, { ID, Counts: count })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      opened[ID] = (opened[ID] ?? 0) + count;
      const Info = draw(count, inside, player.dice);
      award(account, Info);
      if (count > 0) tellDeed(player, { what: 'draw', where: 'boxes', count });
      return { ID, LeftCounts: items[ID] ?? 0, LeftLimitCnts: left, Info: { Info } };
    },
  },
} satisfies Feature;

/** Draws what is in so many boxes. The same items are added up. */
function draw(boxes: number, inside: readonly (readonly [number, number, number])[], dice: Dice): Award[] {
  const won = Array.from({ length: boxes }, (): Gift => {
    const [item, count] = dice.weigh(inside, ([, , weight]) => weight) ?? [0, 0];
    return [item, count];
  });
  return tellDuration(together(won)).Info;
}
