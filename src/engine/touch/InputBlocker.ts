import { TouchReceiver } from './TouchReceiver';

/** Stops every touch on its node's area, so that nothing behind it can be touched. */
export class InputBlocker extends TouchReceiver {
  override get isGround(): boolean {
    return true;
  }
}
