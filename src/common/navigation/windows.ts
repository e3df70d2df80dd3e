import { assets } from '#engine/assets/Assets';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import type { Scene } from '#engine/Stage';
import { stage } from '#engine/Stage';
import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { ShopFunControler } from '../charges/ShopFunControler';
import { ResManager } from '../res/ResManager';
import type { Layer, Prepare } from '../windows/SceneBase';
import { whenGone } from '../windows/whenGone';
import { connectionLost } from './connectionLost';
import { coming, handOver } from './handOver';
import { tellMissing } from './missing';
import type { Named, PrepareOf } from './names';
import { sceneBase } from './sceneBase';

// These functions open a window by its prefab's name: `showWin1('Win1Shop', (_window, shop) => shop.choose(2))`. `prepare` is called before
// any of the window's hooks runs. While the player is being told that the connection is lost, nothing opens, without a message. The promise
// resolves when the window has closed for whatever reason, or can't open. A window always opens on the layer whose folder holds its prefab,
// no matter which of these functions is called.

/** Opens a window: `showWin1`, or the function that `popUp` gives to its `order`. */
export type ShowWindow = <Name extends string>(name: Named<Name>, prepare?: PrepareOf<Name>) => Promise<void>;

export interface ShowOptions {
  /** The prefab's folder, if the window opens on another layer than that of its folder. */
  folder?: string;
  /** If given, the player hasn't asked for this window. They aren't told if it is missing. */
  popUp?: PopUp;
}

export interface PopUp {
  /** Called with true when the window opens, or with false if it is missing. */
  done?: (isShown: boolean) => void;
  /**
   * If given, the window loads in the background, and this is called when it has loaded. If the window isn't welcome any more, it doesn't
   * open, and `done` isn't called.
   */
  isWelcome?: () => boolean;
}

export const showWin1 = opener(1);
export const showWin2 = opener(2);
export const showWin3 = opener(3);
export const showWin4 = opener(4);

export function showWin4Alert(prepare: Prepare): void {
  if (!connectionLost.isShowing) sceneBase()?.showWin(4, 'Win3Alert', prepare);
}

export function closeWin1(): void {
  consoleLog('closeWin1', stage.scene?.name);
  close(1);
}
export const closeWin2 = () => close(2);
export const closeWin3 = () => close(3);
export const closeWin4 = () => close(4);
export const getWin1 = () => get(1);
export const getWin2 = () => get(2);
export const getWin3 = () => get(3);
export const getWin4 = () => get(4);

/** The names of the open windows, by layer. */
export function getwinName(): (string | null)[] {
  return sceneBase()?.getWinName() ?? [null, null, null, null];
}

/** Closes the window of that name. If there is none, it closes the window on layer 1. */
export function closeCurWin(name: string): void {
  sceneBase()?.closeCurWin(name);
}

/** Opens a prefab by its full path, outside the layers. Only the window itself or the end of its scene closes it. */
export function showWin(path: string, prepare?: Prepare, depth = G.DEPTH.WIN1): Promise<void> {
  const base = sceneBase();
  // On a slow connection, each further tap on the same button would open the window once more.
  base?.showLoading();
  return new Promise((goOn) =>
    ResManager.instance().loadPrefab(path, (_error, prefab) => {
      if (!prefab) tellMissing();
      const window = prefab && base?.isValid ? ResManager.instance().instantiateNode(prefab) : null;
      whenGone(window, goOn);
      if (!window || !base) {
        base?.clearLoading();
        return;
      }
      consoleLog('打开界面', path);
      window.name ||= path.slice(path.lastIndexOf('/') + 1);
      if (prepare) guarded(path, () => prepare(window));
      base.node.addChild(window, depth);
      base.winLoadComplete(window);
    }),
  );
}

export const showWinSpecial = showWin;

export function getScene(): Scene | null {
  return stage.scene;
}

/** For some layers: the layer whose window closes before the new one is loaded. */
const closedFirst: Partial<Record<Layer, Layer>> = { 2: 2, 3: 4, 4: 4 };

/** Windows whose theme changes over time, and functions that return the current theme. It is empty for the window's usual look. */
export const changingThemes: Partial<Record<string, () => string>> = {};

function opener(usual: Layer) {
  return <Name extends string>(name: Named<Name>, prepare?: PrepareOf<Name>, { folder, popUp }: ShowOptions = {}): Promise<void> => {
    const layer = folder ? usual : (layerOf(name, usual) ?? usual);
    const theme = changingThemes[name]?.();
    return open(layer, theme ? `${name}@${theme}` : name, prepare as Opened | undefined, folder ?? `Win${layer}/`, popUp);
  };
}

/** The layer whose folder holds a window's prefab, or undefined if there is no such window. */
function layerOf(name: string, usual: Layer = 1): Layer | undefined {
  return ([usual, 1, 2, 3, 4] as const).find((layer) => assets.hasPrefab(`Win${layer}/${name}`));
}

type Opened = (window: Node, script: Component | undefined) => void;

/**
 * Opens a window that the player hasn't asked for. `order` opens it with the function `show`. If it doesn't call `show`, because there is
 * nothing to open or because it tells the player why, that counts as shown.
 */
export function popUp(order: (show: ShowWindow) => void, how: PopUp): void {
  let isOrdered = false;
  const show: ShowWindow = (name, prepare) => {
    isOrdered = true;
    return showWin1(name, prepare, { popUp: how });
  };
  try {
    order(show);
  } finally {
    if (!isOrdered) how.done?.(true);
  }
}

function open(layer: Layer, name: string, prepare: Opened | undefined, folder: string, popUp?: PopUp): Promise<void> {
  const base = sceneBase();
  if (connectionLost.isShowing || !base || ShopFunControler.checkIsPayWin(name)) return Promise.resolve();
  const { done, isWelcome } = popUp ?? {};
  const missing = () => (popUp ? done?.(false) : tellMissing());
  if (!assets.hasPrefab(folder + name)) {
    missing();
    return Promise.resolve();
  }
  if (isWelcome) {
    return new Promise((goOn) =>
      ResManager.instance().loadPrefab(folder + name, () => {
        const isStillWelcome = base === sceneBase() && isWelcome();
        goOn(isStillWelcome ? open(layer, name, prepare, folder, { done }) : undefined);
      }),
    );
  }
  const isFull = layer < 3;
  const order = {};
  if (isFull) coming.add(order);
  const closeFirst = closedFirst[layer];
  if (closeFirst) base.closeWin(closeFirst);
  consoleLog(`==打开界面${layer}:`, name);
  const arrive: Prepare = (window) => {
    coming.delete(order);
    done?.(true);
    prepare?.(window, window.components[0]);
  };
  return new Promise((goOn) =>
    base.showWin(layer, name, arrive, {
      folder,
      gone(end) {
        coming.delete(order);
        if (end === 'missing') missing();
        else if (isFull && end === 'closed') handOver(base);
        goOn();
      },
    }),
  );
}

function close(layer: Layer): void {
  sceneBase()?.closeWin(layer);
}

function get(layer: Layer): Node | null {
  return sceneBase()?.getWin(layer) ?? null;
}
