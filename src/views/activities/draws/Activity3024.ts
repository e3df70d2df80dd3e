import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Draws } from '#common/forms/Draws';
import type { Lights } from '#common/forms/Lights';
import { appear, done } from '#common/forms/reveal';
import { PageBase } from '#common/page/PageBase';
import type { Refusals } from '#common/page/refusals';
import { setSpriteFrame } from '#common/res/loading';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { fadeIn, fadeOut, repeat, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { openPacks } from './openPacks';

/** Seconds for which the light stays on each food. */
const pace = 0.1;
/** The messages for the server's reasons to refuse. */
const refusals: Refusals<'Cooking'> = {
  closed: '活动关闭',
  wrong: '客户端发送参数错误',
  playing: '游戏进行中',
  tooFew: '道具数量不足',
  tooOften: '每天最多可烹饪100次',
};

/** A kitchen: one food from each of two shelves makes a dish, which pays gold and may win the pool. */
export class Activity3024 extends PageBase {
  readonly pool!: NumericScrolling;
  readonly shelves!: Lights[];
  readonly picture!: Sprite;
  /** Shown behind a dish that has just been made. */
  readonly rays!: Node;
  readonly dish!: Label;
  readonly times!: Label;
  readonly draws!: Draws;

  override onLoad(): void {
    this.asks('CookInfoResp', ({ Pool = 0 }) => {
      this.pool.setData(Pool);
      this.draws.have = BagData.getItemCnt(ItemId.Spatula);
    });
    this.earns(
      'Cooking',
      (answer) => {
        // Called even if the page was closed before the answer came. The spatulas are spent in any case.
        if (outcomeOf('Cooking', answer) === 'done') this.draws.spend(answer.Count ?? 1);
        return goldOf(answer);
      },
      { refusals },
    );
  }

  onCookBtnClicked(Count: number): void {
    this.plays(async () => {
      const answer = await this.ask('Cooking', { Count });
      const dish = dishOf(answer.ID);
      if (outcomeOf('Cooking', answer) !== 'done' || !dish) return;
      await Promise.all([dish.Lfood, dish.Rfood].map((food, shelf) => this.find(this.shelves[shelf], food)));
      setSpriteFrame(this.picture, `res/img/activity/3024/food_${dish.ID + 1}`);
      say(this.dish, dish.Food_Name);
      this.times.string = `×${dish.Times}`;
      await appear(this.picture.node, 0.3);
      this.rays.active = true;
      await this.wait(2);
      this.rays.active = false;
      await this.celebrate();
    });
  }

  /** Moves the shelf's light at an even pace, four rounds and on to the food, where it blinks. */
  private async find(shelf: Lights | undefined, food: number): Promise<void> {
    shelf?.put(0);
    await shelf?.stopAt(food - 1, { seconds: (20 + food) * pace, rounds: 4, easing: (part) => part });
    if (shelf) await done(shelf.mark, repeat(sequence(fadeOut(0.3), fadeIn(0.3)), 2));
  }

  onLacks(isWish = false): void {
    if (isWish) openPacks(3024);
    else Alert.confirm('锅铲不足，立刻前往获得？', () => openPacks(3024));
  }
}

const dishOf = (id = 0) => FuncCfg.findCfg('CfgFoodMatch').find(({ ID }) => ID === id);

/** The gold for the dish, and the gold from the pool. */
function goldOf(answer: ResponseOf<'Cooking'>): { ID: number; Counts: number }[] {
  const { ID, Award = 0, Count = 1 } = answer;
  if (outcomeOf('Cooking', answer) !== 'done') return [];
  const forDish = Math.min(Award, (dishOf(ID)?.Award ?? 0) * Count || Award);
  return [forDish, Award - forDish].filter((gold) => gold > 0).map((Counts) => ({ ID: ItemId.Gold, Counts }));
}
