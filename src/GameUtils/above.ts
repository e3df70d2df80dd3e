import type { Node } from '#engine/Node';
import type { PropItemInfo } from '../../.cache/proto/schema';
import type { ResponseOf } from '../../proto/messages';
import { G } from './G';

/** The connection to the game server, as far as the background handler needs it. */
export interface Link {
  readonly connected: boolean;
  startHeartBeat(): void;
  clearHeartBeat(): void;
  /** Sends the messages held back while the game was hidden or the connection down. The link does so after a reconnect by itself. */
  sendHeld(): void;
}

/** An award to be shown and given. */
export interface AwardItem extends PropItemInfo {
  /** The limit's length in seconds, where `Expire` is its moment. */
  ShowExpire?: number;
}

/** What the player is shown. A text may be a text key. */
export interface Ui {
  /** The running scene's name; empty while another scene is loading. */
  scene(): string;
  showLogin(): void;
  showMain(): void;
  /** Picks a room and enters it. */
  quickGame(): void;
  showWin2(name: string, prepare?: (window: Node) => void): void;
  /** The mask while an answer is awaited. */
  waiting(on: boolean): void;
  /** Says that the connection is being restored. Asked for again and again, since a new scene starts without it. */
  showReconnectTip(on: boolean): void;
  /** A short text that goes by itself. */
  toast(text: string, params?: (string | number)[]): void;
  /** A text with one button. */
  alert(text: string, confirm?: () => void): void;
  /** Why there is no connection any more. Nothing else opens until the player confirms, which leads to the login scene. */
  disconnected(text: string, params?: (string | number)[]): void;
  /** A text with two buttons and a cross. */
  ask(text: string, first: string, chosen: () => void, second: string): void;
  /** Shows awards and adds them to what the player has. */
  showAwards(items: AwardItem[]): void;
}

/** The player's record and bag. */
export interface PlayerData {
  /** Takes the record of a new login. */
  enter(record: ResponseOf<'LoginFastReq'>): void;
  /** Takes what is new in it. */
  update(changes: ResponseOf<'UserInfo'>): void;
  isNew(): boolean;
  /** The highest cannon multiple. */
  cannon(): number;
  /** When an item runs out, in seconds on the server's clock: 0 for never, null when there is none. */
  itemExpire(id: number): number | null;
}

/** The room that the player is in, or entering. */
export interface RoomData {
  cached(): { GameName?: string; ServerID?: number; Level?: number } | null;
  isLittleGame(): boolean;
  isByOrCPL(): boolean;
  clear(): void;
  /** The player was thrown out. */
  setKicked(): void;
  setExited(exited: boolean): void;
}

/** Money of the player's: the account's, or the balance shown at the seat in the room. */
export interface Purse {
  addScore(gold: number): void;
  addDiamond(diamonds: number): void;
  setLottery(tickets: number): void;
}

/** The channel that the game runs in. */
export interface Channel {
  dateReport(event: { sdkName: string; type?: string }): void;
  /** Reports the device. */
  reportedModel(): void;
  /** Has unfinished orders delivered. */
  compensationOrder(): void;
}

/** The queue of windows that open one after the other. */
export interface PopupQueue {
  clearTopupQuene(): void;
  /** Fills it with what opens at that moment, a `G.TopupQueneType`. */
  initTopupQuene(trigger: number): void;
  /** `TriggerValue`: a pop-up's id, or what opens the window. `writeDB`: it counts as one of the day's. */
  pushTopupQuene(entry: { TriggerValue: number | (() => void); writeDB: boolean }, index?: number): void;
  /** The window that was open is done: shows the next one, if any waits. */
  onCompeleteTopup(): void;
  resetTopupQueneTimes(): void;
}

/**
 * What low parts of the client ask of parts above them, which they must not import. Each of those puts its answer here
 * when its module loads (`above.userId = () => …`); until then there is no connection, no player and no switch.
 */
export const above = {
  link: { connected: false, startHeartBeat() {}, clearHeartBeat() {}, sendHeld() {} } as Link,
  ui: {
    scene: () => '',
    showLogin() {},
    showMain() {},
    quickGame() {},
    showWin2() {},
    waiting() {},
    showReconnectTip() {},
    toast() {},
    alert() {},
    disconnected() {},
    ask() {},
    showAwards() {},
  } as Ui,
  player: { enter() {}, update() {}, isNew: () => false, cannon: () => 10, itemExpire: () => null } as PlayerData,
  room: {
    cached: () => null,
    isLittleGame: () => false,
    isByOrCPL: () => false,
    clear() {},
    setKicked() {},
    setExited() {},
  } as RoomData,
  seat: { addScore() {}, addDiamond() {}, setLottery() {} } as Purse,
  channel: { dateReport() {}, reportedModel() {}, compensationOrder() {} } as Channel,
  popups: {
    clearTopupQuene() {},
    initTopupQuene(trigger) {
      // The player has asked for these.
      const { Shop, Bankrupt, GetGold } = G.TopupQueneType;
      if ([Shop, Bankrupt, GetGold].includes(trigger)) above.ui.toast('tip_25');
    },
    pushTopupQuene() {},
    onCompeleteTopup() {},
    resetTopupQueneTimes() {},
  } as PopupQueue,
  /** Opens a full window, unless it is the topmost one already. */
  showWin1: (_name: string): void => {},
  /** What the player's god of wealth allows on top of the highest multiple. */
  extraMultiple: (): number => 0,
  /** Whether the player sits across the table, so that the room is shown turned. */
  isMirrored: (): boolean => false,
  /** The player's number. */
  userId: (): number => 1,
  /** A switch of the server, by its name; the fallback where the server says nothing. */
  findCfg: (_name: string, fallback: unknown): unknown => fallback,
  /** An entry of the web backend's controller for the channel; an empty list when it has none. */
  getControllerByKey: (_key: string): unknown[] => [],
  /** When the player's account is deleted, in seconds on the server's clock. */
  deletionEnds: (): number => 0,
  /** Enters the room that some festivals and the season play in, without its scene. */
  enterSpecialRoom: (): void => {},
  /** Starts the shop's offers anew after a login. */
  initShop: (): void => {},
  /** Puts lines into the web backend's log. */
  sendLogToServer: (_lines: string[]): void => {},
  /** Whether the channel masks the names of other players. */
  masksNames: (): boolean => false,
  /** Words that no player may be called. */
  sensitiveWords: (): readonly string[] => [],
  /** Takes the channel's switches from the web backend, null when they could not be had. */
  setTotalController: (_switches: Record<string, unknown> | null): void => {},
  /** Takes the web backend's common configuration, null when it could not be had. */
  setPhpCfg: (_config: Record<string, unknown> | null): void => {},
  /** Builds the lobby's button table anew from the channel's switches. */
  rebuildHallButtons: (): void => {},
};
