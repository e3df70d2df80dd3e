import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { dataFormat2 } from '#GameUtils/dates';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { beastNames, red } from '#rules/camps';

/** The server's type for entries about help. All others are about thefts. */
const helped = 1;

/** Lists who has helped the camps and who has stolen from them: all players, or only this one. */
export class Win2DERecode extends WinBase {
  readonly list!: Rows<LogEntry>;

  private beasts: readonly number[] = [1, 1];
  /** The list that is shown, by the server's types. */
  private kind = 1;

  /** Sets the ids of the red and the blue camp's beast. */
  setWinInfo(beasts: readonly number[]): void {
    this.beasts = beasts;
  }

  override onLoad(): void {
    this.asks(
      'DDSnowmanRankInfoReq',
      ({ InputLog }) =>
        this.list.fill(
          InputLog.map(({ OptType, InputTime = 0, NickName = '', InputCamp, InputCampScore = 0 }) => {
            const beast = i18nMgr._getLabel(beastNames[this.beasts[InputCamp === red ? 0 : 1] ?? 1]?.name ?? '');
            const params = [dataFormat2(InputTime, 'm.d/H:i:s'), hideNickStr(NickName), beast, InputCampScore];
            return { text: OptType === helped ? 'game_1345' : 'game_1346', params };
          }),
        ),
      () => ({ InfoType: this.kind }),
    );
  }

  onToggleChecked(_event: unknown, kind: string): void {
    this.kind = Number(kind);
    this.refresh();
  }
}
