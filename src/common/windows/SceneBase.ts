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
/** Called with a new window before any of its hooks runs. */
export type Prepare = (window: Node) => void;

/**
 * How the opening of a window has ended. closed: the window was shown, and doesn't exist any more. late: when it had loaded, it couldn't be
 * shown any more, for example because the scene had changed. missing: it can't be loaded or created.
 */
export type WindowEnd = 'closed' | 'late' | 'missing';

export interface WindowOptions {
  /** The prefab's folder. By default it is that of the layer, "Win1/" to "Win4/". */
  folder?: string | undefined;
  /** Called once, when the window has closed or can't be shown. */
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

/** The window that covers a change of scenes. */
const loadingWindow = 'Win1Loading';

/**
 * If a window took more than `lateAfter` milliseconds to load, it stays invisible for `heldBackFor` seconds, so that it doesn't appear just
 * under a finger that is tapping.
 */
const lateAfter = 1000;
const heldBackFor = 0.25;

/** The root of a scene. It holds up to one window on each of four layers, and the masks above them. */
export class SceneBase extends Component {
  private readonly windows: Partial<Record<Layer, Node>> = {};
  /** Closing a layer also clears the names of the layers above it, although their windows stay open. */
  private readonly names: Partial<Record<Layer, string>> = {};
  /** Layers whose window is being replaced. If the old window opens another one on its layer when it closes, that one isn't shown. */
  private readonly taken = new Set<Layer>();
  private loadingTip: Node | null = null;
  private reconnectTip: Node | null = null;
  private showLoadingTime = 0;
  private loadingWindowsComing = 0;

  /** Whether another scene is about to replace this one. */
  get isLeaving(): boolean {
    return this.loadingWindowsComing > 0 || this.getWin(1)?.name === loadingWindow;
  }

  /** Opens a window by the name of its prefab, as soon as the prefab has loaded. The windows on its layer and above it close. */
  showWin(layer: Layer, name: string, prepare?: Prepare, { folder = `Win${layer}/`, gone }: WindowOptions = {}): void {
    const isLoading = name === loadingWindow;
    if (isLoading) this.loadingWindowsComing++;
    this.showLoading();
    ResManager.instance().loadPrefab(folder + name, (_error, prefab) => {
      if (isLoading) this.loadingWindowsComing--;
      // During a change of scenes no other full window may open: it would close the loading window.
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
    // Forget the window before it is destroyed, because it may open another one on this layer when it closes.
    delete this.windows[layer];
    this.clearNames(layer);
    Afterimage.leave(window);
    ResManager.instance().destroyNode(window);
  }

  /** Closes a window on any layer. A window outside of the layers is simply destroyed. */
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

  /** Removes the loading mask, because the window is there. */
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

  /** Shows the mask that blocks all touches. Without the animation, only its dark background is shown. */
  showLoading(animated = true): void {
    if (this.isLoading) return;
    this.loadingTip = this.cover('Toast/LoadingTips', (tip) => {
      if (!animated) tip.getComponent(LoadingTips)?.waitingNoLoading();
    });
    if (this.loadingTip) this.showLoadingTime = clock.now();
  }

  /** Whether the mask is shown, because an answer or a window is awaited. After a while it disappears by itself. */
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

  /** Creates a window and shows it. Returns null if it can't be created. */
  private place(layer: Layer, path: string, prefab: Prefab, prepare?: Prepare): Node | null {
    // The path may contain a theme after an "@".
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
    // When the old window closed, it may have changed the scene.
    if (!this.isValid) window.destroy();
    return window;
  }

  private clearNames(from: Layer): void {
    for (const layer of allLayers) if (layer >= from) delete this.names[layer];
  }

  /** Shows something above all windows. Returns null if its prefab hasn't loaded yet. */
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
