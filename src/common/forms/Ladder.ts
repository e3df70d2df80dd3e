import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { LadderStep, Step, StepClaim } from './LadderStep';
import type { Rows } from './Rows';

/**
 * Levels along a bar. If the ladder has a place for it at the end of the bar, that place shows the next great level that isn't visible yet,
 * or else the last great one.
 */
export class Ladder<Data extends Step = Step> extends Component {
  readonly list!: Rows<Data>;
  readonly ahead: LadderStep | null = null;
  claim: ClickHandler[] = [];

  private steps: readonly Data[] = [];
  private pinned = -1;

  override onLoad(): void {
    this.list.node.events.on('scroll', this.pin, this);
    this.pin();
  }

  fill(steps: readonly Data[]): void {
    this.steps = steps;
    this.list.fill(steps);
    this.pinned = -1;
    this.pin();
  }

  scrollTo(step: number, seconds = 0): void {
    this.list.scrollTo(step, seconds);
  }

  onClaim(claim: StepClaim<Data>): void {
    callAll(this.claim, claim);
  }

  private pin(): void {
    const { ahead, list, steps } = this;
    if (!ahead) return;
    const inSight = Math.round((list.offset.x + list.node.width) / ahead.node.width);
    const beyond = steps.findIndex(({ great }, i) => great && i >= inSight);
    const next = beyond >= 0 ? beyond : steps.findLastIndex(({ great }) => great);
    const step = steps[next];
    if (!step || next === this.pinned) return;
    this.pinned = next;
    ahead.fill(list, step, next);
  }
}
