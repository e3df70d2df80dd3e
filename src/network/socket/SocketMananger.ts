import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';
import { guarded } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import type { Draft, Exact, MessageName, RequestOf } from '#proto/messages';
import { isLogged, loggable } from '../loggable';
import { CommandManager } from '../message/CommandManager';
import { openEarly } from './GameSocket';
import { HeartBeat } from './HeartBeat';
import { Reconnect } from './Reconnect';
import { prepareMessages, ServerLine } from './ServerLine';

/** Called with each message before all observers. */
type FirstListener = (name: MessageName, body: object) => void;

interface HeldMessage {
  userId: number;
  send(): void;
}

/** Requests for the awards of purchases. They are only sent while the player is in the game and can see the awards. */
const heldMessages: readonly MessageName[] = ['GoodLuckGoldAwardReq', 'CriticalGiftScoreResp'];

/**
 * The only connection to the game server. Messages are sent by their names, and answers go to the observers of the same name. The sender
 * isn't told if a message was lost.
 */
export class SocketMananger {
  private static line: ServerLine | null = null;
  private static hear: FirstListener = () => {};
  private static hasPlayer = false;
  /** Whether the player is in the game. If so, a lost connection is restored. */
  private static playing = false;
  private static held: HeldMessage[] = [];
  private static readonly heartBeat = new HeartBeat(
    () => SocketMananger.send('HeartBeat'),
    () => SocketMananger.lose(),
  );
  private static readonly restoring = new Reconnect({
    get exists() {
      return SocketMananger.line !== null;
    },
    open: () => SocketMananger.openLine(),
    giveUp() {
      SocketMananger.disconnect(false);
      Ui.disconnected('tip_208');
    },
  });

  static getConnectState(): boolean {
    return this.line?.isOpen ?? false;
  }

  /** Whether a login has succeeded on this connection. */
  static get loggedIn(): boolean {
    return this.hasPlayer;
  }

  /** Whether a lost connection is being restored. The next login then brings the player back to the same place. */
  static get isReconecting(): boolean {
    return this.restoring.active;
  }

  /** Opens the connection if there is none. The login follows when the server asks for it. */
  static init(hear: FirstListener): void {
    this.hear = hear;
    if (!this.line) this.openLine();
  }

  static send<Name extends MessageName, Body extends Draft<RequestOf<Name>>>(name: Name, body?: Exact<Body, Name>): void {
    if (isLogged(name)) consoleLog('sokcet', '发送消息', CommandManager.findMsg(name).key, loggable(body ?? {}));
    if (heldMessages.includes(name) && (GlobalManager.isEnterBackGround || !this.loggedIn)) {
      consoleLog('预发送消息存储', name);
      this.held.push({ userId: Player.id(), send: () => this.send(name, body) });
    } else {
      this.line?.send(name, body);
    }
  }

  /** Requests the server's time. */
  static syncTime(): void {
    if (this.loggedIn) this.send('SyncTime', { ClientTime: GlobalTimer.getClientTimer() });
  }

  /** Sends the messages that were held back. Those of another player are dropped. */
  static sendHeld(): void {
    for (const { userId, send } of this.held.splice(0)) if (userId === Player.id()) send();
  }

  /** Closes the connection. If the player is in the game, it is then restored, unless `reconnect` is false. */
  static disconnect(reconnect = true): void {
    if (!reconnect) {
      this.playing = false;
      this.restoring.stop();
    }
    if (this.line) this.drop();
  }

  /** Called after a successful login. */
  static enter(): void {
    this.hasPlayer = true;
    this.playing = true;
    this.restoring.stop();
    this.heartBeat.stop();
    // While the page is hidden, timers are late. The heartbeat then starts when the player is back.
    if (!GlobalManager.isEnterBackGround) this.startHeartBeat();
  }

  static startHeartBeat(): void {
    if (!this.loggedIn) return;
    this.heartBeat.start();
    host.globals.closeHeart = () => this.disconnect();
  }

  /** Called for each answer to a heartbeat. Other messages don't prove that the server still receives ours. */
  static resetHeartOverTime(): void {
    this.heartBeat.answered();
  }

  /** Stops the heartbeat, for example while the page is hidden. */
  static clearHeartBeat(): void {
    // Before the login, there is no heartbeat, only the time limit for the login. That one must stay.
    if (this.loggedIn) this.heartBeat.stop();
  }

  /** Prepares the connection for a player who will be logged in as soon as the game is ready. */
  static prepare(): void {
    guarded('early connection', () => openEarly(serverUrl()));
    // An error is ignored here: when the connection is opened, loading is tried again, and errors are reported there.
    prepareMessages().catch(() => {});
  }

  private static openLine(): void {
    const url = serverUrl();
    consoleLog(url);
    // If the server doesn't answer the login in time, the connection counts as lost.
    this.heartBeat.expect();
    this.line = new ServerLine({
      opened: () => LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketConnected').key, {}),
      received: (name, body) => {
        guarded(`message ${name}`, () => this.hear(name, body));
        LNotificationCenter.postNotification(CommandManager.findMsg(name).key, body);
      },
      lost: () => this.lose(),
    });
    this.line.open(url);
  }

  /** Called when the connection was lost or the server no longer answers. */
  private static lose(): void {
    this.drop();
    if (this.playing) return;
    // The player is still logging in and may try again.
    Ui.waiting(false);
    Ui.toast('tip_208');
  }

  private static drop(): void {
    this.line?.close();
    this.line = null;
    this.hasPlayer = false;
    this.heartBeat.stop();
    if (this.playing) this.restoring.start();
  }
}

function serverUrl(): string {
  const { SERVER_HOST, SERVER_PORT } = AppConfig.release;
  return `${SERVER_HOST}:${SERVER_PORT}`;
}
