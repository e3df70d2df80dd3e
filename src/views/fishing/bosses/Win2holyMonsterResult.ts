/*
 * Brings the results of two different bosses into one window. Each boss has its own entry method,
 * which sorts its message into ranking, last blow and own result, and both hand these to show.
 * That fills the labels and keeps the player's prizes, which are displayed once more when the
 * window closes.
 */
import type { Label } from '#engine/text/Label';
import type { PropInfo } from '../../../../.cache/proto/schema';
import type { ResponseOf } from '../../../../proto/messages';
import type { Ranked, RankList } from '../../../common/forms/RankList';
import { Mgr } from '../../../common/Mgr';
import { WinBase } from '../../../common/windows/WinBase';
import { FuncCfg } from '../../../data/FuncCfg';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { hideNickStr } from '../../../GameUtils/func/texts';
import { i18nMgr } from '../../../i18n/i18nMgr';
import { say } from '../../../i18n/say';

interface Rank {
  ID?: number;
  NickName?: string;
  Damage?: number;
  Award?: PropInfo | null;
}

/** Who has done a world boss the most harm, and what they get. */
export class Win2holyMonsterResult extends WinBase {
  ranks!: RankList;
  /** Who dealt the last blow. */
  lastNick!: Label;
  lastTime!: Label;
  btnText!: Label;
  /**
   * Empty until show has run; then onBtnClose reads it.
   */
  private prizes: PropInfo['Info'] = [];

  /** The white tiger's. Before any hook, like the next. */
  init({ List, Last, UserAWard, UserRank, UserDamage }: ResponseOf<'WorldBossAccountsResp'>): void {
    this.show(List, Last, { ID: UserRank, Damage: UserDamage, Award: UserAWard }, 0);
  }

  /** The black tortoise's: the last blow stands first. */
  xuanWuInit({ List: [last, ...others], Self }: ResponseOf<'XuanWuRankInfoResp'>): void {
    // A list of A, B and C gives A as the last blow and ranks B and C. An empty list leaves the
    // last blow undefined, which is shown as '-'.
    this.show(others, last, Self ?? {}, 2);
  }

  onBtnClose(): void {
    this.close();
    // The player has them already.
    Mgr.showWin3AlertDrop(this.prizes, null, false);
  }

  private show(list: readonly Rank[], last: Rank | null | undefined, own: Rank, kind: number): void {
    this.prizes = own.Award?.Info ?? [];
    // The player's own entry may have no name, and rankedOf sets every face to 0, so both come
    // from PlayerRecord.
    this.ranks.fill(list.map(rankedOf), { ...rankedOf(own), name: PlayerRecord.NickName(), face: PlayerRecord.FaceID() });
    this.lastNick.string = `${i18nMgr._getLabel('game_1381')}: ${last?.NickName ? hideNickStr(last.NickName) : '-'}`;
    this.lastTime.string = `${i18nMgr._getLabel('game_923')} ${FuncCfg.getLastTime(kind)}`;
    say(this.btnText, this.prizes.length > 0 ? 'tip_329' : 'game_946');
  }
}

function rankedOf({ ID = 0, NickName = '', Damage = 0, Award }: Rank): Ranked {
  return { place: ID, name: NickName, face: 0, score: Damage, awards: Award };
}
