import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';
import { guarded } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import type { Draft, MessageName, RequestOf } from '#proto/messages';
import { isLogged, loggable } from '../loggable';
import { CommandManager } from '../message/CommandManager';
import { openEarly } from './GameSocket';
import { HeartBeat } from './HeartBeat';
import { Reconnect } from './Reconnect';
import { prepareMessages, ServerLine } from './ServerLine';

/** Hears each message before anyone else. */
type FirstListener = (name: MessageName, body: object) => void;

interface HeldMessage {
  userId: number;
  send(): void;
}

/** Awards of purchases: they are sent when the player is back to see them. */
const heldMessages: readonly MessageName[] = ['GoodLuckGoldAwardReq', 'CriticalGiftScoreResp'];

/**
 * The one connection to the game server. A message is sent by its name; its answer reaches whoever observes that name,
 * and nobody learns that a message was lost.
 */
export class SocketMananger {
  private static line: ServerLine | null = null;
  private static hear: FirstListener = () => {};
  private static hasPlayer = false;
  /** The player is in the game, so a lost connection is restored. */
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

  /** A login has succeeded on this connection. */
  static get loggedIn(): boolean {
    return this.hasPlayer;
  }

  /** A lost connection is being restored: the next login brings the player back to where they were. */
  static get isReconecting(): boolean {
    return this.restoring.active;
  }

  /** Opens the connection unless there is one. The login follows when the server asks for it. */
  static init(hear: FirstListener): void {
    this.hear = hear;
    if (!this.line) this.openLine();
  }

  static send<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): void {
    if (isLogged(name)) consoleLog('sokcet', '发送消息', CommandManager.findMsg(name).key, loggable(body ?? {}));
    if (heldMessages.includes(name) && (GlobalManager.isEnterBackGround || !this.loggedIn)) {
      consoleLog('预发送消息存储', name);
      this.held.push({ userId: Player.id(), send: () => this.send(name, body) });
    } else {
      this.line?.send(name, body);
    }
  }

  /** Asks for the server's clock. */
  static syncTime(): void {
    if (this.loggedIn) this.send('SyncTime', { ClientTime: GlobalTimer.getClientTimer() });
  }

  /** Sends what was held back, unless another player held it. */
  static sendHeld(): void {
    for (const { userId, send } of this.held.splice(0)) if (userId === Player.id()) send();
  }

  /** Closes the connection. In the game it is then restored, unless `reconnect` is false: that ends everything, as for a new start. */
  static disconnect(reconnect = true): void {
    if (!reconnect) {
      this.playing = false;
      this.restoring.stop();
    }
    if (this.line) this.drop();
  }

  /** A login has succeeded. */
  static enter(): void {
    this.hasPlayer = true;
    this.playing = true;
    this.restoring.stop();
    this.heartBeat.stop();
    // Hidden, timers run late: the beat starts when the player is back.
    if (!GlobalManager.isEnterBackGround) this.startHeartBeat();
  }

  static startHeartBeat(): void {
    if (!this.loggedIn) return;
    this.heartBeat.start();
    host.globals.closeHeart = () => this.disconnect();
  }

  /** For each answer to a heart beat; no other message shows that the server still reads. */
  static resetHeartOverTime(): void {
    this.heartBeat.answered();
  }

  static clearHeartBeat(): void {
    // Before the login there is no beat, only the time that it may take.
    if (this.loggedIn) this.heartBeat.stop();
  }

  /** For a player who will be logged in as soon as the game is ready. */
  static prepare(): void {
    guarded('early connection', () => openEarly(serverUrl()));
    // Whoever needs them tells what went wrong.
    prepareMessages().catch(() => {});
  }

  private static openLine(): void {
    const url = serverUrl();
    consoleLog(url);
    // A server that never answers the login is as good as none.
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

  /** The server doesn't answer, or the line broke. */
  private static lose(): void {
    this.drop();
    if (this.playing) return;
    // Whoever waits for a login may try again.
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
