import { AppConfig } from '../../cfg/AppConfig';
import { Mgr } from '../../common/Mgr';
import { handOver } from '../../common/mgr/handOver';
import { getQueryHashString } from '../../common/utils/page';
import { Alert } from '../../common/windows/Alert';
import { FunSwitchManager } from '../../common/windows/FunSwitchManager';
import { GameSceneData } from '../../data/room/GameSceneData';
import { StepPaymentData } from '../../data/StepPaymentData';
import { UserConfigData } from '../../data/UserConfigData';
import { UserData } from '../../data/UserData';
import { G } from '../../GameUtils/G';
import { GlobalTimer } from '../../GameUtils/GlobalTimer';
import { LS } from '../../GameUtils/LS';
import { i18nMgr } from '../../i18n/i18nMgr';
import { observe, stopObserving } from '../../network/message/observe';
import { SocketMananger } from '../../network/socket/SocketMananger';

/** Shows what a player finds on coming into the lobby: after the login, or out of a room. */
export function greet(): void {
  if (UserData.IsNew()) {
    LS.set('newVersionTip', AppConfig.release.APP_RELEASE_CODE);
    handOver();
    return;
  }
  if (GameSceneData.chkIsKickFromFish(true)) {
    Alert.alertTxt('tip_210');
  } else if (GameSceneData.getExitRoom()) {
    if (mustGiveName()) {
      Mgr.showWin1('Win1RealName');
      return;
    }
    StepPaymentData.initTopupQuene(G.TopupQueneType.ExitRoom);
    const pearls = UserData.VarFishScore();
    if (pearls > 0) StepPaymentData.pushTopupQuene({ TriggerValue: () => tellPearls(pearls), writeDB: false }, 0);
  } else if (StepPaymentData.allTopupQuene.length === 0) {
    UserData.set_first_login(1);
    return;
  }
  GameSceneData.setIsExitRoom(false);
  // Whoever was quick has a window open already, whose end leads on.
  handOver();
}

/** Whoever comes by a friend's link may bind the friend, as long as the server lets. */
export function checkInvitation(lobby: object): void {
  const friend = Number(getQueryHashString('inviteUid') ?? 0);
  if (!friend || friend === UserData.UserID() || !FunSwitchManager.getSwitchState('share')) return;
  observe(lobby, 'SelectRedPackets', ({ BindUser = 0, InviteExpireTime = 0 }) => {
    stopObserving(lobby, 'SelectRedPackets');
    if (BindUser !== 0 || InviteExpireTime <= GlobalTimer.getServerTimeM()) return;
    const isFirst = !Mgr.getWin1() && StepPaymentData.allTopupQuene.length === 0;
    StepPaymentData.pushTopupQuene({ TriggerValue: () => Mgr.showWin1('Win1NewRedPackets'), writeDB: false });
    if (isFirst) StepPaymentData.onCompeleteTopup();
  });
  SocketMananger.send('SelectRedPackets');
}

function mustGiveName(): boolean {
  return UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1 && !UserData.getIsAuth();
}

/** Pearls from the room buy things in the gift shop. */
function tellPearls(pearls: number): void {
  const text = i18nMgr._getLabel('tip_241', [pearls]);
  Alert.Win3Alert({
    txt: text,
    ttype: 1,
    desc1: 'game_20',
    desc1Func: () => Mgr.showWin1('Win1GiftShop'),
    desc2: 'common_7',
    desc2Func: StepPaymentData.onCompeleteTopup,
  });
}
