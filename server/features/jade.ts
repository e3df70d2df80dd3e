/*
 * Lets a seated player swap bullets for jade or jade for bullets at fixed rates. Both directions
 * draw on one daily allowance, which `left` reads and a successful exchange reduces.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import type { Account } from '../accounts/Account';
import { award, spend } from '../accounts/award';
import { keptToday } from '../accounts/keptToday';
import type { Feature } from '../Feature';
import { Refusal } from '../Refusal';
import { JADE } from '../room/purses';
import { atTable } from '../room/Tables';

/** What one bullet of bronze, silver or gold is worth in jade. */
const values: Readonly<Record<number, number>> = { 10016: 500_000, 10017: 2_000_000, 10018: 4_000_000 };
const TIMES_A_DAY = 10;
/**
 * The most bullets in one exchange, whichever way it goes.
 */
const MOST = 10_000;

const exchanges = keptToday('jade', () => ({ used: 0 }));

/** In the time temple players change bullets into the jade that shots cost there, and back. */
export default {
  messages: {
    TempleExchangeTimes: (player) => player.send('TempleExchangeTimes', { LeftTimes: left(player.account, player.clock.now()) }),
    ExchangeProp: atTable(({ seat }, { Type, PropID = 0, Counts = 0 }, { account, clock }) => {
      const value = values[PropID];
      // The negated range also refuses NaN, which `Counts < 1 || Counts > MOST` would let through.
      if (!value || !(Counts >= 1 && Counts <= MOST) || left(account, clock.now()) === 0) throw new Refusal(ErrorCodeType.Retry);
      const bullets = { ID: PropID, Counts };
      const jade = { ID: JADE, Counts: Counts * value };
      // Type 1 buys bullets: 3 of item 10017 cost 3 × 2,000,000 = 6,000,000 jade. Other types sell
      // them.
      const [gives, takes] = Type === 1 ? [jade, bullets] : [bullets, jade];
      // Paying comes first, so a refusal here neither awards anything nor uses up an exchange.
      if (!spend(account, gives)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      award(account, [takes]);
      exchanges(account, clock.now()).used++;
      seat.send('ExchangeProp', { ChairID: seat.chair, Info: bullets, Bullets: seat.purse.amount, LeftTimes: left(account, clock.now()) });
    }),
  },
} satisfies Feature;

function left(account: Account, now: number): number {
  return TIMES_A_DAY - exchanges(account, now).used;
}
