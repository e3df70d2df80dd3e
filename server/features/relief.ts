/*
 * Gives coins to players whose score is below a limit, and counts the claims in a record that
 * `today` starts afresh whenever the account's day number changes.
 */
import { kept } from '../accounts/Account';
import { earn } from '../accounts/purse';
import { registrationDay } from '../accounts/registrationDay';
import type { Feature } from '../Feature';
import type { Player } from '../Player';
import { players } from '../room/balance/tables';

const { below, coins, daily } = players.relief;
const claims = kept('relief', () => ({ day: 0, used: 0 }));

/** Coins for those who have run out of them, a few times a day. */
export default {
  messages: {
    queryCharityAwardResp: (player) => player.send('queryCharityAwardResp', { UsedCounts: today(player).used, TotalCounts: daily }),
    CharityAwardResp(player) {
      const mine = today(player);
      // A score of exactly `below` is too high. A refused claim is answered with 0 coins and
      // doesn't use up a turn.
      const CharityScore = player.account.profile.Score < below && mine.used < daily ? coins : 0;
      if (CharityScore > 0) mine.used++;
      earn(player.account, 'Score', CharityScore);
      player.send('CharityAwardResp', { CharityScore, UsedCounts: mine.used });
    },
  },
} satisfies Feature;

function today({ account, clock }: Player): ReturnType<typeof claims> {
  const mine = claims(account);
  const day = registrationDay(account, clock.now());
  // Changes the record in place, because the caller raises `used` on this same object.
  if (mine.day !== day) Object.assign(mine, { day, used: 0 });
  return mine;
}
