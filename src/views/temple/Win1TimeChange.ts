import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { GameSceneData } from '#data/room/GameSceneData';
import { guarded } from '#engine/report';
import type { ExchangePanel, ExchangeType } from './ExchangePanel';

/** The exchange at a table of the time temple: bullets for the jade that the cannon fires there, and back. */
export class Win1TimeChange extends WinBase {
  readonly panel!: ExchangePanel;

  override onLoad(): void {
    this.panel.exchange = (...what) => guarded('exchange', () => this.change(...what));
    this.asks('TempleExchangeTimes', ({ LeftTimes = 0 }) => {
      this.panel.show(GameSceneData.getPlayerTimeBulletCnt(GameSceneData.getUserChairId()), LeftTimes);
    });
  }

  private async change(Type: ExchangeType, PropID: number, Counts: number): Promise<void> {
    const { Bullets = 0, LeftTimes = 0 } = await this.ask('ExchangeProp', { Type, PropID, Counts });
    this.panel.show(Bullets, LeftTimes);
    Mgr.alertTxt('tip_747');
  }
}
