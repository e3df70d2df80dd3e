import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import type { RankTab } from './RankPage';

const page = 'Win1/Rank/RankPage';
const list = (text: string, ranking: number, value: string): RankTab => ({ text, page, rankings: [ranking], value, rules: '' });

/** For each type, the title and the tabs of the periods. */
const histories = [
  {
    title: 'tip_301',
    tabs: [
      { ...list('tip_302', 202, 'tip_305'), missed: 'tip_308' },
      { ...list('tip_269', 201, 'tip_305'), missed: 'tip_308' },
      list('tip_272', 82, 'tip_305'),
      list('tip_273', 83, 'tip_305'),
    ],
  },
  { title: 'tip_303', tabs: [list('tip_269', 6, 'tip_283'), list('tip_271', 7, 'tip_283'), list('tip_273', 8, 'tip_283')] },
] as const;

/** Shows rankings of longer periods and of past ones. */
export class Win2HistoryRank extends WinBase {
  readonly pages!: Pages;

  private type: 0 | 1 = 0;

  /** Type 0 is for peak points, type 1 for pearls. */
  setType(type: 0 | 1): void {
    this.type = type;
  }

  override onLoad(): void {
    const { title, tabs } = histories[this.type];
    this.setTitle(title);
    this.pages.fill(tabs);
  }
}
