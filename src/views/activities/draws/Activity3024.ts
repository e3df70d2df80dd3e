import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Draws } from '#common/forms/Draws';
import type { Lights } from '#common/forms/Lights';
import { appear } from '#common/forms/reveal';
import { PageBase } from '#common/page/PageBase';
import { setSpriteFrame } from '#common/res/loading';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { openPacks } from './openPacks';

/** What the player is told by the code of a refused dish. */
const refusals: Readonly<Record<number, string>> = {
  2: '活动关闭',
  3: '客户端发送参数错误',
  4: '游戏进行中',
  5: '道具数量不足',
  6: '每天最多可烹饪100次',
};

/** One thing from each shelf makes a dish, which is paid in gold, and may burst the pool. */
export class Activity3024 extends PageBase {
  readonly pool!: NumericScrolling;
  readonly shelves!: Lights[];
  readonly picture!: Sprite;
  readonly dish!: Label;
  readonly times!: Label;
  readonly draws!: Draws;

  override onLoad(): void {
    this.asks('CookInfoResp', ({ Pool = 0 }) => {
      this.pool.setData(Pool);
      this.draws.have = BagData.getItemCnt(ItemId.Spatula);
    });
    this.earns('Cooking', goldOf, { refusals });
  }

  onCookBtnClicked(Count: number): void {
    this.plays(async () => {
      const { ResCode, ID } = await this.ask('Cooking', { Count });
      const dish = dishOf(ID);
      if (ResCode !== 1 || !dish) return;
      this.draws.spend(Count);
      await Promise.all([dish.Lfood, dish.Rfood].map((food, shelf) => this.shelves[shelf]?.stopAt(food - 1, { seconds: 2 + shelf * 0.5 })));
      setSpriteFrame(this.picture, `res/img/activity/3024/food_${dish.ID + 1}`);
      say(this.dish, dish.Food_Name);
      this.times.string = `×${dish.Times}`;
      await appear(this.picture.node, 0.4);
      await this.wait(0.8);
      await this.celebrate();
    });
  }

  onLacks(): void {
    Alert.confirm('锅铲不足，立刻前往获得？', () => openPacks(3024));
  }
}

const dishOf = (id = 0) => FuncCfg.findCfg('CfgFoodMatch').find(({ ID }) => ID === id);

/** The gold for the dish, and what the pool has added. */
function goldOf({ ResCode, ID, Award = 0, Count = 1 }: ResponseOf<'Cooking'>): { ID: number; Counts: number }[] {
  if (ResCode !== 1) return [];
  const forDish = Math.min(Award, (dishOf(ID)?.Award ?? 0) * Count || Award);
  return [forDish, Award - forDish].filter((gold) => gold > 0).map((Counts) => ({ ID: ItemId.Gold, Counts }));
}
