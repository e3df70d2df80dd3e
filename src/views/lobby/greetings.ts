import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { Alert } from '#common/windows/Alert';
import { mayPopUp } from '#common/windows/popupRules';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { i18nMgr } from '#i18n/i18nMgr';
import { cardsPay, fetchCardPay } from './cardPay';
import { invitation, showInvitation } from './invitation';

/** Something that opens by itself in the lobby. */
export interface Greeting {
  readonly name: string;
  /** Whether it has something for the player now: to claim, or to know. */
  readonly waits: () => boolean;
  readonly open: () => void;
  /** It comes as often as it waits, and out of a room, too. The others come once a day, with a login. */
  readonly always?: true;
  /** Nobody goes on before it. */
  readonly isFirst?: true;
}

/**
 * All that opens by itself, in its order. Each time that the player comes into the lobby the first that waits does, and no
 * other: those behind it have their buttons with red points. Offers have no place here, only what can be claimed.
 */
export const greetings: readonly Greeting[] = [
  { name: 'thrownOut', waits: () => GameSceneData.chkIsKickFromFish(), open: tellReason, always: true },
  { name: 'realName', waits: mustGiveName, open: () => Mgr.showRealNameWin(), always: true },
  { name: 'newcomer', waits: () => UserData.IsNew(), open: welcome, isFirst: true },
  { name: 'cards', waits: cardsPay, open: fetchCardPay, always: true },
  { name: 'pearls', waits: () => GameSceneData.getExitRoom() && UserData.VarFishScore() > 0, open: tellPearls, always: true },
  // A newcomer is welcomed first, and reads this after the first room.
  { name: 'invitation', waits: () => invitation.waits, open: showInvitation, always: true },
  { name: 'seasonOver', waits: () => SaiJiInfoDate.left !== null, open: () => SaiJiInfoDate.showResultWin(), always: true },
  popup('sevenDays', 9),
  popup('signIn', 12),
  { name: 'season', waits: () => SaiJiInfoDate.isStartDue, open: () => SaiJiInfoDate.showStartWin() },
  popup('luckyMoney', 21),
  popup('wealth', 20),
  popup('activities', 14),
];

/** A row of `CfgPopupUi`, which waits by its rule in `popupRules`. */
function popup(name: string, id: number): Greeting {
  const open = () => {
    const target = FuncCfg.getCfgPopupUi(id);
    if (target) gameJump(target);
  };
  return { name, waits: () => mayPopUp(id), open };
}

function tellReason(): void {
  Alert.alertTxt(GameSceneData.getKickReason());
  GameSceneData.chkIsKickFromFish(true);
}

function mustGiveName(): boolean {
  return UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1 && !UserData.getIsAuth();
}

function welcome(): void {
  Mgr.showWin1('Win1newPlayer');
  UserData.set_is_new(false);
}

/** Pearls from the room buy things in the gift shop. */
function tellPearls(): void {
  const text = i18nMgr._getLabel('tip_241', [UserData.VarFishScore()]);
  Alert.Win3Alert({ txt: text, ttype: 1, desc1: 'game_20', desc1Func: () => Mgr.showWin1('Win1GiftShop'), desc2: 'common_7' });
}
