import { ItemId } from '#rules/ItemId';
import { SpringPart, springTurns, springWheel, turnAwards } from '#rules/spring';
import { type Account, kept } from '../../accounts/Account';
import { held, spend } from '../../accounts/award';
import { isOwned } from '../../accounts/bag';
import { keptFor } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimState, give, payOut, tellDuration, tryClaim } from '../../give';
import { itemName } from '../../itemName';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { happenings } from '../../room/robots/rivals';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';

/** How often the wheel stops at each field, in a thousand turns. A player wins the cannon and the wings only once. */
const often = [300, 200, 60, 120, 2, 10, 40, 180, 85, 3];
/** The fields whose wins are listed for everybody. */
const great = [5, 6, 7, 10];
/** How many wins of each player are remembered, how many of all players are listed, and the milliseconds between two wins of robots. */
const [keptWins, toldWins, APART] = [3, 12, 15 * 60_000];

const mine = keptFor('qilin', () => ({ turns: 0, claimed: [] as number[] }));
const wins = kept('springWins', () => ({ latest: [] as { at: number; field: number }[] }));
const winsOfAll = ofAll(({ account }) => wins(account).latest.map((win) => ({ ...win, account })));

waitsIn('qilin', (player) => {
  const { turns, claimed } = mine(player);
  const waits = turnAwards.some(({ at }, i) => turns >= at && !claimed.includes(i + 1));
  return waits || held(player.account, ItemId.WarriorToken) > 0 ? [SpringPart.wheel] : [];
});

mailsLeftovers('qilin', (who) => {
  const { turns, claimed } = mine(who);
  return turnAwards.flatMap(({ at, awards }, i) => (tryClaim(claimed, i + 1, turns >= at) ? [] : awards));
});

/** The wheel of the spring festival. Players turn it for warrior tokens. */
export default {
  messages: {
    NianShouTurnTableInfoResp(player) {
      const { turns, claimed } = mine(player);
      return {
        MedalCnts: held(player.account, ItemId.WarriorToken),
        UserTurnTimes: turns,
        TurnTimesAward: turnAwards.map(({ at }, i) => ({ ID: i + 1, GotState: claimState(claimed.includes(i + 1), turns >= at) })),
        Log: latestWins(player),
      };
    },
    NianShouTurnTableTurnReq(player, { ID = 0 }) {
      const [turns, cost] = ID === 1 ? [1, springTurns[1]] : [10, springTurns[10]];
      const { account, clock } = player;
      if ((ID !== 1 && ID !== 2) || !calendarOf(clock).isOpen('qilin')) return { ResCode: 'failed' };
      if (!spend(account, { ID: ItemId.WarriorToken, Counts: cost })) return { ResCode: 'tooFew' };
      // One after the other, so that nobody can win twice what a player gets only once.
      const won = Array.from({ length: turns }, () => {
        const field = turn(player);
        const prize = springWheel[field - 1];
        return { field, prize, real: give(player, prize ? [prize] : []).Info };
      });
      const fields = won.map(({ field }) => field);
      mine(player).turns += turns;
      tellDeed(player, { what: 'draw', where: 'spring', count: turns });
      const saved = wins(account);
      const told = fields.filter((field) => great.includes(field)).map((field) => ({ at: clock.now(), field }));
      saved.latest = [...told, ...saved.latest].slice(0, keptWins);
      return {
        ResCode: 'done',
        ResID: fields,
        Log: told.map(({ field }) => recordOf(account, field)),
        CfgAward: tellDuration(won.flatMap(({ prize }) => (prize ? [prize] : []))),
        RealAward: { Info: won.flatMap(({ real }) => real) },
      };
    },
    NianShouTurnTableTimesReq(player, { ID = 0 }) {
      const { turns, claimed } = mine(player);
      const step = turnAwards[ID - 1];
      const refused = tryClaim(claimed, ID, step !== undefined && turns >= step.at);
      if (refused || !step) return { ResCode: refused ?? 'early' };
      return { ResCode: 'done', ...payOut(player, step.awards) };
    },
  },
} satisfies Feature;

/** The field at which the wheel stops, counted from 1. Players don't win again what they own for good. */
function turn({ account, dice }: Player): number {
  const fields = springWheel.map(([item], i) => ({
    field: i + 1,
    often: isOwned(account, item) ? 0 : (often[i] ?? 0),
  }));
  return dice.weigh(fields, (one) => one.often)?.field ?? 1;
}

function latestWins({ world, clock }: Player) {
  const now = clock.now();
  const robots = happenings('spring', APART, now - toldWins * APART, now).map(({ at, who, luck }) => ({
    at,
    account: who.account,
    field: great[Math.floor(luck * 3)] ?? 7,
  }));
  return [...winsOfAll(world), ...robots]
    .sort((a, b) => b.at - a.at)
    .slice(0, toldWins)
    .map(({ account, field }) => recordOf(account, field));
}

function recordOf({ profile: { VipLevel, NickName } }: Account, field: number) {
  const item = springWheel[field - 1]?.[0];
  return { VipLevel, NickName, AwardName: itemName(item) };
}
