import type { Ranked, RankList } from '#common/forms/RankList';
import { WinBase } from '#common/windows/WinBase';
import type { Toggle } from '#engine/controls/Toggle';
import { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { campRow } from './campRow';

/** The windows of rankings: the server's types for the two lists, the names of their tabs, and the camp. */
const rankings = {
  /** The ranking of the current round, for both camps. */
  round: { lists: [3, 4], tabs: ['camps_red', 'camps_blue'], camp: 0 },
  /** The rankings of a single camp, for today and for the whole battle. */
  red: { lists: [5, 7], tabs: ['camps_today', 'camps_whole'], camp: 1 },
  blue: { lists: [6, 8], tabs: ['camps_today', 'camps_whole'], camp: 2 },
} as const;
export type CampRanking = keyof typeof rankings;

/** Ranks the players who have given a camp most. */
export class Win2DErank extends WinBase {
  readonly tabs!: Toggle[];
  readonly ranks!: RankList;
  /** Says how long the ranking is open. */
  readonly note!: Label;

  private ranking: CampRanking = 'round';
  private place = 0;
  /** The rows received so far. A long list comes in several answers. */
  private listed: Ranked[] = [];

  /** `place` is the index of the tab with which the window opens. */
  setActiveInfo(ranking: CampRanking, place: number): void {
    Object.assign(this, { ranking, place });
  }

  override onLoad(): void {
    const { lists, tabs, camp } = rankings[this.ranking];
    this.tabs.forEach((toggle, i) => {
      toggle.isChecked = i === this.place;
      for (const label of toggle.node.getComponentsInChildren(Label)) say(label, tabs[i] ?? '');
    });
    this.hears('DDSnowmanRankInfoReq', ({ RankData, RankOver, CampState, UserRankInfo }) => {
      const rows = RankData.map(campRow);
      // If the rest of the last list was lost with the connection, this one begins anew.
      if (rows[0]?.place === 1) this.listed = [];
      this.listed.push(...rows);
      if (RankOver !== 1) return;
      this.ranks.fill(this.listed, camp > 0 && CampState === camp && UserRankInfo ? campRow(UserRankInfo) : null);
      this.listed = [];
    });
    this.asks(
      'DDSnowmanRankInfoReq',
      () => {},
      () => ({ InfoType: lists[this.place] }),
    );
  }

  onToggleChecked(_event: unknown, place: string): void {
    this.place = Number(place);
    this.listed = [];
    this.refresh();
  }
}
