import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { enterRoom } from '#common/navigation/rooms';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { prizeOf } from '#rules/offerPrize';

/** Sells two packs with the item that a festival is played for, and leads to the rooms in which it can be won. */
export abstract class FestivalPacks extends WinBase {
  readonly packs!: Rows<Pack>;

  /** The packs' family in the table `CfgPreferential`. */
  protected abstract readonly family: number;
  /** The effect with which the contents are shown. */
  protected readonly light: number = 0;

  override onLoad(): void {
    this.packs.fill(
      FuncCfg.getPaymentCfg(this.family).map((pack) => ({
        ...packFrom(pack),
        awards: prizeOf(pack).map(([ID, Counts]) => ({ ID, Counts, Light: this.light })),
        sign: pack.Sign,
      })),
    );
  }

  onGoBtnClicked(_event: unknown, level: string): void {
    enterRoom('by', Number(level));
  }
}
