import { Res } from '#common/res/Res';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { secondBarrel } from './unlocking';

/** Shows what one of the next multiples will bring, beside the button that unlocks them. */
export class UnlockHint extends Component {
  hint!: Node;
  /** Holds the picture of the item or cannon. */
  holder!: Node;
  multiple!: Label;

  private cannon = 0;

  override onEnable(): void {
    this.look();
    this.schedule(this.look, 1);
  }

  private readonly look = (): void => {
    const cannon = PlayerRecord.Cannon();
    if (cannon === this.cannon) return;
    this.cannon = cannon;
    const { hintunlock = 0, hintword = 0 } = FuncCfg.getNewHandCfg(cannon) ?? {};
    // The second barrel isn't an item of any table, and one row of the table names the wrong multiple for it.
    const isBarrel = hintunlock === secondBarrel.item;
    this.hint.active = isBarrel || (hintunlock > 0 && Boolean(FuncCfg.getItemDataByID(hintunlock) ?? BagData.getCannonCfg(hintunlock)));
    if (!this.hint.active) return;
    this.holder.destroyAllChildren();
    this.holder.addChild(Res.imgItem(hintunlock));
    this.multiple.string = i18nMgr._getLabel('game_1620', [isBarrel ? secondBarrel.multiple : hintword]);
  };
}
