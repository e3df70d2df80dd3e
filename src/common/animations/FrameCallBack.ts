import { Component } from '#engine/Component';

/** Sits on an animated node and tells one listener of the clip's frame event. */
export class FrameCallBack extends Component {
  private callBack: (() => void) | null = null;

  setCallBack(func: () => void): void {
    this.callBack = func;
  }

  /** Named by the frame event. */
  onFrameCallFunc(): void {
    this.callBack?.();
  }
}
