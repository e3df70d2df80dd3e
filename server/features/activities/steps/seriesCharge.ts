import type { OutcomeOf } from '#proto/answers';
import type { Someone } from '../../../accounts/Account';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { addDays, midnight } from '../../../days';
import { followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { give, tryClaim } from '../../../give';
import { awardsOf, takeSteps } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { waitsIn } from '../redDots';

const NAME = 'seriesCharge';
const today = ({ clock }: Someone) => midnight(clock.now());
/** How much must be paid on a day so that it counts, for each of the two ladders. */
const least: Readonly<Record<number, number>> = { 1: 0.01, 2: 100 };

/** How much was paid on each day, and the claimed steps of each ladder. */
const paid = keptFor(NAME, () => ({ days: {} as Record<number, number>, claimed: { 1: [], 2: [] } as Record<number, number[]> }));

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || !calendarOf(player.clock).isOpen(NAME)) return;
  const { days } = paid(player);
  days[today(player)] = (days[today(player)] ?? 0) + deed.price;
});

const counts = (player: Someone, type: number, day: number) => (paid(player).days[day] ?? 0) >= (least[type] ?? Number.POSITIVE_INFINITY);

/** How many days in a row have counted until now. Today may still be missing. */
function streak(player: Someone, type: number): number {
  let length = Number(counts(player, type, today(player)));
  for (let day = addDays(today(player), -1); counts(player, type, day); day = addDays(day, -1)) length++;
  return length;
}

const ladder = (type: number) => awardsOf(NAME)[type === 1 ? 'Awards' : 'Awards2'] ?? [];

waitsIn(NAME, (player) =>
  [1, 2].some((type) =>
    ladder(type).some(({ Value }, step) => Value <= streak(player, type) && !paid(player).claimed[type]?.includes(step)),
  ),
);

const take = (player: Someone, type: number) => takeSteps(ladder(type), paid(player).claimed[type] ?? [], streak(player, type));
mailsLeftovers(NAME, (player) => [1, 2].flatMap((type) => take(player, type)));
// A day without enough payment ends the series, so its steps are mailed at midnight.
mailsLeftovers(NAME, (player) => [1, 2].flatMap((type) => (counts(player, type, today(player)) ? [] : take(player, type))), 'day');

/** Rewards for paying something, or a larger sum, on several days in a row. */
export default {
  messages: {
    SeriesRechargeInfoResp(player, { Type = 1 }) {
      const { days, claimed } = paid(player);
      const TodayAmount = Math.floor(days[today(player)] ?? 0);
      return { Type, UserValue: streak(player, Type), TodayAmount, AwardID: claimed[Type] ?? [] };
    },
    SeriesRechargeAwardReq(player, { Type = 1, AwardID = 0 }) {
      const step = ladder(Type)[AwardID];
      const claimed = paid(player).claimed[Type];
      const answer = (ResCode: OutcomeOf<'SeriesRechargeAwardReq'>) => ({ ResCode, Type, AwardID });
      if (!step || !claimed || !calendarOf(player.clock).current(NAME)) return answer('unknown');
      const refused = tryClaim(claimed, AwardID, streak(player, Type) >= step.Value);
      if (refused) return answer(refused);
      give(player, step.Award);
      return answer('done');
    },
  },
} satisfies Feature;
