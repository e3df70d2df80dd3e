import { AppConfig } from '#cfg/AppConfig';
import { ResManager } from '#common/res/ResManager';
import { stage } from '#engine/Stage';

/** Its app shows the game's page without anything to leave it by. */
const framingApp = 10041;
/** Above all windows. */
const depth = 9999;

/** Gives the running scene the button that closes the page, where the app around it has none. */
export function showCloseWebBtn(): void {
  const { scene } = stage;
  if (AppConfig.release.APP_PLAT !== framingApp || !scene) return;
  ResManager.instance().loadPrefab('Toast/closeWebBtn', (_error, prefab) => {
    if (prefab && scene.isValid) scene.addChild(ResManager.instance().instantiateNode(prefab), depth);
  });
}
