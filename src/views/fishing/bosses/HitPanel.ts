import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import type { Label } from '#engine/text/Label';
import { onScreen } from '../room/seatPlaces';
import type { Finale, Told } from './finaleSteps';
import { throwGains } from './flyingGains';
import type { RunningLights } from './RunningLights';

/** How far beside its picture the strikes are counted: over it a boss may say something. */
const beside = 34;
/** By how much a picture is larger than the line around its field. */
const rim = { x: 190, y: 285 };
/** Seconds for which the whole win is shown: where the strikes were counted, and at its seat. */
const holds = 1.5;
/** Its size there. */
const atSeat = 1.3;
/** Seconds after which nothing more is heard of its fight: that was cut off. */
const patience = 15;

/** What a boss's strikes have won. It grows with every one. */
export class HitPanel extends Component {
  picture!: Sprite;
  number!: Label;
  /** Which strike it is. */
  count!: Label;
  lights!: RunningLights;

  /** The seat that it flies to with the whole win, as a point of the screen. */
  seat!: Point;

  show({ panel: { picture, field, shines, throws } }: Finale, { blow, from, to, isLast }: Told): void {
    const { node, number, count } = this;
    this.picture.node.anchorY = 'fromFoot' in field ? 0 : 0.5;
    this.picture.node.y = 'fromFoot' in field ? -field.fromFoot : -field.fromMiddle;
    setSpriteFrame(this.picture, picture(blow));
    node.stopAllActions();
    node.runAction(sequence(scaleTo(0.08, 1.18), scaleTo(0.16, 1)));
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
    // Seats lie near the screen's sides.
    const place = onScreen(this.seat.x, this.seat.y, (atSeat * this.picture.node.width) / 2, 0);
    const { x, y } = node.parent?.convertToNodeSpace(place) ?? place;
    const flight = parallel(moveTo(0.6, x, y), scaleTo(0.6, 0.8));
    node.runAction(sequence(delay(holds), flight, scaleTo(0.6, atSeat), delay(holds), fadeOut(2), end));
  }

  private readonly giveUp = (): void => this.node.destroy();

  /** The picture may still be on its way, and changes. */
  override lateUpdate(): void {
    const { width, height } = this.picture.node;
    this.count.node.x = width / 2 + beside;
    if (width > rim.x) this.lights.run(width - rim.x, height - rim.y);
  }
}
