/*
 * Pays the steps of three activities, each once, as soon as the player's progress reaches them.
 * Progress and claims come from `progressIn`, the steps from the activity table, and `ladders`
 * holds what differs between the three. All claims go through `claim`, and the same data tells the
 * activity's owner entry whether something waits or all is done.
 */
import type { AwardStep } from '../../../src/data/ActivityData';
import { type ActivityName, activityRow } from '../../../src/data/activities';
import type { Feature } from '../../Feature';
import { give, tryClaim } from '../../give';
import type { Player } from '../../Player';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import { ownActivity } from './owners';
import { progressIn } from './progress';

/** How a claim ends. */
const [done, unknown, playing, again, early] = [1, 2, 3, 4, 5];

interface Ladder {
  /** The number of its first step. */
  first: number;
  /** Others pay in the lobby only. */
  inRooms?: boolean;
}

/** Activities with steps that each pay once. Their rows tell what counts. */
const ladders = {
  hunt: { first: 0, inRooms: true },
  dayCharge: { first: 0 },
  weekCharge: { first: 1 },
} satisfies { [Name in ActivityName]?: Ladder };
type LadderName = keyof typeof ladders;

for (const name of Object.keys(ladders) as LadderName[]) {
  ownActivity(name, {
    isDone: (player) => progressIn(name, player).claimed.length === stepsOf(name).length,
    waits(player) {
      const { value, claimed } = progressIn(name, player);
      // Comparing counts is enough, because only reached steps can be claimed, and each once. With
      // steps at 10, 50 and 100 and a value of 60, two are reached; after one claim, one still
      // waits.
      return stepsOf(name).filter(({ Value }) => Value <= value).length > claimed.length;
    },
  });
}

export default {
  messages: {
    CatchInfoResp(player) {
      const { value, claimed } = progressIn('hunt', player);
      return { UserValue: value, AwardID: claimed };
    },
    CatchAwardReq: (player, { AwardID }) => claim(player, 'hunt', AwardID),
    ActivityChargeQueryResp: (player) => paid(player, 'dayCharge'),
    ActivityChargeAwardReq: (player, { AwardID }) => claim(player, 'dayCharge', AwardID),
    ActivityWeekChargeQueryResp: (player) => paid(player, 'weekCharge'),
    ActivityWeekChargeAwardReq: (player, { AwardID }) => claim(player, 'weekCharge', AwardID),
  },
} satisfies Feature;

function paid(player: Player, name: LadderName) {
  const { value, claimed } = progressIn(name, player);
  // Progress may have a fraction, which is cut off for display only; `claim` compares the exact
  // value.
  return { Charge: Math.floor(value), AwardID: claimed };
}

function stepsOf(name: LadderName): AwardStep[] {
  const row = table('CfgActivity').find(({ ID }) => ID === activityRow(name).id);
  // Without a row there are no steps, so each claim ends as `unknown`.
  return row ? JSON.parse(row.Award).Awards : [];
}

function claim(player: Player, name: LadderName, AwardID = 0) {
  const { first, inRooms }: Ladder = ladders[name];
  const { value, claimed } = progressIn(name, player);
  // Clients number the steps from `first`: for `weekCharge`, 1 means the first step, and a missing
  // id becomes place -1, which finds none.
  const step = stepsOf(name)[AwardID - first];
  const refuse = (ResCode: number) => ({ ResCode, AwardID });
  if (!step) return refuse(unknown);
  const place = tablesOf(player.world).placeOf(player);
  // A place with `keptTill` set doesn't count as playing, so its player may still claim.
  if (!inRooms && place && place.keptTill === undefined) return refuse(playing);
  // `claimed` keeps the id as the client sent it, not the place in the list, because the queries
  // send these ids back unchanged.
  const refused = tryClaim(claimed, AwardID, value >= step.Value);
  if (refused) return refuse(refused === 'taken' ? again : early);
  give(player, step.Award);
  return { ResCode: done, AwardID };
}
