import { AppConfig } from '#cfg/AppConfig';
import { report } from '#engine/report';
import { escapeRichText } from '#engine/text/parseRichText';
import { decode } from '#GameUtils/json';
import { LS } from '#GameUtils/LS';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';

type Broadcast = ResponseOf<'BroastcastMessage'>;

/** So many news are kept, and so many can wait for their turn. */
export const mostNews = 30;
/** Of the player's own catches. */
const mostRecords = 10;
const recordKey = 'happybombrecord';
/** Kinds of news. */
export const News = {
  /** `MsgType`: a great catch, which has a banner of its own. */
  kill: 5,
  /** `SubType`: news of a VIP player, other news, and texts in every language. */
  vip: 1,
  keys: 2,
  languages: 3,
} as const;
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

  /** Whether a line is meant for players of this channel. */
  static isForUs({ SpreaderID }: Pick<Broadcast, 'SpreaderID'>): boolean {
    return SpreaderID.includes(everyChannel) || SpreaderID.includes(AppConfig.release.APP_CHANEL);
  }

  /** A line as a rich text of the player's language; empty if there is none. */
  static textOf({ SubType, Message = '', MessageID, Params }: Omit<Broadcast, 'SpreaderID'>): string {
    if (SubType === News.languages) return inOurLanguage(Message);
    if (SubType !== News.vip && SubType !== News.keys) return Message;
    const pieces = MessageID.map((id, n) => {
      const params = (Params[n]?.Param ?? []).map((param, i) => {
        const text = i18nMgr._getLabel(param);
        // The second one of a VIP player's news is the player. Players choose their names: marks in them are letters.
        return escapeRichText(SubType === News.vip && i === 1 ? hideNickStr(text) : text);
      });
      return i18nMgr._getLabel(`server_${id}`, params);
    });
    return pieces.join('');
  }

  private static onMessage(message: Broadcast): void {
    const line = message.MsgType === News.kill ? (message.Message ?? '') : BroastcastData.textOf(message);
    if (message.SubType === News.vip) this.lamps = [...this.lamps, line].slice(-mostNews);
    else if (BroastcastData.isForUs(message)) this.lines = [...this.lines, line].slice(-mostNews);
  }
}

function inOurLanguage(message: string): string {
  try {
    const text = decode<Record<string, unknown> | null>(message.replaceAll('&quot;', '"'))?.[i18nMgr.getLanguage()];
    return typeof text === 'string' ? text : '';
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
