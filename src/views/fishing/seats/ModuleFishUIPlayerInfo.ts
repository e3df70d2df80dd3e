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

/** The value of the setting `ShowPeople` with which other players' names are shown in full. */
const fullNames = 2;

/** The card with information about a player at the table. */
export class ModuleFishUIPlayerInfo extends Component {
  head!: ComHeadItem;
  vipLabel!: Label;
  nameLabel!: Label;
  levelLabel!: Label;
  multipleLabel!: Label;
  /** The second row: coupons on the player's own card, gold on the others. */
  moneyRow!: Node;
  moneyCaption!: Label;
  moneyLabel!: Label;
  btnSend!: Node;
  /** Shows the level of the player's god of wealth. */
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

/** The level of the player's own god of wealth. It may have changed since the player sat down, so it isn't read from the seat. */
const ownGod = (): number => (CaiShenData.getStatus() && CaiShenData.getNowData()?.Level) || 0;
