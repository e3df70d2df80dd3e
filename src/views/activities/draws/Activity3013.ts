import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Draws } from '#common/forms/Draws';
import type { Rows } from '#common/forms/Rows';
import { done } from '#common/forms/reveal';
import type { Slot } from '#common/forms/SlotCell';
import { alertTxt } from '#common/navigation/overlays';
import { showItemTipsByID } from '#common/navigation/tips';
import { BagData } from '#data/BagData';
import { cubicOut, scaleTo } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';
import { openPacks } from './openPacks';
import { playBlow } from './playBlow';

/** Number of attacks that are made at once in a storm. */
const storm = 5;

/** A dragon that guards a pool. It drops something whenever the player attacks it with a harpoon. */
export class Activity3013 extends ActivityPage {
  readonly pool!: NumericScrolling;
  readonly list!: Rows<Slot>;
  readonly draws!: Draws;
  /** The dragon's speech bubble. */
  readonly speech!: Node;
  /** Shown over the dragon during an attack. */
  readonly strike!: Node;
  readonly blow!: Sprite;

  override onLoad(): void {
    this.asks('DragonConfigInfo', ({ DragonConfig, Prop }) => {
      // Some servers tell here only which item attacks take. After midnight, the bag lacks the new day's harpoon.
      this.draws.have = Math.max(BagData.getItemCnt(ItemId.Harpoon), Prop?.Counts ?? 0);
      // The share of the pool comes first.
      const share = ({ Item: [item] }: (typeof DragonConfig)[number]) => Number(item?.ID === ItemId.PoolShare);
      const prizes = DragonConfig.toSorted((a, b) => share(b) - share(a));
      this.list.fill(prizes.map(({ Item: [item] }) => ({ award: item })));
    });
    this.asks('DragonPond', ({ Score = 0 }) => this.pool.setData(Score));
    this.earns('DragonSeek', ({ AwardMessage, PropCounts = 0 }) => {
      // Called even if the page was closed before the answer came. The harpoons are spent in any case.
      if (AwardMessage.length > 0) this.draws.have = PropCounts;
      return AwardMessage.flatMap(({ Award }) => Award?.Info ?? []);
    });
    void this.speak();
  }

  onDraw(SeekCount: number): void {
    this.plays(async () => {
      const { AwardMessage } = await this.ask('DragonSeek', { SeekCount });
      if (AwardMessage.length === 0) {
        alertTxt('每天最多可屠龙100次');
        return;
      }
      this.strike.active = true;
      await playBlow(this.blow, SeekCount === storm ? 'storm' : 'attack');
      this.strike.active = false;
      await this.celebrate();
    });
  }

  onLacks(isWish = false): void {
    if (isWish) openPacks(3013);
    else alertTxt('道具数量不足！');
  }

  onPrize({ award }: Slot): void {
    if (award && 'ID' in award) showItemTipsByID(this.list.node, award.ID ?? 0);
  }

  /** Shows the speech bubble twice. */
  private async speak(): Promise<void> {
    for (let times = 0; times < 2; times++) {
      await this.wait(0.8);
      this.speech.active = true;
      await done(this.speech, scaleTo(1.2, 1.2).easing(cubicOut), scaleTo(0.8, 1).easing(cubicOut));
      this.speech.active = false;
    }
  }
}
