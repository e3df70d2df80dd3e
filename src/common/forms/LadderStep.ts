import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import { type Awards, awardItems } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Waits to be claimed, was claimed, is still ahead, or needs the second track to be bought. */
export type PrizeState = 'claim' | 'done' | 'ahead' | 'locked';

export interface Prize {
  readonly awards: Awards;
  readonly state: PrizeState;
}

/** A level with what it brings on both tracks. */
export interface Step {
  readonly level: number;
  readonly state: 'reached' | 'now' | 'ahead';
  readonly tracks: readonly [free: Prize, paid: Prize];
  /** Worth looking forward to. */
  readonly great?: boolean;
}

/** What the page's method gets: the step, and which of its prizes was tapped. */
export type StepClaim<Data extends Step = Step> = Data & { readonly track: number };

/** Around the awards of a track there is so much more room. */
const air = 1.3;

/** A step of a `Ladder`. */
export class LadderStep extends RowBase<Step> {
  readonly bead!: Faces;
  readonly bar!: ProgressBar;
  readonly awards!: ItemStrip[];
  readonly states!: Faces[];
  readonly light!: Node;
  /** How many awards a track has room for in their full size. */
  room = 1;

  show({ level, state, tracks }: Step): void {
    this.bead.shown = state;
    this.bead.string = `${level}`;
    this.bar.progress = { reached: 1, now: 0.5, ahead: 0 }[state];
    this.light.active = state === 'now';
    tracks.forEach((prize, i) => {
      const [strip, face] = [this.awards[i], this.states[i]];
      strip?.fill(prize.awards, prize.state === 'done');
      strip?.node.setScale(Math.min(1, (air * this.room) / awardItems(prize.awards).length));
      if (face) face.shown = prize.state;
    });
  }

  onPrize(_event: unknown, track: string): void {
    if (this.data) this.rows?.act('claim', { ...this.data, track: Number(track) } satisfies StepClaim);
  }
}
