import { stage } from '#engine/Stage';
import { SceneBase } from '../windows/SceneBase';
import { scenes } from '../windows/scenes';

/** The root of the running scene, with its windows; null before the first scene. */
export function sceneBase(): SceneBase | null {
  return stage.scene?.getChildByName('Canvas')?.getComponent(SceneBase) ?? null;
}

/** The running scene's name; empty while another one is about to take its place. */
export function sceneName(): string {
  return scenes.isLoading || sceneBase()?.isLeaving ? '' : (stage.scene?.name ?? '');
}
