/*
 * Lets the player smash eggs while the server settles each result. The mallet count comes from the
 * first answer, is checked before a smash is sent, and falls once the server confirms. The blow,
 * the celebration and the whole egg's return then follow in that order.
 */
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { setSpriteFrame } from '#common/res/loading';
import { BagData } from '#data/BagData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { eggs as prices } from '#rules/activities/draws';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';
import { playBlow } from './playBlow';

const whole = 'res/ani/activity/zadan/egg';

/** Three golden eggs that the player can smash with mallets. Recharges bring mallets. */
export class Activity3015 extends ActivityPage {
  readonly owned!: Label;
  /** Sorted by the number of mallets they take, the smallest first. */
  readonly eggs!: Sprite[];

  private mallets = 0;

  override onLoad(): void {
    this.asks('EggInfo', ({ UserProp }) => this.show(UserProp?.Counts ?? 0));
    this.earns('EggSmash');
  }

  onSmash(_event: TouchEvent, egg: string): void {
    const SmashID = Number(egg);
    const sprite = this.eggs[SmashID];
    // An egg number without a price counts as costing 0 and passes here, so the sprite check below
    // has to stop it.
    if (this.mallets < (prices[SmashID] ?? 0)) {
      alertTxt('道具数量不足！');
      return;
    }
    if (!sprite) return;
    this.plays(async () => {
      const { PropCounts } = await this.ask('EggSmash', { SmashID });
      if (!PropCounts) {
        alertTxt('每天最多可砸100个金蛋');
        return;
      }
      // PropCounts is taken as the mallets used up, not those left: with 10 mallets, an answer of
      // 3 leaves 7.
      this.show(this.mallets - PropCounts);
      AudioManager.sound('effect/act_za_egg');
      await playBlow(sprite, 'egg');
      await this.celebrate();
      setSpriteFrame(sprite, whole);
    });
  }

  onPlus(): void {
    Mgr.showShop();
  }

  /**
   * Keeps field, bag and label equal, so onSmash checks the same number that the player sees.
   */
  private show(mallets: number): void {
    this.mallets = mallets;
    BagData.setItemCnt(ItemId.EggMallet, mallets);
    this.owned.string = fullNumber(mallets);
  }
}
