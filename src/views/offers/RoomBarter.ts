import type { Offer } from '#common/forms/BarterOffer';
import { hasFault } from '#common/forms/input';
import type { Rows } from '#common/forms/Rows';
import { awardsIn } from '#common/items/awardItems';
import type { Refusals } from '#common/page/refusals';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { diamondsLeft } from '../activities/trades/holdings';
import { Win2ExampleRecharge } from './Win2ExampleRecharge';

/** The messages for the server's reasons to refuse an exchange. */
const refusals: Refusals<'GameCplConvertReq'> = { tooFew: 'tip_115', tooOften: 'tip_116', unknown: 'game_968', failed: 'tip_117' };

interface Ware extends Offer {
  readonly item: number | undefined;
  readonly cost: readonly [id: number, count: number];
}

/** The room's offers and, above them, items for diamonds. Each item can be bought a few times a day. */
export class RoomBarter extends Win2ExampleRecharge {
  /** The part of the messages' names that stands for the room. */
  readonly shop!: 'Longnv' | 'Cpl';
  readonly diamonds!: Label;
  readonly list!: Rows<Ware>;

  override onLoad(): void {
    super.onLoad();
    this.asks(`Game${this.shop}ConvertInfoResp`, ({ DayInfo }) => {
      this.list.fill(DayInfo.map(wareOf));
      this.diamonds.string = `${PlayerRecord.Diamond()}`;
    });
    this.earns(`Game${this.shop}ConvertReq`, (answer) => diamondsLeft(answer, answer.UserDiamond, awardsIn(answer)), { refusals });
  }

  onExchange({ item, cost }: Ware): void {
    const isShort = PlayerRecord.Diamond() < cost[1];
    if (!hasFault([isShort, 'game_368'])) this.sends(`Game${this.shop}ConvertReq`, { PropID: item });
  }
}

function wareOf({ CostProp, GetProp, CfgTimes = 0, LeftTimes = 0 }: ResponseOf<'GameCplConvertInfoResp'>['DayInfo'][number]): Ware {
  const cost = [ItemId.Diamonds, CostProp?.Counts ?? 0] as const;
  return { item: GetProp?.ID, cost, have: PlayerRecord.Diamond(), awards: GetProp, limit: [CfgTimes - LeftTimes, CfgTimes] };
}
