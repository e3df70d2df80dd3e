import { assets } from '#engine/assets/Assets';
import { stage } from '#engine/Stage';
import { clock } from '#engine/time/Clock';

/** Milliseconds between two reports of a load's progress. */
const reportEvery = 50;

/**
 * Scenes whose many pictures are released when the player leaves. Those of other scenes stay, so that the way back is short. Only the
 * graphics card forgets them: it would hardly have enough memory for both scenes.
 */
const passing = ['ViewFishing'];

/** The number of scenes that are loading, and will be shown as soon as they have loaded. */
let coming = 0;
/** When the running scene began to load, and when the next one did. */
const begun = { running: 0, next: 0 };

/** Loads and shows scenes by their names. Each is a prefab in `resources/scene/`, whose root becomes the canvas of the scene. */
export const scenes = {
  /** Whether another scene is about to be shown, and only has to load. */
  get isLoading(): boolean {
    return coming > 0;
  },

  /**
   * Loads everything that a scene shows, and reports the progress. If everything is loaded already, `ready` is called at once. If `ready`
   * gets an error, the scene can't be shown, so the caller must remove everything that covers the screen for it. Assets that were asked
   * for after the moment `since` belong to the scene, too.
   */
  preload(
    name: string,
    progress: (done: number, total: number) => void,
    ready: (error: Error | null) => void,
    since = assets.moment,
  ): void {
    const { loads } = assets;
    begun.next = since;
    const before = loads.ended;
    const timer = clock.every(reportEvery, () => progress(loads.ended - before, loads.begun - before));
    assets.load('prefab', pathOf(name), (error) => {
      clock.cancel(timer);
      ready(error);
    });
  },

  /** Replaces the running scene as soon as the new one has loaded. If it has loaded already, this happens at once. */
  load(name: string, running?: () => void, failed?: () => void): void {
    coming++;
    // Some scenes are shown without `preload`.
    if (begun.next === begun.running) begun.next = assets.moment;
    assets.load('prefab', pathOf(name), (_error, prefab) => {
      coming--;
      if (prefab) {
        const { running: since, next } = begun;
        const before = stage.scene?.name ?? '';
        begun.running = next;
        const toast = stage.scene?.getChildByName('Toast');
        toast?.removeFromParent();
        const scene = stage.show(name, prefab.instantiate());
        // The old toast may tell why the player comes here. One that the end of the old scene has shown is newer.
        if (toast && !scene.getChildByName('Toast')) scene.addChild(toast);
        if (passing.includes(before)) assets.releaseSince(since, next);
        if (passing.includes(name)) assets.putAway(next);
        running?.();
      } else {
        failed?.();
      }
    });
  },
};

const pathOf = (name: string) => `scene/${name}`;
