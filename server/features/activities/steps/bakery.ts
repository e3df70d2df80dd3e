/*
 * Runs a baking event with two separate rewards. The day's steps are claimed through `ownActivity`
 * against the count from `progressIn`, while cookies baked from held ingredients fill the tray,
 * and a full tray is worth one prize. Only `bake` and `takePrize` change the tray. Rewards that
 * weren't claimed are handed to the mail, which looks at the same records as the claims.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { cookies, ingredients, stepsOn } from '#rules/activities/bakery';
import type { Someone } from '../../../accounts/Account';
import { held, spendAll } from '../../../accounts/award';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { claimOnce, type Gift, give } from '../../../give';
import type { Player } from '../../../Player';
import { Refusal } from '../../../Refusal';
import { table } from '../../../tables';
import { awardsOf, takeSteps } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { ownActivity } from '../owners';
import { progressIn } from '../progress';
import { waitsIn } from '../redDots';

const NAME = 'bakery';

/** The cookies that the player has baked in this event, by their items, and whether the prize for all of them was claimed. */
const tray = keptFor(NAME, () => ({ baked: [] as number[], isPaid: false }));

/**
 * The calendar's `start` is in seconds, so the clock's milliseconds are divided to match.
 */
const stepsToday = ({ clock }: Someone) => stepsOn(clock.now() / 1000, calendarOf(clock).latest(NAME)?.start ?? 0, awardsOf(NAME));

/**
 * Comparing lengths is enough, because `bake` adds only known cookies, and none twice.
 */
const isFull = (who: Someone) => tray(who).baked.length === cookies.length;
const prize = () => (table('CfgConfig').find(({ Variable }) => Variable === 'activity_3006')?.Value5 ?? []) as Gift[];

ownActivity(NAME, {
  award(player, id) {
    const { value, claimed } = progressIn(NAME, player);
    // `id` is the position in today's list, and `claimed` holds the same positions.
    const step = stepsToday(player)[id];
    if (!step) throw new Refusal(ErrorCodeType.Retry);
    claimOnce(claimed, id, value >= step.Value);
    return give(player, step.Award);
  },
});
waitsIn(NAME, (player) => {
  const { value, claimed } = progressIn(NAME, player);
  return (isFull(player) && !tray(player).isPaid) || stepsToday(player).some(({ Value }, id) => Value <= value && !claimed.includes(id));
});
mailsLeftovers(NAME, (player) => (isFull(player) ? takePrize(player) : []));
mailsLeftovers(NAME, (player) => takeSteps(stepsToday(player), progressIn(NAME, player).claimed, progressIn(NAME, player).value), 'day');

/** Players get ingredients for being active, bake cookies from them, and win a cannon for all six kinds. */
export default {
  messages: {
    CakeInfo(player) {
      const { value, claimed } = progressIn(NAME, player);
      const { baked, isPaid } = tray(player);
      const stock = ingredients.map((ID) => ({ ID, Counts: held(player.account, ID) }));
      // Baked cookies are kept in the tray and `bake` hands out no item, so each is listed with a
      // count of 1.
      return {
        Prop: { Info: [...stock, ...baked.map((ID) => ({ ID, Counts: 1 }))] },
        Active: value,
        AwardID: claimed,
        Extra: Number(isPaid),
      };
    },
    CakeMake(player, { ID = 0 }) {
      bake(player, ID);
      return {};
    },
    CakeAward(player) {
      // `takePrize` doesn't check for a full tray, and returns an empty list for a paid one, so
      // both cases are refused here.
      if (!isFull(player) || tray(player).isPaid) throw new Refusal(ErrorCodeType.Retry);
      return { Info: give(player, takePrize(player)) };
    },
  },
} satisfies Feature;

function bake(player: Player, cookie: number): void {
  const { baked } = tray(player);
  const recipe = table('CfgItem').find(({ ID }) => ID === cookie)?.Compose;
  const row = table('CfgCompose').find(({ make_id }) => make_id === recipe);
  const isNew = cookies.includes(cookie) && !baked.includes(cookie);
  const stuff = (row?.stuff_id ?? []).map(([ID, Counts]) => ({ ID, Counts }));
  const isOpen = calendarOf(player.clock).isOpen(NAME);
  // `spendAll` comes last, because it takes the ingredients: a cookie that is refused for another
  // reason costs nothing.
  if (!row || !isNew || !isOpen || !spendAll(player.account, stuff)) throw new Refusal(ErrorCodeType.Retry);
  baked.push(cookie);
}

function takePrize(player: Someone): Gift[] {
  const mine = tray(player);
  if (mine.isPaid) return [];
  // Set before the prize is returned, so that the claim and the mail can't both pay it.
  mine.isPaid = true;
  return prize();
}
