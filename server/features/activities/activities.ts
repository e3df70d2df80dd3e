import { ErrorCodeType } from '#proto/ErrorCodeType';
import { type ActivityName, activityNames, activityRow, pageRow } from '#rules/activities';
import { OfferFamily } from '#rules/OfferFamily';
import { keptToday } from '../../accounts/keptToday';
import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import type { World } from '../../World';
import { tellLove } from '../love/packs';
import { familyOf } from '../shop/families';
import { timesBought } from '../shop/limits';
import { owners } from './owners';

/** Clients show the parts of festivals only while this activity is listed, so it always is. Its page comes only now and then. */
const SHOWCASE = activityRow('showcase').id;
/** For how many seconds the day's surprise is offered, from the first visit to its room on. */
const SURPRISE = 1800;
/** The pack that is offered then. */
const SURPRISE_PACK = 8388;

const surprise = keptToday('surprise', () => ({ until: 0 }));

/** The activities that ran a second ago. */
const running = new WeakMap<World, string>();

/** Tells players which activities run, and until when. */
export default {
  messages: {
    ActivityList: (player) => ({ Info: listed(player.clock) }),
    ActivityFinish(player) {
      const finished = [...owners].filter(([name, { isDone }]) => calendarOf(player.clock).current(name) && isDone?.(player));
      return { FinishID: finished.flatMap(([name]) => activityRow(name).id ?? []) };
    },
    ActivityInfo(player, { AcvitityID: ActivityID }) {
      const { info, bonus } = ownerOf(player, ActivityID);
      if (!info) throw new Refusal(ErrorCodeType.Retry);
      return { ActivityID, ActivityInfo: JSON.stringify(info(player)), Format: bonus };
    },
    ActivityAward(player, { AcitvityID, AwardID = 0 }) {
      const { award } = ownerOf(player, AcitvityID);
      if (!award) throw new Refusal(ErrorCodeType.Retry);
      return { AcitvityID, Award: award(player, AwardID) };
    },
    DoubleDanTimeListResp: (player) => ({ Info: festivalParts(player.clock) }),
    LongnvSurpriseGiftResp(player) {
      const now = player.clock.now() / 1000;
      const mine = surprise(player);
      mine.until ||= now + SURPRISE;
      const isBought = timesBought(player, SURPRISE_PACK, familyOf(OfferFamily.Surprise).limit) > 0;
      const LeftSeconds = isBought ? 0 : Math.max(0, Math.ceil(mine.until - now));
      return { IsActive: LeftSeconds > 0, LeftSeconds };
    },
  },
  director: {
    /** `{ name, minutes }`: lets an activity or a festival run now. 0 minutes end it. */
    event({ name, minutes = 10 }, world) {
      if (!activityNames.includes(name as ActivityName)) throw new Error(`the activities are ${activityNames.join(', ')}`);
      calendarOf(world.clock).order(name as ActivityName, 60 * Number(minutes));
      tellAll(world);
    },
  },
  /** Tells players when activities begin or end while they are online. */
  everySecond(world) {
    const now = activityNames.filter((name) => calendarOf(world.clock).current(name)).join();
    const before = running.get(world);
    running.set(world, now);
    if (before !== undefined && before !== now) tellAll(world);
  },
} satisfies Feature;

function tellAll({ players, clock }: World): void {
  for (const player of players) {
    player.send('ActivityList', { Info: listed(clock) });
    player.send('DoubleDanTimeListResp', { Info: festivalParts(clock) });
    tellLove(player);
  }
}

/** The owner of an activity, if the activity runs. */
function ownerOf({ clock }: Player, id = 0) {
  const [name, owner] = [...owners].find(([one]) => activityRow(one).id === id) ?? [];
  return (name && calendarOf(clock).current(name) && owner) || {};
}

function listed(clock: Clock) {
  const running = activityNames.flatMap((name, place) => {
    const [{ id: ActivityID, title }, period] = [activityRow(name), calendarOf(clock).current(name)];
    if (!ActivityID || !period) return [];
    const tab = pageRow(ActivityID) && { ActivityName: title, Sort: activityNames.length - place };
    return [{ ActivityID, ...tab, StartTime: period.start, EndTime: lastSecond(period.end) }];
  });
  const hasShowcase = running.some(({ ActivityID }) => ActivityID === SHOWCASE);
  return hasShowcase ? running : [{ ActivityID: SHOWCASE, StartTime: 0, EndTime: 2 ** 32 }, ...running];
}

/** Players read the date of the end, which must be that of the last day and not of the next one. */
const lastSecond = (end: number) => end - 1;

/** When the parts of the festivals run, or when they ran last. */
function festivalParts(clock: Clock) {
  return activityNames.flatMap((name) => {
    const { start = 0, end = 0 } = calendarOf(clock).latest(name) ?? {};
    return (activityRow(name).parts ?? []).map((ID) => ({ ID, StartTime: start, EndTime: lastSecond(end) }));
  });
}
