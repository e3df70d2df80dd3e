import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { ResManager } from '../res/ResManager';

/** Seconds before a window pops up, and how long that takes. */
const openDelay = 0.2;
const openTime = 0.1;
/** A width and height that is larger than any screen. */
const everywhere = 5000;

/** The mask's depth in the window: behind everything else. */
const maskDepth = -100;

/** Blocks touches on everything below a window, until the returned node is destroyed. */
export function keepTouches(window: Node): Node {
  const guard = Object.assign(new Node(), { width: everywhere, height: everywhere });
  guard.addComponent(InputBlocker);
  window.parent?.addChild(guard, window.zIndex);
  return guard;
}

/** How a window wants to appear. `PopIn` sits on the same node. */
export interface Entering extends Component {
  readonly noaction: boolean;
  readonly isBlockInput: boolean;
  onEnterComplete(): void | Promise<void>;
}

const enteringOf = (window: Node) => window.components.find((one): one is Entering => 'onEnterComplete' in one);

/** Whether the node is a window that blocks touches on the scene. */
export const isCover = (node: Node): boolean => enteringOf(node)?.isBlockInput === true;

/** Lets a window pop up and darkens the scene behind it. From the first moment on the scene can't be touched. */
export class PopIn extends Component {
  private mask: Node | null = null;
  /** Blocks touches until the window is open: players who keep tapping must not buy a second time while the first award pops up. */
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
      // While the window grows, the mask must not be inside of it, because it would grow with the window.
      this.node.parent?.addChild(this.mask, this.node.zIndex - 0.5);
    });
  }

  private enter(window: Entering | undefined): void {
    guarded('onEnterComplete', () => window?.onEnterComplete());
    if (this.mask) this.node.addChild(this.mask, maskDepth);
    this.guard?.destroy();
  }
}
