import { pick } from '#rules/pick';
import { tellDeed } from '../../deeds';
import { give } from '../../give';
import { voyageOf } from '../../keptForRooms/voyage';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { happenings } from '../../room/robots/rivals';
import { table } from '../../tables';

/** How often each prize is drawn, in the order of the table. */
const often = [24, 14, 6, 14, 8, 12, 8, 4, 3, 5, 2, 1];
/** Robots draw, too: one every so many milliseconds. */
const APART = 9 * 60_000;
/** How many draws of each player are remembered, and how many of all players are listed. */
const [kept, told] = [5, 12];

const prizes = (vip: number) =>
  table('cfgcjsd').flatMap((row, place) => (row.NeedVip <= vip ? [{ ...row, often: often[place] ?? 0 }] : []));

/**
 * Takes the points, gives what was drawn, and returns the numbers of the prizes. They are empty if the player has too few points, or so
 * many draws aren't sold.
 */
export function drawPrizes(player: Player, count = 0): number[] {
  const mine = voyageOf(player);
  const board = prizes(player.account.profile.VipLevel);
  const [, cost] = board[0]?.Cost.find(([draws]) => draws === count) ?? [];
  if (cost === undefined || mine.points - mine.spent < cost) return [];
  mine.spent += cost;
  const drawn = Array.from({ length: count }, () => player.dice.weigh(board, (prize) => prize.often)).filter(
    (prize) => prize !== undefined,
  );
  give(
    player,
    drawn.map(({ ItemContent }) => ItemContent),
  );
  tellDeed(player, { what: 'draw', where: 'voyage', count });
  const time = player.clock.now();
  mine.draws = [...drawn.map(({ ID }) => ({ time, prize: ID })), ...mine.draws].slice(0, kept);
  return drawn.map(({ ID }) => ID);
}

const drawsOfAll = ofAll((who) => voyageOf(who).draws.map((draw) => ({ account: who.account, ...draw })));

/** The latest draws of all players, the latest first. */
export function latestDraws(player: Player) {
  const { clock, world } = player;
  const now = clock.now();
  const board = prizes(Number.POSITIVE_INFINITY);
  const others = happenings('voyage', APART, now - told * APART, now).map(({ at, who, luck }) => ({
    account: who.account,
    time: at,
    prize: pick(board, luck)?.ID ?? 1,
  }));
  return [...drawsOfAll(world), ...others]
    .sort((a, b) => b.time - a.time)
    .slice(0, told)
    .map(({ account, time, prize }) => ({
      NickName: account.profile.NickName,
      GoodsId: prize,
      Ts: Math.floor(time / 1000),
    }));
}
