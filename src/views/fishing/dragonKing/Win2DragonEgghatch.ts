import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { readKingsPrices } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';
import { Hatch } from './HatchPage';

/** The window in which the player puts an egg into a nest. It costs dragon coins. With a token the egg hatches at once. */
export class Win2DragonEgghatch extends WinBase {
  readonly myCoin!: Label;
  readonly useCount!: Label;
  readonly eggCount!: Label;

  private readonly price = readKingsPrices(FuncCfg.findCfg('CfgConfig')).egg;
  private hatch: (how: Hatch) => void = () => {};

  /** Must be called before the node is added to the scene. */
  init(hatch: (how: Hatch) => void): void {
    this.hatch = hatch;
  }

  override onLoad(): void {
    this.myCoin.string = shortNumber(PlayerRecord.getDragonKingCoin());
    this.useCount.string = shortNumber(this.price);
    this.eggCount.string = `${BagData.getItemCnt(ItemId.HatchingToken)}`;
  }

  hatchClick(): void {
    this.choose(Hatch.InTime);
  }

  hatchAtonce(): void {
    this.choose(Hatch.AtOnce);
  }

  private choose(how: Hatch): void {
    if (PlayerRecord.getDragonKingCoin() < this.price) Mgr.alertTxt('tip_601');
    else if (how === Hatch.AtOnce && BagData.getItemCnt(ItemId.HatchingToken) < 1) Mgr.alertTxt('game_676');
    else {
      this.hatch(how);
      this.close();
    }
  }
}
