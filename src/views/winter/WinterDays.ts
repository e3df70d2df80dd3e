/*
 * Lists the login rewards and sends the claim for the one that is tapped. The table gives the
 * awards, the server's reply their states, and the two are matched by position.
 */
import { byState, type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinterPart, winterDays } from '#rules/winter';
import { FestivalPage } from '../festivals/FestivalPage';

/** A reward for each day on which the player logs in. */
export class WinterDays extends FestivalPage {
  readonly days!: Rows<ClaimWithId>;

  override onLoad(): void {
    this.asks(
      'DoubleDanInfoReq',
      ({ LoginInfo }) => {
        // The ids are set before sorting, because a row's place no longer tells its day
        // afterwards.
        const days = winterDays.map(
          (awards, i): ClaimWithId => ({
            id: i + 1,
            text: 'game_1463',
            params: [i + 1],
            awards,
            state: claimState(LoginInfo[i]?.State),
            later: 'tip_141',
          }),
        );
        this.days.fill(days.sort(byState));
        // The sort has put a claimable day first, so looking at the first row is enough.
        RedPointManager.productPointInfo('hzjActive', days[0]?.state === 'claim', WinterPart.days);
      },
      { InfoType: WinterPart.days },
    );
    this.earns('DoubleDanGetAwardReq');
  }

  onDay({ id }: ClaimWithId): void {
    this.sends('DoubleDanGetAwardReq', { OptType: WinterPart.days, ListID: id });
  }
}
