import { isIdle } from '#common/navigation/handOver';
import type { ShowWindow } from '#common/navigation/windows';
import { StepPaymentData } from '#data/StepPaymentData';

/** Opens a window that the player hasn't asked for, as soon as all windows before it have been closed. `open` opens it with `show`. */
export function queueWindow(open: (show: ShowWindow) => void): void {
  const isFirst = isIdle() && StepPaymentData.allTopupQuene.length === 0;
  StepPaymentData.pushTopupQuene({ TriggerValue: open, writeDB: false });
  if (isFirst) StepPaymentData.onCompeleteTopup();
}
