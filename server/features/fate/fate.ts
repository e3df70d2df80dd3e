import type { OutcomeOf } from '#proto/answers';
import { shareStates, voyageStates } from '#rules/states';
import { kept, type Someone } from '../../accounts/Account';
import { spendAll } from '../../accounts/award';
import { keptFor } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { addDays, midnight } from '../../days';
import type { Feature } from '../../Feature';
import { type Gift, give, tryClaim } from '../../give';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { sendMail } from '../mail/mails';

const NAME = 'fateOfLife';
/** For so many milliseconds before midnight, the pool of the day before is shared out. */
const PHASE = 10 * 60_000;
/** How many times its stake a share brings, at least and at most. */
const shares = [1.1, 1.3] as const;
/** How many other players take part in a day. The second number is multiplied with the day's luck and added. */
const [crowd, more] = [2600, 5200];

/**
 * What a player has put into the pool on one day, and whether the player has asked for a share on the next day. On the last day nobody
 * could ask any more, so players get their share in any case.
 */
interface Stake {
  day: number;
  ids: number[];
  isShared: boolean;
}

const stakes = kept('fateStakes', () => ({ list: [] as Stake[] }));
/** On how many days in a row the player has taken part, the last of them, and the claimed rewards for that. */
const bonds = keptFor(NAME, () => ({ days: 0, last: 0, claimed: [] as number[] }));

const { claimable, ahead, claimed } = voyageStates;
const { none, open, shared } = shareStates;

const nowOf = ({ clock }: Someone) => clock.now();
const today = ({ clock }: Someone) => midnight(clock.now());
const yesterday = (player: Someone) => addDays(nowOf(player), -1);
/** When the pool of a day is shared out: shortly before the next day ends. */
const sharedAt = (day: number) => addDays(day, 2) - PHASE;
const isSharing = (player: Someone) => nowOf(player) >= addDays(nowOf(player), 1) - PHASE;
const stakeOf = (player: Someone, day: number) => stakes(player).list.find((one) => one.day === day);
/** The number of days in a row, or 0 if one was missed. */
const daysOf = (player: Someone) => (bonds(player).last >= yesterday(player) ? bonds(player).days : 0);

waitsIn(NAME, (player) => {
  const mine = stakeOf(player, yesterday(player));
  return (mine !== undefined && !mine.isShared && !isSharing(player)) || signState(player).includes(claimable);
});

const periodOf = ({ clock }: Someone) => calendarOf(clock).latest(NAME) ?? { start: 0, end: 0 };

const takeRow = (player: Someone) =>
  table('cfgyjjsqd').flatMap(({ Days, Award }): Gift[] => (tryClaim(bonds(player).claimed, Days, daysOf(player) >= Days) ? [] : Award));
mailsLeftovers(NAME, takeRow);
// A missed day ends the series, so its rewards are mailed at midnight.
mailsLeftovers(NAME, (player) => (bonds(player).last < today(player) ? takeRow(player) : []), 'day');

/** Players put items into a pool, and get a share of it on the next day if they ask for it. */
export default {
  welcomed: settle,
  everySecond({ players }) {
    for (const player of players) settle(player);
  },
  messages: {
    CSYuanJieJinShengInfo(player) {
      const mine = stakeOf(player, yesterday(player));
      const ends = addDays(nowOf(player), 1) - PHASE;
      return {
        ErrorCode: 'done',
        TotalSignDays: daysOf(player),
        ShowNum: othersOn(today(player), nowOf(player)) + Number(stakeOf(player, today(player)) !== undefined),
        EndTs: isSharing(player) ? -1 : Math.ceil((ends - nowOf(player)) / 1000),
        SignRewardStatus: signState(player),
        PersonalPool: ownPool(player),
        // On the first day there is no pool of the day before.
        YesterdayPool: poolOf(yesterday(player), periodOf(player).start * 1000 < today(player) ? today(player) : yesterday(player)),
        TomorrowPool: poolOf(today(player), nowOf(player)),
        // While pools are shared out, the button stays open. Players who press it are told that it is too late.
        GuaFenBtnState: mine?.isShared ? shared : mine || isSharing(player) ? open : none,
        Status: 0,
      };
    },
    CSYJJSGetReward(player, { Day }) {
      const row = table('cfgyjjsqd').find(({ Days }) => Days === Day);
      const isDue = row !== undefined && daysOf(player) >= row.Days;
      const refused = tryClaim(bonds(player).claimed, Day ?? 0, isDue);
      if (refused || !row) return { ErrorCode: refused ?? 'early' };
      return { ErrorCode: 'done', CfgAwards: give(player, row.Award) };
    },
    CSYJJSJoin: (player, { Id }) => ({
      ErrorCode: join(player, Id),
      PersonalPool: ownPool(player),
      TomorrowPool: poolOf(today(player), nowOf(player)),
    }),
    CSYJJSGuaFen(player) {
      const mine = stakeOf(player, yesterday(player));
      if (isSharing(player)) return { ErrorCode: 'noMoreShares' };
      if (!mine) return { ErrorCode: 'noStake' };
      mine.isShared = true;
      return { ErrorCode: 'done' };
    },
  },
} satisfies Feature;

const signState = (player: Player) =>
  table('cfgyjjsqd').map(({ Days }) => (bonds(player).claimed.includes(Days) ? claimed : daysOf(player) >= Days ? claimable : ahead));

const ownPool = (player: Player) =>
  table('cfgyjjs').map(({ Id }) => ({ Id, Value: Number(stakeOf(player, today(player))?.ids.includes(Id) ?? false) }));

/** How many other players have taken part in a day up to that moment. */
function othersOn(day: number, now: number): number {
  const luck = (Math.sin(day / 86_400_000) + 1) / 2;
  const passed = Math.min(1, (now - day) / (addDays(day, 1) - day));
  return Math.floor((crowd + more * luck) * passed);
}

const poolOf = (day: number, now: number) =>
  table('cfgyjjs').map(({ Id, Cost: [PropId, count] }) => ({ Id, PropId, Value: Math.floor(othersOn(day, now) / Id) * count }));

function join(player: Player, ids: readonly number[]): OutcomeOf<'CSYJJSJoin'> {
  const costs = table('cfgyjjs').filter(({ Id }) => ids.includes(Id));
  const mine = stakeOf(player, today(player));
  if (!calendarOf(player.clock).isOpen(NAME) || isSharing(player)) return 'noMoreStakes';
  if (new Set(ids).size < ids.length || ids.some((id) => mine?.ids.includes(id))) return 'twice';
  const isAffordable = costs.length > 0 && costs.length === ids.length;
  if (
    !isAffordable ||
    !spendAll(
      player.account,
      costs.map(({ Cost: [ID, Counts] }) => ({ ID, Counts })),
    )
  ) {
    return 'tooFew';
  }
  if (mine) mine.ids.push(...ids);
  else {
    const isShared = addDays(today(player), 1) >= periodOf(player).end * 1000;
    stakes(player).list.push({ day: today(player), ids: [...ids], isShared });
    Object.assign(bonds(player), { days: daysOf(player) + 1, last: today(player) });
  }
  return 'done';
}

/** Mails the shares that are due. Players who have forgotten to ask for one get their stake back. */
function settle(player: Player): void {
  const { list } = stakes(player);
  const due = list.filter(({ day }) => nowOf(player) >= sharedAt(day));
  if (due.length === 0) return;
  stakes(player).list = list.filter((one) => !due.includes(one));
  for (const { ids, isShared } of due) {
    const awards = table('cfgyjjs').flatMap(({ Id, Cost: [item, count] }): Gift[] =>
      ids.includes(Id) ? [[item, Math.floor(count * (isShared ? player.dice.between(shares) : 1))]] : [],
    );
    sendMail(player, { title: 'mail_fate', text: isShared ? 'mail_fate_text' : 'mail_fate_back', awards });
  }
}
