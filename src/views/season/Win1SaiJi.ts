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

/** Levels before the player's own that stay in sight. */
const before = 2;
/** Parts of the season's red point, in the order of the buttons: challenges, store, pool, levels. */
const parts = [180, 150, 130, 11];

/** The season: its hundred levels with awards for everybody and for who has a pass, and the ways to all that belongs to it. */
export class Win1SaiJi extends WinBase {
  readonly list!: Ladder;
  readonly buyLab!: Label;
  readonly redPoints!: Node[];

  /** What the season's cannon and wings are called, and what is told of them. */
  readonly names!: Label[];
  readonly stories!: Label[];

  private shownLevel = -1;

  override onLoad(): void {
    this.needsRoom();
    LNotificationCenter.postNotification(NotifyKey.ON_AUTO_SHOOT_PAUSE, this.node);
    this.asks('ZhanLingSeasonLevelInfoResp', SaiJiInfoDate.setInfo);
    // Other windows over this one ask, too.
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

  /** Whichever is tapped: the server pays all that waits. */
  onGetAllBtnClicked(): void {
    const steps = SaiJiInfoDate.saiJiInfo ? stepsOf(SaiJiInfoDate.saiJiInfo) : [];
    const waits = steps.some(({ tracks }) => tracks.some(({ state }) => state === 'claim'));
    if (!hasFault([!waits, 'game_1296'])) this.sends('ZhanLingGetLevelAwardResp');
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
    // Claims leave the list where the player has it.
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
      // Only what can be claimed shines.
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
