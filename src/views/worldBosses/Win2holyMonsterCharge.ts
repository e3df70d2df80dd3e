import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { bosses, type WorldBossName } from './bosses';
import { canPay, exchanged, type Ware, waresOf } from './wares';

/** Exchanges items that a world boss has dropped for its cannon, its wings and other things. */
export class Win2holyMonsterCharge extends WinBase {
  boss: WorldBossName = 'tiger';
  readonly list!: Rows<Ware>;

  override onLoad(): void {
    const { wares, exchange } = bosses[this.boss];
    this.asks(wares, (reply) => this.list.fill(waresOf(reply)));
    this.earns(exchange, exchanged, { refusals: { tooFew: 'tip_521' } });
  }

  exchange(ware: Ware): void {
    if (canPay(ware)) this.sends(bosses[this.boss].exchange, { ID: ware.ware });
  }
}
