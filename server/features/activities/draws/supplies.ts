import type { ActivityName } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import { award, held } from '../../../accounts/award';
import { keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { followDeeds } from '../../../deeds';
import { waitsIn } from '../redDots';

/**
 * The items with which draws are paid. Each day that an activity runs, players get `daily` of them, so that everybody can take part. A draw
 * takes at least `draw`.
 */
const supplies: { [Name in ActivityName]?: { item: ItemId; daily: number; draw: number } } = {
  luckyDraw: { item: ItemId.RaffleTicket, daily: 2, draw: 1 },
  luckyTurntable: { item: ItemId.DragonBoatBadge, daily: 10, draw: 10 },
  dragonSeek: { item: ItemId.Harpoon, daily: 1, draw: 1 },
  goldenEggs: { item: ItemId.EggMallet, daily: 1, draw: 1 },
  luckyBoxes: { item: ItemId.HeroToken, daily: 10, draw: 50 },
};
const all = Object.entries(supplies) as [ActivityName, NonNullable<(typeof supplies)[ActivityName]>][];

for (const [name, { item, draw }] of all) waitsIn(name, ({ account }) => held(account, item) >= draw);

const had = keptToday('drawSupplies', () => ({ names: [] as string[] }));

followDeeds((player, { what }) => {
  if (what !== 'login') return;
  const { names } = had(player);
  for (const [name, { item, daily }] of all) {
    if (names.includes(name) || !calendarOf(player.clock).isOpen(name)) continue;
    names.push(name);
    award(player.account, [{ ID: item, Counts: daily }]);
  }
});
