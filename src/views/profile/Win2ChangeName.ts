/*
 * Asks for the price of a new name, shows it, and sends the name that the player types. The reply
 * to 'NickNameInfo' sets `cost`, which `onSure` compares with what the player owns before it sends
 * 'ModifyNickName'. Local data changes only once that request is answered.
 */
import { hasFault } from '#common/forms/input';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { UserData } from '#data/UserData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { checkSensitive } from '#GameUtils/texts';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { chkValidString } from '#rules/typed';

/** Changes the player's name. */
export class Win2ChangeName extends WinBase {
  readonly nickName!: EditBox;
  readonly free!: Node;
  readonly price!: Node;
  readonly coin!: Sprite;
  readonly count!: Label;

  private cost = { ID: ItemId.Gold, Counts: 0 };

  override onLoad(): void {
    this.asks('NickNameInfo', (reply) => this.show(reply));
  }

  /** Changes the name. It is paid for even if the window closes before the answer. */
  onSure(): void {
    const { ID, Counts } = this.cost;
    // Read once here, so typing while the request is under way doesn't change the name that is
    // stored on the answer.
    const NickName = this.nickName.string;
    // Each pair holds a condition and the text key for it. With a price of 50 and 49 owned, for
    // example, the second condition is true.
    const isWrong = hasFault([NickName === '', 'tip_428'], [ownedOf(ID) < Counts, 'tip_521'], [!chkValidString(NickName), 'tip_430']);
    if (isWrong || checkSensitive(NickName)) return;
    const answered = ({ Info }: ResponseOf<'ModifyNickName'>) => {
      Mgr.alertTxt('tip_434');
      UserData.setUserName(NickName);
      // Deducts the amount in the answer, not the price shown earlier: 50 becomes a change of -50.
      // Without a charge the bag stays untouched, and the notification is posted here instead.
      if (Info?.Counts) BagData.updateItem(Info.ID ?? 0, -Info.Counts);
      else LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
      if (this.isValid) this.close();
    };
    request({ owner: this, name: 'ModifyNickName', body: { NickName }, answered });
  }

  private show({ Info }: ResponseOf<'NickNameInfo'>): void {
    // A reply without `Info` counts as a price of 0, so the change is shown as free.
    const { ID = 0, Counts = 0 } = Info ?? {};
    this.cost = { ID, Counts };
    this.free.active = Counts === 0;
    this.price.active = Counts > 0;
    if (Counts === 0) {
      // After a reconnection the price is requested again. What the player has typed by then stays.
      this.nickName.string ||= UserData.NickName();
      return;
    }
    this.count.string = `x${Counts}`;
    setSpriteFrame(this.coin, resPaths.imgItemPath(ID));
  }
}
