import type { LogEntry } from '#common/forms/LogLine';
import { fmtSecToTimeMDHM } from '#GameUtils/dates';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import type { ResponseOf } from '#proto/messages';

/** Texts about the players who have caught the beast. */
export const catchNews = ({ RecordData }: ResponseOf<'YearMonsterRecordResp'>): LogEntry[] =>
  RecordData.map(({ KillTime = 0, NickName = '', MonsterTimes = 0, Score = 0 }) => ({
    text: 'game_1464',
    params: [fmtSecToTimeMDHM(KillTime), hideNickStr(NickName), MonsterTimes, fullNumber(Score)],
  }));
