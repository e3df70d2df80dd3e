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

/** What every pass opens, by the places of the cards, and what each does. A page that was loaded anew doesn't know which was ordered. */
const openedByAll = [0];
const opened: Readonly<Partial<Record<number, readonly number[]>>> = {
  [passes.supreme]: openedByAll,
  [passes.upgrade]: [1, 2, 3],
  [passes.deluxe]: [0, 1, 2, 3],
};

/** What the season has just brought: awards with what a pass would add, a pass that was bought, or a new level. */
export class Win4SJGetReward extends WinBase {
  readonly face!: Faces;
  readonly mainList!: ItemStrip;
  /** Praises what the player hasn't bought yet. */
  readonly offer!: Node;
  readonly offerText!: Label;
  readonly bottomList!: ItemStrip;
  readonly buyLab!: Label;
  readonly lvLabel!: Label;
  readonly benefits!: Node[];

  override onEnterComplete(): void {
    AudioManager.sound('effect/seasonpass/Get_Music');
  }

  /** Awards of levels and of the store. */
  onSetDropInfos(awards: readonly AwardItem[]): void {
    this.showAwards(awards);
    const { GotSuper, GotGls, CurLevel = 0 } = SaiJiInfoDate.saiJiInfo ?? {};
    this.offer.active = true;
    const adds = GotSuper || GotGls ? [] : (SaiJiInfoDate.rows(-1)[0]?.Award1 ?? []);
    this.bottomList.fill(adds);
    this.bottomList.node.active = adds.length > 0;
    // Nothing lifts the player beyond the last level, but packs still open the pool.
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

  /** Level packs fill a pool, from which the player may have come. */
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
