import type { LogEntry } from '#common/forms/LogLine';
import type { Ranked, RankList } from '#common/forms/RankList';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { placesOf } from '#rules/wrath';

type Ranks = ResponseOf<'RoomGetRankListReq'>;

/** The ids of the rankings of the day and of the week. */
const lists = [84, 86];

/** Ranks players by what the sea king's wrath has brought them, and shows the prizes and the latest calls. */
export class Win1WanPaoQiMing extends WinBase {
  readonly my_socre!: Label;
  readonly my_rank!: Label;
  readonly my_item!: Label;
  /** Says that points are only valid on the same day. Shown for the daily ranking. */
  readonly sameDay!: Node;
  readonly ranks!: RankList;
  readonly log!: Rows<LogEntry>;

  /** The index of the ranking that is shown. */
  private list = 0;

  override onLoad(): void {
    this.asks(
      'RoomGetRankListReq',
      (ranks) => this.show(ranks),
      () => ({ RankID: lists[this.list] }),
    );
    this.asks('QueryHaiWangLogsResp', ({ Logs }) =>
      this.log.fill(
        Logs.map(({ NickName = '', Score = 0, Integral = 0 }) => ({
          text: 'game_975',
          params: [hideNickStr(NickName), fullNumber(Score), fullNumber(Integral)],
        })),
      ),
    );
  }

  onToggleChecked(_event: unknown, list: string): void {
    this.list = Number(list);
    this.sameDay.active = this.list === 0;
    this.refresh();
  }

  private show({ Info, UserRank = 0, UserValue = 0 }: Ranks): void {
    this.my_socre.string = fullNumber(UserValue);
    this.my_rank.string = UserRank > 0 ? `${UserRank}` : i18nMgr._getLabel('tip_291');
    this.my_item.string = `${BagData.getItemCnt(ItemId.SoulStone)}`;
    const bands = FuncCfg.findCfg('Cfgzyrand').filter(({ ThemeType, RoomTypeId }) => ThemeType === this.list + 1 && RoomTypeId === 2);
    this.ranks.fill(
      bands.map((band): Ranked => {
        const [place, last] = placesOf(band);
        const player = Info[last - 1];
        const isTaken = player !== undefined && (player.UserID ?? 0) > 0;
        return {
          place,
          ...(last > place && { band: band.Rank }),
          name: isTaken && last === place ? (player.NickName ?? '') : '',
          free: 'game_976',
          face: player?.FaceID ?? 0,
          score: isTaken ? (player.Value ?? 0) : band.NeedPoint,
          awards: band.Award.map(([ID, Counts]) => ({ ID, Counts })),
        };
      }),
    );
  }
}
