import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { ResManager } from './ResManager';

/** Seconds. */
const openDelay = 0.2;
const openTime = 0.1;

/** Behind all of a window's own content. */
const maskDepth = -100;

/** What nearly every window is built on: it pops up, and a mask behind it keeps touches from the scene. */
export abstract class WinBase extends Component {
  /** Off: the window is open at once. */
  noaction = true;
  isBlockInput = true;

  override onLoad(): void {
    if (!this.noaction) {
      this.enter();
      return;
    }
    this.node.setScale(0, 0.4);
    this.node.runAction(
      sequence(
        delay(openDelay),
        scaleTo(openTime, 1),
        call(() => this.enter()),
      ),
    );
  }

  /** For the window's script: it is fully open. */
  onEnterComplete(): void {}

  /** For windows that close themselves. */
  closeNode(): void {}

  private enter(): void {
    this.onEnterComplete();
    if (!this.isBlockInput) return;
    ResManager.instance().loadPrefab('Toast/maskPre', (_error, prefab) => {
      if (!prefab || !this.isValid) return;
      this.node.addChild(ResManager.instance().instantiateNode(prefab), maskDepth);
    });
  }
}
