import { isIdle } from '#common/navigation/handOver';
import { StepPaymentData } from '#data/StepPaymentData';

/** Opens a window that the player hasn't asked for, as soon as all windows before it have been closed. */
export function queueWindow(open: () => void): void {
  const isFirst = isIdle() && StepPaymentData.allTopupQuene.length === 0;
  StepPaymentData.pushTopupQuene({ TriggerValue: open, writeDB: false });
  if (isFirst) StepPaymentData.onCompeleteTopup();
}
