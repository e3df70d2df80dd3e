import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { StepPaymentData } from '#data/StepPaymentData';
import { queueWindow } from '../lobby/queueWindow';

const goOn = () => StepPaymentData.onCompeleteTopup();

/** Shows the unclaimed awards of the last season, and then what the new one brings. */
export function tellSeason(): void {
  const { showResultWin, showStartWin } = SaiJiInfoDate;
  // Both windows are one entry in the queue. Otherwise the second one could open while the first one is still loading.
  if (SaiJiInfoDate.left) {
    queueWindow(async (show) => {
      await showResultWin(show);
      await showStartWin();
      goOn();
    });
  } else if (SaiJiInfoDate.isStartDue) queueWindow((show) => showStartWin(show).then(goOn));
}
