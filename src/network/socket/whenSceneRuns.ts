import { clock } from '#engine/time/Clock';
import { above } from '../../GameUtils/above';

/** At once, or when the scene that is loading has come: a dialog on the old one would go with it. */
export function whenSceneRuns(show: () => void): void {
  if (above.ui.scene()) show();
  else clock.after(100, () => whenSceneRuns(show));
}
