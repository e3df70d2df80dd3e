import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '../../../proto/messages';
import type { Rows } from '../../common/forms/Rows';
import { Mgr } from '../../common/Mgr';
import { PlayerRecord } from '../../data/PlayerRecord';
import { GameSceneData } from '../../data/room/GameSceneData';
import type { Barter } from './BarterRow';
import { Win2ExampleRecharge } from './Win2ExampleRecharge';

/** Why nothing was given, by the answer's code. */
const refusals = ['tip_115', 'tip_116', 'game_968', 'tip_117'];

/** The room's offers, and above them items for diamonds, each a few times a day. */
export class RoomBarter extends Win2ExampleRecharge {
  /** Whose shop it is. */
  readonly shop!: 'Longnv' | 'Cpl';
  readonly diamonds!: Label;
  readonly list!: Rows<Barter>;

  override onLoad(): void {
    super.onLoad();
    this.asks(`Game${this.shop}ConvertInfoResp`, ({ DayInfo }) => this.list.fill(DayInfo));
    this.earns(`Game${this.shop}ConvertReq`);
    this.hears(`Game${this.shop}ConvertReq`, (answer) => this.onExchanged(answer));
    this.showDiamonds();
  }

  onExchange({ GetProp }: Barter): void {
    this.sends(`Game${this.shop}ConvertReq`, { PropID: GetProp?.ID });
  }

  private onExchanged({ ResCode = 0, UserDiamond }: ResponseOf<'GameCplConvertReq'>): void {
    const refusal = refusals[ResCode - 1];
    if (refusal) Mgr.alertTxt(refusal);
    if (UserDiamond !== undefined) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), UserDiamond);
    this.showDiamonds();
  }

  private showDiamonds(): void {
    this.diamonds.string = `${PlayerRecord.Diamond()}`;
  }
}
