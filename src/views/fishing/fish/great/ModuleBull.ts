import { setSpriteFrame } from '#common/res/loading';
import { getPlayerData } from '#data/room/seats';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { FishRole } from '#rules/room/FishRole';
import { Stand } from '#rules/sea/stages';
import { overCannon } from '../../room/seatPlaces';
import type { End } from '../ends';
import { playOver } from '../playOver';
import type { SeaClock } from '../SeaClock';
import { ModuleStagedFish } from './ModuleStagedFish';

/** The seconds and the height of a leap, and the animations on the way up and down. */
const leaps = {
  usual: { seconds: 0.5, height: 190, plays: ['tiaoyue1', 'tiaoyue3'] },
  /** A leap that starts and ends in the middle. */
  wild: { seconds: 1, height: 450, plays: ['tiao2', 'tiao3'] },
} as const;
/** The length of the rope's picture. */
const ropeLength = 600;
/** The noose needs `seconds` to tighten around the bull. Meanwhile the bull trembles by `way` units, once in `trembles` seconds. */
const noose = { seconds: 1.3, way: 3, trembles: 0.25 };
/** Seconds for which the bull crouches before it gives in. */
const crouches = 1.2;
/** The beaten bull's way to its catcher: its seconds, the bull's size at the end, and the distance from the cannon at which it stops. */
const comes = { seconds: 1.3, size: 0.8, before: 105 };

/** The raging bull. When it is beaten, its catcher throws a rope around it, and it leaps around at the rope's end. */
export class ModuleBull extends ModuleStagedFish {
  protected readonly roles = [FishRole.RagingBull];
  private rope: Node | null = null;
  private catcher = -1;
  /** Seconds until the noose is tight. */
  private tightIn = 0;
  /** The number of the place to which the bull has leapt last. */
  private station: number | null = null;

  override strike(blow: number, chair: number, station = 0): void {
    super.strike(blow, chair, station);
    if (this.catcher < 0) this.tie(chair);
    else this.leap(station);
  }

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const goesOn = super.swim(sea, dt, isTurned);
    this.tightIn = Math.max(0, this.tightIn - dt);
    this.node.y += (noose.way / 2) * (1 - Math.cos((this.tightIn / noose.trembles) * 2 * Math.PI));
    this.pull();
    return goesOn;
  }

  override onDestroy(): void {
    this.rope?.destroy();
  }

  /** The bull crouches, is pulled to its catcher's cannon and bursts there. */
  protected override die(): End {
    const { node } = this;
    this.picture.paused = false;
    if (!getPlayerData(this.ownerChairId)) {
      // The catcher has left, so nobody holds the rope.
      this.rope?.destroy();
      return super.die();
    }
    const { x, y } = overCannon(this.ownerChairId, comes.before, comes.before);
    const walks = parallel(moveTo(comes.seconds, x, y), scaleTo(comes.seconds, comes.size * node.scaleX, comes.size * node.scaleY));
    const bursts = call(() => playOver(this, 'res/ani/newfishani/shenniubaozha', 'animation'));
    this.play('dunxia');
    node.runAction(sequence(delay(crouches), walks, bursts));
    return (_fish, time) => {
      this.pull();
      return time < crouches + comes.seconds;
    };
  }

  /** A noose falls around the bull. As soon as it is tight, the bull struggles at the rope. */
  private tie(chair: number): void {
    this.catcher = chair;
    this.tightIn = noose.seconds;
    this.picture.paused = true;
    AudioManager.sound('effect/cow/Niu_siwang');
    this.effect('yqsbao', 'bao');
    this.effect('sengzi', 'shengzi');
    this.scheduleOnce(() => this.struggle(), noose.seconds);
  }

  private struggle(): void {
    const { node } = this;
    if (!this.isLive) return;
    this.picture.paused = false;
    this.rope = new Node('rope');
    this.rope.anchorX = 0;
    this.rope.zIndex = node.zIndex;
    setSpriteFrame(this.rope.addComponent(Sprite), 'res/img/cow/img_1');
    node.parent?.addChild(this.rope);
    AudioManager.sound('effect/cow/Niu_jiao');
    this.goOnWith(['zhengzha']);
  }

  private leap(station: number): void {
    const { course } = this.motion;
    if (!(course instanceof Stand)) return;
    const isWild = station === 0 && this.station === 0;
    const leap = isWild ? leaps.wild : leaps.usual;
    this.station = station;
    course.goTo(station, leap);
    this.goOnWith(leap.plays);
    if (isWild) this.scheduleOnce(() => this.effect('sengzi', 'baozha'), leap.seconds);
  }

  private goOnWith(names: readonly string[]): void {
    if (this.playAll(names) > 0) this.picture.addAnimation(0, 'zhengzha', true);
  }

  /** Stretches the rope from the cannon to the bull. */
  private pull(): void {
    const { rope, node } = this;
    if (!rope) return;
    const { x, y } = overCannon(this.catcher, 40, 40);
    const [dx, dy] = [node.x - x, node.y - y];
    rope.setPosition(x, y);
    rope.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
    rope.setScale(Math.hypot(dx, dy) / ropeLength, 1);
    rope.opacity = node.opacity;
  }

  /** Plays an effect on the bull once. */
  private effect(name: string, animation: string): void {
    assets.load('skeleton', `res/ani/newfishani/${name}`, (_error, data) => {
      if (!data || !this.isValid) return;
      const effect = new Node(name).addComponent(Skeleton);
      effect.data = data;
      effect.onEnd = () => effect.node.destroy();
      effect.setAnimation(0, animation);
      this.node.addChild(effect.node);
    });
  }
}
