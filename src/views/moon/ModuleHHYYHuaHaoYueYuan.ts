/*
 * Turns the server's list of exchanges into offers for the rows, and sends an exchange when the
 * player picks one. The points at the time of the answer are copied into each offer, so onExchange
 * can judge it without looking anything up. Awards of an exchange are registered in onLoad and
 * celebrated after the answer.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Rows } from '#common/forms/Rows';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { announceLevel } from './announceLevel';

interface MoonOffer extends Offer {
  readonly id: number;
  readonly isUsedUp: boolean;
}

/** Exchanges the points that golden mooncakes bring for prizes. Each exchange has a chance of a bonus. */
export class ModuleHHYYHuaHaoYueYuan extends PageBase {
  readonly points!: Label;
  readonly offers!: Rows<MoonOffer>;

  override onLoad(): void {
    this.asks('MoonCakeConvertInfoResp', ({ CurrentScore = 0, MoonCakeFishConvert }) => {
      this.points.string = fullNumber(CurrentScore);
      // A DayLimit of 0 means no limit. With a limit of 3, an offer is used up once DayTimes
      // reaches 3.
      const offers = MoonCakeFishConvert.map(
        ({ ID: id = 0, Cost = 0, Award, RandomAward, DayLimit = 0, DayTimes = 0 }): MoonOffer => ({
          id,
          cost: [ItemId.MoonPoints, Cost],
          have: CurrentScore,
          awards: { Info: Award ? [Award] : [] },
          chance: { Info: RandomAward ? [RandomAward] : [] },
          limit: DayLimit > 0 ? [DayTimes, DayLimit] : undefined,
          limited: 'tip_356',
          title: `${i18nMgr._getLabel('tip_356')}: ${i18nMgr._getLabel('game_438')}`,
          isUsedUp: DayLimit > 0 && DayTimes >= DayLimit,
        }),
      );
      // Used-up offers go to the end, and ids decide within each group: 1 (used up), 2 and 3
      // become 2, 3, 1.
      this.offers.fill(offers.sort((a, b) => Number(a.isUsedUp) - Number(b.isUsedUp) || a.id - b.id));
    });
    this.earns('MoonCakeConvertReq', ({ Awards }) => ({ Info: Awards }), { refusals: 'game_1277' });
  }

  /**
   * The daily limit is checked before the points, so a used-up offer is reported as such even to a
   * player who couldn't pay.
   */
  onExchange({ id, cost, have, isUsedUp }: MoonOffer): void {
    if (isUsedUp) alertTxt('game_1466');
    else if (Number(have) < Number(cost[1])) alertTxt('game_1467');
    else {
      this.plays(async () => {
        await this.ask('MoonCakeConvertReq', { ID: id });
        await this.celebrate();
        announceLevel();
      });
    }
  }
}
