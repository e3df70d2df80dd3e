import { isIdle } from '#common/navigation/handOver';
import { StepPaymentData } from '#data/StepPaymentData';

/** Opens a window that nobody has asked for when all that came before it has been seen. */
export function queueWindow(open: () => void): void {
  const isFirst = isIdle() && StepPaymentData.allTopupQuene.length === 0;
  StepPaymentData.pushTopupQuene({ TriggerValue: open, writeDB: false });
  if (isFirst) StepPaymentData.onCompeleteTopup();
}
