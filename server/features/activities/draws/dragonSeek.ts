/*
 * Lets players pay harpoons for attacks on a dragon, each of which brings either a weighted prize
 * or a share of a common pool. An attack request first passes the daily limit, then pays and
 * draws, then tries the pool once for each prize drawn. Only what results from this is given to
 * the player.
 */
import { ItemId } from '#rules/ItemId';
import { held } from '../../../accounts/award';
import { keptToday } from '../../../accounts/keptToday';
import type { Feature } from '../../../Feature';
import { type Gift, give } from '../../../give';
import { draw } from './draw';
import { SharedPool } from './SharedPool';

/** What an attack may bring, in the order of the page. */
const prizes: readonly { gift: Gift; often: number }[] = [
  { gift: [ItemId.NuclearBomb, 1], often: 3 },
  { gift: [ItemId.GoldBullet, 1], often: 2 },
  { gift: [ItemId.SilverBullet, 1], often: 5 },
  { gift: [ItemId.BronzeBullet, 1], often: 20 },
  { gift: [ItemId.Gold, 200_000], often: 10 },
  { gift: [ItemId.Diamonds, 5], often: 15 },
  { gift: [ItemId.Freeze, 3], often: 22 },
  { gift: [ItemId.Rage, 3], often: 23 },
];
const SHARE = 0.1;
/**
 * With 30,000,000 coins a share is 3,000,000, so an attack wins it with a chance of 20,000 /
 * 3,000,000, or 1 in 150.
 */
const pool = new SharedPool('dragonSeek', 30_000_000, SHARE, 20_000);
/** The most attacks a day. */
const most = 100;

const today = keptToday('dragonSeek', () => ({ attacks: 0 }));

/** A dragon that drops something each time a player attacks it with a harpoon. */
export default {
  messages: {
    DragonConfigInfo: ({ account }) => ({
      DragonConfig: [...prizes.map(({ gift: [ID, Counts] }) => ({ ID, Counts })), { ID: ItemId.PoolShare, Counts: 100 * SHARE }].map(
        (item) => ({
          Item: [item],
        }),
      ),
      Prop: { ID: ItemId.Harpoon, Counts: held(account, ItemId.Harpoon) },
    }),
    DragonPond: (player) => ({ Score: pool.coins(player) }),
    DragonLastRecord: () => ({}),
    // Five attacks are allowed whole or not at all: after 96, five would make 101 and bring
    // nothing, but one still works. A share of the pool replaces the drawn prize. Attacks that
    // couldn't be paid don't count.
    DragonSeek(player, { SeekCount }) {
      const times = SeekCount === 5 ? 5 : 1;
      const mine = today(player);
      const isTired = mine.attacks + times > most;
      const won = isTired ? [] : (draw(player, 'dragonSeek', { item: ItemId.Harpoon, count: times }, times, prizes) ?? []);
      mine.attacks += won.length;
      const gifts = won.map(({ gift }): Gift => {
        const share = pool.draw(player);
        return share > 0 ? [ItemId.Gold, share] : gift;
      });
      return {
        AwardMessage: gifts.map((gift) => ({ Award: give(player, [gift]) })),
        PropCounts: held(player.account, ItemId.Harpoon),
      };
    },
  },
} satisfies Feature;
