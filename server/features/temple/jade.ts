import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { templeMaterials } from '#rules/temple';
import { award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { atTable } from '../../room/Tables';

/** How much jade a single bullet of bronze, silver or gold is worth. */
const values: Readonly<Record<number, number>> = {
  [ItemId.BronzeBullet]: 500_000,
  [ItemId.SilverBullet]: 2_000_000,
  [ItemId.GoldBullet]: 4_000_000,
};
const TIMES_A_DAY = 10;
const MOST = 10_000;

const exchanges = keptToday('jade', () => ({ used: 0 }));

/** Players exchange bullets for the jade that shots cost in the time temple, and back, both at the table and before they go there. */
export default {
  messages: {
    TempleExchangeTimes: (player) => ({ LeftTimes: left(player) }),
    ExchangeProp: atTable(({ table, seat }, { Type, PropID = 0, Counts = 0 }, player) => {
      const LeftTimes = exchange(player, Type === 1, PropID, Counts);
      table.tellJade(seat);
      const Info = { ID: PropID, Counts: bag(player.account).items[PropID] ?? 0 };
      seat.send('ExchangeProp', { ChairID: seat.chair, Info, Bullets: seat.purse.amount, LeftTimes });
    }),
    TempleInfo(player) {
      const { account } = player;
      const { items } = bag(account);
      const Info = [ItemId.Jade, ...templeMaterials.map(({ item }) => item)].map((ID) => ({ ID, Counts: items[ID] ?? 0 }));
      return { LeftTimes: left(player), Cannon: account.profile.TimeCannon, Info: { Info } };
    },
    TempleChange(player, { Type, PropId = 0, Counts = 0 }) {
      const LeftTimes = exchange(player, Type === 1, PropId, Counts);
      const { items } = bag(player.account);
      return { Bullet: items[ItemId.Jade], Bomb: items[PropId], LeftTimes };
    },
  },
} satisfies Feature;

/** Exchanges bullets for jade, or back. Returns how many more exchanges are possible today. */
function exchange(player: Player, isBack: boolean, bullet: number, count: number): number {
  const { account } = player;
  const value = values[bullet];
  if (!value || !(count >= 1 && count <= MOST) || left(player) === 0) throw new Refusal(ErrorCodeType.Retry);
  const bullets = { ID: bullet, Counts: count };
  const jade = { ID: ItemId.Jade, Counts: count * value };
  if (!spend(account, isBack ? jade : bullets)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
  award(account, [isBack ? bullets : jade]);
  exchanges(player).used++;
  return left(player);
}

function left(player: Player): number {
  return TIMES_A_DAY - exchanges(player).used;
}
