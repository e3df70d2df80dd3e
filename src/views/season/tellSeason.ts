import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { StepPaymentData } from '#data/StepPaymentData';
import { queueWindow } from '../lobby/queueWindow';

const goOn = () => StepPaymentData.onCompeleteTopup();

/** What a season that is over had left, and what the new one brings. */
export function tellSeason(): void {
  if (SaiJiInfoDate.left) queueWindow(() => SaiJiInfoDate.showResultWin().then(goOn));
  if (SaiJiInfoDate.isStartDue) queueWindow(() => SaiJiInfoDate.showStartWin().then(goOn));
}
