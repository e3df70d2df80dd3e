/*
 * Fills the window from the god's current row once, on load, and plays the reward sound when the
 * window has finished entering. Without a current row, the labels and the animation keep what they
 * had, while the sound still plays.
 */
import { WinBase } from '#common/windows/WinBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** Announces that the god of wealth has reached the next tier. */
export class Win2GodOfWealthUpGrade extends WinBase {
  readonly level!: Label;
  readonly title!: Label;
  readonly god!: Skeleton;

  override onLoad(): void {
    const now = CaiShenData.getNowData();
    if (!now) return;
    this.level.string = `${i18nMgr._getLabel('game_1555', [CaiShenData.getNowStage()])} · Lv.${now.Level}`;
    say(this.title, now.Name);
    this.god.setAnimation(0, now.Animation, true);
  }

  override onEnterComplete(): void {
    AudioManager.sound(AudioManager.GAME_SFX.reward);
  }
}
