import { moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';

const flight = 0.9;
const swollen = 1.3;
/** Seconds until the ribbon unrolls. */
const unrolls = 0.96;

/** Shows the emblem of the fishing kings, which opens and then flies to the place of their button. */
export class Win1FishingKingCAni extends Component {
  readonly emblem!: Skeleton;
  /** The title on the ribbon. */
  readonly title!: Node;

  private goal: Point | null = null;
  private landed: () => void = () => {};

  /** `goal` is the point of the screen to which the emblem flies. `landed` is called when it arrives. */
  showAni(goal: Point, landed: () => void): void {
    Object.assign(this, { goal, landed });
  }

  override start(): void {
    AudioManager.sound('effect/haojiao');
    this.emblem.attach(this.title, 'title');
    this.scheduleOnce(() => (this.title.active = true), unrolls);
    this.play('appears', () => this.play('opens', () => this.fly()));
  }

  private fly(): void {
    const { node } = this.emblem;
    this.title.active = false;
    const { x, y } = (node.parent ?? node).convertToNodeSpace(this.goal ?? { x: 0, y: 0 });
    node.runAction(parallel(moveTo(flight, x, y), scaleTo(flight, swollen)));
    this.play('flies', () => {
      this.landed();
      this.play('lands', () => this.node.destroy());
    });
  }

  private play(animation: string, ended: () => void): void {
    this.emblem.onEnd = ended;
    this.emblem.setAnimation(0, animation);
  }
}
