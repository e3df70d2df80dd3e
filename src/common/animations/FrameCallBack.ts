import { Component } from '#engine/Component';

/** Sits on an animated node and calls one listener at the clip's frame event. */
export class FrameCallBack extends Component {
  private callBack: (() => void) | null = null;

  setCallBack(func: () => void): void {
    this.callBack = func;
  }

  /** The clip's frame event calls this method by its name. */
  onFrameCallFunc(): void {
    this.callBack?.();
  }
}
