import { Drawable } from '#engine/draw/Drawable';
import { between, type Pen } from '#engine/draw/Pen';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { loop } from '#engine/Loop';
import { stage } from '#engine/Stage';
import type { SeaRow } from '#rules/Tables';

interface Speck {
  readonly x: number;
  readonly size: number;
  /** How far the speck sways to each side, and how many seconds it takes to sway there and back. */
  readonly aside: number;
  readonly turn: number;
  /** Parts of its way up: how much is done at the start, and how much it floats per second. */
  readonly start: number;
  readonly pace: number;
}

/** The specks float this far above and below the middle, which is beyond the screen's edges. Then they start again. */
const reach = 400;

/**
 * Specks that float in the sea, repeatedly and by the game's own time. They are drawn by a single component, which costs almost nothing.
 */
export class Specks extends Drawable {
  private frame!: SpriteFrame;
  private specks: readonly Speck[] = [];

  show(frame: SpriteFrame, { specks: [count, rise, aside] }: SeaRow): this {
    this.frame = frame;
    this.specks = Array.from({ length: count }, (_, i) => {
      // With these steps, any number of specks is spread evenly.
      const [across, along, large] = [0.7549, 0.5698, 0.618].map((step) => (i * step + 0.5) % 1) as [number, number, number];
      const pace = (rise * (0.6 + 0.8 * large)) / (2 * reach);
      return { x: (across - 0.5) * stage.width, size: 0.3 + 0.8 * large, aside, turn: 6 + 5 * along, start: along, pace };
    });
    return this;
  }

  draw(pen: Pen): void {
    this.alter();
    const { frame, node } = this;
    const { width, height } = frame;
    const { time } = loop;
    for (const { x, size, aside, turn, start, pace } of this.specks) {
      const way = (start + time * pace) % 1;
      const left = x - aside * Math.cos((2 * Math.PI * time) / turn) - (size * width) / 2;
      const bottom = ((way < 0 ? way + 1 : way) * 2 - 1) * reach - (size * height) / 2;
      pen.quad(frame, between(left, bottom, left + size * width, bottom + size * height), node.world, 0xffffff, 'add');
    }
  }
}
