import type { Offer } from '../../common/forms/BarterOffer';
import type { Rows } from '../../common/forms/Rows';
import { alertTxt } from '../../common/mgr/overlays';
import { WinBase } from '../../common/windows/WinBase';
import { bosses, type WorldBossName } from './bosses';

interface Ware extends Offer {
  readonly ware: number;
}

/** What a world boss has dropped is exchanged for its cannon and wings, and more. */
export class Win2holyMonsterCharge extends WinBase {
  boss: WorldBossName = 'tiger';
  readonly list!: Rows<Ware>;

  override onLoad(): void {
    const { wares, exchange } = bosses[this.boss];
    this.asks(wares, ({ Info }) =>
      this.list.fill(
        Info.map(({ ID = 0, PropID = 0, HaveCnt = 0, ExpendCnt = 0, Award }) => ({
          ware: ID,
          cost: [PropID, ExpendCnt],
          have: HaveCnt,
          awards: Award,
        })),
      ),
    );
    this.earns(exchange, ({ AddAward, ShowAward }) => (AddAward ? { ...AddAward, ShowExpire: ShowAward?.Expire } : null), {
      refusals: { 1: 'tip_521' },
    });
  }

  exchange({ ware, cost, have }: Ware): void {
    if (Number(have) < Number(cost[1])) alertTxt('tip_521');
    else this.sends(bosses[this.boss].exchange, { ID: ware });
  }
}
