import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import { spend } from '../../accounts/award';
import type { Feature } from '../../Feature';
import type { Seat } from '../../room/seats/Seat';
import { atTable } from '../../room/Tables';

/** From this VIP level on players need no bullhorns to chat. */
const FREE_FROM = 10;
/** The least milliseconds between two messages of one player. Clients wait a second. */
const PAUSE = 800;
const LONGEST = 100;

/** Reports that change the money shown at a seat: which money it is, and whether it grows or shrinks. */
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

/** What the players at a table tell each other: their chat, and what their clients report about shows that only they can see. */
export default {
  messages: {
    UserChat: atTable(({ table, seat }, { UserMsg = '' }, { clock }) => {
      // Only one line, because the chat and the speech bubbles have no room for more.
      const text = UserMsg.replace(/\s+/g, ' ').trim().slice(0, LONGEST);
      const { account } = seat;
      const refuse = (ErrorCode: OutcomeOf<'UserChat'>) => seat.send('UserChat', { ErrorCode, UserID: account.id });
      if (!text || clock.now() - (spoken.get(seat) ?? 0) < PAUSE) return refuse('tooOften');
      if (account.profile.VipLevel < FREE_FROM && !spend(account, { ID: ItemId.Bullhorn, Counts: 1 })) return refuse('noBullhorn');
      spoken.set(seat, clock.now());
      table.say(seat, text);
    }),
    /** Passes on what a client reports. That never changes an account, and others are never shown more money than there is. */
    RedundantResp: atTable(({ table, seat }, { Type = 0, SubType = 0 }) => {
      if (Type === AutoDefine.YaoQianShu) table.catches.trees.end(seat);
      if (Type === AutoDefine.flipFish) table.catches.clientGames.end(seat);
      const [item, sign] = moneyOf[Type] ?? [];
      const isOurs = item === seat.purse.item;
      const amount = sign ? (isOurs ? Math.abs(seat.purse.confirm(sign * SubType)) : 0) : SubType;
      table.tell('RedundantResp', { Type, SubType: amount, ChairID: seat.chair });
    }),
  },
} satisfies Feature;
