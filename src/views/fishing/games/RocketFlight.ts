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
/** The rocket turns back outside the screen, so that it reaches all fish. */
const edge = -55;
const back = -50;
const size = 0.8;
/** The size of the area in which the rocket hits fish, before it is scaled. */
const box = [170 / size, 300 / size] as const;
/** Seconds in which the rocket tumbles to the middle at the end. */
const tumbles = 0.8;
const blastSize = 5;

/** A flying rocket. It bounces off the edges until its time is over, then it bursts in the middle of the screen. */
export class RocketFlight extends Component {
  static override readonly requires = [Sprite, BoxCollider];

  room!: Room;
  chairId = 0;
  /** Called when the explosion has ended. */
  onBurst: (() => void) | null = null;
  readonly flight = new Flight(edge, back);
  private flies = true;

  override onLoad(): void {
    const sprite = this.getComponent(Sprite) as Sprite;
    (this.getComponent(BoxCollider) as BoxCollider).size = box;
    playStrip(sprite, folder, 'rocket_', 5, { loops: true, seconds: 0.06 });
  }

  /** Lets the rocket fly, so that it has burst after so many seconds. */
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

  /** Moves the node to the place of the flight. The node's origin is the middle of the screen. */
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
    // Not at the end of the pictures, because they may not be loaded.
    node.runAction(sequence(delay(0.5), call(over)));
    playStrip(this.getComponent(Sprite) as Sprite, folder, 'rocketbao_', 4);
  }
}

/** Launches a rocket. `from` is a point of the screen, `angle` is in degrees clockwise from straight up. */
export function launchRocket(room: Room, chair: number, from: Point, angle: number, seconds: number, onBurst: () => void): RocketFlight {
  const node = new Node('rocket');
  node.group = 'bullet_anim';
  node.scale = size;
  const rocket = node.addComponent(RocketFlight);
  Object.assign(rocket, { room, chairId: chair, onBurst });
  // The origin of a `Flight` is the screen's upper left corner.
  Object.assign(rocket.flight, { x: from.x, y: from.y - stage.height, angle });
  rocket.place();
  room.camera.addChild(node);
  rocket.live(seconds);
  return rocket;
}
