/*
 * Redraws the whole page from the current level's row each time RefeshData runs. The upper part
 * needs just that row, while the part about the next level also needs a following row and the
 * experience gathered so far. The button does nothing but send the request, so a new level becomes
 * visible with the next RefeshData.
 */
import { CaiShenData } from '#data/CaiShenData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { sayExtra, sayWhy, WealthPage } from './WealthPage';

/** Shows the god of wealth's level, what it brings, and how much is missing for the next one. */
export class godofwealthtype1 extends WealthPage {
  readonly level!: Label;
  readonly title!: Label;
  readonly god!: Skeleton;
  readonly gain!: Label;
  readonly perMinute!: Label;
  readonly limit!: Label;
  readonly time!: Label;
  readonly recharge!: Label;
  readonly bet!: Label;
  /** Hidden at the last level. */
  readonly next!: Node;
  readonly from!: Label;
  readonly to!: Label;
  readonly bar!: ProgressBar;
  readonly experience!: Label;
  readonly way!: Faces;
  readonly why!: Label;

  RefeshData(): void {
    const now = CaiShenData.getNowData();
    if (!now) return;
    const { Level, Name, Animation, GoldPermin, GoldLimit, TotalTime, ExtraAddition, ExtraMultiple, Exp } = now;
    this.level.string = `Lv.${Level}`;
    say(this.title, Name);
    this.god.setAnimation(0, Animation, true);
    // The same rate fills two labels, each with its own text, so a change to it has to reach both.
    say(this.gain, 'game_1524', fullNumber(GoldPermin));
    say(this.perMinute, 'game_1514', fullNumber(GoldPermin));
    say(this.limit, 'game_1515', fullNumber(GoldLimit));
    say(this.time, 'game_1516', TotalTime);
    sayExtra(this.recharge, 'game_1517', ExtraAddition);
    sayExtra(this.bet, 'game_1518', ExtraMultiple);

    // Past this point everything is about the following level. At the last one the method hides
    // `next` and returns, which leaves the labels, the bar and `way` as they were.
    const next = CaiShenData.getNextLvData();
    this.next.active = next !== undefined;
    if (!next) return;
    const experience = CaiShenData.getNowExp();
    const isFull = experience >= Exp;
    this.from.string = `Lv.${Level}`;
    this.to.string = `Lv.${next.Level}`;
    // Experience may exceed what the level needs: 150 of 100 would give 1.5, so the bar stops at
    // 1.
    this.bar.progress = Math.min(1, experience / Exp);
    this.experience.string = isFull ? i18nMgr._getLabel('game_1593') : `${fullNumber(experience)}/${fullNumber(Exp)}`;
    // A full bar alone is not enough for 'ready'. While the god can rise to the next tier, `way`
    // stays at 'grows' even though the label beside the bar already shows the text for full
    // experience.
    this.way.shown = isFull && !CaiShenData.chkCanUpGrade() ? 'ready' : 'grows';
    sayWhy(this.why, 'game_1521');
  }

  onBtnUpLv(): void {
    this.sends('WealthLevelUpResp');
  }
}
