import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import type { Draws } from '#common/forms/Draws';
import type { Marquee } from '#common/forms/Marquee';
import type { Wheel } from '#common/forms/Wheel';
import type { CommProp } from '#common/items/CommProp';
import { PageBase } from '#common/page/PageBase';
import { sineInOut } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';

/** How long a turn takes, and how long the wheel then stands: a single one, or the first, the next and the last of ten. */
const ways = { one: [2, 0], first: [1, 1], next: [0.6, 0.4], last: [1, 0] } as const;
/** How long light bursts from the prize. */
const burst = 0.8;

/** An award for so many turns, with the number by which the server knows it. */
export interface TurnsBox extends PointsBox {
  readonly id: number;
}

interface Win {
  readonly VipLevel?: number;
  readonly NickName?: string;
  readonly AwardName?: string;
}

/** A wheel with ten prizes, turned for what an event counts, and the news of who has won. */
export abstract class PrizeWheel extends PageBase {
  readonly news!: Marquee;
  readonly wheel!: Wheel;
  /** Over the prize and over the hub. */
  readonly lights!: Skeleton[];
  readonly prizes!: CommProp[];
  readonly counts!: Label[];
  readonly draws!: Draws;
  /** On: the wheel doesn't turn. */
  readonly skips!: Toggle;
  /** What many turns bring. */
  readonly boxes!: BoxTrack;
  readonly period!: Label;

  abstract onDraw(turns: number): void;
  abstract onBox(box: TurnsBox): void;
  /** For who hasn't enough to turn, or wishes for more. */
  abstract onGoBtnClicked(isWish?: boolean): void;

  /** Whoever has seen enough needn't wait for the rest. */
  onSkip(): void {
    if (this.skips.isChecked) this.wheel.hurry();
  }

  protected showPrizes(prizes: readonly (readonly [id: number, count: number, ...rest: unknown[]])[]): void {
    this.prizes.forEach((cell, i) => {
      const [id, count] = prizes[i] ?? [0, 0];
      cell.setData({ id }, true);
      const label = this.counts[i];
      if (label) label.string = shortNumber(count);
    });
  }

  /** Turns to each field, from 1. */
  protected async turn(fields: readonly number[]): Promise<void> {
    const last = fields.at(-1);
    if (this.skips.isChecked || last === undefined) return;
    AudioManager.sound('bottle/start');
    for (const [i, field] of fields.entries()) {
      const way = fields.length === 1 ? 'one' : i === 0 ? 'first' : i === fields.length - 1 ? 'last' : 'next';
      const [seconds, rest] = ways[way];
      const rounds = MathUtil.random(1, 3) + (way === 'one' ? 4 : 0);
      if (!this.skips.isChecked) await this.wheel.stopAt(field - 1, { seconds, rounds, easing: sineInOut });
      if (!this.skips.isChecked) await this.wait(rest);
    }
    this.wheel.put(last - 1);
    if (!this.skips.isChecked) await this.shine();
    AudioManager.sound(`bottle/end${MathUtil.random(1, 2)}`);
  }

  private async shine(): Promise<void> {
    for (const light of this.lights) {
      light.node.active = true;
      light.setAnimation(0, 'animation');
    }
    await this.wait(burst);
    for (const light of this.lights) light.node.active = false;
  }

  /** What the news says of those who have won. `words` gets names that are safe in rich texts. */
  protected newsOf(wins: readonly Win[], words: (vip: number, name: string, award: string) => string): string[] {
    return wins.map(({ VipLevel = 0, NickName = '', AwardName = '' }) =>
      words(VipLevel, escapeRichText(hideNickStr(NickName)), escapeRichText(i18nMgr._getLabel(AwardName))),
    );
  }
}
