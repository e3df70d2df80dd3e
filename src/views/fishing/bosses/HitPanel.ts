import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import type { SharedMiddle } from '../effects/SharedMiddle';
import { aboveItems, buttonsReach, cannons, onScreen } from '../room/freePlaces';
import { soundAt } from '../seats/earshot';
import type { Finale, Told } from './finaleSteps';
import { throwGains } from './flyingGains';
import type { RunningLights } from './RunningLights';

/** How far the panel reaches below its place. */
export const panelBelow = 55;
/** The distance of the number of strikes from the picture. */
const beside = 34;
/** By how much the picture is larger than the line along which the lights run. */
const rim = { x: 190, y: 285 };
/** By how much the picture is wider than the place for the number. */
const frame = 214;
/** Seconds without a strike after which the panel disappears, because the fight must have been interrupted. */
const patience = 15;

/** A panel with what a beaten boss's strikes have won so far. */
export class HitPanel extends Component {
  picture!: Sprite;
  number!: Label;
  /** Shows the number of strikes. */
  count!: Label;
  lights!: RunningLights;

  private chair = 0;
  private seat!: Point;
  private middle!: SharedMiddle;

  /** At the end the panel flies to `seat`, a point of the screen, and leaves the `middle` free for other wins. */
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
      // At the seat there is only room for the win.
      count.string = '';
      this.middle.isWanted = false;
      // The next show in the middle must not cover the last digits while this panel leaves.
      this.middle.node.zIndex++;
    });
    const flies = (seconds: number, size: number, most = size) => {
      // Seats are close to the screen's sides, so the panel is moved towards the middle.
      const half = (most * picture.node.width) / 2;
      const place = aboveItems(onScreen(seat.x, seat.y, half, 0), { half, below: most * panelBelow });
      const { x, y } = node.parent?.convertToNodeSpace(place) ?? place;
      return parallel(leaves, moveTo(seconds, x, y), scaleTo(seconds, size));
    };
    const atMost = (size: number) => Math.min(size, (stage.width - cannons.aside) / picture.node.width);
    const sounds = (name: string) => soundAt(chair, name);
    node.runAction(sequence(...ends({ flies, atMost, sounds }), removeSelf()));
  }

  private readonly giveUp = (): void => this.node.destroy();

  /** Updated in every frame, because the picture changes and may still be loading. */
  override lateUpdate(): void {
    const { width, height } = this.picture.node;
    // The first panels are small, while the first strike may already win millions.
    if (width > frame) this.number.node.width = width - frame;
    // The buttons at the right edge must not cover the number.
    this.count.node.x = Math.min(width / 2 + beside, (stage.width - this.count.node.width) / 2 - buttonsReach.row);
    if (width > rim.x) this.lights.run(width - rim.x, height - rim.y);
  }
}
