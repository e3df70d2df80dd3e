/*
 * Counts the days on which a player logs in during the activity, and pays one reward for each of
 * them, plus boxes for active points. `stepsFor` brings both kinds into the same form, which the
 * page, the red dot, the claims and the mails then share. Each step carries the list in which its
 * claim is recorded, so the callers needn't know its kind.
 */
import type { Someone } from '../../../accounts/Account';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { midnight } from '../../../days';
import { followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { claimable, claimState, type Gift, give, tryClaim } from '../../../give';
import { stepsOf } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { progressIn } from '../progress';
import { waitsIn } from '../redDots';

const NAME = 'sevenDays';
/**
 * Also splits the activity's rows: the first seven are for days, and those after them are boxes.
 */
const DAYS = 7;
/** The kinds of rewards: boxes for being active, and one for each day. */
const [box, day] = [1, 2];

/**
 * `last` is the midnight of the last day that was counted, so that several logins on one day add
 * only one. `claimed` is for days and `opened` for boxes, as both have ids from 1 on.
 */
const came = keptFor(NAME, () => ({ days: 0, last: 0, claimed: [] as number[], opened: [] as number[] }));

followDeeds((player, { what }) => {
  const mine = came(player);
  const today = midnight(player.clock.now());
  if (what !== 'login' || mine.last === today || !calendarOf(player.clock).isOpen(NAME)) return;
  mine.last = today;
  mine.days++;
});

/** The steps of one kind, with numbers from 1 on. */
function stepsFor(player: Someone, type: number) {
  const mine = came(player);
  const rows = type === day ? stepsOf(NAME).slice(0, DAYS) : stepsOf(NAME).slice(DAYS);
  const value = type === day ? mine.days : progressIn(NAME, player).value;
  const had = type === day ? mine.claimed : mine.opened;
  return rows.map(({ Value, Award }, i) => {
    const ID = i + 1;
    return { ID, Award, had, State: claimState(had.includes(ID), value >= Value) };
  });
}

const waiting = (player: Someone) => [day, box].flatMap((type) => stepsFor(player, type)).filter(({ State }) => State === claimable);

waitsIn(NAME, (player) => waiting(player).length > 0);
mailsLeftovers(NAME, (player) =>
  waiting(player).flatMap(({ ID, Award, had }): Gift[] => {
    // `had` is the kept list itself, so this keeps the reward from being mailed again.
    had.push(ID);
    return Award;
  }),
);

/** A reward for each day on which the player comes, and boxes for being active. */
export default {
  messages: {
    NationalDayInfoResp: (player) => ({
      ActiveValue: progressIn(NAME, player).value,
      LoginInfo: stepsFor(player, day).map(({ ID, State }) => ({ ID, State })),
      ActiveInfo: stepsFor(player, box).map(({ ID, State }) => ({ ID, State })),
    }),
    NationalDayAwardReq(player, { Type = 0, ID = 0 }) {
      const step = calendarOf(player.clock).current(NAME) && stepsFor(player, Type).find((one) => one.ID === ID);
      // `stepsFor` treats each type other than `day` as boxes. Without this check, a claim with
      // type 3 would open a box.
      if (!step || (Type !== box && Type !== day)) return { ResCode: 'unknown' };
      // The last argument is false for a claimed step, too. The answer can still be 'taken'
      // because `tryClaim` also gets the list of claims.
      const refused = tryClaim(step.had, ID, step.State === claimable);
      if (refused) return { ResCode: refused };
      return { ResCode: 'done', CfgAward: give(player, step.Award) };
    },
  },
} satisfies Feature;
