/*
 * Turns records of catches into sentences and hands each different sentence to the marquee once.
 * What has been told is remembered as long as the object lives.
 */
import type { Marquee } from '#common/forms/Marquee';
import { escapeRichText } from '#engine/text/parseRichText';
import { fmtSecToTimeMDHM } from '#GameUtils/dates';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/** News of who has caught the beast. Each stands there once, however often the server tells it. */
export class CatchNews {
  /**
   * The key is the finished sentence, so two catches that read the same count as one.
   */
  private readonly told = new Set<string>();

  tell(news: Marquee, catches: ResponseOf<'YearMonsterRecordResp'>['RecordData']): void {
    for (const { KillTime = 0, NickName = '', MonsterTimes = 0, Score = 0 } of catches) {
      // Escaping comes last, so that `hideNickStr` works on the plain name and markup in it shows
      // as text.
      const name = escapeRichText(hideNickStr(NickName));
      const text = i18nMgr._getLabel('game_1464', [fmtSecToTimeMDHM(KillTime), name, MonsterTimes, fullNumber(Score)]);
      if (!this.told.has(text)) news.say(text);
      this.told.add(text);
    }
  }
}
