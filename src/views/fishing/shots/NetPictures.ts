import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { report } from '#engine/report';
import { netStrip } from './arms';

/** Cannons up to this number have only one picture, whose number is `still`. */
const lastStill = 5;
const still = 1;

export async function loadNet(cannon: number): Promise<SpriteFrame[]> {
  const strip = netStrip(cannon);
  if (!strip) return [];
  const numbers = cannon <= lastStill ? [still] : Array.from({ length: strip.last + 1 }, (_, number) => number);
  return Promise.all(numbers.map((number) => assets.request('frame', `${strip.atlas}/wang_v${cannon}_${number}`)));
}

/** The pictures of nets. Only those of cannons that fire in this room are loaded. */
export class NetPictures {
  private readonly frames = new Map<number, readonly SpriteFrame[]>();

  /** Returns the pictures of a cannon's net. Empty until they are loaded. */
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
