import { Mgr } from '#common/Mgr';
import { handOver, isIdle } from '#common/navigation/handOver';
import { Alert } from '#common/windows/Alert';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { Component } from '#engine/Component';
import { G } from '#GameUtils/G';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { tellSeason } from '../season/tellSeason';
import { claimCards } from './claimCards';
import { askForInvitation } from './invitation';

/** Seconds in which the server tells what waits. */
const moment = 0.6;
/** Seconds between two looks whether what waits can come. */
const lookAgain = 1;

const goOn = () => StepPaymentData.onCompeleteTopup();

/** Shows a player who comes into the lobby, one after the other, what there is to see: after the login, or out of a room. */
export function greet(lobby: Component): void {
  lobby.scheduleOnce(async () => {
    // Windows would hide what they pay.
    await claimCards();
    if (!lobby.isValid) return;
    UserData.InitSetpPopWindows();
    checkPopview();
    tellSeason();
    askForInvitation(lobby);
    lobby.schedule(leadOn, lookAgain);
    observe(lobby, 'ZhanLingNewSeasonResp', () => greetSeason(lobby));
  }, moment);
}

/**
 * Full windows lead on when they close. An award or a message, which may have been in the way as well, doesn't.
 * While a lost connection is restored a window would have nothing to show.
 */
function leadOn(): void {
  if (!isIdle() || SocketMananger.isReconecting) return;
  if (StepPaymentData.allTopupQuene.length > 0) goOn();
  else UserData.set_first_login(1);
}

function checkPopview(): void {
  if (UserData.IsNew()) {
    handOver();
    return;
  }
  const isKicked = GameSceneData.chkIsKickFromFish();
  if (!isKicked && GameSceneData.getExitRoom()) {
    if (mustGiveName()) {
      Mgr.showRealNameWin();
      return;
    }
    StepPaymentData.initTopupQuene(G.TopupQueneType.ExitRoom);
    if (UserData.VarFishScore() > 0) StepPaymentData.pushTopupQuene({ TriggerValue: tellPearls, writeDB: false }, 0);
  } else if (!isKicked && StepPaymentData.allTopupQuene.length === 0) {
    return;
  }
  GameSceneData.setIsExitRoom(false);
  if (isKicked) tellReason();
  // Whoever was quick has a window open already, whose end leads on.
  else handOver();
}

function mustGiveName(): boolean {
  return UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1 && !UserData.getIsAuth();
}

function tellReason(): void {
  Alert.alertTxt(GameSceneData.getKickReason(), goOn);
  GameSceneData.chkIsKickFromFish(true);
}

/** Pearls from the room buy things in the gift shop. */
function tellPearls(): void {
  const text = i18nMgr._getLabel('tip_241', [fullNumber(UserData.VarFishScore())]);
  Alert.confirmNew(text, () => Mgr.showWin1('Win1GiftShop'), goOn, 1);
}

/** For who was in the lobby at midnight: what the new day pays. */
export function greetDay(lobby: Component): void {
  lobby.scheduleOnce(() => claimCards(), moment);
}

/** For who is in the lobby when a season begins, at whatever hour. What a new day pays comes before it. */
function greetSeason(lobby: Component): void {
  lobby.scheduleOnce(async () => {
    await claimCards();
    if (lobby.isValid) tellSeason();
  }, moment);
}
