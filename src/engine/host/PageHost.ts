import { Emitter } from '../Emitter';
import { report } from '../report';
import type { Edges, Host, HostEvent, NativeShell, OpensIn } from './Host';
import { isTurned } from './turned';
import { appLink, webAddress } from './webAddress';

/** How many milliseconds to wait for the server's answer in `isOutdated`. */
const patience = 3000;

/** Marks the entry in the browser's history that `holdBack` has added. The back button uses it up without leaving the page. */
const held = 'held';

/** The host for browsers. */
export class PageHost implements Host {
  readonly events = new Emitter<HostEvent>();
  readonly globals = window as unknown as Record<string, unknown>;
  private probe: HTMLElement | null = null;

  constructor() {
    document.addEventListener('visibilitychange', () => this.events.emit(document.hidden ? 'hide' : 'show'));
    window.addEventListener('orientationchange', () => this.events.emit('turn'));
    // If the state is `held`, the player has used the forward button, not the back button.
    window.addEventListener('popstate', ({ state }) => state !== held && this.events.emit('back'));
  }

  get address(): URL {
    return new URL(location.href);
  }

  /** Native apps provide their methods as the global object `AppActivity`. */
  get native(): NativeShell | null {
    const activity = this.globals.AppActivity as Record<string, ((...args: unknown[]) => unknown) | undefined> | undefined;
    if (!activity) return null;
    return {
      call(method, ...args) {
        const answer = activity[method]?.(...args);
        return typeof answer === 'string' ? answer : null;
      },
    };
  }

  get safeArea(): Edges {
    this.probe ??= addProbe();
    const { paddingLeft, paddingRight, paddingTop, paddingBottom } = getComputedStyle(this.probe);
    // Only what covers the game itself counts, not what covers the page beside it.
    const game = document.getElementById('game')?.getBoundingClientRect() ?? new DOMRect(0, 0, innerWidth, innerHeight);
    const within = (covered: string, free: number) => Math.max(0, Number.parseFloat(covered) - free);
    const area = {
      left: within(paddingLeft, game.left),
      right: within(paddingRight, innerWidth - game.right),
      top: within(paddingTop, game.top),
      bottom: within(paddingBottom, innerHeight - game.bottom),
    };
    return isTurned() ? { left: area.top, top: area.right, right: area.bottom, bottom: area.left } : area;
  }

  get isMobile(): boolean {
    const { userAgent, maxTouchPoints } = navigator;
    // Some large tablets identify themselves as computers of the same maker, but those computers have no touch screens.
    return /mobi|android|ip(hone|ad|od)/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1);
  }

  holdBack(): void {
    if (history.state !== held) history.pushState(held, '');
  }

  goBack(): void {
    history.back();
  }

  setHash(text: string): void {
    // Browsers report a change of `location.hash` as if the player had used the back button.
    history.replaceState(history.state, '', `#${text}`);
  }

  open(address: string, where: OpensIn = 'outside'): boolean {
    const url = webAddress(address);
    // The address isn't logged, because it may contain a password.
    if (!url) report(new Error("an address wasn't opened, because only http and https are allowed"), 'page');
    else if (where === 'outside') {
      // With "noopener", the browser wouldn't tell whether the page was opened.
      const page = window.open(url, '_blank');
      if (page) page.opener = null;
      return page !== null;
    } else if (where === 'page') location.assign(url);
    else if (window.top) window.top.location.href = url;
    return true;
  }

  openApp(link: string): void {
    const url = appLink(link);
    if (url) location.assign(url);
    else report(new Error("a link wasn't opened, because it doesn't lead to an app"), 'page');
  }

  post(to: 'parent' | 'top', message: unknown, origin: string): void {
    window[to]?.postMessage(message, origin);
  }

  async copy(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copySelected(text);
    }
  }

  async isOutdated(): Promise<boolean> {
    try {
      const answer = await fetch(location.pathname, { cache: 'no-cache', signal: AbortSignal.timeout(patience) });
      const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
      // A hotel's network may answer with its login page.
      if (!answer.ok || !page.getElementById('game')) return false;
      const own = [...document.head.children];
      // The file names change with their contents, so comparing the names is enough.
      return [...page.head.querySelectorAll('script[src], link')].some((file) => !own.some((one) => one.isEqualNode(file)));
    } catch {
      return false;
    }
  }

  restart(): void {
    location.reload();
  }
}

/**
 * The safe area can only be read through a style, so an invisible element gets it as its padding. The element is kept, because the page's
 * layout would be computed again for each new one.
 */
function addProbe(): HTMLElement {
  const probe = document.createElement('div');
  const edges = ['top', 'right', 'bottom', 'left'].map((edge) => `env(safe-area-inset-${edge})`);
  probe.style.cssText = `position: fixed; visibility: hidden; padding: ${edges.join(' ')}`;
  document.body.append(probe);
  return probe;
}

/** Pages without encryption, for example from a computer in the same house, can't use the clipboard directly. */
function copySelected(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position: fixed; opacity: 0';
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}
