/*
 * Keeps the server's latest answer about the lucky days and derives the whole display from it.
 * When an answer arrives, it is stored with its time, the day tabs are filled, and `showDay` draws
 * the day that is selected there. Taps on cells and buttons only send requests; none of them
 * changes the stored state.
 */
import type { Pages } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { tellRefusal } from '#common/page/refusals';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';
import type { LuckyCell, LuckyDay } from './LuckySevItem';
import { fillDays } from './weekDays';

const { ahead, claimable, claimed } = rewardStates;
const cells = 3;

/**
 * The page with the lucky days of the first week. Each day has three hidden prizes. The player gets one of them, or all after paying on
 * that day.
 */
export class LuckySev extends PageBase {
  readonly days!: Pages;
  readonly list!: Rows<LuckyCell>;
  readonly tipTxt!: Label;
  readonly getAllBtn!: Node;
  readonly getAllText!: Label;

  private state: ResponseOf<'XinShouSevenHappyInfoResp'> | null = null;
  /** The moment at which the server sent the state, because its times count from there. */
  private told = 0;

  override onLoad(): void {
    this.asks('XinShouSevenHappyInfoResp', (state) => {
      this.state = state;
      // `showDay` reads the state, this time and the selected tab, so all three must be set before
      // it runs.
      this.told = GlobalTimer.getServerTimeM();
      fillDays(this.days, state.WhatDay ?? 1, 31);
      this.showDay();
    });
    this.earns('XinShouSevenHappyAwardReq', undefined, {
      refusals: { early: 'game_1116', taken: 'tip_140', unknown: 'tip_23' },
    });
    this.hears('XinShouSevenHappyChooseReq', (answer) => {
      tellRefusal('XinShouSevenHappyChooseReq', answer, { taken: 'game_1115', unknown: 'tip_23' });
      // Runs after a refusal too. The answer itself isn't copied into `state`.
      this.refresh();
    });
  }

  onDay(): void {
    if (this.state) this.showDay();
  }

  onCell({ day, place }: LuckyCell): void {
    this.sends('XinShouSevenHappyChooseReq', { WharDays: day.WhatDay, ChooseID: place });
  }

  onClaim({ day }: LuckyCell): void {
    this.sends('XinShouSevenHappyAwardReq', { WhatDay: day.WhatDay });
  }

  /** Claims all prizes of the day, or opens the offers with which they are earned. */
  onGetAllBtnClicked(): void {
    // While `CanGetAll` is set, `showDay` shows this button only if the prizes are claimable, so a
    // tap can't claim too early.
    const { day } = this;
    if (day?.CanGetAll) {
      this.sends('XinShouSevenHappyAwardReq', { WhatDay: day.WhatDay });
      return;
    }
    StepPaymentData.openFor(G.TopupQueneType.GetGold);
  }

  private get day(): LuckyDay | undefined {
    // Tabs and list share an index that starts at 0. Undefined until the state has arrived.
    return this.state?.AwardList[this.days.current];
  }

  private showDay(): void {
    const { day } = this;
    if (!day) return;
    const { ChooseID = 0, CanGetAll = false, Status = ahead, LeftTime = 0 } = day;
    // Places start at 1 because a `ChooseID` of 0 means that nothing is chosen. With `told` 1000
    // and `LeftTime` 60, `due` is 1060 however often the player switches between days, so the
    // countdown doesn't restart.
    this.list.fill(Array.from({ length: cells }, (_, i) => ({ day, place: i + 1, due: this.told + LeftTime })));
    const isToday = day.WhatDay === this.state?.WhatDay;
    const isChosen = ChooseID > 0;
    const offersAll = isToday && !CanGetAll && Status === ahead;
    say(this.tipTxt, hintOf(isChosen, Status, offersAll));
    const claimsAll = CanGetAll && Status === claimable;
    this.getAllBtn.active = isChosen && (claimsAll || offersAll);
    say(this.getAllText, claimsAll ? 'art_13' : 'game_1108');
  }
}

/**
 * The order matters: without a choice, the status has no influence on the hint.
 */
function hintOf(isChosen: boolean, status: number, offersAll: boolean) {
  if (!isChosen) return 'game_1109';
  if (status === claimed) return 'game_1111';
  if (status === claimable) return 'game_1112';
  return offersAll ? 'game_1113' : 'game_1114';
}
