/*
 * Asks the server for the ranking when the window loads and draws one row per prize band, first
 * without names and again when the answer arrives.
 */
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import type { BossBand } from './BossBandRow';

/** The last place that gets each prize. */
const bands = [1, 2, 3, 5, 10, 15, 20];

/** Shows the ranking of points from bosses, with the prize of each place. */
export class Win2BossBattleRank extends WinBase {
  readonly rank!: Label;
  readonly points!: Label;
  readonly list!: Rows<BossBand>;

  override onLoad(): void {
    this.show([]);
    this.asks('BossIntegralRankListResp', ({ UserRank = 0, UserValue = 0, Info }) => {
      this.rank.string = `${UserRank}`;
      this.points.string = fullNumber(UserValue);
      this.show(Info);
    });
  }

  private show(info: ResponseOf<'BossIntegralRankListResp'>['Info']): void {
    // `info` is matched by band, not by place: entry 3 belongs to the band ending at 5. A band
    // without an entry keeps its places but has no name, value or awards.
    this.list.fill(
      bands.map((to, i) => {
        const { NickName: name, Value: value, Award: awards } = info[i] ?? {};
        return { from: (bands[i - 1] ?? 0) + 1, to, name, value, awards };
      }),
    );
  }
}
