/*
 * Checks the recipient and the number that were typed in, asks the player to confirm, and then
 * sends the gift. `init` must run first, because the id it stores determines the stock shown, the
 * upper limit and the item sent.
 */
import { hasFault } from '#common/forms/input';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { EditBox } from '#engine/controls/EditBox';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** The lowest id that a player can have. */
const firstPlayer = 100_001;

/** Gives a number of one item to another player. */
export class Win2Give extends WinBase {
  readonly item!: CommProp;
  readonly nameLabel!: Label;
  readonly owned!: Label;
  readonly idEdit!: EditBox;
  readonly countEdit!: EditBox;

  private id = 0;

  init(id: number): void {
    this.id = id;
    const held = BagData.getItemCnt(id);
    this.item.setData({ id, num: held });
    say(this.nameLabel, FuncCfg.getItemDataByID(id)?.Name ?? '');
    this.owned.string = `${i18nMgr._getLabel('tip_493')}: ${held}`;
  }

  onBtnSend(): void {
    const { id } = this;
    const [to, count] = [this.idEdit.string, this.countEdit.string];
    const Counts = Number.parseInt(count, 10);
    // Each pair holds a condition that means a fault, and its text. The condition for the number
    // is negated so that an empty box is refused too: it parses to NaN, for which both comparisons
    // are false.
    const isWrong = hasFault(
      [Number(to) < firstPlayer, 'tip_494'],
      [Number(to) === PlayerRecord.UserID(), 'tip_495'],
      [!(Counts > 0 && Counts <= BagData.getItemCnt(id)), 'tip_496'],
    );
    if (isWrong) return;
    const text = i18nMgr._getLabel('tip_497', [to, count, FuncCfg.getItemDataByID(id)?.Name ?? '']);
    Alert.alertTxt(text, () => this.send(Number(to), Counts), true);
  }

  private send(DestUserID: number, Counts: number): void {
    request({
      owner: this,
      name: 'GiveProp',
      body: { DestUserID, Info: { ID: this.id, Counts } },
      answered: ({ Info }) => {
        // The answer's count replaces the stock and isn't subtracted from it. It must be stored
        // before the notification, so that listeners read the new number.
        BagData.setItemCnt(Info?.ID ?? 0, Info?.Counts ?? 0);
        LNotificationCenter.postNotification(NotifyKey.ON_BAG_DATA_UPDATE);
        Mgr.alertTxt('tip_803');
        // The window may already be gone when the answer comes; the stock is updated all the same.
        if (this.isValid) this.close();
      },
    });
  }
}
