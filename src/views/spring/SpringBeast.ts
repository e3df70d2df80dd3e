/*
 * Shows the beast's state as the server reports it, next to the bonuses of the rooms and the news
 * of catches. Loading first labels the bonuses, then listens for the state and asks for it. Each
 * report goes through `show`, which renews numbers and times every time, but the picture and the
 * list of levels only when the level has changed.
 */
import type { Countdown } from '#common/counters/Countdown';
import { wordsOf } from '#common/forms/LogLine';
import type { Marquee } from '#common/forms/Marquee';
import type { Rows } from '#common/forms/Rows';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { beastLevels, roomBonuses } from '#rules/spring';
import { FestivalPage } from '../festivals/FestivalPage';
import { showSwimming } from '../festivals/showSwimming';
import type { BeastLevel } from './BeastLevelRow';
import { beastName } from './beastName';
import { catchNews } from './catchNews';

/** The beast that grows stronger with the shots of all players: its present level, when it comes, and the awards of each level. */
export class SpringBeast extends FestivalPage {
  readonly news!: Marquee;
  readonly picture!: Sprite;
  readonly title!: Label;
  readonly multiple!: Label;
  readonly bar!: ProgressBar;
  readonly strength!: Label;
  readonly note!: Label;
  readonly time!: Countdown;
  readonly levels!: Rows<BeastLevel>;
  /** For each room, by how much hits there count more, and the text that a tap on this shows. */
  readonly bonuses!: Label[];
  readonly tip!: Node;
  readonly tipText!: Label;

  /**
   * The level drawn last. Levels count from 1, so 0 makes the first valid report draw everything.
   */
  private level = 0;
  /**
   * The index of the room whose tip is open, or -1 if none is.
   */
  private tipped = -1;

  override onLoad(): void {
    roomBonuses.forEach(({ percent }, i) => {
      const label = this.bonuses[i];
      if (label) say(label, 'beast_bonus', percent);
    });
    // Listening starts before the request is sent, so that the answer finds its listener.
    this.hears('YearMonsterInfoResp', (beast) => this.show(beast));
    this.sends('YearMonsterInfoResp');
    this.asks('YearMonsterRecordResp', (catches) => this.news.fill(catchNews(catches).map(wordsOf)));
  }

  /** `place` is the index of the room. */
  onBtnTips(_event: unknown, place: string): void {
    const bonus = roomBonuses[Number(place)];
    // A second tap on the same room closes the tip, and a tap on another room moves it there. Taps
    // on 2, 2 and 1 give 2, -1 and 1.
    this.tipped = this.tipped === Number(place) ? -1 : Number(place);
    this.tip.active = this.tipped >= 0;
    if (bonus) say(this.tipText, bonus.tip, bonus.percent);
  }

  private show({ BossLevel = 1, CurExp = 0, MaxExp = 1, IsOutYearMonster, NextCallTime = 0 }: ResponseOf<'YearMonsterInfoResp'>): void {
    const now = beastLevels[BossLevel - 1];
    // A level outside the table leaves the page as it was.
    if (!now) return;
    this.title.string = beastName(now.kind, now.step);
    this.multiple.string = `${fullNumber(now.multiple)}X`;
    // A maximum of 0 is replaced by 1, because a division by 0 would give the bar no usable
    // number.
    this.bar.progress = CurExp / (MaxExp || 1);
    this.strength.string = `${i18nMgr._getLabel('tip_467')} ${fullNumber(CurExp)}/${fullNumber(MaxExp)}`;
    // The countdown and the note take turns: just one of them is visible.
    this.time.node.active = Boolean(IsOutYearMonster);
    this.note.node.active = !IsOutYearMonster;
    say(this.note, now.isMutant ? 'game_1419' : 'beast_note');
    if (IsOutYearMonster) this.time.count(NextCallTime);
    // Reports can repeat the same level. Stopping here keeps the list from being refilled and
    // scrolled away under the player's finger.
    if (this.level === BossLevel) return;
    this.level = BossLevel;
    showSwimming(this.picture, now.kind);
    // Levels count from 1 but rows from 0, so level 3 marks the row with index 2, and the list
    // scrolls to it.
    this.levels.fill(beastLevels.map((one, i) => ({ ...one, isNow: i + 1 === BossLevel })));
    this.levels.scrollTo(BossLevel - 1);
  }
}
