import { byState, type Claim, claimState } from '#common/forms/ClaimRow';
import type { Pages, PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import type { Refusals } from '#common/page/refusals';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { ConfigTables } from '#data/ConfigTables';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { weekNames } from '#rules/dayNames';
import { seasonStates } from '#rules/states';

/** How the server tells of a group of challenges. */
export interface Group {
  /** Of all together. */
  readonly rate?: number | undefined;
  readonly state?: number | undefined;
  readonly tasks: readonly { TaskID?: number; TaskRate?: number; TaskState?: number }[];
}

interface Challenge extends Claim {
  readonly id: number;
}

/** Groups of single weeks. */
export const weeks = weekNames.length;
/** Why a challenge pays nothing. */
export const refusals: Refusals<'ZhanLingWeekTaskAwardReq'> = { early: 'game_1324', taken: 'tip_140', unknown: 'tip_23' };

/** Challenges of the season in groups, each with one for all of it together. */
export abstract class SJChallengeInfo extends PageBase {
  readonly tabs!: Pages;
  readonly whole!: Rows<Challenge>;
  readonly list!: Rows<Challenge>;
  /** What the deluxe pass adds. */
  readonly bonus!: Label;
  readonly buyLab!: Label;

  private readonly groups = new Map<number, Group>();

  /** The number of the first group on this page. */
  protected abstract readonly first: number;
  /** Its groups. Each page has messages of its own to ask for them and to claim. */
  protected abstract groupTabs(week: number): readonly PageTab[];
  protected abstract claim(group: number, TaskID: number): void;

  override onLoad(): void {
    const week = Math.min(weeks, SaiJiInfoDate.saiJiInfo?.CurWeek ?? 1);
    this.tabs.fill(this.groupTabs(week));
    this.asks('ZhanLingSeasonLevelInfoResp', (info) => {
      SaiJiInfoDate.setInfo(info);
      say(this.bonus, info.GotGls ? 'game_1480' : 'game_1314');
      say(this.buyLab, info.GotGls ? 'game_1293' : 'game_1291');
    });
    this.earns('ZhanLingGetAllTaskAwardResp', undefined, { refusals: { nothing: 'game_1323' }, show: SaiJiInfoDate.showAwards });
  }

  onTopTogChecked(): void {
    this.show();
  }

  onClaim({ id }: Challenge): void {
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

  private get group(): number {
    return this.first + Math.max(0, this.tabs.current);
  }

  private show(): void {
    const { group } = this;
    const told = this.groups.get(group);
    if (!told) return;
    const rows = ConfigTables.find('CfgWarChallenge').filter(({ WeekType }) => WeekType === group);
    const challenges = rows.map((row): Challenge & { isWhole: boolean } => {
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
