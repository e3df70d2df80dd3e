/*
 * Finds the player's title in a fixed table and lists the whole table below the same rule that
 * each row applies.
 */
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { Title } from './TitleCell';

/**
 * Must stay in ascending order of the multiple, because the search for the player's title takes
 * the last match.
 */
const titles: readonly Title[] = [
  ['title_1', 10],
  ['title_2', 100],
  ['title_3', 500],
  ['title_4', 1000],
  ['title_5', 5000],
  ['title_6', 10_000],
  ['title_7', 50_000],
  ['title_8', 100_000],
];

/** Lists the titles. A player's title depends on the highest multiple of the cannon. */
export class Win2MyTitle extends WinBase {
  readonly mine!: Label;
  readonly list!: Rows<Title>;

  override onLoad(): void {
    // A multiple of 700 reaches 10, 100 and 500, so the last match is 'title_3'. Below 10 nothing
    // matches, and the key is empty.
    const [mine] = titles.findLast(([, cannon]) => PlayerRecord.Cannon() >= cannon) ?? [''];
    say(this.mine, mine);
    this.list.fill(titles);
  }
}
