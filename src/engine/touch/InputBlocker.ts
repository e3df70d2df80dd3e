import { TouchReceiver } from './TouchReceiver';

/** Swallows every touch that reaches its node's area. */
export class InputBlocker extends TouchReceiver {
  override get isGround(): boolean {
    return true;
  }
}
