import type { AwardStep } from '../../../src/data/ActivityData';
import type { Someone } from '../../accounts/Account';
import { keptThisWeek, keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { give, tryClaim } from '../../give';
import type { Player } from '../../Player';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import { activityOf, calendarOf, type EventName } from './calendar';

/** How a claim ends. */
const [done, unknown, playing, again, early] = [1, 2, 3, 4, 5];

/** What counts towards the steps, and the numbers of those that have been claimed. */
const progress = () => ({ value: 0, claimed: [] as number[] });

interface Ladder {
  event: EventName;
  /** The number of its first step. */
  first: number;
  /** Others pay in the lobby only. */
  inRooms: boolean;
  of(player: Someone): ReturnType<typeof progress>;
}

const ladders = {
  /** Fish caught today. */
  hunt: { event: 'hunt', first: 0, inRooms: true, of: keptToday('hunt', progress) },
  /** Money paid today, in yuan. */
  dayCharge: { event: 'dayCharge', first: 0, inRooms: false, of: keptToday('dayCharge', progress) },
  /** The same for the week. */
  weekCharge: { event: 'weekCharge', first: 1, inRooms: false, of: keptThisWeek('weekCharge', progress) },
} satisfies Record<string, Ladder>;

followDeeds((player, deed) => {
  if (deed.what === 'catch') ladders.hunt.of(player).value++;
  if (deed.what === 'buy') for (const { of } of [ladders.dayCharge, ladders.weekCharge]) of(player).value += deed.price;
});

/** Activities with steps that each pay once. */
export default {
  messages: {
    /** Activities in which nothing is left for the player. */
    ActivityFinish(player) {
      const isFinished = (ladder: Ladder) => mine(player, ladder).claimed.length === stepsOf(ladder).length;
      const finished = Object.values(ladders).filter(isFinished);
      return { FinishID: finished.flatMap(({ event }) => activityOf(event) ?? []) };
    },
    CatchInfoResp(player) {
      const { value, claimed } = mine(player, ladders.hunt);
      return { UserValue: value, AwardID: claimed };
    },
    CatchAwardReq: (player, { AwardID }) => claim(player, ladders.hunt, AwardID),
    ActivityChargeQueryResp(player) {
      const { value, claimed } = mine(player, ladders.dayCharge);
      return { Charge: Math.floor(value), AwardID: claimed };
    },
    ActivityChargeAwardReq: (player, { AwardID }) => claim(player, ladders.dayCharge, AwardID),
    ActivityWeekChargeQueryResp(player) {
      const { value, claimed } = mine(player, ladders.weekCharge);
      return { Charge: Math.floor(value), AwardID: claimed };
    },
    ActivityWeekChargeAwardReq(player, { AwardID }) {
      return claim(player, ladders.weekCharge, AwardID);
    },
  },
} satisfies Feature;

/** Nothing counts before its time, or after it. */
function mine(player: Player, { event, of }: Ladder) {
  return calendarOf(player.clock).current(event) ? of(player) : progress();
}

function stepsOf({ event }: Ladder): AwardStep[] {
  const row = table('CfgActivity').find(({ ID }) => ID === activityOf(event));
  return row ? JSON.parse(row.Award).Awards : [];
}

function claim(player: Player, ladder: Ladder, AwardID = 0) {
  const { value, claimed } = mine(player, ladder);
  const step = stepsOf(ladder)[AwardID - ladder.first];
  const refuse = (ResCode: number) => ({ ResCode, AwardID });
  if (!step) return refuse(unknown);
  const place = tablesOf(player.world).placeOf(player);
  if (!ladder.inRooms && place && place.keptTill === undefined) return refuse(playing);
  const refused = tryClaim(claimed, AwardID, value >= step.Value);
  if (refused) return refuse(refused === 'taken' ? again : early);
  give(player, step.Award);
  return { ResCode: done, AwardID };
}
