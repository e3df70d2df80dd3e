import { startScreen } from '#engine/host/startScreen';
import { stage } from '#engine/Stage';
import { clock } from '#engine/time/Clock';
import { scenes } from '../windows/scenes';
import { tellMissing } from './missing';
import { closeWin1, showWin1 } from './windows';

/** Milliseconds that the loading window stands over the old scene at least: on a slow phone nothing moves while the next one is built. */
const appears = 100;

/** Needs no cover once it is loaded. A room still gets its sea and its players behind one. */
const whole = 'ViewMain';

/** The change that was begun last. */
let latest = {};

/** Changes to a scene behind the loading window. Of two changes begun at once only the later one happens. */
export function gotoScene(name: string, done?: () => void): void {
  if (name !== whole) startScreen.leave();
  showWin1('Win1Loading', (_node, window) => {
    const change = { from: stage.scene };
    latest = change;
    window.leadTo(name);
    const start = clock.now();
    let isThere = name === whole;
    const progress = (part: number, total: number) => {
      if (window.isValid) window.setLoadingPro(part, total);
    };
    scenes.preload(name, progress, (error) => {
      // The login may have taken the scene's place, as when the connection is lost.
      if (latest !== change || stage.scene !== change.from) return;
      if (error) {
        // The player goes on where they were.
        if (window.isValid) closeWin1();
        tellMissing();
        return;
      }
      const show = () => {
        // Not yet, when the scene was there at once.
        const isShown = window.node.parent !== null && !startScreen.isUp;
        window.node.removeFromParent();
        scenes.load(name, () => {
          if (isShown) window.coverNext();
          // The start screen would wait for its pictures.
          else window.node.destroy();
          startScreen.leave();
          done?.();
        });
      };
      const left = start + appears - clock.now();
      // A window that something closed isn't seen either.
      if (left <= 0 || isThere || startScreen.isUp || !window.isValid) show();
      else window.setInterval(clock.after(left, show));
    });
    isThere = false;
  });
}
