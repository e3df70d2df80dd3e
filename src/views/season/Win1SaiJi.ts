import { hasFault } from '#common/forms/input';
import type { Ladder } from '#common/forms/Ladder';
import type { PrizeState, Step } from '#common/forms/LadderStep';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

type Info = ResponseOf<'ZhanLingSeasonLevelInfoResp'>;
type Awards = ReturnType<typeof SaiJiInfoDate.rows>[number]['Award1'];

/** Number of lower levels that stay visible before the player's own. */
const before = 2;
/** The parts of the season's red point for each button: challenges, store, pool, levels. */
const parts = [180, 150, 130, 11];

/** The season's window: a hundred levels with awards for everybody and for owners of a pass, and buttons for everything else. */
export class Win1SaiJi extends WinBase {
  readonly list!: Ladder;
  readonly buyLab!: Label;
  readonly redPoints!: Node[];

  /** The names and the descriptions of the season's cannon and wings. */
  readonly names!: Label[];
  readonly stories!: Label[];

  private shownLevel = -1;

  override onLoad(): void {
    this.needsRoom();
    LNotificationCenter.postNotification(NotifyKey.ON_AUTO_SHOOT_PAUSE, this.node);
    this.asks('ZhanLingSeasonLevelInfoResp', SaiJiInfoDate.setInfo);
    // Other windows request this, too, while this one is open below them.
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, () => {
      if (SaiJiInfoDate.saiJiInfo) this.show(SaiJiInfoDate.saiJiInfo);
    });
    this.earns('ZhanLingGetLevelAwardResp', undefined, {
      refusals: { nothing: 'game_1295', failed: 'game_283' },
      show: SaiJiInfoDate.showRewardWin,
    });
    this.redPoints.forEach((button, i) => {
      RedPointManager.onSetItemRedIcon(button, 'sjZL', parts[i]);
    });
  }

  /** Claims all awards that are due, no matter which one was tapped. */
  onGetAllBtnClicked(): void {
    const info = SaiJiInfoDate.saiJiInfo ?? {};
    const waits = stepsOf(info).some(({ tracks }) => tracks.some(({ state }) => state === 'claim'));
    if (!hasFault([!waits, info.GotCommonLevel ? 'game_1296' : 'game_1295'])) this.sends('ZhanLingGetLevelAwardResp');
  }

  onTiaoZhanBtnClicked(): void {
    Mgr.showWin2('Win2SJTaskAndChall');
  }

  onExchangeBtnClicked(): void {
    Mgr.showWin2('Win2SJTaskAndChall', (_window, season) => season.setShowType(2));
  }

  onGiftBtnClicked(): void {
    Mgr.showWin3('Win3SJGift');
  }

  onBuyBtnClicked(): void {
    SaiJiInfoDate.showOffer();
  }

  private show(info: Info): void {
    const { CurLevel = 0, GotGls } = info;
    say(this.buyLab, GotGls ? 'game_1293' : 'game_1291');
    SaiJiInfoDate.looks.forEach(({ Name, ShopDesc }, i) => {
      const [name, story] = [this.names[i], this.stories[i]];
      if (name) say(name, Name);
      if (story) say(story, ShopDesc);
    });
    this.list.fill(stepsOf(info));
    // After a claim the list stays where the player has scrolled it.
    if (CurLevel !== this.shownLevel) this.list.scrollTo(Math.max(0, CurLevel - 1 - before));
    this.shownLevel = CurLevel;
  }
}

function stepsOf({ CurLevel = 0, GotCommonLevel = 0, GotSuperLevel = 0 }: Info): Step[] {
  const hasPass = SaiJiInfoDate.isZhiZun;
  return SaiJiInfoDate.rows().map(({ Lv, Award1, Award2 }) => {
    const stateOf = (claimed: number): PrizeState => (Lv > CurLevel ? 'ahead' : Lv > claimed ? 'claim' : 'done');
    const track = (awards: Awards, state: PrizeState) => ({
      state,
      // Only awards that can be claimed have a light.
      awards: awards.map(([ID, Counts, Expire, Light]) => ({ ID, Counts, Expire, Light: state === 'claim' ? Light : 0 })),
    });
    return {
      level: Lv,
      state: Lv < CurLevel ? 'reached' : Lv === CurLevel ? 'now' : 'ahead',
      great: Lv % 10 === 0,
      tracks: [track(Award1, stateOf(GotCommonLevel)), track(Award2, hasPass ? stateOf(GotSuperLevel) : 'locked')],
    };
  });
}
