import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { rewardStates } from '#rules/states';
import { LadderPage } from './LadderPage';

/** Awards for the points that the player has won from bosses. */
export class Activity3026 extends LadderPage {
  protected readonly activity = 3026;
  protected readonly text = 'activity_boss_step';
  protected override readonly isSorted = true;

  override onLoad(): void {
    const show = (value: number, steps: readonly { ID?: number; State?: number }[]) =>
      this.show(
        value,
        steps.flatMap(({ ID = 0, State }) => (State === rewardStates.claimed ? ID : [])),
      );
    this.asks('BossIntegralInfoResp', ({ UserValue = 0, Info }) => show(UserValue, Info), { ActivityID: this.activity });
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
