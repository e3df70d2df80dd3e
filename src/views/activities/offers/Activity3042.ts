/*
 * Merges the table of packs with the purchases that the server says are left, sorts them and fills
 * the list. The whole list is built again on every reply.
 */
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { ActivityData } from '#data/ActivityData';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';

/** Sells packs that each player can buy only a limited number of times. Those that are sold out come last. */
export class Activity3042 extends ActivityPage {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    this.asks('ShiYiTeHuiInfoResp', (reply) => this.show(reply));
  }

  private show({ Info }: ResponseOf<'ShiYiTeHuiInfoResp'>): void {
    // Info is matched by position, so this must happen before the sort. A pack without an entry
    // counts as sold out.
    const packs = ActivityData.getActiveList(3042).map((pack, i) => ({ ...pack, left: Math.max(0, Info[i]?.Times ?? 0) }));
    // Compares sold out first and Value second: a pack of Value 30 with 2 left precedes one of
    // Value 6 with none left.
    packs.sort((a, b) => Number(a.left === 0) - Number(b.left === 0) || (a.Value ?? 0) - (b.Value ?? 0));
    this.list.fill(
      packs.map(
        ({ TeHuiGoodsID = 0, AwardName = '', Award, count = 0, left }): Pack => ({
          goods: TeHuiGoodsID,
          title: AwardName,
          awards: Award,
          gold: Award.find(([item]) => item === ItemId.Gold)?.[1],
          limit: [count - left, count],
        }),
      ),
    );
  }
}
