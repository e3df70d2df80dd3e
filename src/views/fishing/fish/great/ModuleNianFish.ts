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

/** Players who join more than so many seconds after an act has begun don't hear its sound. */
const fresh = 1;
/** The distance from the screen's edge at which a beast strikes that leaps from side to side. */
const fromSide = 300;
/** How far beside and below its place a beast starts that leaps in. `x` is added to the screen's width. */
const beyond = { x: 400, y: 330 };
const away = 400;

/**
 * A Kirin, the year beast of the spring festival. It comes, walks, roars and gets dizzy. All of this depends only on its age, so that all
 * players see the same.
 */
export class ModuleNianFish extends ModuleUVFish {
  /** What the beast does after it has been beaten. Null before. */
  private story: Pick<Beast, 'acts' | 'again'> | null = null;
  private age = 0;
  private index = -1;
  /** The beast's age at which its next act begins. */
  private until = 0;

  /** Does nothing, because each act loads its own pictures. */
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

  /** The picture gets a node of its own, because some acts and the end have their own scale. */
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
