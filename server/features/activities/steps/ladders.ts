/*
 * Runs five activities that work alike: a value grows, and each step that it reaches pays once.
 * The table `ladders` says how they differ, and the loop below it registers the red dot, the end
 * and the mailing of leftovers for each of them. The handlers only translate between their
 * messages and the shared functions. They all read through `stateIn`, and each claim ends in
 * `pay`, which makes the checks and hands out the award.
 */
import { type ActivityName, activityRow, RICH_VIP } from '#rules/activities';
import type { Someone } from '../../../accounts/Account';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { claimState, give, tryClaim } from '../../../give';
import type { Player } from '../../../Player';
import { isPlaying } from '../../../room/Tables';
import { stepsOf, takeSteps } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { ownActivity } from '../owners';
import { progressIn } from '../progress';
import { waitsIn } from '../redDots';

interface Ladder {
  /** Whether its steps can be claimed at a table, too, and not only in the lobby. */
  inRooms?: boolean;
  /** Used in place of what the activity's row counts. */
  state?: (player: Someone) => { value: number; claimed: number[] };
}

/**
 * Only the claimed steps are kept here, because the value of this ladder is the player's current
 * Score.
 */
const richSteps = keptFor('rich', () => ({ claimed: [] as number[] }));

/** Activities with steps that can each be claimed once. */
const ladders = {
  hunt: { inRooms: true },
  dayCharge: {},
  weekCharge: {},
  bossPoints: { inRooms: true },
  rich: { state: (player) => ({ value: player.account.profile.Score, claimed: richSteps(player).claimed }) },
} satisfies { [Name in ActivityName]?: Ladder };
type LadderName = keyof typeof ladders;

// The callbacks use `firstOf` and `isRich`, which are constants defined after this loop. They may
// therefore run only once the module has loaded, and not while they are being registered.
for (const name of Object.keys(ladders) as LadderName[]) {
  // Comparing lengths is enough as long as no id gets into `claimed` twice.
  ownActivity(name, { isDone: (player) => stateIn(name, player).claimed.length === stepsOf(name).length });
  waitsIn(name, (player) => {
    const { value, claimed } = stateIn(name, player);
    // The type is needed because `satisfies` keeps the narrow type of each entry, and an empty one
    // has no `inRooms`.
    const { inRooms }: Ladder = ladders[name];
    const isOpen = (name !== 'rich' || isRich(player)) && (inRooms || !isPlaying(player));
    return isOpen && stepsOf(name).some(({ Value }, i) => Value <= value && !claimed.includes(firstOf(name) + i));
  });
  // The third argument, for which other activities pass 'day', is taken from the activity's row
  // here, and is undefined if the row has no `counts`.
  mailsLeftovers(
    name,
    (who) => {
      const { value, claimed } = stateIn(name, who);
      // These steps depend only on the player's gold, so they are mailed only to players who came while the activity ran.
      const isDue = name !== 'rich' || (isRich(who) && progressIn(name, who).value > 0);
      return isDue ? takeSteps(stepsOf(name), claimed, value, firstOf(name)) : [];
    },
    activityRow(name).counts?.[1],
  );
}

/**
 * The id of the first step. If it is 1, the step at index 0 has id 1, so ids must be shifted by
 * this before they serve as an index.
 */
const firstOf = (name: LadderName) => activityRow(name).firstStep ?? 0;
const isRich = ({ account }: Someone) => account.profile.VipLevel >= RICH_VIP;

export default {
  messages: {
    CatchInfoResp(player) {
      const { value, claimed } = stateIn('hunt', player);
      return { UserValue: value, AwardID: claimed };
    },
    CatchAwardReq: (player, { AwardID }) => claim(player, 'hunt', AwardID),
    ActivityChargeQueryResp: (player) => paid(player, 'dayCharge'),
    ActivityChargeAwardReq: (player, { AwardID }) => claim(player, 'dayCharge', AwardID),
    ActivityWeekChargeQueryResp: (player) => paid(player, 'weekCharge'),
    ActivityWeekChargeAwardReq: (player, { AwardID }) => claim(player, 'weekCharge', AwardID),
    RichInfoResp(player) {
      const { value, claimed } = stateIn('rich', player);
      return { Score: value, AwardID: claimed };
    },
    // Players below the VIP level are turned away before `pay`, so they get 'early' for any id,
    // even one that doesn't exist.
    RichAwardReq: (player, { AwardID }) => (isRich(player) ? claim(player, 'rich', AwardID) : { ResCode: 'early', AwardID }),
    BossIntegralInfoResp(player) {
      const mine = stateIn('bossPoints', player);
      // The index serves as the id here, which agrees with `pay` only while the row of this
      // activity has no `firstStep` above 0.
      const Info = stepsOf('bossPoints').map(({ Value }, ID) => ({
        ID,
        State: claimState(mine.claimed.includes(ID), mine.value >= Value),
      }));
      return { ActivityID: 3026, UserValue: Math.floor(mine.value), Info };
    },
    // Without an ID the default of -1 finds no step, so the answer is 'unknown' and not a claim of
    // step 0.
    BossIntegralAwardReq(player, { ID = -1 }) {
      const { outcome, Award } = pay(player, 'bossPoints', ID);
      // These steps can be claimed at tables, too, so this never happens.
      return { ResCode: outcome === 'playing' ? 'unknown' : outcome, Award };
    },
  },
} satisfies Feature;

type Outcome = 'done' | 'unknown' | 'playing' | 'taken' | 'early';

function stateIn(name: LadderName, player: Someone): { value: number; claimed: number[] } {
  const { state }: Ladder = ladders[name];
  return state ? state(player) : progressIn(name, player);
}

function paid(player: Player, name: LadderName) {
  const { value, claimed } = stateIn(name, player);
  return { Charge: Math.floor(value), AwardID: claimed };
}

const claim = (player: Player, name: LadderName, AwardID = 0) => ({ ResCode: pay(player, name, AwardID).outcome, AwardID });

function pay(player: Player, name: LadderName, id: number): { outcome: Outcome; Award?: ReturnType<typeof give> } {
  const { inRooms }: Ladder = ladders[name];
  const { value, claimed } = stateIn(name, player);
  // An id outside of the ladder gives undefined here, and is refused on the next line.
  const step = stepsOf(name)[id - firstOf(name)];
  if (!step || !calendarOf(player.clock).current(name)) return { outcome: 'unknown' };
  if (!inRooms && isPlaying(player)) return { outcome: 'playing' };
  // `tryClaim` gets the kept list itself, and nothing else in this function records the claim. It
  // must come before `give`, or a refused claim would be paid.
  const refused = tryClaim(claimed, id, value >= step.Value);
  if (refused) return { outcome: refused };
  return { outcome: 'done', Award: give(player, step.Award) };
}
