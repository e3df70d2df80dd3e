import type { Node } from '#engine/Node';
import type { AwardItem } from '#rules/AwardItem';
import { port } from './port';

/** What the player is shown. A text may be a text key. */
export interface Ui {
  /** The running scene's name; empty while another scene is loading. */
  scene(): string;
  showLogin(): void;
  showMain(): void;
  /** Picks a room and enters it. */
  quickGame(): void;
  /** Opens a full window, unless it stands there already: what is typed into it stays, also below a message. */
  showWin1(name: string): void;
  showWin2(name: string, prepare?: (window: Node) => void): void;
  /** Opens a window on the layer that its name tells, and first calls a method of its script. */
  open(name: string, method?: string, ...args: unknown[]): void;
  /** Something waits behind a button or one of its tabs, or nothing any more. */
  redPoint(type: 'caiShenBtn' | 'ArtifactBtn' | 'task', on: boolean, tab?: number): void;
  /** Goes where a row of a table leads. */
  jump(target: { GoType: number; GoTarget: number }): void;
  /** Whether a pop-up has something to say now. */
  mayPopUp(popup: number): boolean;
  /**
   * For windows that nobody asked for: `done` learns whether there is one, and the player isn't told of one that is missing.
   * A quiet one stays away, without a word to `done`, when the player has begun something else.
   */
  popUp(open: () => void, done: (isShown: boolean) => void, isQuiet?: boolean): void;
  /** The mask while an answer is awaited. */
  waiting(on: boolean): void;
  /** Says that the connection is being restored. Asked for again and again, since a new scene starts without it. */
  showReconnectTip(on: boolean): void;
  /** A short text that goes by itself. */
  toast(text: string, params?: (string | number)[]): void;
  /** A text with one button, and a cross if it may be left. */
  alert(text: string, confirm?: () => void, cross?: boolean): void;
  /** Why there is no connection any more. Nothing else opens until the player confirms, which leads to the login scene. */
  disconnected(text: string, params?: (string | number)[]): void;
  /** A text with two buttons and a cross. */
  ask(text: string, first: string, chosen: () => void, second: string): void;
  /** Gives the player awards, in a room at the seat. */
  credit(items: readonly AwardItem[]): void;
  /** Shows awards and adds them to what the player has. */
  showAwards(items: AwardItem[]): void;
}

export const Ui = port<Ui>('Ui', { scene: () => '', mayPopUp: () => true, popUp: (open) => open() });
