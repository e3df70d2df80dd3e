import { Res } from '#common/res/Res';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { secondBarrel } from './unlocking';

/** What one of the next multiples brings, beside the button that unlocks them. */
export class UnlockHint extends Component {
  hint!: Node;
  /** Holds the picture of the item, or the cannon that it is. */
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
    // No table knows the second barrel, and one row announces it too early.
    const isBarrel = hintunlock === secondBarrel.item;
    this.hint.active = isBarrel || (hintunlock > 0 && Boolean(FuncCfg.getItemDataByID(hintunlock) ?? BagData.getCannonCfg(hintunlock)));
    if (!this.hint.active) return;
    this.holder.destroyAllChildren();
    this.holder.addChild(Res.imgItem(hintunlock));
    this.multiple.string = i18nMgr._getLabel('game_1620', [isBarrel ? secondBarrel.multiple : hintword]);
  };
}
