/*
 * Merges the best prizes that players found since Monday with invented ones of robots, and sends
 * the greatest as a ranking. Both kinds are brought to the same shape, with times in seconds,
 * before they are sorted together.
 */
import { pick } from '#rules/pick';
import { monday } from '../../days';
import type { Feature } from '../../Feature';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { bestPrize, rankOf } from '../../room/prizes/dragonBox';
import { happenings } from '../../room/robots/rivals';

const longest = 50;
/** Robots open boxes, too: one every so many milliseconds. Mostly they find common prizes. */
const APART = 5 * 3600_000;
const slots = [1, 0, 1, 2, 0, 3, 6, 5];

const prizesOfAll = ofAll(({ account, clock }) => {
  const prize = bestPrize(account);
  // Prize times are in seconds, but the clock and Monday are in milliseconds. An empty list leaves
  // out a player whose best prize is older than this week.
  return prize.time * 1000 >= monday(clock.now()) ? [{ profile: account.profile, ...prize }] : [];
});

/** The greatest prizes that were found in dragons' treasure boxes this week. */
export default {
  messages: {
    LogonDivineDragonRankGameResp: (player) => ({ RankInfo: winners(player) }),
  },
} satisfies Feature;

function winners({ world, clock }: Player) {
  const now = clock.now();
  const robots = happenings('dragon boxes', APART, monday(now), now).map(({ at, who, luck }) => ({
    profile: who.account.profile,
    slot: pick(slots, luck ** 1.5) ?? 0,
    time: Math.floor(at / 1000),
  }));
  // Of equally ranked prizes the newer comes first. The list is cut only after sorting, so that no
  // great prize is lost.
  return [...prizesOfAll(world), ...robots]
    .sort((a, b) => rankOf(b.slot) - rankOf(a.slot) || b.time - a.time)
    .slice(0, longest)
    .map(({ profile: { FaceID, VipLevel, NickName }, slot, time }) => ({ FaceID, VipLevel, NickName, RecordTime: time, Score: slot }));
}
