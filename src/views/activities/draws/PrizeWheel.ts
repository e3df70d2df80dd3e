import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import type { Draws } from '#common/forms/Draws';
import type { Marquee } from '#common/forms/Marquee';
import type { Wheel } from '#common/forms/Wheel';
import type { CommProp } from '#common/items/CommProp';
import { PageBase } from '#common/page/PageBase';
import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';

/** One turn takes its time; ten follow each other fast. */
const ways = { one: { seconds: 4, rounds: 5 }, ten: { seconds: 0.9, rounds: 1 } };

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

  private readonly told = new Set<string>();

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
    for (const field of fields) {
      if (!this.skips.isChecked) await this.wheel.stopAt(field - 1, fields.length > 1 ? ways.ten : ways.one);
    }
    this.wheel.put(last - 1);
    AudioManager.sound(`bottle/end${MathUtil.random(1, 2)}`);
  }

  /** Each is told once more with every turn of the news, but stands there once. `words` gets names that are safe in rich texts. */
  protected tellWins(wins: readonly Win[], words: (vip: number, name: string, award: string) => string): void {
    for (const { VipLevel = 0, NickName = '', AwardName = '' } of wins) {
      const text = words(VipLevel, escapeRichText(hideNickStr(NickName)), escapeRichText(i18nMgr._getLabel(AwardName)));
      if (!this.told.has(text)) this.news.say(text);
      this.told.add(text);
    }
  }
}
