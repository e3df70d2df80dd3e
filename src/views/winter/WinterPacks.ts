/*
 * Fills the page from two requests that don't depend on each other. The first brings the packs on
 * sale and how often each was bought, the second the fortune points and the chests. Buying is left
 * to the pack rows, while a tap on a chest sends a request from here.
 */
import { sayDiscount } from '#common/charges/discounts';
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { ItemId } from '#rules/ItemId';
import { WinterPart, winterPacks } from '#rules/winter';
import { FestivalPage } from '../festivals/FestivalPage';
import { boxesIn, canOpen, fortuneRefusals } from './boxes';

/** Sells packs of the winter festival. They also bring fortune points, which open chests. */
export class WinterPacks extends FestivalPage {
  readonly packs!: Rows<Pack>;
  readonly boxes!: BoxTrack;
  readonly fortune!: Label;

  override onLoad(): void {
    this.asks(
      'DoubleDanInfoReq',
      ({ TeHuiGiftInfo }) => {
        const packs = winterPacks.map(({ title, goods, discount, daily, awards }, i): Pack & { left: number } => {
          // The server numbers packs from 1 in the order of the table, so index 0 is ListID 1. A
          // pack without an entry or a count was bought 0 times.
          const bought = TeHuiGiftInfo.find(({ ListID }) => ListID === i + 1)?.BuyTimes ?? 0;
          const picture = `res/ui/festival/winter_pack_${i + 1}`;
          return {
            goods,
            title,
            picture,
            awards,
            gold: awards.find(([item]) => item === ItemId.Gold)?.[1],
            seal: sayDiscount(discount),
            limit: [bought, daily],
            tellsLeft: true,
            left: daily - bought,
          };
        });
        // The server lists the packs that it sells. Those that are sold out come last.
        const sold = packs.filter((_, i) => TeHuiGiftInfo.some(({ ListID }) => ListID === i + 1));
        // Sold-out packs compare as 1 and the others as 0. The sort is stable, so each group keeps
        // the table's order: with 2, 0 and 1 left, the result is 2, 1, 0.
        this.packs.fill(sold.sort((a, b) => Number(a.left <= 0) - Number(b.left <= 0)));
      },
      { InfoType: WinterPart.packs },
    );
    this.asks('SpringFuQiInfoResp', ({ FuQiCnts = 0, ListInfo }) => {
      this.fortune.string = fullNumber(FuQiCnts);
      this.boxes.fill(FuQiCnts, boxesIn(ListInfo));
      // Only the chests count for this red point; the packs don't light it.
      RedPointManager.productPointInfo('hzjActive', canOpen(ListInfo), WinterPart.packs);
    });
    this.earns('SpringFuQiAwardReq', undefined, { refusals: fortuneRefusals });
  }

  onBox({ id }: BoxWithId): void {
    this.sends('SpringFuQiAwardReq', { ID: id });
  }
}
