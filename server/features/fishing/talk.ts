import { spend } from '../../accounts/award';
import type { Feature } from '../../Feature';
import type { Seat } from '../../room/seats/Seat';
import { BULLHORN } from '../../room/Table';
import { atTable } from '../../room/Tables';

/** Who has reached that level needs no bullhorns. */
const FREE_FROM = 10;
/** Milliseconds between two lines of one player; clients wait a second. */
const PAUSE = 800;
const LONGEST = 100;

enum Trouble {
  NoBullhorn = 1,
  TooOften = 2,
}

const spoken = new WeakMap<Seat, number>();

/** What those at a table tell each other: their chat, and what their clients report about shows that only they can see. */
export default {
  messages: {
    UserChat: atTable(({ table, seat }, { UserMsg = '' }, { clock }) => {
      // One line: the chat and the bubbles have no room for more.
      const text = UserMsg.replace(/\s+/g, ' ').trim().slice(0, LONGEST);
      const { account } = seat;
      const refuse = (ErrorCode: Trouble) => seat.send('UserChat', { ErrorCode, UserID: account.id });
      if (!text || clock.now() - (spoken.get(seat) ?? 0) < PAUSE) return refuse(Trouble.TooOften);
      if (account.profile.VipLevel < FREE_FROM && !spend(account, { ID: BULLHORN, Counts: 1 })) return refuse(Trouble.NoBullhorn);
      spoken.set(seat, clock.now());
      table.say(seat, text);
    }),
    /** Its amounts are for showing. Accounts change only by what the server itself has decided. */
    RedundantResp: atTable(({ table, seat }, { Type, SubType }) => table.tell('RedundantResp', { Type, SubType, ChairID: seat.chair })),
  },
} satisfies Feature;
