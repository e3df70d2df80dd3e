/*
 * Runs a wheel that is turned for badges, a ladder of rewards for the number of turns, and a list
 * of recent great wins. The steps of the activity serve both wheel and ladder. `draw` takes the
 * badges first; then the turns are added to the player's kept state, from which claims, the red
 * dot and the mailed leftovers are worked out. The list mixes wins of players with made-up ones of
 * robots.
 */
import type { AwardStep } from '#rules/activities/awards';
import { ItemId } from '#rules/ItemId';
import { pick } from '#rules/pick';
import { held } from '../../../accounts/award';
import { keptFor } from '../../../accounts/keptToday';
import type { Feature } from '../../../Feature';
import { claimable, claimState, give, tryClaim } from '../../../give';
import { itemName } from '../../../itemName';
import { ofAll } from '../../../ofAll';
import type { Player } from '../../../Player';
import { happenings } from '../../../room/robots/rivals';
import { stepsOf, takeSteps } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { waitsIn } from '../redDots';
import { draw } from './draw';

/** How often the wheel stops at each prize, in the order of the wheel. Great prizes are listed for everybody. */
const often = [300, 200, 100, 80, 2, 80, 30, 140, 8, 1];
/**
 * These are places on the wheel, counted from 0. Their weights are 2, 30, 8 and 1, together 41 of
 * 941, so about one turn in 23 wins one of them.
 */
const great = [4, 6, 8, 9];
/** How many badges one turn and ten turns cost. */
const costs: Readonly<Record<number, number>> = { 1: 10, 10: 90 };
/** Robots win great prizes, too: one every so many milliseconds. */
const APART = 17 * 60_000;
/** How many great prizes are listed. */
const listed = 8;

/**
 * `claimed` holds places on the ladder, counted from 0, and `best` holds great wins with the
 * newest first.
 */
const turned = keptFor('luckyTurntable', () => ({ turns: 0, claimed: [] as number[], best: [] as { time: number; place: number }[] }));

const bestOfAll = ofAll((who) => turned(who).best.map((win) => ({ account: who.account, ...win })));

/**
 * The length of `often` is the border between wheel and ladder: with an eleventh weight, the first
 * step of the ladder would become a prize.
 */
const wheel = () => stepsOf('luckyTurntable').slice(0, often.length);
const ladder = () => stepsOf('luckyTurntable').slice(often.length);

const stateOf = ({ turns, claimed }: ReturnType<typeof turned>, { Value }: AwardStep, id: number) =>
  claimState(claimed.includes(id), turns >= Value);

waitsIn('luckyTurntable', (player) => ladder().some((step, id) => stateOf(turned(player), step, id) === claimable));

mailsLeftovers('luckyTurntable', (who) => {
  const { turns, claimed } = turned(who);
  return takeSteps(ladder(), claimed, turns);
});

/** A wheel with ten prizes, and rewards for players who turn it often. */
export default {
  messages: {
    LuckyTurntableInfoResp(player) {
      const mine = turned(player);
      return {
        TicketCnt: held(player.account, ItemId.DragonBoatBadge),
        TurnTimes: mine.turns,
        GotState: ladder().map((step, ID) => ({ ID, State: stateOf(mine, step, ID) })),
        RecordMsg: latest(player),
      };
    },
    LuckyTurntableTrunReq(player, { Times = 0 }) {
      const count = costs[Times];
      if (count === undefined) return { ResCode: 'failed' };
      const prizes = wheel().map(({ Award }, place) => ({ place, Award, often: often[place] ?? 0 }));
      const won = draw(player, 'luckyTurntable', { item: ItemId.DragonBoatBadge, count }, Times, prizes);
      if (!won) return { ResCode: 'tooFew' };
      const mine = turned(player);
      mine.turns += Times;
      const best = won.filter(({ place }) => great.includes(place)).map(({ place }) => ({ time: player.clock.now(), place }));
      // The list for everybody has eight entries, so older wins of one player could never appear
      // in it.
      mine.best = [...best, ...mine.best].slice(0, listed);
      const { Info } = give(
        player,
        won.flatMap(({ Award }) => Award),
      );
      // Clients count the prizes from 1: place 4 is sent as 5.
      return { ResCode: 'done', IDs: won.map(({ place }) => place + 1), CfgAward: { Info } };
    },
    LuckyTurntableAwardReq(player, { ID = -1 }) {
      const mine = turned(player);
      const step = ladder()[ID];
      if (!step) return { ResCode: 'unknown' };
      // A refusal comes back as its reason. Otherwise the claim is noted in `claimed` before
      // anything is given, so a repeated request pays nothing.
      const refused = tryClaim(mine.claimed, ID, mine.turns >= step.Value);
      if (refused) return { ResCode: refused };
      return { ResCode: 'done', CfgAward: give(player, step.Award) };
    },
  },
} satisfies Feature;

/** The latest great prizes, and who has won them. */
function latest({ world, clock }: Player) {
  const now = clock.now();
  // The window is 8 * 17 = 136 minutes long, which yields about eight wins, so the list is filled
  // even when no player has won.
  const robots = happenings('turntable', APART, now - listed * APART, now).map(({ at, who, luck }) => ({
    account: who.account,
    time: at,
    place: pick(great, luck) ?? 0,
  }));
  return [...bestOfAll(world), ...robots]
    .sort((a, b) => b.time - a.time)
    .slice(0, listed)
    .map(({ account: { profile }, place }) => {
      const [[item = 0] = []] = wheel()[place]?.Award ?? [];
      return { VipLevel: profile.VipLevel, NickName: profile.NickName, AwardName: itemName(item) };
    });
}
