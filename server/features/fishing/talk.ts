import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import { spend } from '../../accounts/award';
import type { Feature } from '../../Feature';
import type { Seat } from '../../room/seats/Seat';
import { atTable } from '../../room/Tables';

/** Who has reached that level needs no bullhorns. */
const FREE_FROM = 10;
/** Milliseconds between two lines of one player; clients wait a second. */
const PAUSE = 800;
const LONGEST = 100;

/** Reports that change what others show of a seat's money: which one it is, and whether it grows. */
const moneyOf: Readonly<Record<number, readonly [item: number, sign: 1 | -1]>> = {
  [AutoDefine.Charge]: [ItemId.Gold, 1],
  [AutoDefine.Jiujijin]: [ItemId.Gold, 1],
  [AutoDefine.AwardPool]: [ItemId.Gold, 1],
  [AutoDefine.doubleEgg]: [ItemId.Gold, 1],
  [AutoDefine.SubScore]: [ItemId.Gold, -1],
  [AutoDefine.AddTimeBullet]: [ItemId.Jade, 1],
  [AutoDefine.SubTimeBullet]: [ItemId.Jade, -1],
};

const spoken = new WeakMap<Seat, number>();

/** What those at a table tell each other: their chat, and what their clients report about shows that only they can see. */
export default {
  messages: {
    UserChat: atTable(({ table, seat }, { UserMsg = '' }, { clock }) => {
      // One line: the chat and the bubbles have no room for more.
      const text = UserMsg.replace(/\s+/g, ' ').trim().slice(0, LONGEST);
      const { account } = seat;
      const refuse = (ErrorCode: OutcomeOf<'UserChat'>) => seat.send('UserChat', { ErrorCode, UserID: account.id });
      if (!text || clock.now() - (spoken.get(seat) ?? 0) < PAUSE) return refuse('tooOften');
      if (account.profile.VipLevel < FREE_FROM && !spend(account, { ID: ItemId.Bullhorn, Counts: 1 })) return refuse('noBullhorn');
      spoken.set(seat, clock.now());
      table.say(seat, text);
    }),
    /** Accounts change only by what the server itself has decided, and others are shown no more money than is there. */
    RedundantResp: atTable(({ table, seat }, { Type = 0, SubType = 0 }) => {
      if (Type === AutoDefine.YaoQianShu) table.catches.trees.end(seat);
      const [item, sign] = moneyOf[Type] ?? [];
      const isOurs = item === seat.purse.item;
      const amount = sign ? (isOurs ? Math.abs(seat.purse.confirm(sign * SubType)) : 0) : SubType;
      table.tell('RedundantResp', { Type, SubType: amount, ChairID: seat.chair });
    }),
  },
} satisfies Feature;
