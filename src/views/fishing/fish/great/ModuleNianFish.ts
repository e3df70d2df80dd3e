import { playStrip } from '#common/animations/strips';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { dying, type End } from '../ends';
import { ModuleUVFish } from '../ModuleUVFish';
import type { SeaClock } from '../SeaClock';
import { type Act, type Beast, beasts, pace, picturesOf, quick } from './beastActs';

/** Whoever comes later than so many seconds doesn't hear it. */
const fresh = 1;
/** Where one strikes that leaps from side to side. */
const fromSide = 300;
/** So far aside and below its place, beyond the screen's width, is one that leaps in; and so high above it one that flies away. */
const beyond = { x: 400, y: 330 };
const away = 400;

/** A Kirin, the year beast of the spring festival: it comes, walks, roars and gets dizzy. All follows from its age, so that everybody sees the same. */
export class ModuleNianFish extends ModuleUVFish {
  /** What it does when it has been beaten. */
  private story: Pick<Beast, 'acts' | 'again'> | null = null;
  private age = 0;
  private index = -1;
  /** The age at which its next act begins. */
  private until = 0;

  /** Its acts bring their own pictures. */
  override show(): void {}

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    this.age = this.motion.age(sea);
    while (this.isLive && this.age >= this.until) this.goOnWith();
    const goesOn = super.swim(sea, dt, isTurned);
    this.picture.node.color = this.node.color;
    this.leapIn(isTurned);
    return goesOn;
  }

  private leapIn(isTurned: boolean): void {
    const { node, age } = this;
    const { leapsIn } = beasts[this.kindId] ?? {};
    if (!leapsIn || age >= leapsIn.after + leapsIn.seconds) return;
    const left = 1 - Math.max(0, age - leapsIn.after) / leapsIn.seconds;
    node.x += (isTurned ? 1 : -1) * (stage.width + beyond.x) * left;
    node.y += 4 * leapsIn.height * left * (1 - left) - beyond.y * left;
  }

  /** In a node of its own: its end has a size of its own. */
  protected override makePicture(): Sprite {
    const real = new Node('real');
    this.node.addChild(real);
    return real.addComponent(Sprite);
  }

  override strike(blow: number, chair: number, station?: number, end = false): void {
    const { leaps, strikes = [], returns } = beasts[this.kindId] ?? {};
    const side = stage.width / 2 - fromSide;
    if (leaps) this.motion.goTo([blow % 2 === 0 ? -side : side, 0], leaps);
    super.strike(blow, chair, station);
    const acts = end && returns ? [...strikes, returns] : strikes;
    this.story = { acts, again: acts.length - 1 };
    this.index = -1;
    this.until = this.age;
  }

  protected override die(): End {
    const beast = beasts[this.kindId];
    if (!beast) return super.die();
    const { atlas, stem, last, size, sound } = beast.ends;
    AudioManager.sound(sound);
    this.picture.node.setScale(size);
    playStrip(this.picture, atlas, stem, last, { seconds: quick });
    return dying((last + 1) * quick);
  }

  protected override leave(): End {
    const beast = beasts[this.kindId];
    if (!beast) return super.leave();
    AudioManager.sound(beast.fleeing);
    this.playAni(beast.flees);
    const { flees, fliesOff = 0 } = beast;
    const stays = (flees[1] + 1) * pace;
    return ({ node, fishCfg }, time, dt) => {
      if (time > stays) {
        const size = fishCfg.scale * (1 - (time - stays) / fliesOff / 2);
        node.setPosition(node.x + ((stage.width / 2) * dt) / fliesOff, node.y + (away * dt) / fliesOff);
        node.setScale(Math.sign(node.scaleX) * size, size);
      }
      return time < stays + fliesOff;
    };
  }

  private goOnWith(): void {
    const { acts, again } = this.story ?? beasts[this.kindId] ?? { acts: [], again: 0 };
    this.index = this.index + 1 < acts.length ? this.index + 1 : again;
    const act: Act = acts[this.index] ?? { seconds: Number.POSITIVE_INFINITY };
    const began = this.until;
    this.until += act.seconds;
    if (this.age >= this.until) return;
    this.inVisible = act.hides === true;
    this.motion.isHeld = act.stands === true;
    if (act.sound && this.age - began < fresh) AudioManager.sound(act.sound);
    const { size = 1 } = act;
    this.picture.node.setScale(act.looksBack ? -size : size, size);
    const { leaps } = beasts[this.kindId] ?? {};
    if (act.toMiddle && leaps) this.motion.goTo(0, leaps);
    if (act.strip) this.playAni(act.strip, act.pace);
    const next = acts[this.index + 1]?.strip;
    if (next) assets.preload('strip', picturesOf(this.look, next[0]).join('/'));
  }

  private playAni([ending, last]: readonly [string, number], seconds = pace): void {
    const [atlas, stem] = picturesOf(this.look, ending);
    playStrip(this.picture, atlas, stem, last, { loops: true, seconds });
  }
}
