import { playFrameAni } from '#common/animations/strips';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { dying, type End } from '../ends';
import { ModuleUVFish } from '../ModuleUVFish';
import type { SeaClock } from '../SeaClock';
import { type Act, beasts, pace, picturesOf, quick } from './beastActs';

/** Whoever comes later than so many seconds doesn't hear it. */
const fresh = 1;

/** A Kirin, the year beast of the spring festival: it comes, walks, roars and gets dizzy. All follows from its age, so that everybody sees the same. */
export class ModuleNianFish extends ModuleUVFish {
  private index = -1;
  /** The age at which its next act begins. */
  private until = 0;

  /** Its acts bring their own pictures. */
  override show(): void {}

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const age = this.motion.age(sea);
    while (this.isLive && age >= this.until) this.goOnWith(age);
    const goesOn = super.swim(sea, dt, isTurned);
    this.picture.node.color = this.node.color;
    return goesOn;
  }

  /** In a node of its own: its end has a size of its own. */
  protected override makePicture(): Sprite {
    const real = new Node('real');
    this.node.addChild(real);
    return real.addComponent(Sprite);
  }

  override strike(blow: number, chair: number): void {
    super.strike(blow, chair);
    // No act of its own follows any more.
    this.until = Number.POSITIVE_INFINITY;
    const strikes = beasts[this.kindId]?.strikes ?? [];
    const strip = strikes[blow % strikes.length];
    if (strip) this.playAni(strip, quick);
  }

  protected override die(): End {
    const beast = beasts[this.kindId];
    if (!beast) return super.die();
    const { atlas, stem, last, size, sound } = beast.ends;
    AudioManager.sound(sound);
    this.picture.node.setScale(size);
    playFrameAni(this.picture, atlas, true, stem, last, false, null, 0, quick);
    return dying((last + 1) * quick);
  }

  protected override leave(): End {
    const beast = beasts[this.kindId];
    if (!beast) return super.leave();
    AudioManager.sound(beast.fleeing);
    this.playAni(beast.flees);
    return dying((beast.flees[1] + 1) * pace);
  }

  private goOnWith(age: number): void {
    const { acts, again } = beasts[this.kindId] ?? { acts: [], again: 0 };
    this.index = this.index + 1 < acts.length ? this.index + 1 : again;
    const act: Act = acts[this.index] ?? { seconds: Number.POSITIVE_INFINITY };
    const began = this.until;
    this.until += act.seconds;
    if (age >= this.until) return;
    this.inVisible = act.hides === true;
    this.motion.isHeld = act.stands === true;
    if (act.sound && age - began < fresh) AudioManager.sound(act.sound);
    if (act.strip) this.playAni(act.strip);
    const next = acts[this.index + 1]?.strip;
    if (next) assets.preload('strip', picturesOf(this.look, next[0]).join('/'));
  }

  private playAni([ending, last]: readonly [string, number], seconds = pace): void {
    const [atlas, stem] = picturesOf(this.look, ending);
    playFrameAni(this.picture, atlas, true, stem, last, true, null, 0, seconds);
  }
}
