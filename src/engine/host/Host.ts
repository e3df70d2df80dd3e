import { Emitter } from '../Emitter';
import { PageHost } from './PageHost';

/** What covers the screen's edges (a notch, round corners), in pixels of the page from each edge. */
export interface Edges {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The app around the game on a phone. */
export interface NativeShell {
  /** Calls one of the shell's methods; null when it answers nothing. */
  call(method: string, ...args: (string | number)[]): string | null;
}

/** Where an address opens: outside the game, in its place, or in that of the outermost page around it. */
export type OpensIn = 'outside' | 'page' | 'top';

/** hide: the player no longer sees the game. show: it is back. turn: the screen was turned. back: the device's way back was used. */
export type HostEvent = 'hide' | 'show' | 'turn' | 'back';

/** What the game runs in: the browser's page, or an app with a page in it. Changes of size come from the stage. */
export interface Host {
  readonly events: Emitter<HostEvent>;
  /** The page's address; null where there is no page. */
  readonly address: URL | null;
  /** What the page shares with the game, by name. The game may put its own things there. */
  readonly globals: Record<string, unknown>;
  readonly safeArea: Edges;
  /** A phone or a tablet. */
  readonly isMobile: boolean;
  /** Null in a browser. */
  readonly native: NativeShell | null;
  /** The device's next way back stays within the page. */
  holdBack(): void;
  /** Goes back as if nothing had been held. */
  goBack(): void;
  /** Replaces the part of the page's address after "#". */
  setHash(text: string): void;
  /** Opens a web address. Anything but http and https is refused. False when the browser holds it back until the player taps again. */
  open(address: string, where?: OpensIn): boolean;
  /** Leads the page to an app of the device by one of the app's own links. */
  openApp(link: string): void;
  /** Tells the page around the game something, or the outermost one, if it comes from that origin. */
  post(to: 'parent' | 'top', message: unknown, origin: string): void;
  /** False when the device doesn't allow it. */
  copy(text: string): Promise<boolean>;
  /** The server has another version of the page by now: what this one hasn't loaded yet may be gone. */
  isOutdated(): Promise<boolean>;
  restart(): void;
}

/** No page around the game, as in a test, which sets what it needs and emits the events. */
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
