/*
 * Shows the calendar of the voyage and pays for signed days and for totals of signed days. One
 * table holds both: rows with a Category above 0 are days, rows with 0 are totals. A claim is
 * checked first, then the row's Id is written into the player's voyage state, and the award is
 * paid last. The totals can also be taken without a request, for the leftovers when the voyage
 * ends.
 */
import type { AnswerOf } from '#proto/answers';
import { voyageStates } from '#rules/states';
import type { Someone } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { type Gift, give, tellDuration, tryClaim } from '../../give';
import { dayOf, isUnderWay, voyageOf } from '../../keptForRooms/voyage';
import type { Player } from '../../Player';
import { table } from '../../tables';

const { claimable, ahead, claimed, missed } = voyageStates;

const days = () => table('cfgqhdk').filter(({ Category }) => Category > 0);
const totals = () => table('cfgqhdk').filter(({ Category }) => Category === 0);

/** Players sign in on the thirty days of the voyage. */
export default {
  messages: {
    CSQHSDSignInfo(player) {
      const mine = voyageOf(player);
      const today = dayOf(player);
      // On the last days players can only claim what they have already reached.
      const isOver = !isUnderWay(player);
      // The order of the cases matters, because a signed day must stay claimed whatever the date
      // is. On day 3 with only day 1 signed, day 1 is claimed, day 2 missed, day 3 claimable and
      // day 4 ahead.
      const Status = (id: number) => (mine.signed.includes(id) ? claimed : isOver || id > today ? ahead : id < today ? missed : claimable);
      return {
        Days: today,
        TotalSignDays: mine.signed.length,
        TotalSignRewards: totals().map(({ Id, TotalDays }) =>
          mine.totals.includes(Id) ? claimed : mine.signed.length >= TotalDays ? claimable : ahead,
        ),
        Info: days().map(({ Id, Category, Days }) => ({ Day: Days, Stage: Category, Status: Status(Id) })),
      };
    },
    // Category 0 stands for a total, so a request without a Category lands there, too.
    CSQHSDSign: (player, { Day, Category = 0 }) => (Category === 0 ? claimTotal(player, Day) : sign(player, Category, Day)),
  },
} satisfies Feature;

/** Claims the rewards for the total number of days, and returns them. */
export function takeTotals(who: Someone): Gift[] {
  const { signed, totals: paid } = voyageOf(who);
  return totals().flatMap(({ Id, TotalDays, Award }): Gift[] => (tryClaim(paid, Id, signed.length >= TotalDays) ? [] : Award));
}

type Answer = AnswerOf<'CSQHSDSign'>;

function sign(player: Player, week: number, day?: number): Answer {
  const { profile } = player.account;
  const mine = voyageOf(player);
  const row = days().find(({ Category, Days }) => Category === week && Days === day);
  if (!isUnderWay(player)) return { ErrorCode: 'over' };
  if (!row || row.Id > dayOf(player)) return { ErrorCode: 'early' };
  if (mine.signed.includes(row.Id)) return { ErrorCode: 'taken' };
  if (profile.Cannon < row.CanCondition) return { ErrorCode: 'weakCannon' };
  if (profile.VipLevel < row.VipCondition) return { ErrorCode: 'lowVip' };
  // A past day needs two VIP levels: VipCondition, as on the day itself, and SignVip for making up
  // for it.
  if (row.Id < dayOf(player) && profile.VipLevel < row.SignVip) return { ErrorCode: 'missed' };
  mine.signed.push(row.Id);
  return pay(player, row.Award);
}

function claimTotal(player: Player, days?: number): Answer {
  const mine = voyageOf(player);
  // Day holds a total here, not a calendar day: 3 asks for the reward of three signed days,
  // whichever days they were.
  const row = totals().find(({ TotalDays }) => TotalDays === days);
  if (!row || mine.signed.length < row.TotalDays) return { ErrorCode: 'totalEarly' };
  if (mine.totals.includes(row.Id)) return { ErrorCode: 'totalTaken' };
  mine.totals.push(row.Id);
  return pay(player, row.Award);
}

const pay = (player: Player, awards: readonly Gift[]): Answer => ({
  ErrorCode: 'done',
  SignAward: tellDuration(awards).Info,
  ExpireAward: give(player, awards).Info,
});
