import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import type { MessageName, ResponseOf } from '#proto/messages';
import { isLogged } from '../loggable';
import { CommandManager } from '../message/CommandManager';
import { enterByAccount, enterGame, resumeGame } from './entry';
import { receiveGift } from './giftCode';
import { leaveLobby, leaveRoom } from './kicks';
import { do_login } from './login';
import { SocketMananger } from './SocketMananger';
import { handleServerError } from './serverErrors';

/** What the client does for messages that concern all of it. */
const handlers: { [Name in MessageName]?: (reply: ResponseOf<Name>) => void } = {
  ServerInited: do_login,
  HeartBeat: () => SocketMananger.resetHeartOverTime(),
  LoginFastReq(record) {
    enterGame(record);
    Channel.reportedModel();
  },
  LoginAccountReq: enterByAccount,
  LoginRegisterReq: enterByAccount,
  ReconnectLoginFastReq: resumeGame,
  LoginFastCheckResp: () => SocketMananger.disconnect(),
  OperateError: ({ ErrorCode = 0 }) => handleServerError(ErrorCode),
  LobbryKickPlayer: leaveLobby,
  KickPlayer: ({ Reason }) => leaveRoom(Reason),
  // A 0 or an empty text means that the value hasn't changed.
  UserInfo: (record) => Player.update(Object.fromEntries(Object.entries(record).filter(([, value]) => value))),
  SyncTime: (reply) => GlobalTimer.onUpdateServerTimer(reply),
  ActivityUseCode(reply) {
    LNotificationCenter.postNotification(NotifyKey.ActivityUseCodeRes, SocketMgrHandler.activityUseCodeType);
    SocketMgrHandler.activityUseCodeType = 0;
    receiveGift(reply);
  },
};

/** Handles messages before their observers are called. */
export const SocketMgrHandler = {
  /** The purpose of the next gift code: 1 for the partner's gift. It is posted together with the result. */
  activityUseCodeType: 0,

  postMessage(name: MessageName, reply: object): void {
    if (isLogged(name)) consoleLog('数据接收', CommandManager.findMsg(name).key);
    handlers[name]?.(reply as never);
  },
};
