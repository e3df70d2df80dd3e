/*
 * Lets the player leaf through the past visits of a world boss, of which the server sends one page
 * at a time. Page 1 is the newest, but within a page the oldest visit comes first, so left leads
 * to older visits and right to newer ones. A step stays within the loaded page if it can and
 * otherwise loads the neighbouring one. Everything on screen is drawn from the loaded visits, the
 * index and the page numbers.
 */
import type { RankList } from '#common/forms/RankList';
import { tellRefusal } from '#common/page/refusals';
import { WinBase } from '#common/windows/WinBase';
import type { Button } from '#engine/controls/Button';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';
import { fmtSecToDateNew } from '#GameUtils/dates';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { bosses, type WorldBossName } from './bosses';
import type { LastBlow } from './LastBlow';
import { showDates } from './showDates';

type Reply = ResponseOf<'WorldBossPastRankResp'>;

/** The rankings of a world boss's past visits, one visit at a time. */
export class Win2holyMonsterRank extends WinBase {
  boss: WorldBossName = 'tiger';
  readonly ranks!: RankList;
  readonly dataLab!: Label;
  readonly period!: Label;
  readonly btnLeft!: Button;
  readonly btnRight!: Button;
  readonly last!: LastBlow;

  /** The visits on the current page, the oldest first, and the index of the one that is shown. */
  private visits: Reply['RankInfo'] = [];
  private current = 0;
  private page = 1;
  private pages = 1;

  override onLoad(): void {
    showDates(this.boss, this.period);
    // Draws the empty state at once, which keeps both arrows off until the first page has come.
    this.draw();
    // Counts as a step to an older page, so that the newest visit is shown first.
    guarded('rankings', () => this.turn(1, true));
  }

  onBtnLeft(): void {
    this.step(-1);
  }

  onBtnRight(): void {
    this.step(1);
  }

  private step(by: number): void {
    const next = this.current + by;
    if (this.visits[next]) {
      this.current = next;
      this.draw();
    } else {
      // Pages run against the arrows: on page 2, left (-1) asks for page 3 and right (1) for page
      // 1.
      guarded('rankings', () => this.turn(this.page - by, by < 0));
    }
  }

  /** Loads another page. An older page begins with its newest visit, a newer one with its oldest. */
  private async turn(PageNum: number, isOlder: boolean): Promise<void> {
    if (PageNum < 1 || PageNum > this.pages) return;
    const { ranks } = bosses[this.boss];
    const answer = await this.ask(ranks, { PageNum });
    // After a refusal the fields are untouched, so the visit on screen stays.
    if (tellRefusal(ranks, answer, { nothing: 'tip_490' })) return;
    const { RankInfo, PageNum: page = 1, PageCount = 1 } = answer;
    this.visits = RankInfo.toSorted((a, b) => (a.Date ?? 0) - (b.Date ?? 0));
    this.page = page;
    this.pages = Math.max(1, PageCount);
    // With 5 visits an older page opens at index 4. An empty page gives 0 instead of -1.
    this.current = isOlder ? Math.max(0, this.visits.length - 1) : 0;
    this.draw();
  }

  private draw(): void {
    const { visits, current, page, pages } = this;
    const visit = visits[current];
    // An arrow works if the page has another visit on that side, or if there is a further page.
    // While no visit is shown, both are off.
    this.btnLeft.interactable = current > 0 || (visit !== undefined && page < pages);
    this.btnRight.interactable = current < visits.length - 1 || (visit !== undefined && page > 1);
    this.dataLab.string = visit ? `${fmtSecToDateNew(visit.Date ?? 0)} ${i18nMgr._getLabel('tip_491')}` : '';
    this.ranks.fill(
      (visit?.List ?? []).map(({ ID = 0, NickName = '', VipLevel = 0, Damage = 0, Award }) => ({
        place: ID,
        name: NickName,
        face: null,
        vip: VipLevel,
        score: Damage,
        awards: Award,
      })),
    );
    this.last.show(visit?.Last);
  }
}
