import type { ComHeadItem } from '#common/items/ComHeadItem';
import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { CaiShenData } from '#data/CaiShenData';
import { LetterKind } from '#data/MailData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';

/** Names of others are shown in full. */
const fullNames = 2;

/** The card about a player at the table. */
export class ModuleFishUIPlayerInfo extends Component {
  head!: ComHeadItem;
  vipLabel!: Label;
  nameLabel!: Label;
  levelLabel!: Label;
  multipleLabel!: Label;
  /** The second row: an own player's coupons, the gold of others. */
  moneyRow!: Node;
  moneyCaption!: Label;
  moneyLabel!: Label;
  /** What the own coupons are good for. */
  couponTip!: Node;
  btnSend!: Node;
  /** Level of the god of wealth. */
  wealth!: Node;
  csLv!: Label;

  private userId = 0;

  ctor(chair: number): void {
    const player = GameSceneData.getPlayerData(chair);
    if (!player) {
      this.closePlayerInfo();
      return;
    }
    this.userId = player.UserID;
    const isSelf = GameSceneData.isOwnChair(chair);
    this.head.setHead(player.FaceID);
    this.vipLabel.string = String(player.VipLevel);
    this.levelLabel.string = String(player.Level);
    this.multipleLabel.string = fullNumber(GameSceneData.getPaoTimes(chair));
    const isNamed = isSelf || UserConfigData.findCfg('ShowPeople') === fullNames;
    this.nameLabel.string = isNamed ? player.NickName : hideNickStr(player.NickName);
    this.moneyRow.active = isSelf || !GameSceneData.isRoom('temple');
    this.moneyCaption.string = i18nMgr._getLabel(isSelf ? 'game_76' : 'tip_458');
    this.moneyLabel.string = fullNumber(isSelf ? player.Lottery : Math.max(0, player.Score));
    this.couponTip.active = isSelf;
    const level = isSelf ? ownGod() : (player.CsLv ?? 0);
    this.wealth.active = level > 0;
    this.csLv.string = String(level);
    this.btnSend.active = !isSelf && UserConfigData.findCfg('mailPrivate') === 1;
  }

  closePlayerInfo(): void {
    ResManager.instance().destroyNode(this.node);
  }

  onClickPrivate(): void {
    const neededVip = UserConfigData.findCfg('mailPrivateVipLevel');
    if (UserConfigData.findCfg('mailPrivate') < 1) Mgr.alertTxt('tip_529');
    else if (GameSceneData.isByOrCPL() && GameSceneData.getCacheRoomInfo()?.Level === 1) Mgr.alertTxt('tip_830');
    else if (neededVip > PlayerRecord.VipLevel()) Mgr.alertTxt(`Vip${neededVip}${i18nMgr._getLabel('tip_831')}`);
    else {
      Mgr.showWin2('Win2MailPrivate', (_window, letter) => letter.init(this.userId, LetterKind.Private));
    }
  }
}

/** The own one may have woken or grown since the player sat down. */
const ownGod = (): number => (CaiShenData.getStatus() && CaiShenData.getNowData()?.Level) || 0;
