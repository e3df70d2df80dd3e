import { playStrip } from '#common/animations/strips';
import { call, delay, moveTo, parallel, rotateBy, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { BoxCollider } from '#engine/collision/BoxCollider';
import type { Collider } from '#engine/collision/Collider';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import type { Room } from '../room/parts';
import { soundAt } from '../seats/earshot';
import { Flight } from '../shots/Flight';

const folder = 'res/img/rocket/';
/** It turns back beyond the screen's edges, so that it sweeps all of it. */
const edge = -55;
const back = -50;
const size = 0.8;
/** What it sweeps along, in its own units. */
const box = [170 / size, 300 / size] as const;
/** Seconds of its time in which it tumbles to the middle and bursts. */
const tumbles = 0.8;
const blastSize = 5;

/** A rocket on its way through the sea. It bounces until its time is over, then bursts in the middle of the screen. */
export class RocketFlight extends Component {
  static override readonly requires = [Sprite, BoxCollider];

  room!: Room;
  chairId = 0;
  /** Its blast is over. */
  onBurst: (() => void) | null = null;
  readonly flight = new Flight(edge, back);
  private flies = true;

  override onLoad(): void {
    const sprite = this.getComponent(Sprite) as Sprite;
    (this.getComponent(BoxCollider) as BoxCollider).size = box;
    playStrip(sprite, folder, 'rocket_', 5, { loops: true, seconds: 0.06 });
  }

  /** Seconds until it has burst. */
  live(seconds: number): void {
    const { node } = this;
    node.runAction(
      sequence(
        delay(Math.max(0.5, seconds - 1)),
        call(() => this.tumble()),
      ),
    );
  }

  override update(dt: number): void {
    if (!this.flies) return;
    this.flight.step(dt, null);
    this.place();
  }

  /** Its node's origin is the middle of the screen. */
  place(): void {
    const { x, y, angle } = this.flight;
    this.node.setPosition(x - stage.width / 2, y + stage.height / 2);
    this.node.rotation = angle;
  }

  onCollisionEnter(fish: Collider, self: Collider): void {
    this.room.hits.onCollision(fish, self);
  }

  private tumble(): void {
    const { node } = this;
    this.flies = false;
    const burst = call(() => this.burst());
    node.runAction(sequence(parallel(moveTo(tumbles, 0, 0), rotateBy(tumbles, 720)), burst));
  }

  private burst(): void {
    const { node, room } = this;
    soundAt(this.chairId, AudioManager.GAME_SFX.effct2);
    room.scenery.shakeScreenAct();
    (this.getComponent(BoxCollider) as BoxCollider).enabled = false;
    node.rotation = 0;
    node.scale = blastSize;
    const over = () => {
      this.onBurst?.();
      node.destroy();
    };
    // Also when its pictures can't be loaded.
    node.runAction(sequence(delay(0.5), call(over)));
    playStrip(this.getComponent(Sprite) as Sprite, folder, 'rocketbao_', 4);
  }
}

/** Sends one off; `from` is the screen's point, `angle` is clockwise from straight up. */
export function launchRocket(room: Room, chair: number, from: Point, angle: number, seconds: number, onBurst: () => void): RocketFlight {
  const node = new Node('rocket');
  node.group = 'bullet_anim';
  node.scale = size;
  const rocket = node.addComponent(RocketFlight);
  Object.assign(rocket, { room, chairId: chair, onBurst });
  // The origin of flights is the screen's upper left corner.
  Object.assign(rocket.flight, { x: from.x, y: from.y - stage.height, angle });
  rocket.place();
  room.camera.addChild(node);
  rocket.live(seconds);
  return rocket;
}
