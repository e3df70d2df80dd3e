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
/** Is given the new window before any of its hooks has run. */
export type Prepare = (window: Node) => void;

/**
 * closed: the window was shown and has gone, for whatever reason. late: when it had loaded, there was no place for it any more.
 * missing: it can't be loaded or created.
 */
export type WindowEnd = 'closed' | 'late' | 'missing';

export interface WindowOptions {
  /** The folder of its prefab; by default that of the layer, "Win1/" to "Win4/". */
  folder?: string | undefined;
  /** Called once, when the window has gone or can't come. */
  gone?: (end: WindowEnd) => void;
}

const { WIN1, WIN2, WIN3, WIN4, WIN5 } = G.DEPTH;

/** The depth of each layer, and the layers that a new window on it closes, in this order. */
const layers: Record<Layer, { depth: number; closes: readonly Layer[] }> = {
  1: { depth: WIN1, closes: [1, 4, 3, 2] },
  2: { depth: WIN2, closes: [2, 4, 3] },
  3: { depth: WIN3, closes: [3, 4] },
  4: { depth: WIN4, closes: [4] },
};
const allLayers: readonly Layer[] = [1, 2, 3, 4];

/** It covers a change of scenes. */
const loadingWindow = 'Win1Loading';

/** A window that took more than so many milliseconds to load is held back for a moment, so that it doesn't pop up under a finger. */
const lateAfter = 1000;
/** Seconds. */
const heldBackFor = 0.25;

/** The root of a scene. It holds up to one window on each of four layers, and the masks above them. */
export class SceneBase extends Component {
  private readonly windows: Partial<Record<Layer, Node>> = {};
  /** Closing a layer also clears the names of the layers above it, although their windows stay open. */
  private readonly names: Partial<Record<Layer, string>> = {};
  /** Layers whose old window is being replaced. If its end opens another window on the same layer, that one comes too late. */
  private readonly taken = new Set<Layer>();
  private loadingTip: Node | null = null;
  private reconnectTip: Node | null = null;
  private showLoadingTime = 0;
  private loadingWindowsComing = 0;

  /** Another scene is about to take this one's place. */
  get isLeaving(): boolean {
    return this.loadingWindowsComing > 0 || this.getWin(1)?.name === loadingWindow;
  }

  /** Opens a window by the name of its prefab, as soon as that has loaded. The windows on its layer and above close. */
  showWin(layer: Layer, name: string, prepare?: Prepare, { folder = `Win${layer}/`, gone }: WindowOptions = {}): void {
    const isLoading = name === loadingWindow;
    if (isLoading) this.loadingWindowsComing++;
    this.showLoading();
    ResManager.instance().loadPrefab(folder + name, (_error, prefab) => {
      if (isLoading) this.loadingWindowsComing--;
      // Another full window would close the loading window, and break off the change of scenes.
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
    // Forget the window before it is destroyed: its end may open another one on this layer.
    delete this.windows[layer];
    this.clearNames(layer);
    Afterimage.leave(window);
    ResManager.instance().destroyNode(window);
  }

  /** Closes a window on whatever layer it is. One outside of the layers is simply destroyed. */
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

  /** Closes the window with that name or, if there is none, the full window. */
  closeCurWin(name: string): void {
    this.closeWin(allLayers.find((layer) => this.names[layer] === name) ?? 1);
  }

  /** Removes the loading mask, because the window has come. */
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

  /** Shows the mask that keeps the player from touching anything. Without animation it is only a shade. */
  showLoading(animated = true): void {
    if (this.isLoading) return;
    this.loadingTip = this.cover('Toast/LoadingTips', (tip) => {
      if (!animated) tip.getComponent(LoadingTips)?.waitingNoLoading();
    });
    if (this.loadingTip) this.showLoadingTime = clock.now();
  }

  /** Whether the mask is shown, because an answer or a window is awaited. After a while it goes by itself. */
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

  /** Null if the window can't be created. */
  private place(layer: Layer, path: string, prefab: Prefab, prepare?: Prepare): Node | null {
    // After "@" comes the theme.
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
    // The end of the old window may have changed the scene.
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
      // An earlier attempt to load it may have failed.
      assets.seek('prefab', path, () => {});
      return null;
    }
    prepare?.(tip);
    this.node.addChild(tip, WIN5);
    return tip;
  }
}
