import { Button } from '#engine/controls/Button';
import { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { sceneBase } from '../navigation/sceneBase';
import { sitFor } from '../navigation/specialRoom';
import { PageBase } from '../page/PageBase';
import { ResManager } from '../res/ResManager';
import { PopIn } from './PopIn';

/** What nearly every window is built on: it pops up, and a mask behind it keeps touches from the scene. */
export abstract class WinBase extends PageBase {
  static override readonly requires = [PopIn];

  /** Off: the window is open at once. */
  noaction = true;
  isBlockInput = true;

  /** Closes the window on whatever layer it stands. With the last full window the next pop-up may come, and cannons fire again. */
  readonly close = (): void => {
    const base = sceneBase();
    if (base) base.closeWindow(this.node);
    else ResManager.instance().destroyNode(this.node);
  };

  /** Whether the cross is there. While a story plays it isn't, unless that lets the player go. */
  set canClose(can: boolean) {
    const cross = this.node.getComponentsInChildren(Button).find(({ node }) => node.name === 'closeBtn');
    if (cross) cross.node.active = can;
  }

  /** A story plays. */
  set isResting(isResting: boolean) {
    this.canClose = !isResting;
  }

  /** The text on the title's plate. */
  get titleLabel(): Label | null {
    return this.node.getComponentsInChildren(Label).find(({ node }) => node.name === 'titleText') ?? null;
  }

  /** In place of the prefab's title: a text key, or a text as it is. */
  setTitle(text: string, ...params: (string | number)[]): void {
    const { titleLabel } = this;
    if (titleLabel) say(titleLabel, text, ...params);
  }

  /**
   * For windows whose pages ask a room's server, as the season's: outside of rooms the player sits on it as long as the
   * window stands. Call it first in `onLoad`.
   */
  protected needsRoom(): void {
    sitFor(this.node);
  }

  /** For the window's script: it is fully open. Here a story begins. */
  onEnterComplete(): void | Promise<void> {}

  /** For windows that close themselves. */
  closeNode(): void {}
}
