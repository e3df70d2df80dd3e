import { gatherFrames } from '#engine/animation/gatherFrames';
import { assets } from '#engine/assets/Assets';
import type { Atlas } from '#engine/assets/Atlas';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { GreatFish } from '#rules/GreatFish';
import { type End, floundering, gone, spinning, toCannon } from './ends';
import type { Strip } from './looks';
import { ModuleFishBase } from './ModuleFishBase';
import type { SeaClock } from './SeaClock';

/** Pictures per second. */
const pace = 1 / 0.15;

/** The ways to die, by the number in the table's column `fish_action`. */
const ends: readonly End[] = [spinning, floundering, toCannon];

/** The marshal and both treasure chests disappear at once when they are caught, because their shows start in the same place. */
const vanish: readonly number[] = [GreatFish.Marshal, GreatFish.TreasureChest, GreatFish.DevouringChest];

/** The pictures of each strip, by atlas and name. All fish of a kind in a sea share them. */
export type Strips = Map<string, readonly SpriteFrame[]>;

/** A fish that is drawn with a strip of pictures. */
export class ModuleUVFish extends ModuleFishBase {
  declare picture: Sprite;
  protected readonly group = 'uvfish';
  protected readonly hitColor = 0xff0a0a;
  look!: Strip;
  strips!: Strips;
  private frames: readonly SpriteFrame[] = [];
  private passed = 0;

  show(): void {
    const { atlas, stem } = this.look;
    // Fish of the same kind don't move in step.
    this.passed = this.fishId * 3.7;
    assets.load('strip', `${atlas}/${stem}`, (_error, loaded) => {
      if (loaded && this.isValid) this.frames = stripOf(loaded, stem, this.fishCfg.swim, this.strips);
    });
  }

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    if (this.node.active) this.beat(dt);
    return super.swim(sea, dt, isTurned);
  }

  override goOn(dt: number): boolean {
    this.beat(2 * dt);
    return super.goOn(dt);
  }

  protected makePicture(): Sprite {
    return this.node.addComponent(Sprite);
  }

  protected die(): End {
    if (vanish.includes(this.kindId)) return gone;
    return ends[this.fishCfg.fish_action] ?? floundering;
  }

  private beat(dt: number): void {
    const { frames } = this;
    if (frames.length === 0) return;
    this.passed += dt * pace;
    this.picture.frame = frames[Math.floor(this.passed) % frames.length] ?? null;
  }
}

function stripOf(atlas: Atlas, stem: string, [first, last]: readonly [number, number], strips: Strips): readonly SpriteFrame[] {
  const key = `${atlas.path} ${stem}`;
  let strip = strips.get(key);
  if (!strip) {
    const still = atlas.frame(stem);
    strip = still ? [still] : gatherFrames(framesOf(atlas, stem), stem, first, last);
    strips.set(key, strip);
  }
  return strip;
}

function framesOf(atlas: Atlas, stem: string): SpriteFrame[] {
  return atlas.names.flatMap((name) => (name.startsWith(stem) ? (atlas.frame(name) ?? []) : []));
}
