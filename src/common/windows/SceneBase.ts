import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Component } from '#engine/Component';
import { startScreen } from '#engine/host/startScreen';
import type { Node } from '#engine/Node';
import { guarded, report } from '#engine/report';
import { clock } from '#engine/time/Clock';
import { LoadingTips } from '#GamePrefab/LoadingTips';
import { G } from '#GameUtils/G';
import { ResManager } from '../res/ResManager';
import { Afterimage } from './Afterimage';
import { whenGone } from './whenGone';

export type Layer = 1 | 2 | 3 | 4;
/** Gets the new window before any of its hooks has run. */
export type Prepare = (window: Node) => void;

/**
 * closed: the window was shown, and has gone in whatever way. late: when it came, there was no place for it any more.
 * missing: it can't be loaded or made.
 */
export type WindowEnd = 'closed' | 'late' | 'missing';

export interface WindowOptions {
  /** Where the prefab lies; "Win1/" to "Win4/" by the layer if not given. */
  folder?: string | undefined;
  /** Called once, after the window's end. */
  gone?: (end: WindowEnd) => void;
}

const { WIN1, WIN2, WIN3, WIN4, WIN5 } = G.DEPTH;

/** Of each layer: its depth, and the layers that a new window on it closes, in this order. */
const layers: Record<Layer, { depth: number; closes: readonly Layer[] }> = {
  1: { depth: WIN1, closes: [1, 4, 3, 2] },
  2: { depth: WIN2, closes: [2, 4, 3] },
  3: { depth: WIN3, closes: [3, 4] },
  4: { depth: WIN4, closes: [4] },
};
const allLayers: readonly Layer[] = [1, 2, 3, 4];

/** Covers a change of scenes. */
const loadingWindow = 'Win1Loading';

/** A window that came later than this many milliseconds after the mask is held back, so that it doesn't pop up under a finger. */
const lateAfter = 1000;
/** Seconds. */
const heldBackFor = 0.25;

/** The root of a scene. It holds one window on each of four layers, and the masks over them. */
export class SceneBase extends Component {
  private readonly windows: Partial<Record<Layer, Node>> = {};
  /** Closing a layer also clears the names above it, although their windows stay. */
  private readonly names: Partial<Record<Layer, string>> = {};
  /** Layers that a new window is about to take. What the end of the old one opens there comes too late. */
  private readonly taken = new Set<Layer>();
  private loadingTip: Node | null = null;
  private reconnectTip: Node | null = null;
  private showLoadingTime = 0;
  private loadingWindowsComing = 0;

  /** Another scene is about to take this one's place. */
  get isLeaving(): boolean {
    return this.loadingWindowsComing > 0 || this.getWin(1)?.name === loadingWindow;
  }

  /** Opens a window by its prefab's name as soon as that is loaded. It closes what stands on its layer and above. */
  showWin(layer: Layer, name: string, prepare?: Prepare, { folder = `Win${layer}/`, gone }: WindowOptions = {}): void {
    const isLoading = name === loadingWindow;
    if (isLoading) this.loadingWindowsComing++;
    this.showLoading();
    ResManager.instance().loadPrefab(folder + name, (_error, prefab) => {
      if (isLoading) this.loadingWindowsComing--;
      // Another full window would close the loading window, and with it end the change of scenes.
      const isWelcome = this.isValid && !this.taken.has(layer) && (layer > 1 || isLoading || !this.isLeaving);
      const window = prefab && isWelcome ? this.place(layer, name, prefab, prepare) : null;
      if (window) this.winLoadComplete(window);
      else this.clearLoading();
      whenGone(window, () => {
        if (window && this.windows[layer] === window) this.closeWin(layer);
        if (gone) guarded(`end of ${name}`, () => gone(window ? 'closed' : isWelcome ? 'missing' : 'late'));
      });
    });
  }

  closeWin(layer: Layer): void {
    const window = this.windows[layer];
    if (!window) return;
    // Forgotten before it goes: its end may open another one here.
    delete this.windows[layer];
    this.clearNames(layer);
    Afterimage.leave(window);
    ResManager.instance().destroyNode(window);
  }

  /** Closes a window, on whatever layer it stands; one outside the layers simply goes. */
  closeWindow(window: Node): void {
    const layer = allLayers.find((each) => this.windows[each] === window);
    if (layer) this.closeWin(layer);
    else ResManager.instance().destroyNode(window);
  }

  getWin(layer: Layer): Node | null {
    const window = this.windows[layer];
    return window?.isValid ? window : null;
  }

  /** The names under which the windows were opened, by layer. */
  getWinName(): (string | null)[] {
    return allLayers.map((layer) => this.names[layer] ?? null);
  }

  /** Closes the window of that name; if there is none, the full window. */
  closeCurWin(name: string): void {
    this.closeWin(allLayers.find((layer) => this.names[layer] === name) ?? 1);
  }

  /** Takes the loading mask away for a window that has come. */
  winLoadComplete(window: Node): void {
    if (clock.now() - this.showLoadingTime < lateAfter) {
      this.clearLoading();
      return;
    }
    window.opacity = 0;
    this.scheduleOnce(() => {
      window.opacity = 255;
      this.clearLoading();
    }, heldBackFor);
  }

  /** Keeps the player from touching anything. Without animation the mask shows nothing but its shade. */
  showLoading(animated = true): void {
    if (this.isLoading) return;
    this.loadingTip = this.cover('Toast/LoadingTips', (tip) => {
      if (!animated) tip.getComponent(LoadingTips)?.waitingNoLoading();
    });
    if (this.loadingTip) this.showLoadingTime = clock.now();
  }

  /** The mask is there: an answer or a window is awaited. After a while it goes by itself. */
  get isLoading(): boolean {
    return this.loadingTip?.isValid === true;
  }

  clearLoading(): void {
    this.loadingTip?.destroy();
    this.loadingTip = null;
  }

  showReconnectTip(): void {
    this.reconnectTip ??= this.cover('Toast/reconnectTip');
  }

  clearReconnectTip(): void {
    this.reconnectTip?.destroy();
    this.reconnectTip = null;
  }

  /** Null when the window can't be made. */
  private place(layer: Layer, path: string, prefab: Prefab, prepare?: Prepare): Node | null {
    // Behind "@" stands its theme.
    const [name = path] = path.split('@');
    const { depth, closes } = layers[layer];
    let window: Node;
    try {
      window = ResManager.instance().instantiateNode(prefab);
    } catch (error) {
      report(error, name);
      return null;
    }
    this.taken.add(layer);
    for (const each of closes) this.closeWin(each);
    this.taken.delete(layer);
    this.clearNames(layer);
    window.name ||= name;
    this.windows[layer] = window;
    this.names[layer] = name;
    if (prepare) guarded(name, () => prepare(window));
    this.node.addChild(window, depth);
    if (name !== loadingWindow) startScreen.leave();
    // The end of an old one may have changed the scene.
    if (!this.isValid) window.destroy();
    return window;
  }

  private clearNames(from: Layer): void {
    for (const layer of allLayers) if (layer >= from) delete this.names[layer];
  }

  /** Null while its prefab is still loading. */
  private cover(path: string, prepare?: Prepare): Node | null {
    const tip = assets.get('prefab', path)?.instantiate() ?? null;
    if (!tip) {
      // It may have been out of reach so far.
      assets.seek('prefab', path, () => {});
      return null;
    }
    prepare?.(tip);
    this.node.addChild(tip, WIN5);
    return tip;
  }
}
