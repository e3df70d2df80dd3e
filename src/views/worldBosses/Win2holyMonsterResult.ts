import type { PropInfo } from '#cache/proto/schema';
import type { Ranked, RankList } from '#common/forms/RankList';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { WorldBossName } from './bosses';
import type { LastBlow } from './LastBlow';
import { showDates } from './showDates';

interface Rank {
  ID?: number;
  NickName?: string;
  VipLevel?: number;
  Damage?: number;
  /** The percentage by which the player's packs have increased the damage. */
  AddDamage?: number;
  Award?: PropInfo | null;
}

/** Ranks the players by their damage to a world boss, and shows their prizes. */
export class Win2holyMonsterResult extends WinBase {
  boss: WorldBossName = 'tiger';
  readonly ranks!: RankList;
  readonly last!: LastBlow;
  readonly period!: Label;
  readonly lastTime!: Label;
  /** Shows by how much the player's packs have increased the damage. */
  readonly myAdd!: Label;
  readonly btnText!: Label;
  private prizes: PropInfo['Info'] = [];

  /** Shows the result for the white tiger. Like `xuanWuInit`, it must be called before the window opens. */
  init({ List, Last, UserAWard, UserRank, UserDamage }: ResponseOf<'WorldBossAccountsResp'>): void {
    this.show(List, Last, { ID: UserRank, Damage: UserDamage, Award: UserAWard });
  }

  /** Shows the result for the black tortoise. The first entry of the list is the last hit. */
  xuanWuInit({ List: [last, ...others], Self }: ResponseOf<'XuanWuRankInfoResp'>): void {
    this.show(others, last, Self ?? {});
  }

  override onLoad(): void {
    showDates(this.boss, this.period);
  }

  onBtnClose(): void {
    this.close();
    // The player has got the prizes already.
    Mgr.showWin3AlertDrop(this.prizes, null, false);
  }

  private show(list: readonly Rank[], last: Rank | null | undefined, own: Rank): void {
    this.prizes = own.Award?.Info ?? [];
    const { NickName, FaceID, VipLevel } = PlayerRecord;
    this.ranks.fill(list.map(rankedOf), { ...rankedOf(own), name: NickName(), face: FaceID(), vip: VipLevel() });
    this.last.show(last);
    this.myAdd.string = own.AddDamage ? i18nMgr._getLabel('game_1348', [`${own.AddDamage}%`]) : '';
    this.lastTime.string = `${i18nMgr._getLabel('game_923')} ${FuncCfg.getLastTime(this.boss === 'tiger' ? 0 : 1)}`;
    say(this.btnText, this.prizes.length > 0 ? 'tip_329' : 'game_946');
  }
}

function rankedOf({ ID = 0, NickName = '', VipLevel = 0, Damage = 0, AddDamage = 0, Award }: Rank): Ranked {
  const score = AddDamage > 0 ? `${shortNumber(Damage)} +${AddDamage}%` : Damage;
  return { place: ID, name: NickName, face: null, vip: VipLevel, score, awards: Award };
}
