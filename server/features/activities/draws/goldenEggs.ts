import { eggs } from '#rules/activities/draws';
import { ItemId } from '#rules/ItemId';
import { award, held } from '../../../accounts/award';
import { keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { type Gift, give } from '../../../give';
import { draw } from './draw';

/** What each of the three eggs may contain, as the page promises it. */
const prizes: readonly (readonly { gifts: readonly Gift[]; often: number }[])[] = [
  [
    { gifts: [[ItemId.Gold, 30_000]], often: 50 },
    { gifts: [[ItemId.Gold, 60_000]], often: 35 },
    { gifts: [[ItemId.Gold, 100_000]], often: 15 },
  ],
  [
    { gifts: [[ItemId.Gold, 200_000]], often: 45 },
    { gifts: [[ItemId.Gold, 300_000]], often: 25 },
    {
      gifts: [
        [ItemId.Gold, 300_000],
        [ItemId.Scatter, 5],
      ],
      often: 20,
    },
    { gifts: [[ItemId.Gold, 500_000]], often: 10 },
  ],
  [
    { gifts: [[ItemId.Gold, 1_000_000]], often: 45 },
    { gifts: [[ItemId.Gold, 1_500_000]], often: 30 },
    {
      gifts: [
        [ItemId.Gold, 1_500_000],
        [ItemId.NuclearBomb, 2],
      ],
      often: 15,
    },
    { gifts: [[ItemId.Gold, 3_000_000]], often: 10 },
  ],
];

/** How many yuan bring a mallet, and from which payment on players get a fifth more mallets. */
const [MALLET, GENEROUS] = [10, 300];
/** The most eggs a day. */
const most = 100;

const today = keptToday('goldenEggs', () => ({ smashed: 0 }));

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || !calendarOf(player.clock).isOpen('goldenEggs')) return;
  const mallets = Math.floor((deed.price / MALLET) * (deed.price >= GENEROUS ? 1.2 : 1));
  if (mallets > 0) award(player.account, [{ ID: ItemId.EggMallet, Counts: mallets }]);
});

/** Three eggs that are smashed with mallets. The more mallets an egg takes, the richer it is. */
export default {
  messages: {
    EggInfo: ({ account }) => ({ UserProp: { ID: ItemId.EggMallet, Counts: held(account, ItemId.EggMallet) } }),
    EggSmash(player, { SmashID = 0 }) {
      const mine = today(player);
      const count = eggs[SmashID];
      const cost = { item: ItemId.EggMallet, count: count ?? 0 };
      const [won] = (count && mine.smashed < most && draw(player, 'goldenEggs', cost, 1, prizes[SmashID] ?? [])) || [];
      if (!won) return { PropCounts: 0 };
      mine.smashed++;
      return { PropCounts: count, Award: give(player, won.gifts) };
    },
  },
} satisfies Feature;
