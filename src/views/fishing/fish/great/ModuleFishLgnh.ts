import { Skeleton } from '#engine/animation/Skeleton';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { ModuleSpineFish } from '../ModuleSpineFish';
import type { SeaClock } from '../SeaClock';

/** How old the empress is, in seconds, when she taunts the players for the first time, and the seconds between two taunts. */
const taunts = { first: 15, every: 30 };
/** The scale of her skeleton. */
const size = 0.76;
const lower = 10;

/**
 * The empress of the dragon palace, in one of her three shapes. She comes out of a whirl of light and taunts the players. When she is
 * beaten, she strikes the sea for her catcher.
 */
export class ModuleFishLgnh extends ModuleSpineFish {
  protected override readonly hitColor = 0xff0a0a;
  private nextTaunt = taunts.first;

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const goesOn = super.swim(sea, dt, isTurned);
    const age = this.motion.age(sea);
    this.picture.node.color = this.node.color;
    if (age >= this.nextTaunt) {
      // Players who join late don't see all earlier taunts at once.
      if (age < this.nextTaunt + 1) this.NHTX();
      this.nextTaunt += taunts.every * Math.max(1, Math.ceil((age - this.nextTaunt) / taunts.every));
    }
    return goesOn;
  }

  NHTX(): void {
    AudioManager.sound(`effect/empress/lgnh${this.NHLevel}bt`);
    this.does('tiaoxin');
  }

  /** When she is beaten, she sinks down, rises again and strikes the sea for her catcher. */
  override strike(blow: number, chair: number, station?: number, end = false): void {
    super.strike(blow, chair, station);
    if (blow > 0) {
      this.attack(end ? 'gongji2' : 'gongji1');
      return;
    }
    AudioManager.sound(`effect/empress/lgnh${this.NHLevel}d`);
    this.scheduleOnce(() => {
      AudioManager.sound(`effect/empress/lgnh${this.NHLevel}e`);
      this.attack('gongji1');
    }, this.does('siwang'));
  }

  protected override makePicture(): Skeleton {
    const lady = new Node('lady');
    this.node.addChild(lady);
    lady.setScale(size);
    lady.y = -lower;
    const skeleton = lady.addComponent(Skeleton);
    skeleton.cacheMode = 'shared';
    return skeleton;
  }

  private get NHLevel(): number {
    return Number(this.fishCfg.fileName.at(-1));
  }

  /** An empress whose skeleton has no attack calls her beasts instead. */
  private attack(name: string): void {
    AudioManager.sound(`effect/empress/js${name}`);
    if (this.does(name) > 0) return;
    AudioManager.sound('effect/empress/lnzhaoguai');
    this.does('zhaoguai');
  }

  /** Plays an animation once, then continues to swim. Returns the animation's seconds. */
  private does(name: string): number {
    const seconds = this.play(name);
    if (seconds > 0 && this.isLive) this.picture.addAnimation(0, this.look.moves.swims, true);
    return seconds;
  }
}
