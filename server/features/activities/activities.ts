import { keptToday } from '../../accounts/keptToday';
import { purchases } from '../../accounts/purchases';
import type { Clock } from '../../Clock';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { activityOf, calendarOf, type EventName, eventNames, partsOf } from './calendar';

/** The activity of the seasons that have parts: there is always one soon. */
const SEASONS = 3048;
/** Those that have a page in the activity centre, in their order there. The texts `activity_ID` are their names. */
const centre = [6001, 3010, 3001, 3063, 3061];
/** A present of the lovers' feast. */
const LOVE_GIFT = 8342;
/** Seconds for which the day's surprise is offered, from the first visit to its room. */
const SURPRISE = 1800;

const surprise = keptToday('surprise', () => ({ until: 0 }));

/** Events of a limited time: which run, and until when. */
export default {
  messages: {
    ActivityList: (player) => ({ Info: activities(player.clock) }),
    DoubleDanTimeListResp: (player) => ({ Info: seasons(player.clock) }),
    SCGetQiXiGift: tellLove,
    LongnvSurpriseGiftResp(player) {
      const now = player.clock.now() / 1000;
      const mine = surprise(player);
      mine.until ||= now + SURPRISE;
      const LeftSeconds = Math.max(0, Math.ceil(mine.until - now));
      return { IsActive: LeftSeconds > 0, LeftSeconds };
    },
  },
  director: {
    /** `{ name, minutes }`: lets an event run now; 0 minutes end it. */
    event({ name, minutes = 10 }, world) {
      if (!eventNames.includes(name as EventName)) throw new Error(`the events are ${eventNames.join(', ')}`);
      calendarOf(world.clock).order(name as EventName, 60 * Number(minutes));
      for (const player of world.players) {
        player.send('ActivityList', { Info: activities(world.clock) });
        player.send('DoubleDanTimeListResp', { Info: seasons(world.clock) });
        if (name === 'love') tellLove(player);
      }
    },
  },
} satisfies Feature;

function activities(clock: Clock) {
  const days = eventNames.flatMap((name) => {
    const [ActivityID, period] = [activityOf(name), calendarOf(clock).current(name)];
    if (!ActivityID || !period) return [];
    const place = centre.indexOf(ActivityID);
    const tab = place < 0 ? {} : { ActivityName: `activity_${ActivityID}`, Sort: centre.length - place };
    // The last second belongs to the day that players read.
    return [{ ActivityID, ...tab, StartTime: period.start, EndTime: period.end - 1 }];
  });
  return [{ ActivityID: SEASONS, StartTime: 0, EndTime: 2 ** 32 }, ...days];
}

function seasons(clock: Clock) {
  return eventNames.flatMap((name) =>
    calendarOf(clock)
      .periods(name)
      .flatMap(({ start, end }) => partsOf(name).map((ID) => ({ ID, StartTime: start, EndTime: end }))),
  );
}

/** When the feast is over, all of it is done. */
function tellLove(player: Player): void {
  const runs = calendarOf(player.clock).current('love') !== undefined;
  const IsBuy = purchases(player.account).FirstRecharge.includes(LOVE_GIFT);
  player.send('SCGetQiXiGift', { IsComplete: !runs, GiftInfo: runs ? [{ GoodsId: LOVE_GIFT, IsBuy }] : [] });
}
