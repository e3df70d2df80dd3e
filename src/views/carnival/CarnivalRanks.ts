import type { Ranked, RankList } from '#common/forms/RankList';
import type { Awards } from '#common/items/awardItems';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';

interface Listed {
  readonly name: string;
  readonly face: number;
  readonly value: number;
  readonly awards: Awards;
}

/** Number of places that win something. */
const places = 10;

/** The players with the best results on a day of the carnival. A place that nobody has taken shows the result it would need. */
export abstract class CarnivalRanks extends WinBase {
  readonly ranks!: RankList;

  protected abstract awardsOf(place: number): Awards;

  override onLoad(): void {
    this.fill([]);
  }

  protected fill(listed: readonly Listed[], rank = 0, value = 0, awards: Awards = null): void {
    const rows = Array.from({ length: places }, (_, i): Ranked => {
      const one = listed[i];
      const awards = one?.awards ?? this.awardsOf(i + 1);
      if (!one?.value) return { place: i + 1, name: '', free: 'game_976', face: 0, score: places - i, awards };
      return { place: i + 1, name: one.name, face: one.face, score: one.value, awards };
    });
    const lack = rank === 0 ? 'game_1060' : undefined;
    this.ranks.fill(rows, { place: rank, name: PlayerRecord.NickName(), face: PlayerRecord.FaceID(), score: value, awards, lack });
  }
}
