import { assets } from '#engine/assets/Assets';
import { startScreen } from '#engine/host/startScreen';
import { stage } from '#engine/Stage';
import { Toast } from '#GamePrefab/Toast';
import { G } from '#GameUtils/G';
import { i18nMgr, type Named } from '#i18n/i18nMgr';
import { sceneBase } from './sceneBase';

const prefabs = ['Toast/Toast', 'Toast/LoadingTips', 'Toast/reconnectTip', 'Toast/maskPre', 'Win1/Win1Loading', 'Win4/Win3Alert'];

/** Loads the windows that must be able to open without a delay, even after the connection is lost. */
export function loadOverlays(): void {
  for (const path of prefabs) assets.preload('prefab', path);
}

/** Identifies the latest toast. */
let latest = {};

/** Shows a short text that disappears by itself. It replaces the previous one. */
export function alertTxt<Key extends string>(key: Named<Key>, params: (string | number)[] = []): void {
  if (typeof key !== 'string') return;
  const text = key && i18nMgr._getLabel(key as string, params);
  const own = {};
  latest = own;
  assets.load('prefab', 'Toast/Toast', (_error, prefab) => {
    if (!prefab || !stage.scene || latest !== own) return;
    closeAlertTxt();
    const toast = prefab.instantiate();
    if (text) toast.getComponent(Toast)?.setContent(text);
    stage.scene.addChild(toast, G.DEPTH.ALERTTXT);
    startScreen.leave();
  });
}

export function closeAlertTxt(): void {
  stage.scene?.getChildByName('Toast')?.destroy();
}

/** Shows or hides the mask that blocks all touches while the game waits for an answer. */
export function waiting(on = true): void {
  if (on) sceneBase()?.showLoading();
  else clearWaiting();
}

/** Does the same without an animation. */
export function waitingNoLoading(on = true): void {
  if (on) sceneBase()?.showLoading(false);
  else clearWaiting();
}

/** Whether all touches are blocked. */
export function isWaiting(): boolean {
  return sceneBase()?.isLoading ?? false;
}

export function clearWaiting(): void {
  sceneBase()?.clearLoading();
}

export function showReconnectTip(on = true): void {
  if (on) sceneBase()?.showReconnectTip();
  else sceneBase()?.clearReconnectTip();
}
