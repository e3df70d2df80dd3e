import { report } from '#engine/report';
import type { ResponseOf } from '../../proto/messages';
import { AppConfig } from '../cfg/AppConfig';
import { Func } from '../GameUtils/Func';
import { decode } from '../GameUtils/json';
import { LS } from '../GameUtils/LS';
import { i18nMgr } from '../i18n/i18nMgr';
import { observe } from '../network/message/observe';

type Broadcast = ResponseOf<'BroastcastMessage'>;

/** How many lines and how many of the player's own catches are kept. */
const [mostLines, mostRecords] = [30, 10];
const recordKey = 'happybombrecord';
/** Kinds of texts: news of a VIP player, other news, and texts in every language. */
const [vip, news, ownText] = [1, 2, 3];
const kill = 5;
const everyChannel = -1;

/** What the server lets run along the marquee, in the player's language, and the player's own great catches. */
export class BroastcastData {
  private static lines: string[] = [];
  private static lamps: string[] = [];
  private static records: unknown[] | null = null;

  static init(): void {
    observe(this, 'BroastcastMessage', this.onMessage);
  }

  /** The oldest first. */
  static getLines(): readonly string[] {
    return this.lines;
  }

  /** News of VIP players, which have a lamp of their own. */
  static getVipLines(): readonly string[] {
    return this.lamps;
  }

  /** The latest first. */
  static getDantouRecord(): readonly unknown[] {
    this.records ??= readRecords();
    return this.records;
  }

  static setDantouRecord(record: unknown): void {
    this.records = [record, ...this.getDantouRecord()].slice(0, mostRecords);
    LS.set(recordKey, JSON.stringify(this.records));
  }

  private static onMessage(message: Broadcast): void {
    const { SubType, SpreaderID } = message;
    const line = message.MsgType === kill ? (message.Message ?? '') : textOf(message);
    if (SubType === vip) this.lamps = [...this.lamps, line].slice(-mostLines);
    else if (SpreaderID.includes(everyChannel) || SpreaderID.includes(AppConfig.release.APP_CHANEL)) {
      this.lines = [...this.lines, line].slice(-mostLines);
    }
  }
}

function textOf({ SubType, Message = '', MessageID, Params }: Broadcast): string {
  if (SubType === vip || SubType === news) {
    const pieces = MessageID.map((id, i) => {
      const params = (Params[i]?.Param ?? []).map((param) => i18nMgr._getLabel(param));
      // The second one of a VIP player's news is the player.
      if (SubType === vip && params[1] !== undefined) params[1] = Func.hideNickStr(params[1]);
      return i18nMgr._getLabel(`server_${id}`, params);
    });
    return pieces.join('');
  }
  if (SubType !== ownText) return Message;
  try {
    return decode<Record<string, string>>(Message.replaceAll('&quot;', '"'))[i18nMgr.getLanguage()] ?? '';
  } catch (error) {
    report(error, 'broadcast');
    return '';
  }
}

function readRecords(): unknown[] {
  try {
    const saved = decode(LS.get(recordKey, '[]'));
    return Array.isArray(saved) ? saved : [];
  } catch (error) {
    report(error, recordKey);
    return [];
  }
}
