/*
 * Fills the profile window from one of two sources: `cardOf` when `playerInfo` is set, otherwise
 * `ownCard`. `show` draws the whole window and calls `showPerson` for the name, picture, badge and
 * phone. The own profile redraws when notifications arrive, while another player's is drawn once.
 * The button handlers lead to other windows, some after sending a tracking id.
 */
import type { RankUserInfoResp } from '#cache/proto/schema';
import type { Rows } from '#common/forms/Rows';
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { Mgr } from '#common/Mgr';
import { showShop } from '#common/navigation/features';
import { setVipBadge } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import { RecodeData } from '#data/RecodeData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { LoginWay } from '#proto/LoginWay';
import { showQuality } from './CannonCell';
import type { CannonStage } from './CannonStage';
import { cardOf, type OwnedCannon, ownCard } from './playerCard';

const phoneAgreement = 3;

/** A player's profile: who they are, and which cannons they have. The player's own profile also leads to the settings of the account. */
export class Win1UserInfo extends WinBase {
  readonly head!: ComHeadItem;
  readonly person!: Node;
  readonly plusFrame!: Node;
  readonly vipIcon!: Sprite;
  readonly nameLabel!: Label;
  readonly idLabel!: Label;
  readonly lvLabel!: Label;
  readonly wingNumLabel!: Label;
  readonly cannLabel!: Label;
  readonly useLabel!: Label;
  readonly levelImg!: Sprite;
  readonly cannonStage!: CannonStage;
  readonly cannons!: Rows<OwnedCannon>;
  /** The nodes that only the player's own profile has. */
  readonly selfNodes!: Node[];
  readonly passwordBtn!: Node;
  readonly phoneNode!: Node;
  readonly txt_bind!: Label;

  /** The player to show. Must be set before the window opens; without it, the player's own profile is shown. */
  playerInfo: RankUserInfoResp | null = null;

  override onLoad(): void {
    this.show();
    // Another player's card comes from an answer that is already complete, so changes to the own
    // account don't concern it.
    if (this.playerInfo) return;
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, () => this.showPerson());
    // Draws everything again, where the observer above refreshes just the personal part and leaves
    // the cannons as they are.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, () => this.show());
  }

  onHelp(): void {
    Mgr.showWin2('Win2UInfoCannonHelp');
  }

  onShop(): void {
    showShop();
  }

  onVip(): void {
    Mgr.showWin1('Win1VipPower');
  }

  onMore(): void {
    RecodeData.sendRecodeById(40);
    Mgr.showWin1('Win1NewBag');
  }

  onTitle(): void {
    RecodeData.sendRecodeById(39);
    Mgr.showWin2('Win2MyTitle');
  }

  onName(): void {
    RecodeData.sendRecodeById(37);
    Mgr.showWin2('Win2ChangeName');
  }

  onHead(): void {
    RecodeData.sendRecodeById(38);
    Mgr.showWin2('Win2ChangeHead');
  }

  onPassword(): void {
    Mgr.showWin2('Win2ChangePass');
  }

  onPhone(): void {
    // With a phone already bound, the agreement opens first, set to the type for phones. Otherwise
    // the window for binding opens directly.
    if (UserData.chkPhoneBinded()) Mgr.showWin1('Win1AgreeMent', (_window, terms) => terms.initType(phoneAgreement));
    else Mgr.showWin1('Win1BindTel');
  }

  private show(): void {
    const { playerInfo } = this;
    // Both functions return the same shape, so the code below needs to ask whose profile it is
    // just where the layout differs.
    const { level, wingCount, multiple, cannon, wing, cannons } = playerInfo ? cardOf(playerInfo) : ownCard();
    this.setTitle(playerInfo ? '玩家信息' : '个人信息');
    // Runs before `showPerson`, which decides about the phone node by a rule of its own.
    for (const node of this.selfNodes) node.active = !playerInfo;
    if (playerInfo) this.fillRoomOfButtons();
    // A guest has no password to change.
    this.passwordBtn.active = Number(LS.get(G.cur_login_type)) !== LoginWay.visitor;
    this.showPerson();
    this.lvLabel.string = `Lv ${level}`;
    say(this.wingNumLabel, 'tip_315', wingCount);
    say(this.cannLabel, '最高炮倍：{a}', multiple);
    // `cannon` is null if no row was found for its id. The name is then empty, and the undefined
    // quality falls back to 0 in `showQuality`, which hides the badge.
    say(this.useLabel, (cannon?.Name ?? '') as string);
    showQuality(this.levelImg, cannon?.Quality);
    this.cannonStage.show(cannon, wing);
    // For the own profile these are at most three cannons. For another player they are all those
    // that have a row in the tables.
    this.cannons.fill(cannons);
  }

  /** Other players' profiles have no buttons. Uses the space for the list of cannons. */
  private fillRoomOfButtons(): void {
    this.person.y = -80;
    this.cannons.node.height = 420;
  }

  /** Shows the parts that the player can change while the window is open. */
  private showPerson(): void {
    // Builds the card anew instead of keeping the one from `show`, because a notification means
    // that the user data may have changed since.
    const { id, name, face, vip, isHonoured } = this.playerInfo ? cardOf(this.playerInfo) : ownCard();
    say(this.idLabel, '玩家ID：{a}', id);
    this.nameLabel.string = name;
    this.head.setHead(face);
    this.plusFrame.active = isHonoured;
    setVipBadge(this.vipIcon, vip);
    // Two conditions must hold: it is the player's own profile, and the setting 'bandPhone' is
    // exactly 1.
    this.phoneNode.active = !this.playerInfo && UserConfigData.findCfg('bandPhone') === 1;
    const isBound = UserData.chkPhoneBinded();
    // Takes the first label under the node as the caption of the action. Without any label,
    // `action` is undefined and the caption is skipped.
    const [action] = this.phoneNode.getComponentsInChildren(Label);
    if (action) say(action, isBound ? '更换手机号' : '绑定手机号');
    this.txt_bind.string = isBound ? i18nMgr._getLabel('tip_313') + UserData.getPhone() : i18nMgr._getLabel('tip_312');
  }
}
