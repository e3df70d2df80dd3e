import { byState, type Claim } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { WinterPart, winterDays } from '#rules/winter';
import { FestivalPage } from '../festivals/FestivalPage';

interface Day extends Claim {
  readonly number: number;
}

const states = ['wait', 'claim', 'done'] as const;

/** A reward for each day on which the player logs in. */
export class WinterDays extends FestivalPage {
  readonly days!: Rows<Day>;

  override onLoad(): void {
    this.asks(
      'DoubleDanInfoReq',
      ({ LoginInfo }) => {
        const days = winterDays.map((awards, i): Day => {
          const state = states[LoginInfo[i]?.State ?? 0] ?? 'wait';
          return { number: i + 1, text: 'game_1463', params: [i + 1], awards, state, later: 'tip_141' };
        });
        this.days.fill(days.sort(byState));
      },
      { InfoType: WinterPart.days },
    );
    this.earns('DoubleDanGetAwardReq');
  }

  onDay({ number }: Day): void {
    this.sends('DoubleDanGetAwardReq', { OptType: WinterPart.days, ListID: number });
  }
}
