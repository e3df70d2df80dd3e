import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { report } from '#engine/report';
import { netStrip } from './arms';

export async function loadNet(cannon: number): Promise<SpriteFrame[]> {
  const strip = netStrip(cannon);
  if (!strip) return [];
  const { atlas, first, last } = strip;
  return Promise.all(Array.from({ length: last - first + 1 }, (_, i) => assets.request('frame', `${atlas}/wang_v${cannon}_${first + i}`)));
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
