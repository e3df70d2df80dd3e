import { AppConfig } from '#cfg/AppConfig';
import { report } from '#engine/report';
import { escapeRichText } from '#engine/text/parseRichText';
import { decode } from '#GameUtils/json';
import { LS } from '#GameUtils/LS';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { catchBanner, NewsText } from '#rules/news';

type Broadcast = ResponseOf<'BroastcastMessage'>;

/** How many messages are kept, and how many of them may wait to be shown. */
export const mostNews = 30;
/** How many of the player's own catches are kept. */
const mostRecords = 10;
const recordKey = 'happybombrecord';
const everyChannel = -1;

/** The messages that run across the screen, in the player's language, and the player's own great catches. */
export class BroastcastData {
  private static lines: string[] = [];
  private static lamps: string[] = [];
  private static records: unknown[] | null = null;

  static init(): void {
    observe(this, 'BroastcastMessage', this.onMessage);
  }

  /** All messages for the marquee, the oldest first. */
  static getLines(): readonly string[] {
    return this.lines;
  }

  /** Messages about VIP players. They are shown in a place of their own. */
  static getVipLines(): readonly string[] {
    return this.lamps;
  }

  /** The player's own great catches, the latest first. */
  static getDantouRecord(): readonly unknown[] {
    this.records ??= readRecords();
    return this.records;
  }

  static setDantouRecord(record: unknown): void {
    this.records = [record, ...this.getDantouRecord()].slice(0, mostRecords);
    LS.set(recordKey, JSON.stringify(this.records));
  }

  /** Whether a message is meant for players of this channel. */
  static isForUs({ SpreaderID }: Pick<Broadcast, 'SpreaderID'>): boolean {
    return SpreaderID.includes(everyChannel) || SpreaderID.includes(AppConfig.release.APP_CHANEL);
  }

  /** A message as a rich text in the player's language. It is empty if there is no text for this language. */
  static textOf({ SubType, Message = '', MessageID, Params }: Omit<Broadcast, 'SpreaderID'>): string {
    if (SubType === NewsText.Languages) return inOurLanguage(Message);
    if (SubType !== NewsText.Vip && SubType !== NewsText.Keys) return Message;
    const pieces = MessageID.map((id, n) => {
      const params = (Params[n]?.Param ?? []).map((param, i) => {
        const text = i18nMgr._getLabel(param);
        // In messages about a VIP player, the second parameter is the player's name. Players choose their names, so formatting marks in
        // them must not take effect.
        return escapeRichText(SubType === NewsText.Vip && i === 1 ? hideNickStr(text) : text);
      });
      return i18nMgr._getLabel(`server_${id}`, params);
    });
    return pieces.join('');
  }

  private static onMessage(message: Broadcast): void {
    const line = message.MsgType === catchBanner ? (message.Message ?? '') : BroastcastData.textOf(message);
    if (message.SubType === NewsText.Vip) this.lamps = [...this.lamps, line].slice(-mostNews);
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
