import { AppConfig } from '#cfg/AppConfig';
import { ResManager } from '#common/res/ResManager';
import { stage } from '#engine/Stage';

/** The platform whose app shows the page without any button to leave it. */
const framingApp = 10041;
/** In front of all windows. */
const depth = 9999;

/** Adds a button that closes the page to the running scene, if the app around the page has none. */
export function showCloseWebBtn(): void {
  const { scene } = stage;
  if (AppConfig.release.APP_PLAT !== framingApp || !scene) return;
  ResManager.instance().loadPrefab('Toast/closeWebBtn', (_error, prefab) => {
    if (prefab && scene.isValid) scene.addChild(ResManager.instance().instantiateNode(prefab), depth);
  });
}
