import type { Rows } from '#common/forms/Rows';
import { WinterPart, winterDays } from '#rules/winter';
import { FestivalPage } from '../festivals/FestivalPage';
import type { WinterDay } from './WinterDayCard';

const states = ['ahead', 'today', 'taken'] as const;

/** A reward for each day on which the player comes, claimed with a tap. */
export class WinterDays extends FestivalPage {
  readonly days!: Rows<WinterDay>;
  /** The last day stands apart. */
  readonly last!: Rows<WinterDay>;

  override onLoad(): void {
    this.asks(
      'DoubleDanInfoReq',
      ({ LoginInfo }) => {
        const days = winterDays.map((awards, i) => ({ number: i + 1, awards, state: states[LoginInfo[i]?.State ?? 0] ?? 'ahead' }));
        this.days.fill(days.slice(0, -1));
        this.last.fill(days.slice(-1));
      },
      { InfoType: WinterPart.days },
    );
    this.earns('DoubleDanGetAwardReq');
  }

  onDay({ number }: WinterDay): void {
    this.sends('DoubleDanGetAwardReq', { OptType: WinterPart.days, ListID: number });
  }
}
