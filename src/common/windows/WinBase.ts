import { Button } from '#engine/controls/Button';
import { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { sceneBase } from '../navigation/sceneBase';
import { sitFor } from '../navigation/specialRoom';
import { PageBase } from '../page/PageBase';
import { ResManager } from '../res/ResManager';
import { PopIn } from './PopIn';

/** The base of nearly every window: it pops up, and a mask behind it blocks touches on the scene. */
export abstract class WinBase extends PageBase {
  static override readonly requires = [PopIn];

  /** Despite its name: if true, the window pops up; if false, it is open at once. */
  noaction = true;
  isBlockInput = true;

  /** Closes the window. If no other full window is open, the next pop-up may open, and cannons fire again. */
  readonly close = (): void => {
    const base = sceneBase();
    if (base) base.closeWindow(this.node);
    else ResManager.instance().destroyNode(this.node);
  };

  /** Shows or hides the cross that closes the window. It is hidden while a story plays, unless the player may leave it. */
  set canClose(can: boolean) {
    const cross = this.node.getComponentsInChildren(Button).find(({ node }) => node.name === 'closeBtn');
    if (cross) cross.node.active = can;
  }

  /** True while a story plays. */
  set isResting(isResting: boolean) {
    this.canClose = !isResting;
  }

  /** The text on the title's plate. */
  get titleLabel(): Label | null {
    return this.node.getComponentsInChildren(Label).find(({ node }) => node.name === 'titleText') ?? null;
  }

  /** Replaces the title of the prefab: by a text key, or by a ready text. */
  setTitle(text: string, ...params: (string | number)[]): void {
    const { titleLabel } = this;
    if (titleLabel) say(titleLabel, text, ...params);
  }

  /**
   * For windows that need the server of a room, such as the season's. Outside of rooms the player is logged in there for as long
   * as the window is open. Call it first in `onLoad`.
   */
  protected needsRoom(): void {
    sitFor(this.node);
  }

  /** Called when the window is fully open. Scripts begin their stories here. */
  onEnterComplete(): void | Promise<void> {}

  /** For scripts that have something to do when they close by themselves. */
  closeNode(): void {}
}
