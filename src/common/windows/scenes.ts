import { assets } from '#engine/assets/Assets';
import { stage } from '#engine/Stage';
import { clock } from '#engine/time/Clock';

/** Milliseconds between two reports of a load's progress. */
const reportEvery = 50;

/** Their many pictures go with them. Those of the others stay, so that the way back is short. */
const passing = ['ViewFishing'];

/** Scenes that are loaded to be shown at once. */
let coming = 0;
/** When the way to the running scene began, and that to the next one. */
const ways = { here: 0, on: 0 };

/** The scenes by their names. Each is a prefab in `resources/scene/`; its root becomes the scene's canvas. */
export const scenes = {
  /** A scene will stand as soon as it is loaded. */
  get isLoading(): boolean {
    return coming > 0;
  },

  /**
   * Loads everything that a scene shows and reports how far it is. One already loaded is ready inside this call. With an
   * error there is no such scene to go to: whatever covers the screen for it must go.
   */
  preload(name: string, progress: (done: number, total: number) => void, ready: (error: Error | null) => void): void {
    const { loads } = assets;
    ways.on = assets.moment;
    const before = loads.ended;
    const timer = clock.every(reportEvery, () => progress(loads.ended - before, loads.begun - before));
    assets.loadWhole(pathOf(name), (error) => {
      clock.cancel(timer);
      ready(error);
    });
  },

  /** Puts a scene in place of the running one; at once when it is loaded. */
  load(name: string, running?: () => void, failed?: () => void): void {
    coming++;
    // Some scenes come without having been prepared.
    if (ways.on === ways.here) ways.on = assets.moment;
    assets.load('prefab', pathOf(name), (_error, prefab) => {
      coming--;
      if (prefab) {
        const { here, on } = ways;
        const before = stage.scene?.name ?? '';
        ways.here = on;
        const toast = stage.scene?.getChildByName('Toast');
        toast?.removeFromParent();
        const scene = stage.show(name, prefab.instantiate());
        // It may tell why the player comes here. What the old scene's end has said is newer.
        if (toast && !scene.getChildByName('Toast')) scene.addChild(toast);
        if (passing.includes(before)) assets.releaseSince(here, on);
        running?.();
      } else {
        failed?.();
      }
    });
  },
};

const pathOf = (name: string) => `scene/${name}`;
