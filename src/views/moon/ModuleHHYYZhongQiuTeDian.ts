import type { Ladder } from '#common/forms/Ladder';
import type { PrizeState, Step } from '#common/forms/LadderStep';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ceremony } from '#rules/moon';
import { announceLevel } from './announceLevel';

type Info = ResponseOf<'ZhongQiuTeDianInfoResp'>;

/** Seconds until a new level is announced. */
const seen = 3;

/** The special ceremony, which is the pass of the moon festival: 150 levels with awards on two tracks. Each track has to be bought. */
export class ModuleHHYYZhongQiuTeDian extends PageBase {
  readonly levels!: Ladder;
  readonly level!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly buy!: Node;

  private info: Info | null = null;

  override onLoad(): void {
    this.asks('ZhongQiuTeDianInfoResp', (info) => {
      this.show(info);
      this.scheduleOnce(announceLevel, seen);
    });
    this.earns('ZhongQiuTeDianAwardResp', undefined, { refusals: 'tip_13', show: (claimed) => this.tellClaimed(claimed) });
  }

  /** Claims all awards that are due, no matter which one was tapped. */
  onClaimAll(): void {
    this.sends('ZhongQiuTeDianAwardResp');
  }

  onBuy(): void {
    const { info } = this;
    if (info) Mgr.showWin2('Win2HHYYBuy', (_window, offer) => offer.setWinInfo(info));
  }

  onJump(): void {
    Mgr.showWin4('Win4HHYYTeDianJump');
  }

  private tellClaimed(claimed: readonly AwardItem[]): void {
    Mgr.showWin2('Win2HHYYAwardShow', (_window, result) => result.setWinInfo(claimed, this.info ?? {}));
  }

  private show(info: Info): void {
    this.info = info;
    const { CurLevel = 0, CurExp = 0, GotGls, GotSuper } = info;
    this.level.string = `${CurLevel}`;
    const next = ceremony[CurLevel];
    this.progress.string = next ? `${CurExp}/${next.need}` : 'MAX';
    this.bar.progress = next ? CurExp / next.need : 1;
    this.buy.active = !(GotGls && GotSuper);
    this.levels.fill(stepsOf(info));
    this.levels.scrollTo(Math.max(0, firstDue(info) - 1));
  }
}

/** The lowest level up to which a bought track has been claimed, if awards are due. Otherwise the player's level. */
function firstDue({ CurLevel = 0, GotGls, GotSuper, GotCommonLevel = 0, GotSuperLevel = 0 }: Info): number {
  const behind = [...(GotGls ? [GotCommonLevel] : []), ...(GotSuper ? [GotSuperLevel] : [])].filter((level) => level < CurLevel);
  return behind.length > 0 ? Math.min(...behind) : CurLevel;
}

function stepsOf({ CurLevel = 0, GotGls, GotSuper, GotCommonLevel = 0, GotSuperLevel = 0 }: Info): Step[] {
  return ceremony.map(({ level, deluxe, supreme }) => {
    const stateOf = (isOpen: boolean | undefined, got: number): PrizeState =>
      !isOpen ? 'locked' : level > CurLevel ? 'ahead' : level > got ? 'claim' : 'done';
    return {
      level,
      state: level < CurLevel ? 'reached' : level === CurLevel ? 'now' : 'ahead',
      great: level % 5 === 0,
      tracks: [
        { awards: deluxe, state: stateOf(GotGls, GotCommonLevel) },
        { awards: supreme, state: stateOf(GotSuper, GotSuperLevel) },
      ],
    };
  });
}
