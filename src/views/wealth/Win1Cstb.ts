import { WinBase } from '#common/windows/WinBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** Opens by itself. Shows the gold that the god of wealth has gathered while the player was away, and that he is still gathering. */
export class Win1Cstb extends WinBase {
  readonly txt_score!: Label;
  readonly ani!: Skeleton;

  override onLoad(): void {
    this.ani.setAnimation(0, CaiShenData.getNowData()?.Animation ?? 'Caishen_01', true);
    this.RefeshData();
    this.schedule(() => this.RefeshData(), 0.1);
  }

  RefeshData(): void {
    this.txt_score.string = fullNumber(CaiShenData.getHunt().gold);
  }

  /** `CaiShenData` adds the gold, so the window can close before the answer. */
  onBtnGetScore(): void {
    this.sends('WealthGetScoreResp');
    this.close();
  }
}
