import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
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

/** Seconds that the server gets to send what is waiting for the player. */
const moment = 0.6;
/** Seconds between two attempts to open the next window. */
const lookAgain = 1;

const goOn = () => StepPaymentData.onCompeleteTopup();

/** Shows a player who enters the lobby, after the login or from a room, all windows that are planned for them, one after the other. */
export function greet(lobby: Component): void {
  lobby.scheduleOnce(async () => {
    // The cards come first, because the windows would cover their payment.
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
 * Opens the next planned window when nothing else is open. Full windows do this when they close, but awards and messages don't.
 * Waits while the connection is being restored, because the window would have nothing to show.
 */
function leadOn(): void {
  if (!isIdle() || SocketMananger.isReconecting) return;
  if (StepPaymentData.allTopupQuene.length > 0) goOn();
  else UserData.set_first_login(1);
}

/** Opens the first planned window. After a login the queue is filled already; for players who come from a room it is filled here. */
function checkPopview(): void {
  if (UserData.IsNew()) {
    leadOn();
    return;
  }
  const isKicked = GameSceneData.chkIsKickFromFish();
  if (!isKicked && GameSceneData.getExitRoom()) {
    if (mustGiveName()) {
      Mgr.showRealNameWin();
      return;
    }
    StepPaymentData.initTopupQuene(G.TopupQueneType.ExitRoom);
    // If the connection is restored before the player reads this, the server's next message brings no pearls.
    const pearls = UserData.VarFishScore();
    if (pearls > 0) StepPaymentData.pushTopupQuene({ TriggerValue: () => tellPearls(pearls), writeDB: false }, 0);
  } else if (!isKicked && StepPaymentData.allTopupQuene.length === 0) {
    return;
  }
  GameSceneData.setIsExitRoom(false);
  if (isKicked) tellReason();
  else leadOn();
}

function mustGiveName(): boolean {
  return UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1 && !UserData.getIsAuth();
}

function tellReason(): void {
  Alert.alertTxt(GameSceneData.getKickReason(), goOn);
  GameSceneData.chkIsKickFromFish(true);
}

/** Tells the player how many pearls they bring from the room, and offers the gift shop, where they can be spent. */
function tellPearls(pearls: number): void {
  const text = i18nMgr._getLabel('tip_241', [fullNumber(pearls)]);
  Alert.confirmNew(text, () => Mgr.showWin1('Win1GiftShop'), goOn, 1);
}

/** Pays the cards of a new day to a player who is in the lobby at midnight. */
export function greetDay(lobby: Component): void {
  lobby.scheduleOnce(() => claimCards(), moment);
}

/** Shows a new season to a player who is in the lobby when it begins. The payments of a new day come first. */
function greetSeason(lobby: Component): void {
  lobby.scheduleOnce(async () => {
    await claimCards();
    if (lobby.isValid) tellSeason();
  }, moment);
}
