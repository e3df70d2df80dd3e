import { Mgr } from '#common/Mgr';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { type BookTab, FestivalBook } from '../festivals/FestivalBook';

/** Seconds until the next attempt to announce a level. */
const patience = 0.5;

/** The moon festival, with its pages. One of them is the special ceremony. */
export class Win1HuaHaoYueYuan extends FestivalBook {
  protected readonly activities = [3071, 3072, 3073, 3074, 3075, 3076, 3077, 3078, 3079];
  protected readonly tabs: readonly BookTab[] = [
    { id: 1, text: 'game_1194', page: 'Win1/moon/ModuleHHYYZhongQiuShangYue', rules: 'CfgConfig1171' },
    { id: 2, text: 'game_1195', page: 'Win1/moon/ModuleHHYYZhongQiuTeDian', rules: 'CfgConfig1172' },
    { id: 3, text: 'game_1193', page: 'Win1/moon/ModuleHHYYYueXiaYouYuan', rules: 'CfgConfig1173' },
    { id: 4, text: 'game_1196', page: 'Win1/moon/ModuleHHYYXinYueQiFu', rules: 'CfgConfig1174' },
    { id: 5, text: 'game_1197', page: 'Win1/moon/ModuleHHYYJiXiangYueBing', rules: 'CfgConfig1175' },
    { id: 6, text: 'game_1198', page: 'Win1/moon/ModuleHHYYZhongQiuYingFu' },
    { id: 7, text: 'game_1199', page: 'Win1/moon/ModuleHHYYHuaHaoYueYuan', rules: 'CfgConfig1176' },
    { id: 8, text: 'game_1200', page: 'Win1/moon/ModuleHHYYZhongQiuLiBao' },
    { id: 9, text: 'game_1201', page: 'Win1/moon/ModuleHHYYChangEXiaFan' },
  ];

  /** A new level of the ceremony, which is announced as soon as no other window is open. */
  private reached: ResponseOf<'ZhongQiuTeDianLevelUpResp'> | null = null;

  override onLoad(): void {
    super.onLoad();
    this.hears('ZhongQiuTeDianLevelUpResp', (reached) => {
      this.reached = reached;
    });
    for (const moment of [NotifyKey.zqtdCheckLvUp, NotifyKey.HHYYJiXiangYueBing]) {
      LNotificationCenter.addObserver(this, moment, this.tellLevel);
    }
  }

  private readonly tellLevel = (): void => {
    const { reached } = this;
    if (!reached) return;
    // The announcement must not cover what the player has just won.
    if (Mgr.getWin2() || Mgr.getWin3() || Mgr.getWin4()) {
      this.scheduleOnce(this.tellLevel, patience);
      return;
    }
    this.reached = null;
    Mgr.showWin4('Win4HHYYLvUp', (_window, notice) => notice.setWinInfo(reached));
  };
}
