import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '../../../../proto/messages';
import type { Offer } from '../../../common/forms/BarterOffer';
import type { ItemStrip } from '../../../common/forms/ItemStrip';
import type { Rows } from '../../../common/forms/Rows';
import { alertTxt } from '../../../common/mgr/overlays';
import { WinBase } from '../../../common/windows/WinBase';
import { fullNumber } from '../../../GameUtils/func/numbers';
import { say } from '../../../i18n/say';

interface Ware extends Offer {
  readonly ware: number;
}

/** What the tokens of the white tiger's hunt are exchanged for, and a reward for many points. */
export class Win2AC3057Charge extends WinBase {
  readonly list!: Rows<Ware>;
  readonly needLab!: Label;
  readonly awards!: ItemStrip;

  private part: ResponseOf<'TigerKingPartInfoResp'> | null = null;

  override onLoad(): void {
    this.asks('TigerKingConvertInfoResp', ({ Info }) =>
      this.list.fill(
        Info.map(({ ID = 0, PropID = 0, HaveCnt = 0, ExpendCnt = 0, Award }) => ({
          ware: ID,
          cost: [PropID, ExpendCnt],
          have: HaveCnt,
          awards: Award,
        })),
      ),
    );
    this.asks('TigerKingPartInfoResp', (part) => {
      this.part = part;
      say(this.needLab, 'hunt_points', fullNumber(part.cfgScore ?? 0));
      this.awards.fill(part.Info);
    });
    this.earns('TigerKingConvertReq', ({ AddAward, ShowAward }) => (AddAward ? { ...AddAward, ShowExpire: ShowAward?.Expire } : null), {
      refusals: { 1: 'tip_521', 3: 'tip_592' },
    });
    this.earns('TigerKingPartResp', ({ AddAward, ShowAward }) => AddAward.map((one, i) => ({ ...one, ShowExpire: ShowAward[i]?.Expire })), {
      refusals: { 1: 'hunt_too_few', 2: 'hunt_too_few', 3: 'tip_140' },
    });
  }

  exchange({ ware, cost, have }: Ware): void {
    if (Number(have) < Number(cost[1])) alertTxt('tip_521');
    else this.sends('TigerKingConvertReq', { ID: ware });
  }

  onGetBtnClicked(): void {
    const { part } = this;
    if (!part) return;
    if ((part.selfScore ?? 0) < (part.cfgScore ?? 0)) alertTxt('hunt_too_few');
    else this.sends('TigerKingPartResp');
  }
}
