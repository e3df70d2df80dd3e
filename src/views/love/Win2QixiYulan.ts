import type { ItemStrip } from '#common/forms/ItemStrip';
import { WinBase } from '#common/windows/WinBase';
import { LOVE_CANNON, LOVE_WING, lovePacks, loveStages, TRIAL_PACK } from '#rules/love';

/** Shows what the lovers' large pack contains, and what their trial can bring. */
export class Win2QixiYulan extends WinBase {
  readonly pack!: ItemStrip;
  readonly trial!: ItemStrip;

  override onLoad(): void {
    this.pack.fill(lovePacks.find(({ goods }) => goods === TRIAL_PACK)?.awards);
    const best = loveStages.flatMap(({ rewards }) => rewards.at(-1)?.awards ?? []);
    this.trial.fill(best.filter(([item]) => item !== LOVE_CANNON && item !== LOVE_WING));
  }
}
