import { isRoom } from '#data/room/kinds';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { AudioManager } from '#GameUtils/AudioManager';
import { dying, type End, fading, floundering, gone } from './ends';
import type { Bones } from './looks';
import { ModuleFishBase } from './ModuleFishBase';
import { playOver } from './playOver';

/** Seconds between two times that a fish plays `suffers`. */
const pause = 10;

/** A fish that is drawn with a skeleton. All fish of a kind share the computed frames of the animation. */
export class ModuleSpineFish extends ModuleFishBase {
  declare picture: Skeleton;
  protected readonly group = 'spinefish';
  protected readonly hitColor: number = 0xff7878;
  look!: Bones;

  show(isNew: boolean): void {
    const { look } = this;
    const path = look.skeletons.find((one) => assets.hasSkeleton(one)) ?? '';
    assets.load('skeleton', path, (_error, data) => {
      // The fish may have changed its looks while the skeleton was loading.
      if (!data || !this.isValid || this.look !== look) return;
      this.picture.data = data;
      if (this.isLive) this.arrive(isNew);
    });
  }

  override playStruck(params: readonly number[]): void {
    const [once, then, sound, burst] = this.look.moves.struck?.(params) ?? [];
    if (sound) AudioManager.sound(sound);
    if (burst) playOver(this, ...burst);
    if (this.play(once) > 0 && then) this.picture.addAnimation(0, then, true);
    else super.playStruck(params);
  }

  override strike(blow: number, chair: number, station?: number, end = false): void {
    super.strike(blow, chair, station);
    const { strikes = [], strikesLast, swims } = this.look.moves;
    if (this.play((end && strikesLast) || strikes[blow % strikes.length]) > 0) this.picture.addAnimation(0, swims, true);
  }

  protected makePicture(): Skeleton {
    const skeleton = this.node.addComponent(Skeleton);
    skeleton.cacheMode = 'shared';
    return skeleton;
  }

  protected die(): End {
    const { dies, vanishes, explodes } = this.look.moves;
    if (explodes) playOver(this, 'res/temple/fishani/aozha', isRoom('temple', 2) ? 'animation2' : 'animation');
    if (vanishes) return gone;
    const seconds = this.play(dies);
    return seconds > 0 ? dying(seconds) : floundering;
  }

  protected override leave(): End {
    const seconds = this.play(this.look.moves.leaves);
    return seconds > 0 ? fading(seconds) : super.leave();
  }

  protected arrive(isNew: boolean): void {
    const { picture } = this;
    const { moves } = this.look;
    if (isNew && this.play(moves.comes) > 0) {
      picture.addAnimation(0, moves.swims, true);
      if (moves.unhurt) this.fleeShots(moves.unhurt.reduce((sum, name) => sum + this.secondsOf(name), 0));
    } else {
      const head = picture.setAnimation(0, moves.swims, true)?.head;
      // Fish of the same kind don't move in step.
      head?.run((this.fishId * 0.37) % head.duration);
    }
    if (moves.suffers) this.schedule(() => this.suffer(), pause);
  }

  private suffer(): void {
    const { swims, suffers } = this.look.moves;
    if (this.isLive && this.play(suffers) > 0) this.picture.addAnimation(0, swims, true);
  }

  /** Lets shots fly through the fish for some seconds. */
  private fleeShots(seconds: number): void {
    this.inVisible = true;
    this.scheduleOnce(() => {
      this.inVisible = false;
    }, seconds);
  }

  /** Plays an animation once and returns its length in seconds, or 0 if the skeleton doesn't have it. */
  protected play(name = ''): number {
    const duration = this.secondsOf(name);
    if (duration > 0) this.picture.setAnimation(0, name);
    return duration;
  }

  protected secondsOf(name = ''): number {
    return this.picture.data?.animations.get(name)?.duration ?? 0;
  }
}
