import type { ItemStrip } from '#common/forms/ItemStrip';
import { CommProp } from '#common/items/CommProp';
import { WinBase } from '#common/windows/WinBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

const sparkling = 1;
/** Seconds for which each of several levels is shown, and seconds for which the light shines when there is only one. */
const step = 0.6;
const shine = 1.5;

/** Announces that the god of wealth has risen by one or several levels. */
export class Win2GodOfWealthUpLv extends WinBase {
  readonly level!: Label;
  readonly awards!: ItemStrip;
  readonly perMinute!: Label;
  readonly limit!: Label;
  readonly time!: Label;
  readonly glow!: Node;

  private nowLv = 0;

  /** Must be called before the window opens. `before` is the previous level, `award` what the new levels have paid. */
  initAward(before: number, award: ResponseOf<'WealthLevelUpResp'>['Award']): void {
    this.nowLv = before;
    this.awards.fill(award?.Info ?? []);
    for (const cell of this.awards.node.getComponentsInChildren(CommProp)) if (cell.effNd) cell.addIconAni(cell.effNd, sparkling);
  }

  override onLoad(): void {
    const now = CaiShenData.getNowData();
    if (!now) return;
    this.level.string = String(this.isMoreLv ? this.nowLv : now.Level);
    say(this.perMinute, 'game_1551', fullNumber(now.GoldPermin));
    say(this.limit, 'game_1552', fullNumber(now.GoldLimit));
    say(this.time, 'game_1553', now.TotalTime);
  }

  override async onEnterComplete(): Promise<void> {
    AudioManager.sound(AudioManager.GAME_SFX.reward);
    if (this.isMoreLv) await this.countUp();
    else await this.wait(shine);
    this.glow.active = false;
  }

  private get isMoreLv(): boolean {
    return this.nowLv + 1 < (CaiShenData.getNowData()?.Level ?? 0);
  }

  private async countUp(): Promise<void> {
    const last = CaiShenData.getNowData()?.Level ?? 0;
    for (let level = this.nowLv + 1; level <= last; level++) {
      await this.wait(step);
      this.level.string = String(level);
    }
  }
}
