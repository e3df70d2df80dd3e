import { clock } from '#engine/time/Clock';
import { Ui } from '#GameUtils/ports/Ui';

/** Calls `show` at once, or after the next scene has started if one is loading. A dialog in the old scene would disappear with it. */
export function whenSceneRuns(show: () => void): void {
  if (Ui.scene()) show();
  else clock.after(100, () => whenSceneRuns(show));
}
