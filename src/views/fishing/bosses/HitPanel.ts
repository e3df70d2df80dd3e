import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import type { SharedMiddle } from '../effects/SharedMiddle';
import { onScreen } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import type { Finale, Told } from './finaleSteps';
import { throwGains } from './flyingGains';
import type { RunningLights } from './RunningLights';

/** How far beside its picture the strikes are counted: over it a boss may say something. Buttons take so much of the screen's right side. */
const beside = 34;
const buttons = 244;
/** By how much a picture is larger than the line around its field. */
const rim = { x: 190, y: 285 };
/** Seconds after which nothing more is heard of its fight: that was cut off. */
const patience = 15;

/** What a boss's strikes have won. It grows with every one. */
export class HitPanel extends Component {
  picture!: Sprite;
  number!: Label;
  /** Which strike it is. */
  count!: Label;
  lights!: RunningLights;

  private chair = 0;
  private seat!: Point;
  private middle!: SharedMiddle;

  /** It flies to `seat`, a point of the screen, with the whole win. From then on the `middle` is free for what else was won. */
  init(chair: number, seat: Point, middle: SharedMiddle): void {
    Object.assign(this, { chair, seat, middle });
  }

  show({ panel }: Finale, { blow, from, to, isLast }: Told): void {
    const { picture, field, shines, throws } = panel;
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
    number.node.setScale(1);
    startUpdateText(number.node, number, from, to, throws ? 0.5 : 0.2, () => {
      if (throws) number.node.runAction(sequence(scaleTo(0.2, 1.3), delay(0.1), scaleTo(0.2, 1)));
      if (isLast) this.end(panel);
    });
    this.lights.node.active = shines === true;
    if (throws) throwGains(node, to - from);
    this.unschedule(this.giveUp);
    if (!isLast) this.scheduleOnce(this.giveUp, patience);
  }

  private end({ ends }: Finale['panel']): void {
    const { node, picture, count, seat, chair } = this;
    const leaves = call(() => {
      // Only the win has room there.
      count.string = '';
      this.middle.isWanted = false;
      // What comes there next is as large, and would lie over its last digits.
      this.middle.node.zIndex = 1;
    });
    const flies = (seconds: number, size: number, most = size) => {
      // Seats lie near the screen's sides.
      const place = onScreen(seat.x, seat.y, (most * picture.node.width) / 2, 0);
      const { x, y } = node.parent?.convertToNodeSpace(place) ?? place;
      return parallel(leaves, moveTo(seconds, x, y), scaleTo(seconds, size));
    };
    const sounds = (name: string) => soundAt(chair, name);
    node.runAction(sequence(...ends({ flies, sounds }), removeSelf()));
  }

  private readonly giveUp = (): void => this.node.destroy();

  /** The picture may still be on its way, and changes. */
  override lateUpdate(): void {
    const { width, height } = this.picture.node;
    this.count.node.x = Math.min(width / 2 + beside, stage.width / 2 - buttons);
    if (width > rim.x) this.lights.run(width - rim.x, height - rim.y);
  }
}
