/*
 * Fills the page from two requests, one for the recharge steps and one for the keys and chests.
 * The inherited fill turns the first reply into rows and notes in waits whether one can be
 * claimed.
 */
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import { showShop } from '#common/navigation/features';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { WinterPart, winterCharges } from '#rules/winter';
import { boxesIn, canOpen, keyRefusals } from './boxes';
import { WinterSteps } from './WinterSteps';

/** Awards for today's recharges. Recharges also bring keys, which open chests. */
export class WinterCharges extends WinterSteps {
  readonly boxes!: BoxTrack;
  readonly keys!: Label;

  /**
   * This number also selects the request's InfoType, the OptType of a claim and the red point.
   */
  protected readonly part = WinterPart.charges;
  protected override readonly undone = 'go';
  protected override readonly isMoney = true;

  override onLoad(): void {
    this.asks('DoubleDanInfoReq', ({ RechargeGiftInfo }) => this.fill(winterCharges, RechargeGiftInfo), { InfoType: this.part });
    this.asks('SpringKeyOpenBoxInfoResp', ({ KeyCnts = 0, ListInfo }) => {
      this.keys.string = fullNumber(KeyCnts);
      this.boxes.fill(KeyCnts, boxesIn(ListInfo));
      // One red point stands for both steps and chests. It is set only here and reads waits, so it
      // relies on the steps having been filled before.
      RedPointManager.productPointInfo('hzjActive', this.waits || canOpen(ListInfo), this.part);
    });
    this.earns('DoubleDanGetAwardReq');
    this.earns('SpringKeyOpenBoxAwardReq', undefined, { refusals: keyRefusals });
  }

  onGo(): void {
    showShop();
  }

  onBox({ id }: BoxWithId): void {
    this.sends('SpringKeyOpenBoxAwardReq', { ID: id });
  }
}
