import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { StepPaymentData } from '#data/StepPaymentData';
import { queueWindow } from '../lobby/queueWindow';

const goOn = () => StepPaymentData.onCompeleteTopup();

/** What a season that is over had left, and then what the new one brings. */
export function tellSeason(): void {
  const { showResultWin, showStartWin } = SaiJiInfoDate;
  // As one: while the first still loads, the second mustn't take its place.
  if (SaiJiInfoDate.left) queueWindow(() => showResultWin().then(showStartWin).then(goOn));
  else if (SaiJiInfoDate.isStartDue) queueWindow(() => showStartWin().then(goOn));
}
