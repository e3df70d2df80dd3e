/*
 * Sells random dishes for spatulas and pays for them in gold. A request must pass the checks of
 * count, calendar and daily limit before `draw` takes the spatulas. One dish is drawn even for
 * five spatulas: its award is multiplied by the count, and the yield of a shared pool is added.
 */
import { ItemId } from '#rules/ItemId';
import { keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { give } from '../../../give';
import { table } from '../../../tables';
import { draw } from './draw';
import { SharedPool } from './SharedPool';

/** How often each ingredient from the larder and from the sea is drawn. */
const often = [
  [1000, 310, 150, 65, 20],
  [1000, 250, 60, 20, 5],
] as const;
const pool = new SharedPool('kitchen', 60_000_000, 0.2, 300_000);
/** The most dishes a day. */
const most = 100;

const today = keptToday('kitchen', () => ({ dishes: 0 }));

/** Two random ingredients make a dish, which is paid in gold. */
export default {
  messages: {
    CookInfoResp: (player) => ({ Pool: pool.coins(player) }),
    CookingBroadcastHistory: () => ({}),
    Cooking(player, { Count = 0 }) {
      const mine = today(player);
      if (Count !== 1 && Count !== 5) return { ResCode: 'wrong' };
      if (!calendarOf(player.clock).isOpen('kitchen')) return { ResCode: 'closed' };
      if (mine.dishes >= most) return { ResCode: 'tooOften' };
      // The numbers of the ingredients start with 1 and pick one weight from each row; their
      // product is the weight of the dish. Lfood 2 and Rfood 3 give 310 * 60 = 18,600. A number
      // beyond the rows gives 0.
      const dishes = table('CfgFoodMatch').map((dish) => ({
        ...dish,
        often: (often[0][dish.Lfood - 1] ?? 0) * (often[1][dish.Rfood - 1] ?? 0),
      }));
      const [dish] = draw(player, 'kitchen', { item: ItemId.Spatula, count: Count }, 1, dishes) ?? [];
      if (!dish) return { ResCode: 'tooFew' };
      // Counted after the draw, so that a refused request doesn't use up the daily limit.
      mine.dishes++;
      const gold = dish.Award * Count + pool.draw(player, Count);
      give(player, [[ItemId.Gold, gold]]);
      return { ResCode: 'done', ID: dish.ID, Award: gold, Count, Pool: pool.coins(player) };
    },
  },
} satisfies Feature;
