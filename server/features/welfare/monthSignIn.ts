import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ReddotModule } from '#proto/ReddotModule';
import { ItemId } from '#rules/ItemId';
import { readMonthSignIn, signInGifts } from '#rules/welfare/monthSignIn';
import { keptThisMonth } from '../../accounts/keptToday';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { redPoint } from '../../redPoints';
import { table } from '../../tables';
import { raised } from '../artifacts/bonus';

/** The days of the month on which the player has signed in. */
const thisMonth = keptThisMonth('monthSignIn', () => ({ signed: [] as number[] }));

/**
 * A reward for each day on which a player signs in. The next reward always waits for the next visit, so players who miss days only miss the
 * last rewards of the month.
 */
export default {
  cameToday: (player) => redPoint(player, ReddotModule.M_Sign, !isDone(player)),
  messages: {
    MonthSignInInfoResp(player) {
      const { signed } = thisMonth(player);
      const AccAward = Object.keys(signInGifts)
        .map(Number)
        .filter((days) => days <= signed.length);
      return { IsSigned: isDone(player), SignDay: signed, AccCount: signed.length, AccAward };
    },
    SignInResp(player) {
      const { signed } = thisMonth(player);
      const reward = month().days[signed.length];
      if (!reward || isDone(player)) throw new Refusal(ErrorCodeType.Already_Signed);
      signed.push(today(player));
      tellDeed(player, { what: 'signIn' });
      const [item, count] = reward.Award;
      const times = month().times[player.account.profile.VipLevel]?.TImes ?? 1;
      const gift = signInGifts[signed.length];
      const usual = count * times;
      const whole = item === ItemId.Gold ? raised(player.account, 'signIn', usual) : usual;
      player.send('SignInResp', { Award: give(player, [[item, whole]]), Info: gift && give(player, gift) });
      redPoint(player, ReddotModule.M_Sign, false);
    },
  },
} satisfies Feature;

const month = () => readMonthSignIn(table('CfgMonth_Signin'));
const today = ({ clock }: Player) => new Date(clock.now()).getDate();

/** Whether the player can't sign in any more today. A long month has more days than rewards. */
function isDone(player: Player): boolean {
  const { signed } = thisMonth(player);
  return signed.includes(today(player)) || signed.length >= month().days.length;
}
