import { loadSpine } from '#common/res/loading';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { i18nMgr } from '#i18n/i18nMgr';

const [leftPoint, rightPoint] = [15, 16];

/** Shows the rights of one VIP level at a time, and what the player's next level would bring. */
export class VipPowerShowScr extends Component {
  readonly cannon!: Skeleton;
  readonly level!: Label;
  readonly rights!: RichText;
  /** The rights of the player's next level. */
  readonly nextRights!: Label;

  private readonly infos = ConfigTables.find('CfgVipPower');
  private curInde = 0;

  override onLoad(): void {
    this.turnTo(Math.max(0, PlayerRecord.VipLevel() - 1));
    this.showNext();
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.showNext);
  }

  onLeftBtnClicked(): void {
    this.turnTo(this.curInde - 1);
    RecodeData.sendRecodeById(leftPoint);
  }

  onRightBtnClicked(): void {
    this.turnTo(this.curInde + 1);
    RecodeData.sendRecodeById(rightPoint);
  }

  onBuyBtnClicked(): void {
    StepPaymentData.openFor(G.TopupQueneType.Recharge);
  }

  /** The first level follows after the last one. */
  private turnTo(index: number): void {
    const count = this.infos.length;
    this.curInde = (index + count) % count;
    const shown = this.curInde + 1;
    this.level.string = `VIP${shown}`;
    this.rights.string = i18nMgr._getLabel(this.infos[this.curInde]?.Desc ?? '');
    loadSpine(`res/ani/pao/v${shown}`, (data) => {
      // The player may have turned to another level while this was loading.
      if (!this.isValid || shown !== this.curInde + 1) return;
      this.cannon.data = data;
      this.cannon.setAnimation(0, 'animation', true);
    });
  }

  private showNext(): void {
    this.nextRights.string = i18nMgr._getLabel(this.infos[PlayerRecord.VipLevel()]?.NextVipDesc ?? '');
  }
}
