/*
 * Runs the deed lists and the level track above them. Two replies feed the page: one describes the
 * level, the other the deeds of the chosen type. The level reply is kept, because the button
 * decides from it whether to claim or to open the window for the second track. Tabs only change
 * the type and ask again.
 */
import { byState, type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { ConfigTables } from '#data/ConfigTables';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { voyageStates } from '#rules/states';
import { deedLists } from '#rules/voyage';

/** The lists of deeds by the texts of their tabs. */
const lists: Readonly<Partial<Record<string, number>>> = { game_1085: deedLists.fish, game_1086: deedLists.gold };

/** Lists deeds. Their points raise the player's level. Each level pays everybody, and owners of the second track once more. */
export class VoyageDeeds extends PageBase {
  readonly list!: Rows<ClaimWithId>;
  readonly lvLabel!: Label;
  readonly proBar!: ProgressBar;
  readonly proLabel!: Label;
  /** The number of points that can be spent. */
  readonly coinLabel!: Label;
  /** The next level that pays an award. */
  readonly lvTipLabel!: Label;
  readonly small!: ItemStrip;
  readonly big!: ItemStrip;
  readonly mask!: Node;
  readonly btn!: Label;

  /**
   * The list that is requested and shown. It must be one of the deedLists values, since the
   * request and the table's filter both use it.
   */
  private type: number = deedLists.day;
  /**
   * The last level reply, or null before the first one.
   */
  private info: ResponseOf<'CSBYCJInfo'> | null = null;

  setTab({ text }: PageTab): void {
    // A tab whose text is not in the map shows the daily deeds.
    this.type = lists[text] ?? deedLists.day;
    // A tab set before loading only stores the type, and the requests registered in onLoad then
    // use it.
    if (this.life.loaded) this.refresh();
  }

  override onLoad(): void {
    this.asks('CSBYCJInfo', (info) => this.showLevel(info));
    // The parameters are given as a function, because setTab can change the type after the page
    // has loaded.
    this.asks(
      'CSBYCJTaskInfo',
      ({ TaskInfo }) => this.showDeeds(TaskInfo),
      () => ({ TaskType: this.type }),
    );
    this.earns('CSBYCJCompleteTask', ({ Reward }) => Reward);
    this.earns('CSBYCJAchieveReward', ({ Reward }) => Reward);
  }

  onGetBtnClicked({ id }: ClaimWithId): void {
    this.sends('CSBYCJCompleteTask', { Id: id });
  }

  onLookBtnClicked(): void {
    // Before the first reply both levels count as 0, so the button opens the window instead of
    // claiming.
    const { AchieveLevel = 0, CurAchieveLevel = 0 } = this.info ?? {};
    if (CurAchieveLevel < AchieveLevel) this.sends('CSBYCJAchieveReward');
    else Mgr.showWin2('Win2QiHangShengDianBuy');
  }

  private showDeeds(told: ResponseOf<'CSBYCJTaskInfo'>['TaskInfo']): void {
    // The rows come from the table and not from the reply, so deeds that the server leaves out are
    // listed too, with no progress and the state ahead.
    const deeds = ConfigTables.find('cfgbycj').filter(({ AchieveType }) => AchieveType === this.type);
    this.list.fill(
      deeds
        .map(({ Id, Name, AchieveDes, TotalVal, AchievePoint, Award }): ClaimWithId => {
          const { Value = 0, Status } = told.find((one) => one.Id === Id) ?? { Value: 0, Status: voyageStates.ahead };
          return {
            id: Id,
            title: Name,
            text: AchieveDes,
            have: Value,
            need: TotalVal,
            points: AchievePoint,
            awards: Award,
            state: claimState(Status, voyageStates),
          };
        })
        .sort(byState),
    );
  }

  private showLevel(info: ResponseOf<'CSBYCJInfo'>): void {
    this.info = info;
    const { AchieveLevel = 0, CurAchieveLevel = 0, TotalAchievePoint = 0, CurAchievePoint = 0, IsBuy } = info;
    // Without the rows of level 0, the index n holds the row after level n, provided that the
    // table lists the levels in order without gaps. The lookups below depend on this.
    const levels = ConfigTables.find('cfgcjdj').filter((row) => row.AchieveLevel > 0);
    // The points are counted from the start of the current level. If the levels cost 100, 200 and
    // 300, a player at level 2 with 350 points has used 300, so 50 of 300 is shown.
    const reached = levels.slice(0, AchieveLevel).reduce((sum, { AchievePoint }) => sum + AchievePoint, 0);
    const [have, need] = [TotalAchievePoint - reached, levels[AchieveLevel]?.AchievePoint];
    this.lvLabel.string = `${AchieveLevel}`;
    // After the last level there is no row and no need, so the bar is full and a fixed text
    // replaces the numbers.
    this.proBar.progress = need ? have / need : 1;
    say(this.proLabel, need ? `${have}/${need}` : 'game_1294');
    this.coinLabel.string = `${i18nMgr._getLabel('game_1088')}: ${fullNumber(CurAchievePoint)}`;
    // AchieveLevel is the level reached, CurAchieveLevel the level up to which awards were
    // claimed. With 3 reached and 1 claimed, this is the row of level 2, and the button offers a
    // claim.
    const next = levels[CurAchieveLevel];
    if (next) say(this.lvTipLabel, 'game_1089', next.AchieveLevel);
    else say(this.lvTipLabel, 'game_1090');
    // Once all levels are claimed, next is undefined and both strips are filled with nothing.
    this.small.fill(next?.AchieveAward1);
    this.big.fill(next?.AchieveAward2);
    // Covers the second track for players who have not bought it, but not when no award is left to
    // show.
    this.mask.active = !IsBuy && next !== undefined;
    say(this.btn, CurAchieveLevel < AchieveLevel ? 'tip_329' : 'game_764');
  }
}
