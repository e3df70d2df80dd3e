import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { guarded } from '#engine/report';
import { ResManager } from '../res/ResManager';

/** Seconds. */
const openDelay = 0.2;
const openTime = 0.1;

/** Behind all of a window's own content. */
const maskDepth = -100;

/** How the window beside it wants to come. */
export interface Entering extends Component {
  readonly noaction: boolean;
  readonly isBlockInput: boolean;
  onEnterComplete(): void | Promise<void>;
}

/** Lets a window pop up, and puts a mask behind it that keeps touches from the scene. */
export class PopIn extends Component {
  override onLoad(): void {
    const window = this.node.components.find((one): one is Entering => 'onEnterComplete' in one);
    if (!window?.noaction) {
      this.enter(window);
      return;
    }
    this.node.setScale(0, 0.4);
    this.node.runAction(
      sequence(
        delay(openDelay),
        scaleTo(openTime, 1),
        call(() => this.enter(window)),
      ),
    );
  }

  private enter(window: Entering | undefined): void {
    guarded('onEnterComplete', () => window?.onEnterComplete());
    if (!window?.isBlockInput) return;
    ResManager.instance().loadPrefab('Toast/maskPre', (_error, prefab) => {
      if (!prefab || !this.isValid) return;
      this.node.addChild(ResManager.instance().instantiateNode(prefab), maskDepth);
    });
  }
}
