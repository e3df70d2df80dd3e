/*
 * Fills the window from one row, then lets its button either lead to where the item can be had or
 * ask the server to put it on. `setItemInfo` must run before a tap, since the button works on the
 * row stored there.
 */
import { Mgr } from '#common/Mgr';
import { jump } from '#common/navigation/jump';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import type { Button } from '#engine/controls/Button';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { packCannonWing } from '#rules/cannonWing';
import type { CannonRow } from '#rules/Tables';
import { showQuality } from '../profile/CannonCell';
import type { CannonStage } from '../profile/CannonStage';
import { shopPrice } from './obtaining';

/**
 * The `CannonType` of a cannon; rows with another value are treated as wings.
 */
const cannon = 0;

/** Describes a cannon or a wing, and lets the player put it on. */
export class Win2NewBagItem extends WinBase {
  readonly aniNode!: CannonStage;
  readonly levelImg!: Sprite;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;
  readonly detailTxt!: RichText;
  readonly getWayLabel!: Label;
  readonly button!: Button;
  readonly btnLabel!: Label;

  private row!: CannonRow;

  setItemInfo(row: CannonRow, isWorn: boolean): void {
    this.row = row;
    const isCannon = row.CannonType === cannon;
    this.setTitle(isCannon ? 'game_849' : 'tip_377');
    say(this.nameLabel, row.Name);
    say(this.desLabel, row.Desc);
    this.detailTxt.string = i18nMgr._getLabel(row.AbilityDesc);
    this.getWayLabel.string = `${i18nMgr._getLabel('tip_407')} ${i18nMgr._getLabel(row.GetType)}`;
    showQuality(this.levelImg, row.Quality);
    this.aniNode.show(isCannon ? row : null, isCannon ? null : row);
    this.button.interactable = !isWorn;
    // The label follows the state: worn, owned, or else the shop's price. If the shop doesn't sell
    // the item, the price is empty and the way to get it is shown instead.
    if (isWorn) say(this.btnLabel, 'tip_408');
    else if (this.isOwned) say(this.btnLabel, 'tip_388');
    else say(this.btnLabel, (shopPrice(row) || row.GetType) as string);
  }

  async onBtnClicked(): Promise<void> {
    const { ItemId, CannonType, Get } = this.row;
    if (!this.isOwned) {
      jump(Get);
      return;
    }
    // The server gets cannon and wing together, so the part that isn't being changed is filled in
    // from what is worn now. Without it, a new cannon would take off the wing.
    const packed = CannonType === cannon ? [ItemId, CannonData.getWingId()] : [CannonData.getPaoId(), ItemId];
    const { CannonID = 0 } = await this.ask('ChangeCannonReq', { CannonID: packCannonWing(packed[0] as number, packed[1] as number) });
    // The id from the answer is stored, and before the notification, because the list reads the
    // worn cannon and wing again when it hears `changePao`.
    CannonData.setCannonID(CannonID);
    LNotificationCenter.postNotification(NotifyKey.changePao);
    Mgr.alertTxt('tip_406');
    this.close();
  }

  /**
   * Asked anew at each use, so a tap goes by what is owned then and not when the window was
   * filled.
   */
  private get isOwned(): boolean {
    return CannonData.chkIsValid(this.row);
  }
}
