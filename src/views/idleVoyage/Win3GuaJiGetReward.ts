/*
 * Plays the reveal of a ship's cargo. `setRewardInfo` splits the awards into one gold entry and
 * the rest, and must run before `onEnterComplete`, which reads both. That method lets the coins
 * fly, rolls the gold counter and then awaits `open` for one item at a time, because all items
 * share a single chest sprite and burst effect.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Roll } from '#common/forms/Roll';
import { done } from '#common/forms/reveal';
import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import { fadeOut, moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';
import { throwGains } from '../fishing/bosses/flyingGains';
import { chestOf } from './ChestCell';

/** Seconds for which coins fly. */
const fountain = 2.5;

/** Shows what a ship of the idle voyage has brought: first the gold, then one chest after the other. Everything is already paid. */
export class Win3GuaJiGetReward extends WinBase {
  readonly numLabel!: Roll;
  /** Holds the rising texts with parts of the gold. */
  readonly gains!: Node;
  readonly shipAni!: Skeleton;
  readonly coins!: Skeleton;
  readonly baoxiang!: Sprite;
  /** The effect of a chest that opens. */
  readonly burst!: Skeleton;
  readonly cells!: ItemStrip[];

  private gold = 0;
  private found: readonly AwardItem[] = [];

  setRewardInfo(ship: number, items: readonly AwardItem[]): void {
    // An entry without an ID counts as gold. Only the first gold entry feeds the counter; a second
    // one would stay in `found` and get a chest of its own.
    const first = items.find(({ ID = ItemId.Gold }) => ID === ItemId.Gold);
    this.gold = first?.Counts ?? 0;
    this.found = items.filter((item) => item !== first);
    this.shipAni.setSkin(`${ship}`);
    this.shipAni.setAnimation(0, `${ship}-3`, true);
    setSpriteFrame(this.baoxiang, chestOf(ship));
  }

  override async onEnterComplete(): Promise<void> {
    AudioManager.sound(AudioManager.GAME_SFX.jinbidiaoluo);
    this.coins.node.active = true;
    await this.wait(fountain);
    this.coins.node.active = false;
    throwGains(this.gains, this.gold, 80);
    await this.numLabel.roll(this.gold, 1.5);
    for (const [i, item] of this.found.entries()) {
      // Items beyond the last cell are skipped: with five items and four cells, the fifth is not
      // revealed.
      const cell = this.cells[i];
      if (cell) await this.open(cell, item);
    }
  }

  private async open(cell: ItemStrip, item: AwardItem): Promise<void> {
    const { node } = this.baoxiang;
    // The cell's position is used for the chest unconverted, so both nodes need the same
    // coordinate space.
    const { x, y } = cell.node.position;
    node.setPosition(this.shipAni.node.x, this.shipAni.node.y + 60);
    node.scale = 0.3;
    node.active = true;
    await done(node, parallel(moveTo(0.8, x, y), scaleTo(0.8, 0.8)));
    AudioManager.sound('effect/act_open_box');
    this.burst.node.setPosition(x, y);
    this.burst.node.active = true;
    this.burst.setAnimation(0, 'animation');
    await done(node, fadeOut(0.2));
    await this.wait(0.6);
    // The fade leaves the chest transparent. Opacity is restored only once the node is hidden, so
    // the chest doesn't flash up here but is visible for the next item.
    node.active = false;
    node.opacity = 255;
    this.burst.node.active = false;
    cell.fill(item);
  }
}
