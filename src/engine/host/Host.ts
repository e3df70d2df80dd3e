import { Emitter } from '../Emitter';
import { PageHost } from './PageHost';

/** How far the screen's edges are covered, by a notch or round corners. In CSS pixels from each edge. */
export interface Edges {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The native app around the game on a phone. */
export interface NativeShell {
  /** Calls a method of the app. Returns null if it gives no answer. */
  call(method: string, ...args: (string | number)[]): string | null;
}

/** Where an address is opened: in a new page, in place of the game, or in place of the outermost page around the game. */
export type OpensIn = 'outside' | 'page' | 'top';

/**
 * hide: the player no longer sees the game. show: the player sees it again. turn: the screen was rotated. back: the device's back button
 * was used.
 */
export type HostEvent = 'hide' | 'show' | 'turn' | 'back';

/**
 * The environment that the game runs in: a browser's page, or an app that contains a page. Changes of the size are reported by the stage,
 * not here.
 */
export interface Host {
  readonly events: Emitter<HostEvent>;
  /** The page's address; null where there is no page. */
  readonly address: URL | null;
  /** Values that the page and the game share, by their names. The game may add its own. */
  readonly globals: Record<string, unknown>;
  readonly safeArea: Edges;
  /** Whether the device is a phone or a tablet. */
  readonly isMobile: boolean;
  /** The app around the game; null in a browser. */
  readonly native: NativeShell | null;
  /** Makes sure that the next press of the device's back button doesn't leave the page. */
  holdBack(): void;
  /** Leaves the page, as if `holdBack` had never been called. */
  goBack(): void;
  /** Replaces the part of the page's address after "#". */
  setHash(text: string): void;
  /** Opens a web address. Only http and https are allowed. Returns false if the browser has blocked it; it then works after another tap. */
  open(address: string, where?: OpensIn): boolean;
  /** Opens an app on the device through a link with the app's own scheme. */
  openApp(link: string): void;
  /** Sends a message to the page around the game, or to the outermost one. It is only delivered if that page has the given origin. */
  post(to: 'parent' | 'top', message: unknown, origin: string): void;
  /** Copies a text to the clipboard. Returns false if the device doesn't allow it. */
  copy(text: string): Promise<boolean>;
  /** Whether the server has a newer version of the page. Files that this version hasn't loaded yet may no longer exist. */
  isOutdated(): Promise<boolean>;
  restart(): void;
}

/** A host without a page, for tests. They set the fields they need, and emit the events themselves. */
export class NoHost implements Host {
  readonly events = new Emitter<HostEvent>();
  address: URL | null = null;
  globals: Record<string, unknown> = {};
  safeArea: Edges = { left: 0, right: 0, top: 0, bottom: 0 };
  isMobile = false;
  native: NativeShell | null = null;

  holdBack(): void {}
  goBack(): void {}
  setHash(): void {}
  open(): boolean {
    return true;
  }
  openApp(): void {}
  post(): void {}
  async copy(): Promise<boolean> {
    return false;
  }
  async isOutdated(): Promise<boolean> {
    return false;
  }
  restart(): void {}
}

export let host: Host = available();

export function useHost(next: Host = available()): void {
  host = next;
}

function available(): Host {
  return typeof document === 'undefined' ? new NoHost() : new PageHost();
}
