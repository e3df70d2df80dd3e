import type { ItemStrip } from '#common/forms/ItemStrip';
import { wear } from '#common/items/wear';
import { Mgr } from '#common/Mgr';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { say } from '#i18n/say';
import type { AwardItem } from '#rules/AwardItem';
import { passes, TOP } from '#rules/season';

/** The cards with each pass's benefits. `openedByAll` is for an unknown pass, because a reloaded page has forgotten the order. */
const openedByAll = [0];
const opened: Readonly<Partial<Record<number, readonly number[]>>> = {
  [passes.supreme]: openedByAll,
  [passes.upgrade]: [1, 2, 3],
  [passes.deluxe]: [0, 1, 2, 3],
};

/** Shows what the season has just brought: awards and what a pass would add to them, a pass that was bought, or a new level. */
export class Win4SJGetReward extends WinBase {
  readonly face!: Faces;
  readonly mainList!: ItemStrip;
  /** Recommends a pass that the player doesn't have yet. */
  readonly offer!: Node;
  readonly offerText!: Label;
  readonly bottomList!: ItemStrip;
  readonly buyLab!: Label;
  readonly lvLabel!: Label;
  readonly benefits!: Node[];

  override onEnterComplete(): void {
    AudioManager.sound('effect/seasonpass/Get_Music');
  }

  /** Shows the awards of levels or of the store. */
  onSetDropInfos(awards: readonly AwardItem[]): void {
    this.showAwards(awards);
    const { GotSuper, GotGls, CurLevel = 0 } = SaiJiInfoDate.saiJiInfo ?? {};
    this.offer.active = true;
    const adds = GotSuper || GotGls ? [] : (SaiJiInfoDate.rows(-1)[0]?.Award1 ?? []);
    this.bottomList.fill(adds);
    this.bottomList.node.active = adds.length > 0;
    // At the last level, packs bring no further levels, but they still open the pool.
    if (GotGls) say(this.offerText, CurLevel < TOP ? 'game_1486' : 'CfgItem1874');
    else say(this.offerText, GotSuper ? 'season_deluxe_adds' : 'season_supreme_adds');
    say(this.buyLab, GotGls ? 'game_1293' : 'game_1291');
  }

  showPaySuccess(goods: number, awards: readonly AwardItem[] = []): void {
    if (awards.length > 0) {
      this.showAwards(awards);
      return;
    }
    this.face.shown = 'bought';
    this.benefits.forEach((card, i) => {
      card.active = (opened[goods] ?? openedByAll).includes(i);
    });
  }

  showLevelUp(level: number): void {
    this.face.shown = 'level';
    this.lvLabel.string = `${level}`;
  }

  /** Level packs are sold in the window of their pool. If the player has come from there, this window only closes. */
  onBuyBtnClicked(): void {
    if (!SaiJiInfoDate.saiJiInfo?.GotGls) Mgr.showWin3('Win3SJZhiZun');
    else if (Mgr.getWin3()?.name === 'Win3SJGift') this.close();
    else Mgr.showWin3('Win3SJGift');
  }

  onCloseBtnClicked(): void {
    this.close();
    SaiJiInfoDate.showLevelUpWin();
  }

  private showAwards(awards: readonly AwardItem[]): void {
    this.face.shown = 'awards';
    this.mainList.fill(awards);
    this.offer.active = false;
    for (const { ID = 0 } of awards) wear(ID);
  }
}
