/*
 * Draws the two looks that SaiJiInfoDate names, on load and after each ZLINFO_UPDATE, by building
 * image paths from their ItemId.
 */
import { setSpriteFrame } from '#common/res/loading';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Shows the season's cannon and wings together. */
export class SeasonLooks extends Component {
  readonly cannon!: Sprite;
  readonly wing!: Sprite;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, this.show);
    this.show();
  }

  private show(): void {
    const [cannon, wing] = SaiJiInfoDate.looks;
    // Unless both looks are known, neither sprite is set, so the pair is never replaced by half.
    if (!cannon || !wing) return;
    setSpriteFrame(this.cannon, `res/img/pao/v${cannon.ItemId}`);
    setSpriteFrame(this.wing, `res/img/wing/fish_wing_${wing.ItemId}`);
  }
}
