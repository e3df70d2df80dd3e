import type { Node } from '#engine/Node';
import type { AwardItem } from '#rules/AwardItem';
import { port } from './port';

/** Opens a pop-up by its window's name. Resolves when the window has closed. */
export type ShowPopUp = (name: string) => Promise<void>;

/** Everything that shows something to the player. All texts can also be keys of texts. */
export interface Ui {
  /** The name of the running scene; empty while the next scene is loading. */
  scene(): string;
  showLogin(): void;
  showMain(): void;
  /** Chooses a room and enters it. */
  quickGame(): void;
  /** Opens a full window, unless it is open already. So nothing that the player has typed there is lost, even if a message lies over it. */
  showWin1(name: string): void;
  showWin2(name: string, prepare?: (window: Node) => void): void;
  /** Opens a window on the layer that its name says. Before that, calls a method of its script. */
  open(name: string, method?: string, ...args: unknown[]): void;
  /** Shows or hides the red dot on a button, or on one of its tabs. */
  redPoint(type: 'caiShenBtn' | 'ArtifactBtn' | 'task', on: boolean, tab?: number): void;
  /** Opens the place that a row of a table leads to. If that is a window, `show` opens it. */
  jump(target: { GoType: number; GoTarget: number }, show: ShowPopUp): void;
  /** Whether a pop-up has something to show at the moment. */
  mayPopUp(popup: number): boolean;
  /**
   * Opens a window that the player hasn't asked for. `open` does so with `show`. `done` is told whether a window was opened; if its prefab
   * is missing, the player sees no error. A quiet window isn't opened if the player has begun something else meanwhile; `done` isn't called
   * then.
   */
  popUp(open: (show: ShowPopUp) => void, done: (isShown: boolean) => void, isQuiet?: boolean): void;
  /** Tells the player that the requested window can't be loaded. */
  tellMissing(): void;
  /** Shows or hides the mask that covers the screen while an answer is awaited. */
  waiting(on: boolean): void;
  /**
   * Shows or hides the message that the connection is being restored. It is called repeatedly, because a new scene starts without the
   * message.
   */
  showReconnectTip(on: boolean): void;
  /** Shows a short text that disappears by itself. */
  toast(text: string, params?: (string | number)[]): void;
  /** Shows a text with one button. With `cross`, there is also a button that only closes the window. */
  alert(text: string, confirm?: () => void, cross?: boolean): void;
  /** Says why the connection was lost. Nothing else opens until the player confirms. By default, that leads to the login scene. */
  disconnected(text: string, params?: (string | number)[], confirmed?: () => void): void;
  /** Shows a text with two buttons and a close button. */
  ask(text: string, first: string, chosen: () => void, second: string): void;
  /** Adds awards to what the player has. In a room, this is shown at the player's seat. */
  credit(items: readonly AwardItem[]): void;
  /** Shows awards in a window, and adds them to what the player has. */
  showAwards(items: AwardItem[]): void;
}

export const Ui = port<Ui>('Ui', { scene: () => '', mayPopUp: () => true, popUp: (open) => open(async () => {}) });
