import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { ResManager } from '../res/ResManager';

/** Seconds. */
const openDelay = 0.2;
const openTime = 0.1;
/** Wider and higher than any screen. */
const everywhere = 5000;

/** Behind all of a window's own content. */
const maskDepth = -100;

/** Keeps touches from all that lies below a window, until it is destroyed. */
export function keepTouches(window: Node): Node {
  const guard = Object.assign(new Node(), { width: everywhere, height: everywhere });
  guard.addComponent(InputBlocker);
  window.parent?.addChild(guard, window.zIndex);
  return guard;
}

/** How the window beside it wants to come. */
export interface Entering extends Component {
  readonly noaction: boolean;
  readonly isBlockInput: boolean;
  onEnterComplete(): void | Promise<void>;
}

const enteringOf = (window: Node) => window.components.find((one): one is Entering => 'onEnterComplete' in one);

/** Whether it is a window that keeps touches from the scene. */
export const isCover = (node: Node): boolean => enteringOf(node)?.isBlockInput === true;

/** Lets a window pop up, and darkens the scene behind it, which can't be touched from the first moment on. */
export class PopIn extends Component {
  private mask: Node | null = null;
  /** Until the window is open: whoever taps on and on must not buy twice while the award of the first time opens. */
  private guard: Node | null = null;

  override onLoad(): void {
    const window = enteringOf(this.node);
    if (window?.isBlockInput) this.darken();
    if (!window?.noaction) {
      this.enter(window);
      return;
    }
    if (window.isBlockInput) this.guard = keepTouches(this.node);
    this.node.setScale(0, 0.4);
    this.node.runAction(
      sequence(
        delay(openDelay),
        scaleTo(openTime, 1),
        call(() => this.enter(window)),
      ),
    );
  }

  override onDestroy(): void {
    this.guard?.destroy();
    this.mask?.destroy();
  }

  private darken(): void {
    ResManager.instance().loadPrefab('Toast/maskPre', (_error, prefab) => {
      if (!prefab || !this.isValid) return;
      this.mask = ResManager.instance().instantiateNode(prefab);
      // What pops up would squeeze it.
      this.node.parent?.addChild(this.mask, this.node.zIndex - 0.5);
    });
  }

  private enter(window: Entering | undefined): void {
    guarded('onEnterComplete', () => window?.onEnterComplete());
    if (this.mask) this.node.addChild(this.mask, maskDepth);
    this.guard?.destroy();
  }
}
