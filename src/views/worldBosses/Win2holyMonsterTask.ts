import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import type { Button } from '#engine/controls/Button';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';
import { chestNames } from '#rules/worldBosses';
import type { BossChest } from './BossChest';
import { bosses, type WorldBossName } from './bosses';

const { claimable, claimed } = rewardStates;

/** Shows four chests for the player's highest damage to the boss today. The player can claim only one of them. */
export class Win2holyMonsterTask extends WinBase {
  boss: WorldBossName = 'tiger';
  readonly shLabel!: Label;
  readonly proBar!: ProgressBar;
  readonly chests!: readonly BossChest[];
  /** The claim button of each chest. */
  readonly claims!: readonly Button[];

  private state: ResponseOf<'WorldBossDailyInfoResp'> | null = null;

  override onLoad(): void {
    const { chests, chest } = bosses[this.boss];
    this.asks(chests, (state) => this.show({ ...state, Info: state.Info.toSorted((a, b) => (a.Value ?? 0) - (b.Value ?? 0)) }));
    this.earns(chest, undefined, { refusals: { early: 'tip_404', taken: 'tip_140' } });
  }

  /** Claims the best chest. If the player could still reach a better one today, asks first. */
  onGetBtnClicked(): void {
    const { Info = [], MaxDamage } = this.state ?? {};
    const next = Info[this.reached + 1];
    const chest = Info[this.reached];
    if (!chest) return;
    const claim = () => this.sends(bosses[this.boss].chest, { ID: chest.ID });
    if (!next) claim();
    else {
      const text = i18nMgr._getLabel('tip_401', [fullNumber((next.Value ?? 0) - (MaxDamage ?? 0))]);
      // The text names the third chest. Replaces it with the one that the player would claim.
      Alert.alertTxt(text.replace(nameOf(2), nameOf(this.reached)), claim);
    }
  }

  /** The index of the best chest that the player's damage is enough for, or -1. */
  private get reached(): number {
    const { Info = [], MaxDamage = 0 } = this.state ?? {};
    return Info.findLastIndex(({ Value = 0 }) => Value <= (MaxDamage ?? 0));
  }

  private show(state: ResponseOf<'WorldBossDailyInfoResp'>): void {
    this.state = state;
    const { Info, MaxDamage = 0, Status } = state;
    this.shLabel.string = fullNumber(MaxDamage);
    const { reached } = this;
    // The chests have equal distances, whatever damage they need, so the bar's progress is calculated between them.
    const from = Info[reached]?.Value ?? 0;
    const to = Info[reached + 1]?.Value ?? Number.POSITIVE_INFINITY;
    const part = (MaxDamage - from) / (to - from);
    this.proBar.progress = Info.length > 0 ? Math.min(1, Math.max(0, (reached + 0.5 + Math.min(1, part)) / Info.length)) : 0;
    for (const [i, chest] of this.chests.entries()) {
      const look =
        Status === claimed ? 'taken' : i > reached ? 'ahead' : i < reached ? 'passed' : Status === claimable ? 'claim' : 'passed';
      chest.show(Info[i], look);
      const claim = this.claims[i];
      if (claim) claim.node.active = look === 'claim';
    }
  }
}

const nameOf = (chest: number) => i18nMgr._getLabel(chestNames[chest] ?? '');
