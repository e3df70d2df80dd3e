import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import type { Tables } from '#rules/Tables';
import { award, spendAll } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import { type Gift, tellDuration, together } from '../../give';
import { raisePoints } from '../../keptForRooms/rankPoints';
import { clearOldSuits, suits } from '../../keptForRooms/suits';
import { Refusal } from '../../Refusal';
import type { Dice } from '../../room/Dice';
import { offersIn } from '../../room/seats/rights';
import { atTable, type Place } from '../../room/Tables';
import { table as config } from '../../tables';

type Set = Tables['CfgCrabExchange'][number];

/** How likely a set brings its extra item. */
const CHANCE = 0.3;
const BOUNTY: readonly [number, number] = [5000, 10_000];
const MOST_AT_ONCE = 100;

/** Players exchange the suits that fish carry in the octopus's sea for gold, items and bounty points. */
export default {
  entered: clearOldSuits,
  messages: {
    ConvertCrab: atTable((place, { ConvertID }, { dice }) => {
      const set = config('CfgCrabExchange').find(({ id }) => id === ConvertID);
      const won = set && trade(place, set, dice);
      if (!won) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      place.seat.send('ConvertCrab', { ...told(place, won.awards), CrabScore: won.points });
    }),
    ConvertCrabAll: atTable((place, _request, { dice }) => {
      const all: { awards: Gift[]; points: number }[] = [];
      // The greatest sets are last in the table, and are exchanged first.
      for (const set of [...config('CfgCrabExchange')].reverse()) {
        while (all.length < MOST_AT_ONCE) {
          const won = trade(place, set, dice);
          if (!won) break;
          all.push(won);
        }
      }
      if (all.length === 0) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      const awards = all.flatMap((one) => one.awards);
      place.seat.send('ConvertCrabAll', { ...told(place, together(awards)), CrabScore: all.map(({ points }) => points) });
    }),
  },
} satisfies Feature;

/** Exchanges a set. Returns undefined if the player lacks any part of it. */
function trade({ seat, table: { room, clock } }: Place, set: Set, dice: Dice): { awards: Gift[]; points: number } | undefined {
  const { account } = seat;
  const cost = set.need_tools.map(([ID, Counts]) => ({ ID, Counts }));
  if (!spendAll(account, cost)) return undefined;
  const hasPack = offersIn({ account, clock }, room).length > 0;
  const isBounty = set.prize2.some(([item]) => item === ItemId.OctopusPoints);
  const isLucky = !isBounty && dice.random() < CHANCE;
  const prizes = [...set.prize1, ...(isLucky ? set.prize2 : []), ...(hasPack ? set.prize3 : [])];
  const awards = together(prizes);
  const points = isBounty ? Math.floor(dice.between(BOUNTY)) : 0;
  award(account, tellDuration([...awards, [ItemId.OctopusPoints, points]]).Info);
  raisePoints(account, 'bounty', points, clock.now());
  // The sea takes the gold back little by little, so that players who collect suits win no more than others in the long run.
  seat.luck.owed -= awards.reduce((sum, [item, count]) => sum + (item === ItemId.Gold ? count : 0), 0);
  return { awards, points };
}

function told({ seat }: Place, awards: readonly Gift[]) {
  const { items } = bag(seat.account);
  return { Award: tellDuration(awards), Prop: { Info: suits.map((ID) => ({ ID, Counts: items[ID] ?? 0 })) } };
}
