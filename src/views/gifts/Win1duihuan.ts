import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { EditBox } from '#engine/controls/EditBox';
import type { Toggle } from '#engine/controls/Toggle';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import { verifyPhoneNum } from '#rules/typed';
import { hearExchanges } from './exchange';

/** Something that is delivered outside the game: a gift from the shop or, with `UseType`, an item from the bag. */
interface Prize {
  readonly ID?: number;
  /** A text key or a text. */
  readonly Desc?: string;
  readonly Icon?: string;
  /** How it is delivered. */
  readonly Type?: number;
  readonly UseType?: number;
}

/** Ways of delivery that need more than a phone number. */
const [toChat, byPost] = [2, 3];

/** Asks where a prize from the gift shop should be sent. */
export class Win1duihuan extends WinBase {
  readonly nameLabel!: Label;
  readonly icon!: Sprite;
  readonly numberTitle!: Label;
  readonly number!: EditBox;
  readonly address!: EditBox;
  readonly addressLine!: Node;
  readonly agree!: Toggle;

  private prize: Prize = {};
  private isYiling = false;

  /** `isYiling` is true if the player pays with redeem tokens. */
  init(prize: Prize, isYiling = false): void {
    this.prize = prize;
    this.isYiling = isYiling;
  }

  override onLoad(): void {
    hearExchanges();
    const { Desc = '', Icon = '', Type } = this.prize;
    say(this.nameLabel, Desc);
    setSpriteFrame(this.icon, resPaths.imgItemByname(Icon));
    this.addressLine.active = Type === byPost;
    this.agree.isChecked = LS.get(agreeKey()) === '1';
    if (Type !== toChat) return;
    say(this.numberTitle, 'QQ号:');
    if (this.number.placeholderLabel) say(this.number.placeholderLabel, '请输入QQ号');
  }

  override onDisable(): void {
    LS.set(agreeKey(), this.agree.isChecked ? '1' : '0');
  }

  onAgreeBtnClicked(): void {
    Mgr.showWin3('Win3ContentTip');
  }

  onSubmit(): void {
    const { ID, Type, UseType } = this.prize;
    const [Phone, Address] = [this.number.string, this.address.string.trim()];
    const isChat = Type === toChat;
    const isWrong = hasFault(
      [!this.agree.isChecked, '请阅读并勾选《实物兑换免责协议》'],
      [isChat && Phone === '', 'QQ号码不能为空，请重新输入'],
      [Phone === '', '电话号码不能为空，请重新输入'],
      [!isChat && !verifyPhoneNum(Phone), '请输入正确的电话号码'],
      [Type === byPost && Address === '', '请输入收货地址'],
    );
    if (isWrong) return;
    if (UseType) this.redeemItem(Phone);
    else this.sends('GiftExchange', { ID, Phone, Address, Type: this.isYiling ? 2 : 1 });
    this.close();
  }

  private redeemItem(PhoneNumber: string): void {
    request({
      owner: this,
      name: 'PhoneBillConvertReq',
      body: { PropID: this.prize.ID, PhoneNumber, PropCount: 1 },
      answered({ PropID = 0, PropCount = 0 }) {
        BagData.setItemCnt(PropID, PropCount);
        Mgr.alertTxt('tip_457');
        LNotificationCenter.postNotification(NotifyKey.ON_BAG_DATA_UPDATE);
      },
    });
  }
}

/** The storage key for the accepted terms. Several players may use the same device. */
const agreeKey = () => `changeAgree${PlayerRecord.UserID()}`;
