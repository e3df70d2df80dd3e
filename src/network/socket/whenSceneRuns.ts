import { clock } from '#engine/time/Clock';
import { Ui } from '#GameUtils/ports/Ui';

/** At once, or when the scene that is loading has come: a dialog on the old one would go with it. */
export function whenSceneRuns(show: () => void): void {
  if (Ui.scene()) show();
  else clock.after(100, () => whenSceneRuns(show));
}
