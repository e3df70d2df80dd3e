import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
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

/** Seconds for which the wheel turns, and then stands still: for a single turn, and for the first, the next and the last of ten. */
const ways = { one: [2, 0], first: [1, 1], next: [0.6, 0.4], last: [1, 0] } as const;
/** Seconds for which light bursts from the prize. */
const burst = 0.8;

interface Win {
  readonly VipLevel?: number;
  readonly NickName?: string;
  readonly AwardName?: string;
}

/** A wheel with ten prizes that is turned for an event's badges or points, with the news of who has won. */
export abstract class PrizeWheel extends PageBase {
  readonly news!: Marquee;
  readonly wheel!: Wheel;
  /** The lights over the prize and over the hub. */
  readonly lights!: Skeleton[];
  readonly prizes!: CommProp[];
  readonly counts!: Label[];
  readonly draws!: Draws;
  /** If it is checked, the wheel doesn't turn and the prizes are shown at once. */
  readonly skips!: Toggle;
  /** The awards for many turns. */
  readonly boxes!: BoxTrack;
  readonly period!: Label;

  abstract onDraw(turns: number): void;
  abstract onBox(box: BoxWithId): void;
  /** Called when the player has too little for a turn, or wants more (`isWish`). */
  abstract onGoBtnClicked(isWish?: boolean): void;

  /** If the player wants to skip the rest of the turn, it ends at once. */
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

  /** Turns the wheel to each of the fields, one after the other. Fields are numbered from 1. */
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

  /** The news about players who have won. `words` gets their names and prizes with all rich text escaped. */
  protected newsOf(wins: readonly Win[], words: (vip: number, name: string, award: string) => string): string[] {
    return wins.map(({ VipLevel = 0, NickName = '', AwardName = '' }) =>
      words(VipLevel, escapeRichText(hideNickStr(NickName)), escapeRichText(i18nMgr._getLabel(AwardName))),
    );
  }
}
