import { appear, done, vanish } from '#common/forms/reveal';
import { sceneBase } from '#common/navigation/sceneBase';
import { WinBase } from '#common/windows/WinBase';
import { easeIn, moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { EntryButton } from '../fishing/sideButtons/EntryButton';

/** Seconds for which the text about the prizes is shown. */
const READS = 3;

/** Announces that the lovers' trial is open. Its sign flies to its button in the room. */
export class Win1QiXiCGStart extends WinBase {
  readonly words!: Node;
  readonly sign!: Node;

  private isGone = false;

  override onEnterComplete(): void {
    this.scheduleOnce(this.goOn, READS);
  }

  onHideBtnClicked(): void {
    this.goOn();
  }

  private readonly goOn = async (): Promise<void> => {
    if (this.isGone) return;
    this.isGone = true;
    await vanish(this.words, 0.25);
    await appear(this.sign);
    const button = buttonIn(sceneBase()?.node);
    const { x, y } = this.node.convertToNodeSpace(button?.worldPosition ?? { x: 0, y: 0 });
    if (button) await done(this.sign, parallel(moveTo(0.8, x, y).easing(easeIn(2)), scaleTo(0.8, 0.5)));
    this.close();
  };
}

/** Returns the trial's button or, if that is hidden in a folded column, the column's head. */
function buttonIn(room: Node | undefined): Node | null {
  let place = room?.getComponentsInChildren(EntryButton).find(({ node }) => node.name === 'qixiBtn')?.node ?? null;
  for (let node = place; node; node = node.parent) if (!node.active) place = node.parent;
  return place;
}
