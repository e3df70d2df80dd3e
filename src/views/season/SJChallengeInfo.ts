import { byState, type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import type { Pages, PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import type { Refusals } from '#common/page/refusals';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { ConfigTables } from '#data/ConfigTables';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { seasonStates } from '#rules/states';

/** A group of challenges, as the server describes it. */
export interface Group {
  /** The progress of the challenge that is about the whole group. */
  readonly rate?: number | undefined;
  readonly state?: number | undefined;
  readonly tasks: readonly { TaskID?: number; TaskRate?: number; TaskState?: number }[];
}

/** The messages for the server's reasons not to pay a challenge. */
export const refusals: Refusals<'ZhanLingWeekTaskAwardReq'> = { early: 'game_1324', taken: 'tip_140', unknown: 'tip_23' };

/** The season's challenges in groups. Each group also has a challenge that is complete when all others are. */
export abstract class SJChallengeInfo extends PageBase {
  readonly tabs!: Pages;
  readonly whole!: Rows<ClaimWithId>;
  readonly list!: Rows<ClaimWithId>;
  /** Says what the deluxe pass adds. */
  readonly bonus!: Label;
  readonly buyLab!: Label;

  private readonly groups = new Map<number, Group>();
  /** The season's week for which the tabs have been filled. */
  private week = 0;

  /** The number of the first group on this page. */
  protected abstract readonly first: number;
  /** The tabs of the page's groups. Each page has its own messages for requesting and for claiming challenges. */
  protected abstract groupTabs(week: number): readonly PageTab[];
  protected abstract claim(group: number, TaskID: number): void;

  override onLoad(): void {
    this.openWeeks(SaiJiInfoDate.saiJiInfo?.CurWeek);
    this.asks('ZhanLingSeasonLevelInfoResp', (info) => {
      SaiJiInfoDate.setInfo(info);
      // Players may have come here before the season's window had an answer.
      this.openWeeks(info.CurWeek);
      say(this.bonus, info.GotGls ? 'game_1480' : 'game_1314');
      say(this.buyLab, info.GotGls ? 'game_1293' : 'game_1291');
    });
    this.earns('ZhanLingGetAllTaskAwardResp', undefined, { show: SaiJiInfoDate.showAwards });
    // The other page of challenges may hear the answer, too.
    this.hears('ZhanLingGetAllTaskAwardResp', ({ CfgAward }) => {
      if (this.awake && !CfgAward?.Info.length) Mgr.alertTxt('game_1323');
    });
  }

  onTopTogChecked(): void {
    this.show();
  }

  onClaim({ id }: ClaimWithId): void {
    this.claim(this.group, id);
  }

  onGetAllBtnClicked(): void {
    this.sends('ZhanLingGetAllTaskAwardResp');
  }

  onBuyBtnClicked(): void {
    SaiJiInfoDate.showOffer();
  }

  protected take(group: number, told: Group): void {
    this.groups.set(group, told);
    this.show();
  }

  private openWeeks(week = 1): void {
    if (week !== this.week) this.tabs.fill(this.groupTabs(week), Math.max(0, this.tabs.current));
    this.week = week;
  }

  private get group(): number {
    return this.first + Math.max(0, this.tabs.current);
  }

  private show(): void {
    const { group } = this;
    const told = this.groups.get(group);
    if (!told) return;
    const rows = ConfigTables.find('CfgWarChallenge').filter(({ WeekType }) => WeekType === group);
    const challenges = rows.map((row): ClaimWithId & { isWhole: boolean } => {
      const isWhole = row.counts === 'challenges';
      const { TaskRate = 0, TaskState = 0 } = isWhole
        ? { TaskRate: told.rate, TaskState: told.state }
        : (told.tasks.find(({ TaskID }) => TaskID === row.ID) ?? {});
      const [[ID, Counts] = []] = row.AwardExperience;
      return {
        id: row.ID,
        isWhole,
        text: row.Desc,
        params: [row.Value],
        have: TaskRate,
        need: row.Value,
        awards: { ID, Counts },
        state: claimState(TaskState, seasonStates),
      };
    });
    this.whole.fill(challenges.filter(({ isWhole }) => isWhole));
    this.list.fill(challenges.filter(({ isWhole }) => !isWhole).sort(byState));
  }
}
