/*
 * Asks the server to open a bag once the window has finished entering, plays the animation if
 * there are awards, celebrates them and closes. The request doesn't name a bag: `kind` only
 * selects the title and the animation, so it must be set before `onLoad`.
 */
import { played } from '#common/forms/reveal';
import { WinBase } from '#common/windows/WinBase';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import { luckyBags } from '#rules/moon';
import { announceLevel } from './announceLevel';

/** Opens one of the lucky bags. */
export class Win2HHYYZhongQiuYingFuFD extends WinBase {
  readonly title!: Label;
  readonly bag!: Skeleton;

  /** The kind of bag, from 1 for the ordinary one. */
  private kind = 1;

  setWinInfo(kind: number): void {
    this.kind = kind;
  }

  override onLoad(): void {
    say(this.title, luckyBags[this.kind - 1]?.name ?? '');
    this.earns('CSOpenEnergyGift');
  }

  override onEnterComplete(): void {
    this.plays(async () => {
      try {
        const { Award } = await this.ask('CSOpenEnergyGift');
        if (Award?.Info.length) await this.open();
        await this.celebrate();
      } finally {
        // In `finally`, so that a failed request also closes the window and lets the fortune page
        // refresh.
        announceLevel();
        LNotificationCenter.postNotification(NotifyKey.HHYYJiXiangYingfu);
        this.close();
      }
    });
  }

  private open(): Promise<void> {
    AudioManager.sound('effect/act_open_box');
    // Animations are named by kind: kind 2 plays `02`.
    return played(this.bag, `0${this.kind}`);
  }
}
