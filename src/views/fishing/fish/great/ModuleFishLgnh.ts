import { Skeleton } from '#engine/animation/Skeleton';
import { Collider } from '#engine/collision/Collider';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { AudioManager } from '../../../../GameUtils/AudioManager';
import { type End, fading } from '../ends';
import { ModuleSpineFish } from '../ModuleSpineFish';
import type { SeaClock } from '../SeaClock';
import { ladyClip } from './ladyClips';

/** Seconds of her age at which she taunts the players. */
const taunts = { first: 15, every: 30 };
/** Of her skeleton, beside the strips of her movements. */
const size = 0.76;
const lower = 10;

/** A lady of the dragon palace: she enters, taunts and vanishes as strips of pictures show it, and stands as a skeleton between. */
export class ModuleFishLgnh extends ModuleSpineFish {
  private clip!: Sprite;
  private nextTaunt = taunts.first;

  override show(isNew: boolean): void {
    super.show(isNew);
    if (isNew) this.enter();
  }

  /** Shots fly through her until she stands. */
  private enter(): void {
    const colliders = this.node.getComponents(Collider);
    for (const collider of colliders) collider.enabled = false;
    this.scheduleOnce(() => {
      for (const collider of colliders) if (collider.isValid) collider.enabled = true;
    }, this.playClip('chuxian'));
  }

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const goesOn = super.swim(sea, dt, isTurned);
    const age = this.motion.age(sea);
    this.picture.node.color = this.clip.node.color = this.node.color;
    if (age >= this.nextTaunt) {
      // Whoever comes late doesn't see them all at once.
      if (age < this.nextTaunt + 1) this.NHTX();
      this.nextTaunt += taunts.every * Math.max(1, Math.ceil((age - this.nextTaunt) / taunts.every));
    }
    return goesOn;
  }

  NHTX(): void {
    AudioManager.sound(`effect/empress/lgnh${this.NHLevel}bt`);
    this.playClip('tiaoxin');
  }

  /** Beaten, she sinks down, rises again and strikes the sea for her catcher. */
  override strike(blow: number, chair: number, station?: number, end = false): void {
    super.strike(blow, chair, station);
    if (blow > 0) {
      this.playClip(end ? 'gongji2' : 'gongji1');
      return;
    }
    AudioManager.sound(`effect/empress/lgnh${this.NHLevel}d`);
    this.scheduleOnce(() => {
      AudioManager.sound(`effect/empress/lgnh${this.NHLevel}e`);
      this.playClip('gongji1');
    }, this.playClip('siwang'));
  }

  protected override makePicture(): Skeleton {
    const [stands, moves] = [new Node('stands'), new Node('moves')];
    for (const node of [stands, moves]) this.node.addChild(node);
    stands.setScale(size);
    stands.y = -lower;
    this.clip = moves.addComponent(Sprite);
    const skeleton = stands.addComponent(Skeleton);
    skeleton.cacheMode = 'shared';
    return skeleton;
  }

  protected override leave(): End {
    return fading(this.playClip('xiaoshi') - 0.1);
  }

  private get NHLevel(): number {
    return Number(this.fishCfg.fileName.at(-1));
  }

  /** One of her movements, once; gives its seconds. */
  private playClip(name: string): number {
    const { clip, picture, NHLevel } = this;
    const isAttack = name.startsWith('gongji');
    const attack = isAttack ? ladyClip(NHLevel, name) : null;
    // Who has no attacks of her own calls her beasts.
    if (isAttack && !attack) AudioManager.sound('effect/empress/lnzhaoguai');
    const played = attack ?? ladyClip(NHLevel, isAttack ? 'zhaoguai' : name);
    if (!played) return 0;
    clip.node.active = true;
    picture.node.active = false;
    const end = () => {
      clip.node.active = false;
      picture.node.active = true;
    };
    return played.play(clip, this.isLive ? end : null);
  }
}
