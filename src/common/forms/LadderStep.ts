import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import { type Awards, awardItems } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** claim: can be claimed. done: was claimed. ahead: the level isn't reached yet. locked: the second track must be bought first. */
export type PrizeState = 'claim' | 'done' | 'ahead' | 'locked';

export interface Prize {
  readonly awards: Awards;
  readonly state: PrizeState;
}

/** A level and its prizes on both tracks. */
export interface Step {
  readonly level: number;
  readonly state: 'reached' | 'now' | 'ahead';
  readonly tracks: readonly [free: Prize, paid: Prize];
  /** Whether this level is shown in advance, at the end of the bar. */
  readonly great?: boolean;
}

/** The argument of the page's `claim` method: the step, and the track of the prize that was tapped. */
export type StepClaim<Data extends Step = Step> = Data & { readonly track: number };

/** The awards of a track may be wider than their usual room by this factor. */
const air = 1.3;
const paleOpacity = 165;

/** A step of a `Ladder`. */
export class LadderStep extends RowBase<Step> {
  readonly bead!: Faces;
  readonly bar!: ProgressBar;
  readonly awards!: ItemStrip[];
  readonly states!: Faces[];
  readonly light!: Node;
  /** Covers the level while it has a prize to claim, in ladders where a tap anywhere on the level claims. */
  readonly cover: Node | null = null;
  /** How many awards fit on a track at their full size. */
  room = 1;
  /** Whether awards are pale until the player reaches their level. */
  pales = false;

  show({ level, state, tracks }: Step): void {
    this.bead.shown = state;
    this.bead.string = `${level}`;
    this.bar.progress = { reached: 1, now: 0.5, ahead: 0 }[state];
    this.light.active = state === 'now';
    if (this.cover) this.cover.active = tracks.some((prize) => prize.state === 'claim');
    tracks.forEach((prize, i) => {
      const [strip, face] = [this.awards[i], this.states[i]];
      strip?.fill(prize.awards, prize.state === 'done');
      if (strip && this.pales && state === 'ahead') strip.node.opacity = paleOpacity;
      strip?.node.setScale(Math.min(1, (air * this.room) / awardItems(prize.awards).length));
      if (face) face.shown = prize.state;
    });
  }

  onPrize(_event: unknown, track: string): void {
    if (this.data) this.rows?.act('claim', { ...this.data, track: Number(track) } satisfies StepClaim);
  }
}
