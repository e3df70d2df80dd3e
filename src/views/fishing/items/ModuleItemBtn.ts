import { setSpriteFrame } from '#common/res/loading';
import { call, delay, fadeOut, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { two } from '#GameUtils/numbers';

/** Milliseconds for which a finger must stay on the button so that it counts as a long press. */
const longPress = 1000;

/** The button of an item. It shows how many the player has or what one costs, and the remaining time while the item is active. */
export class ModuleItemBtn extends Component {
  btnIcon!: Sprite;
  /** The parts that can be tapped: the picture, and the name below it. */
  area!: Node;
  nameArea!: Node;
  /** The number of items, or the price. */
  amount!: Node;
  txt!: Label;
  /** The diamond beside a price. */
  icon!: Node;
  lockNode!: Node;
  lockLabel!: Label;
  nameLabel!: Label;
  timerBar!: Node;
  timerSp!: Sprite;
  lastTIme!: Label;
  /** Covers the picture while the item is active. */
  itemcding!: Node;
  cdcomplete!: Node;
  /** The sign that the item is used automatically. */
  auto!: Node;

  callFunc: (() => void) | null = null;
  /** Called after a long press. */
  touchTapFunc: (() => void) | null = null;
  private touchStartTime = Number.POSITIVE_INFINITY;
  private shownSeconds = -1;

  override onLoad(): void {
    for (const { events } of [this.area, this.nameArea]) events.on('touchstart', this.touchStart, this);
  }

  init(picture: string): void {
    setSpriteFrame(this.btnIcon, picture);
  }

  updateItemCounts(count: number): void {
    this.icon.active = false;
    this.txt.string = String(count);
  }

  showPrice(price: number): void {
    this.icon.active = true;
    this.txt.string = String(price);
  }

  /** Shows that the item is free, so neither a number nor a price is needed. */
  showFree(): void {
    this.icon.active = false;
    this.txt.string = '';
  }

  /** Locks the button and shows which multiple is needed. */
  initLock(text: string): void {
    this.lockNode.active = true;
    this.amount.active = false;
    this.lockLabel.string = text;
  }

  clearLock(): void {
    if (this.lockNode.active) this.amount.active = true;
    this.lockNode.active = false;
  }

  /** Shows that the item is active for `left` more seconds, of `all` in total. */
  showTime(left: number, all: number): void {
    this.showRunning(true);
    this.timerSp.fillRange = left / all;
    const seconds = Math.floor(left);
    if (seconds === this.shownSeconds) return;
    this.shownSeconds = seconds;
    this.lastTIme.string = `00:${two(seconds)}`;
  }

  /** Shows that the item's time is over. */
  clearTimerBar(): void {
    if (!this.timerBar.active) return;
    this.showRunning(false);
    const { cdcomplete } = this;
    cdcomplete.active = true;
    cdcomplete.opacity = 255;
    cdcomplete.scale = 0.5;
    cdcomplete.stopAllActions();
    cdcomplete.runAction(
      sequence(
        scaleTo(0.15, 1),
        delay(0.05),
        fadeOut(0.2),
        call(() => {
          cdcomplete.active = false;
        }),
      ),
    );
  }

  onClickCallBack(): void {
    const isHeld = clock.now() - this.touchStartTime > longPress;
    if (isHeld && this.touchTapFunc) this.touchTapFunc();
    else this.callFunc?.();
  }

  private touchStart(): void {
    this.touchStartTime = clock.now();
  }

  private showRunning(runs: boolean): void {
    this.timerBar.active = this.itemcding.active = this.lastTIme.node.active = runs;
    this.amount.active = !runs;
  }
}
