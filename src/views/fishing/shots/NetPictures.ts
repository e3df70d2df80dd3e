import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { report } from '#engine/report';
import { netStrip } from './arms';

/** The cannons of the first levels have a single picture, with this number. */
const lastStill = 5;
const still = 1;

export async function loadNet(cannon: number): Promise<SpriteFrame[]> {
  const strip = netStrip(cannon);
  if (!strip) return [];
  const numbers = cannon <= lastStill ? [still] : Array.from({ length: strip.last + 1 }, (_, number) => number);
  return Promise.all(numbers.map((number) => assets.request('frame', `${strip.atlas}/wang_v${cannon}_${number}`)));
}

/** The pictures of nets, of those cannons alone that fire in this room. */
export class NetPictures {
  private readonly frames = new Map<number, readonly SpriteFrame[]>();

  /** None until they are loaded. */
  get(cannon: number): readonly SpriteFrame[] {
    const frames = this.frames.get(cannon);
    if (!frames) this.load(cannon);
    return frames ?? [];
  }

  private load(cannon: number): void {
    this.frames.set(cannon, []);
    loadNet(cannon).then(
      (frames) => this.frames.set(cannon, frames),
      (error) => {
        report(error, `net of cannon ${cannon}`);
        this.frames.delete(cannon);
      },
    );
  }
}
