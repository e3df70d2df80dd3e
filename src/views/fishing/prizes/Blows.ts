/*
 * Plays a win as a series of blows by a great striker, with a number that climbs at each of them.
 * onLoad() works out the totals and loads the skeleton; strike() then takes one total after the
 * other and calls itself with the rest, while hit() shows the effect of each blow. After the last
 * total, finish() sends the panel to the player's seat and removes the node.
 */
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { setSpriteFrame } from '../../../common/utils/loading';
import { type Blower, blowers } from './blowers';
import { PrizeShow } from './PrizeShow';

/** Seconds after a blow, and after the last one. */
const rests = 1.2;
const ends = 1.9;

/** Someone great strikes the sea, and every blow adds to the win. */
export class Blows extends PrizeShow {
  striker!: Skeleton;
  thunder!: Skeleton;
  panel!: Node;
  picture!: Sprite;
  number!: Label;
  /** Which blow it is. */
  count!: Label;

  private blow = 0;

  override onLoad(): void {
    const { node, striker } = this;
    const blower = blowers[this.win.kind];
    if (!blower) {
      node.destroy();
      return;
    }
    const { params, score } = this.win;
    // The shares are percentages of the whole win, not additions to one another: a score of 1000
    // with shares 10 and 40 gives 100, 400 and 1000. Ending on the score itself avoids a rounding
    // loss, and gives one blow even without shares.
    const totals = [...params.map((share) => Math.floor((score * share) / 100)), score];
    const { x, y } = this.isOwn ? this.middle() : this.seat();
    striker.node.setScale(blower.size ?? 1);
    striker.node.y = blower.y ?? 0;
    // The picture is anchored at its foot or at its middle, depending on which distance the blower
    // gives, so pictures of different heights still line up.
    this.picture.node.anchorY = 'fromFoot' in blower.panel.field ? 0 : 0.5;
    this.picture.node.y = 'fromFoot' in blower.panel.field ? -blower.panel.field.fromFoot : -blower.panel.field.fromMiddle;
    assets.load('skeleton', blower.skeleton, (_error, data) => {
      // Without a skeleton no blow would ever lead to finish(), so the node has to be removed
      // here.
      if (!data) node.destroy();
      else if (striker.isValid) {
        striker.data = data;
        this.strike(blower, 0, totals);
      }
    });
    node.runAction(parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)));
  }

  private strike(blower: Blower, from: number, [to = 0, ...further]: readonly number[]): void {
    const { striker, node } = this;
    const { blows, sounds } = blower;
    const isLast = further.length === 0;
    // this.blow still counts the blows already landed, so it serves as an index from 0 and wraps
    // round when there are more blows than animations. The last blow uses the closing animation if
    // there is one.
    striker.setAnimation(0, (isLast && blower.ends) || (blows[this.blow % blows.length] ?? ''));
    if (sounds.begins) this.sound(sounds.begins);
    node.runAction(
      sequence(
        delay(blower.hits),
        call(() => this.hit(blower, from, to, isLast)),
        delay(isLast ? ends : rests),
        call(() => (isLast ? this.finish() : this.strike(blower, to, further))),
      ),
    );
  }

  private hit({ sounds, panel }: Blower, from: number, to: number, isLast: boolean): void {
    const { thunder, number, count } = this;
    // Counted up first, so that the picture and the text start at 1.
    this.blow++;
    this.sound(sounds.hits);
    this.shake(isLast ? 5 : 2);
    thunder.node.active = true;
    thunder.setAnimation(0, 'a2');
    setSpriteFrame(this.picture, panel.picture(this.blow));
    this.panel.active = true;
    this.panel.runAction(sequence(scaleTo(0.08, 1.18), scaleTo(0.16, 1)));
    count.string = `x${this.blow}`;
    count.node.runAction(sequence(scaleTo(0.2, 1.8), scaleTo(0.3, 1)));
    startUpdateText(number.node, number, from, to, 0.15);
  }

  private finish(): void {
    const { x, y } = this.seat();
    this.striker.node.active = this.thunder.node.active = this.count.node.active = false;
    this.node.runAction(
      sequence(
        parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size * 0.7)),
        delay(0.3),
        call(() => this.node.destroy()),
      ),
    );
  }
}
