import { stage } from '#engine/Stage';
import { SceneBase } from '../windows/SceneBase';
import { scenes } from '../windows/scenes';

/** The root of the current scene, which holds its windows, or null before the first scene. */
export function sceneBase(): SceneBase | null {
  return stage.scene?.getChildByName('Canvas')?.getComponent(SceneBase) ?? null;
}

/** The name of the current scene. It is empty while another scene is about to replace it. */
export function sceneName(): string {
  return scenes.isLoading || sceneBase()?.isLeaving ? '' : (stage.scene?.name ?? '');
}
