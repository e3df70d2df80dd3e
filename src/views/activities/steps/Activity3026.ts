/*
 * Builds its steps itself and passes them to fill(), where other ladders use show(), because the
 * number and state of each step come from the server's Info list.
 */
import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { type LadderStep, ladderOf } from '#data/activityLadder';
import { rewardStates } from '#rules/states';
import { LadderPage } from './LadderPage';

/**
 * A state that is not listed here becomes 'go'.
 */
const looks: Readonly<Record<number, LadderStep['state']>> = { [rewardStates.claimable]: 'claim', [rewardStates.claimed]: 'done' };

/** Awards for the points that the player has won from bosses. */
export class Activity3026 extends LadderPage {
  protected readonly activity = 3026;
  protected readonly text = 'activity_boss_step';
  protected override readonly isSorted = true;

  override onLoad(): void {
    this.asks(
      'BossIntegralInfoResp',
      ({ UserValue = 0, Info }) => {
        // Steps and Info are matched by position. A step without an entry gets number 0 and the
        // state 'go'.
        const steps = ladderOf(this.activity).map((step, i): LadderStep => {
          const { ID = 0, State = 0 } = Info[i] ?? {};
          return { ...step, id: ID, state: looks[State] ?? 'go' };
        });
        // Sorting by number first matters because fill() sorts again by state: that sort is
        // stable, so rows it ranks as equal stay in this order.
        this.fill(
          UserValue,
          steps.sort((a, b) => a.id - b.id),
        );
      },
      { ActivityID: this.activity },
    );
    this.earns('BossIntegralAwardReq', undefined, { refusals: { early: 'tip_17', taken: 'tip_16', unknown: 'tip_13' } });
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('BossIntegralAwardReq', { ID: id });
  }

  onGo(): void {
    Mgr.quickGame();
  }

  override onMore(): void {
    Mgr.showWin2('Win2BossBattleRank');
  }
}
