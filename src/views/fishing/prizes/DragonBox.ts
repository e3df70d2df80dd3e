import { asItem } from '#common/res/cannons';
import { Res } from '#common/res/Res';
import { boxPrizes } from '#data/boxPrizes';
import { CannonData } from '#data/CannonData';
import { getOpenBox } from '#data/room/savedCatches';
import { call, delay, fadeOut, fadeTo, moveBy, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { emptyBox } from './dragonDeaths';
import { PrizeShow } from './PrizeShow';

const front = 5;
/** Half the width and half the depth of the carousel, which is seen at a slant. */
const reach = { x: 262, y: 58 };
/** The carousel's places. The one with the index `front` is in front. */
const places = Array.from({ length: 8 }, (_, i) => {
  const turn = ((i - front) * Math.PI) / 4;
  const near = (1 + Math.cos(turn)) / 2;
  return { x: -Math.sin(turn) * reach.x, y: -Math.cos(turn) * reach.y, size: 0.6 + 0.6 * near * near, alpha: 0.7 + 0.3 * near };
});
const behind = { x: 0, y: 0, size: 1, alpha: 1 };
const laps = 6;
/** Seconds for a step of the carousel: the longest, the shortest, and the difference between two steps. */
const pace = { slow: 0.2, fast: 0.03, change: 0.01 };

/** The treasure box of a beaten dragon opens. Its prizes go round in a carousel, and the one that stays in front is won. */
export class DragonBox extends PrizeShow {
  chest!: Skeleton;
  light!: Skeleton;
  ring!: Node;
  /** The rays behind the prize that was won. */
  rays!: Node;
  cells: Node[] = [];
  /** The frames of the cells. Only the one in front is shown. */
  frames: Node[] = [];
  icons: Node[] = [];
  labels: Label[] = [];

  private readonly box = () => getOpenBox(this.win.chair);
  private steps = 0;
  private done = 0;
  private seconds: number = pace.slow;

  override onLoad(): void {
    const box = this.box();
    const { node } = this;
    if (!box) {
      node.destroy();
      return;
    }
    this.steps = laps * places.length + front - box.slot;
    const { x, y } = this.place();
    for (const [i, { item, text }] of boxPrizes().entries()) this.fill(i, item, text);
    node.runAction(
      sequence(
        parallel(moveTo(0.8, x, this.isOwn ? y - 130 * this.size : y), scaleTo(0.8, this.size * 1.2)),
        delay(1),
        call(() => {
          this.sound('effect/bossDragon/L_Kai');
          this.chest.setAnimation(0, 'Baoxiang_dakai02');
        }),
        delay(1.5),
        call(() => this.chest.setAnimation(0, 'open', true)),
        call(() => this.appear()),
        delay(1),
        call(() => {
          this.sound('effect/bossDragon/kbaoxiang');
          this.turn();
        }),
      ),
    );
  }

  /** The player gets the prize, no matter how the show has ended. */
  override onDestroy(): void {
    emptyBox(this.win.chair);
  }

  private fill(i: number, item: number, text: string): void {
    const [cell, icon, label] = [this.cells[i], this.icons[i], this.labels[i]];
    if (!cell || !icon || !label) return;
    const picture = Res.imgItem(item);
    if (CannonData.isCannonorWing(item)) picture.setScale(asItem);
    icon.addChild(picture);
    say(label, text);
    const { x, y, size, alpha } = places[i % places.length] ?? behind;
    cell.setPosition(x, y);
    cell.setScale(size);
    cell.opacity = 255 * alpha;
    cell.zIndex = -y;
  }

  private appear(): void {
    const { ring, light } = this;
    light.node.active = true;
    light.setAnimation(0, '01');
    ring.active = true;
    ring.setScale(0.1);
    ring.runAction(sequence(scaleTo(0.3, 1.12), scaleTo(0.12, 1)));
    this.mark();
  }

  /** Shows the frame of the prize in front. */
  private mark(): void {
    for (const [i, frame] of this.frames.entries()) frame.active = (i + this.done) % places.length === front;
  }

  private turn(): void {
    const { cells, steps } = this;
    if (this.done === steps) {
      this.finish();
      return;
    }
    this.done++;
    const change = this.done < steps / 3 ? -pace.change : this.done > steps * 0.9 ? pace.change : 0;
    this.seconds = Math.min(pace.slow, Math.max(pace.fast, this.seconds + change));
    for (const [i, cell] of cells.entries()) {
      const { x, y, size, alpha } = places[(i + this.done) % places.length] ?? behind;
      cell.zIndex = -y;
      cell.runAction(parallel(moveTo(this.seconds, x, y), scaleTo(this.seconds, size), fadeTo(this.seconds, 255 * alpha)));
    }
    this.mark();
    this.node.runAction(
      sequence(
        delay(this.seconds + 0.01),
        call(() => this.turn()),
      ),
    );
  }

  private finish(): void {
    const { node, cells, chest } = this;
    const won = cells[this.box()?.slot ?? -1];
    for (const cell of cells) if (cell !== won) cell.runAction(fadeOut(1));
    this.sound('effect/bossDragon/L_Tan');
    this.rays.active = true;
    won?.runAction(sequence(scaleTo(0.08, 1), parallel(scaleTo(0.22, 1.9), moveBy(0.22, 0, 96)), scaleTo(0.1, 1.7)));
    const { x, y } = this.seat();
    node.runAction(
      sequence(
        delay(2.2),
        call(() => chest.node.runAction(fadeOut(0.3))),
        parallel(moveTo(0.7, x, y), scaleTo(0.7, this.size * 0.5)),
        fadeOut(0.2),
        removeSelf(),
      ),
    );
  }
}
