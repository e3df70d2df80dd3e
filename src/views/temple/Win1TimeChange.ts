import { tellPurse } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { ExchangePanel, ExchangeType } from './ExchangePanel';

/** The exchange at a table of the time temple: bullets for the jade that the cannon fires there, and back. */
export class Win1TimeChange extends WinBase {
  readonly panel!: ExchangePanel;

  override onLoad(): void {
    this.panel.exchange = (...what) => this.change(...what);
    this.asks('TempleExchangeTimes', ({ LeftTimes = 0 }) => this.show(LeftTimes));
  }

  /** Changes the bag and the seat even if the window closes before the answer. */
  private change(Type: ExchangeType, PropID: number, Counts: number, jade: number): void {
    const [sign, report] = Type === 0 ? [1, AutoDefine.AddTimeBullet] : [-1, AutoDefine.SubTimeBullet];
    const answered = ({ Bullets, LeftTimes = 0 }: ResponseOf<'ExchangeProp'>) => {
      const own = GameSceneData.getUserChairId();
      BagData.addItemCnt(PropID, -sign * Counts);
      // Not every server sends the new balance, or tells it to the others at the table. Some send a 0 instead.
      GameSceneData.updatePlayerTimeBulletCnt(own, Bullets || GameSceneData.getPlayerTimeBulletCnt(own) + sign * jade);
      SocketMananger.send('RedundantResp', { Type: report, SubType: jade });
      tellPurse();
      if (this.isValid) this.show(LeftTimes);
      Mgr.alertTxt('tip_747');
    };
    request({ owner: this, name: 'ExchangeProp', body: { Type, PropID, Counts }, answered });
  }

  private show(leftTimes: number): void {
    this.panel.show(GameSceneData.getPlayerTimeBulletCnt(GameSceneData.getUserChairId()), leftTimes);
  }
}
