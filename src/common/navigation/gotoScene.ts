import { assets } from '#engine/assets/Assets';
import { startScreen } from '#engine/host/startScreen';
import { stage } from '#engine/Stage';
import { clock } from '#engine/time/Clock';
import { scenes } from '../windows/scenes';
import { tellMissing } from './missing';
import { closeWin1, showWin1 } from './windows';

/** For how many milliseconds the loading window is shown at least: on a slow phone nothing moves while the next scene is built. */
const appears = 100;

/** The scene that is complete as soon as it has loaded. A room still needs the loading window until it has its sea and its players. */
const whole = 'ViewMain';

/** The latest change of scenes. */
let latest = {};

/**
 * Changes to another scene behind the loading window. If a second change begins meanwhile, only that one happens. `missing` is called if the
 * scene can't be loaded and the player stays in the old one.
 */
export function gotoScene(name: string, done?: () => void, missing?: () => void): void {
  if (name !== whole) startScreen.leave();
  const since = assets.moment;
  const from = stage.scene;
  showWin1('Win1Loading', (_node, window) => {
    const change = {};
    latest = change;
    // The login scene may have replaced the old scene meanwhile, for example because the connection was lost.
    const isOutdated = () => latest !== change || stage.scene !== from;
    window.leadTo(name);
    const start = clock.now();
    let isThere = name === whole;
    const progress = (part: number, total: number) => {
      if (window.isValid) window.setLoadingPro(part, total);
    };
    const ready = (error: Error | null) => {
      if (isOutdated()) return;
      if (error) {
        missing?.();
        if (window.isValid) closeWin1();
        tellMissing();
        return;
      }
      const show = () => {
        if (isOutdated()) return;
        // If the scene was available at once, the loading window hasn't been shown yet.
        const isShown = window.node.parent !== null && !startScreen.isUp;
        window.node.removeFromParent();
        scenes.load(name, () => {
          if (isShown) window.coverNext();
          // Before the start screen disappears, it would wait for the pictures of this window, which nobody sees.
          else window.node.destroy();
          startScreen.leave();
          done?.();
        });
      };
      const left = start + appears - clock.now();
      // If something has closed the window, there is nothing to wait for.
      if (left <= 0 || isThere || startScreen.isUp || !window.isValid) show();
      else window.setInterval(clock.after(left, show));
    };
    scenes.preload(name, progress, ready, since);
    isThere = false;
  });
}
