import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Finale, Told } from './finaleSteps';
import { throwGains } from './flyingGains';
import type { RunningLights } from './RunningLights';

/** How far beside its picture the strikes are counted: over it a boss may say something. */
const beside = 34;
/** By how much a picture is larger than the line around its field. */
const rim = { x: 190, y: 285 };
/** Seconds for which the whole win is shown. */
const holds = 1.8;
/** Seconds after which nothing more is heard of its fight: that was cut off. */
const patience = 15;

/** What a boss's strikes have won. It grows with every one. */
export class HitPanel extends Component {
  picture!: Sprite;
  number!: Label;
  /** Which strike it is. */
  count!: Label;
  lights!: RunningLights;

  /** Its size at this seat, and on which side the strikes are counted: 1 for the right. */
  size = 1;
  side = 1;

  show({ panel: { picture, field, shines, throws } }: Finale, { blow, from, to, isLast }: Told): void {
    const { node, number, count, size } = this;
    this.picture.node.anchorY = 'fromFoot' in field ? 0 : 0.5;
    this.picture.node.y = 'fromFoot' in field ? -field.fromFoot : -field.fromMiddle;
    setSpriteFrame(this.picture, picture(blow));
    node.stopAllActions();
    node.runAction(sequence(scaleTo(0.08, size * 1.18), scaleTo(0.16, size)));
    count.string = `x${blow}`;
    count.node.stopAllActions();
    count.node.runAction(sequence(scaleTo(0.12, 1.7), scaleTo(0.3, 1)));
    number.node.stopAllActions();
    startUpdateText(number.node, number, from, to, isLast ? 0.4 : 0.2);
    this.lights.node.active = shines === true;
    if (throws) throwGains(node, to - from);
    this.unschedule(this.giveUp);
    if (!isLast) {
      this.scheduleOnce(this.giveUp, patience);
      return;
    }
    const end = call(() => node.destroy());
    node.runAction(sequence(delay(holds), scaleTo(0.25, size * 1.3), delay(0.3), scaleTo(0.12, 0.1), end));
  }

  private readonly giveUp = (): void => this.node.destroy();

  /** The picture may still be on its way, and changes. */
  override lateUpdate(): void {
    const { width, height } = this.picture.node;
    this.count.node.x = this.side * (width / 2 + beside);
    if (width > rim.x) this.lights.run(width - rim.x, height - rim.y);
  }
}
