/*
 * Keeps a player's eggs as a list of times and works out the state of a nest from the clock, so no
 * timer runs for an egg. Laying an egg puts it behind the eggs before it, an hourglass moves the
 * unfinished ones forward, and claiming removes an open one. Coins are kept elsewhere and are
 * reached through `kingsCoins` and `addKingsCoins`.
 */
import type { OutcomeOf } from '#proto/answers';
import type { RequestOf } from '#proto/messages';
import { hatching, nestAt, nests, readKingsPrices } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { addKingsCoins, kingsCoins } from '../../keptForRooms/kingsCoins';
import { raisePoints } from '../../keptForRooms/rankPoints';
import type { Player } from '../../Player';
import { openEgg } from '../../room/rewards/eggs';
import { atTable } from '../../room/Tables';
import { table } from '../../tables';

/** An egg in a nest. It starts to hatch at `begins` and is open at `ends`, both in seconds on the server's clock. */
interface Egg {
  /**
   * The number of the nest, from 1. A nest holds one egg at most, because `hatch` refuses a nest
   * that is taken.
   */
  slot: number;
  begins: number;
  ends: number;
}

const saved = kept('dragonEggs', () => ({ eggs: [] as Egg[] }));

/** The ways to hatch an egg: in its own time, sooner with an hourglass, or at once with a token. */
const [timed, sooner, atOnce] = [0, 1, 2];

/** Players hatch the dragon king's eggs in their nests, one after the other. */
export default {
  cameToday: (player) => void kingsCoins(player),
  messages: {
    onHyperionScoreResp: atTable(({ table, seat }) => table.dragonKing.tell(seat)),
    callHyperion: atTable(({ table, seat }) => table.dragonKing.call(seat)),
    getHyperionInfo: (player) => told(player),
    getHyperionHatchReq(player, request) {
      // Comes first, so that the coins, items and nests in the answer show what is left after
      // paying.
      const ResCode = hatch(player, request);
      const { items } = bag(player.account);
      const { [ItemId.HatchingToken]: Token = 0, [ItemId.TimeHourglass]: Hourglass = 0 } = items;
      return { ResCode, HyperionScore: kingsCoins(player), Token, Hourglass, ...told(player) };
    },
    getHyperionAwardReq: atTable(({ table, seat }, { GoodsID = 0 }, player) => {
      const mine = saved(player);
      const egg = mine.eggs.find(({ slot, ends }) => slot === GoodsID && ends <= secondsNow(player));
      if (!egg) {
        seat.send('getHyperionAwardReq', { ResCode: 'failed', ChairID: seat.chair, GoodsID });
        return;
      }
      // The egg goes before prizes are given, so a second claim finds nothing and the nest is free
      // again.
      mine.eggs = mine.eggs.filter((one) => one !== egg);
      const { gifts, points } = openEgg(player.dice);
      raisePoints(player.account, 'hatching', points, player.clock.now());
      const Info = give(player, gifts);
      // Clients themselves add the points to the awards that they show.
      give(player, [[ItemId.HatchingPoints, points]]);
      // Read after the gifts are given, so that the answer does not carry an older balance.
      const { Diamond } = player.account.profile;
      table.tell('getHyperionAwardReq', { ResCode: 'done', ChairID: seat.chair, GoodsID, Integral: points, Diamond, Info });
    }),
  },
} satisfies Feature;

/**
 * Checks come before payment, so a refused request leaves eggs and coins as they were.
 */
function hatch(player: Player, { GoodsID = 0, Type = timed }: RequestOf<'getHyperionHatchReq'>): OutcomeOf<'getHyperionHatchReq'> {
  const mine = saved(player);
  const now = secondsNow(player);
  const egg = mine.eggs.find(({ slot }) => slot === GoodsID);
  if (Type === sooner) {
    if (!egg || egg.begins > now || egg.ends <= now) return 'wrongState';
    if (!spend(player.account, { ID: ItemId.TimeHourglass, Counts: 1 })) return 'tooFewHourglasses';
    // If 60 seconds are left, the egg ends now, and one that was to begin in 60 seconds begins
    // now.
    const saves = Math.min(hatching, egg.ends - now);
    // The eggs that still wait start sooner, too.
    for (const one of mine.eggs.filter(({ ends }) => ends > now)) {
      // Waiting eggs move as a whole and keep their full time. The chosen egg has already begun,
      // so just its end moves.
      if (one !== egg) one.begins -= saves;
      one.ends -= saves;
    }
    return 'done';
  }
  const isNest = Number.isInteger(GoodsID) && GoodsID >= 1 && GoodsID <= nests;
  if (egg || !isNest || (Type !== timed && Type !== atOnce)) return 'wrongState';
  const price = readKingsPrices(table('CfgConfig')).egg;
  // Tested before the token is spent, or a player with too few coins would lose it.
  if (kingsCoins(player) < price) return 'tooFewCoins';
  if (Type === atOnce && !spend(player.account, { ID: ItemId.HatchingToken, Counts: 1 })) return 'tooFewTokens';
  addKingsCoins(player, -price);
  // The egg begins when the last one ends: at 1000, with an egg that ends at 1400, it begins at
  // 1400. If all are open or there are none, it begins now.
  const begins = Type === atOnce ? now : Math.max(now, ...mine.eggs.map(({ ends }) => ends));
  mine.eggs.push({ slot: GoodsID, begins, ends: Type === atOnce ? now : begins + hatching });
  return 'done';
}

function told(player: Player) {
  const now = secondsNow(player);
  const Info = Array.from({ length: nests }, (_, i) => {
    // An empty nest has neither time, and `nestAt` is given undefined for both.
    const { begins, ends } = saved(player).eggs.find(({ slot }) => slot === i + 1) ?? {};
    return { GoodsID: i + 1, Type: nestAt(begins, ends, now), InserTime: begins, ExpireTime: ends };
  });
  return { Info, ServerTime: now };
}

const secondsNow = ({ clock }: Someone) => Math.floor(clock.now() / 1000);
