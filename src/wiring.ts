/*
 * Joins the ports that lower layers call to the managers that do the work. The `connect` calls run
 * once, when this module is first imported. Members given by bare reference are read at that
 * moment and lose their owner as `this`; those in arrow functions are looked up on their owner at
 * each call.
 */
import { isIdle } from '#common/navigation/handOver';
import { gameJump } from '#common/navigation/jump';
import { tellMissing } from '#common/navigation/missing';
import { sceneName } from '#common/navigation/sceneBase';
import { tell } from '#common/navigation/tell';
import { ShopManager } from './common/charges/ShopManager';
import { Mgr } from './common/Mgr';
import { RedPointManager } from './common/redPoints/RedPointManager';
import { Alert } from './common/windows/Alert';
import { mayPopUp } from './common/windows/popupRules';
import { BagData } from './data/BagData';
import { FuncCfg } from './data/FuncCfg';
import { HallBtnManager } from './data/HallBtnManager';
import { RecodeData } from './data/RecodeData';
import { GameSceneData } from './data/room/GameSceneData';
import { SavedAccounts } from './data/SavedAccounts';
import { UserConfigData } from './data/UserConfigData';
import { UserData } from './data/UserData';
import { Channel } from './GameUtils/ports/Channel';
import { Link } from './GameUtils/ports/Link';
import { Player } from './GameUtils/ports/Player';
import { connect } from './GameUtils/ports/port';
import { Room } from './GameUtils/ports/Room';
import { Settings } from './GameUtils/ports/Settings';
import { Ui } from './GameUtils/ports/Ui';
import { SocketMananger } from './network/socket/SocketMananger';
import { SDKManager } from './platform/SDKManager';

// Lower layers of the client ask higher ones through interfaces. Here each interface gets those who answer it.

connect(Link, SocketMananger);

connect(Ui, {
  scene: sceneName,
  showLogin: Mgr.showLogin,
  showMain: Mgr.showMain,
  quickGame: () => Mgr.quickGame(),
  // Does nothing if the first name from `getwinName` is already the requested one, so a repeated
  // request doesn't show that window again.
  showWin1(name) {
    const [full] = Mgr.getwinName();
    if (full !== name) Mgr.showWin1(name);
  },
  showWin2: Mgr.showWin2,
  // The fourth character of the name picks the layer: 'Win2holyMonsterTask' has '2' there and goes
  // to `showWin2`. Any other character, or a shorter name, falls back to `showWin1`. The method is
  // told to the window from the callback, because the window isn't at hand before; without a
  // method, nothing is told.
  open(name, method, ...args) {
    const show = { 1: Mgr.showWin1, 2: Mgr.showWin2, 3: Mgr.showWin3, 4: Mgr.showWin4 }[name[3] ?? ''] ?? Mgr.showWin1;
    show(name, (window) => method && tell(window, name, method, ...args));
  },
  redPoint: RedPointManager.productPointInfo,
  jump: gameJump,
  mayPopUp,
  // Only a quiet pop-up carries `isWelcome`; otherwise the key is absent.
  popUp: (open, done, isQuiet) => Mgr.popUp(open, isQuiet ? { done, isWelcome: isIdle } : { done }),
  tellMissing,
  waiting: Mgr.waiting,
  showReconnectTip: Mgr.showReconnectTip,
  toast: (text, params) => Mgr.alertTxt(text, params),
  alert: Alert.alertTxt,
  disconnected: Mgr.showConnectionLost,
  // Only the first choice can carry an action; the second one is just a text here.
  ask: (txt, desc1, desc1Func, desc2) => Alert.Win3Alert({ txt, ttype: 1, desc1, desc1Func, desc2, close: true }),
  credit: Mgr.credit,
  showAwards: Mgr.showWin3AlertDrop,
});

connect(Player, {
  id: UserData.UserID,
  // The order matters: `keepCurrent` isn't handed the account, so `UserData` must receive it
  // first.
  enter(account) {
    UserData.onReceiveData(account);
    SavedAccounts.keepCurrent();
  },
  update: (changes) => UserData.onChanges(changes),
  isNew: UserData.IsNew,
  cannon: UserData.Cannon,
  itemExpire: (id) => BagData.getItemExpire(id),
  // Reads the property at each call. A bare reference would freeze the value it had during wiring.
  deletionEnds: () => UserConfigData.DeleteEndTime,
});

connect(Room, {
  cached: GameSceneData.getCacheRoomInfo,
  isByOrCPL: GameSceneData.isByOrCPL,
  isLittleGame: GameSceneData.isLittleGame,
  clear: GameSceneData.clearPlayerData,
  setKicked: GameSceneData.setBeKickFromFish,
  setExited: GameSceneData.setIsExitRoom,
});

connect(Settings, {
  findCfg: (name, fallback) => UserConfigData.findCfg(name, fallback),
  masksNames: () => UserConfigData.getTotalController().showFullName === 1,
  sensitiveWords: () => FuncCfg.getItemSensitive(),
  setTotalController: (switches) => UserConfigData.setTotalController(switches),
  setPhpCfg: (config) => UserConfigData.setPhpCfg(config),
  rebuildHallButtons: HallBtnManager.setJson,
});

connect(Channel, {
  pay: SDKManager.pay,
  dateReport: SDKManager.dateReport,
  reportedModel: SDKManager.reportedModel,
  compensationOrder: SDKManager.compensationOrder,
  // `instance` is read only when the shop is initialised, so wiring doesn't touch it.
  initShop: () => ShopManager.instance.init(),
  sendLogToServer: (lines) => RecodeData.sendLogToServer(lines),
});
