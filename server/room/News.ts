import type { Draft, ResponseOf } from '#proto/messages';
import { honouredVip } from '#rules/honoured';
import { bannerWaits, catchBanner, NewsText } from '#rules/news';
import { table } from '../tables';
import type { Seat } from './seats/Seat';

type Message = Draft<ResponseOf<'BroastcastMessage'>>;

/** Everybody on the server reads about a shot that wins at least GREAT times its price. From FAMOUS on all rooms show a banner instead. */
const GREAT = 100;
const FAMOUS = 300;

/** Milliseconds until a catch is announced, so that its own show can first reveal the win, and between two announcements in text. */
const LATER = 24_000;
const APART = 30_000;

/**
 * The texts "server_310" and "server_311". Both take the player's name, the fish and the coins, but the second takes the VIP level first.
 */
const [CAUGHT, CAUGHT_BY_VIP] = [310, 311];

/** Announces the great catches of one table to the whole server. */
export class News {
  /** Sends a message to all players. Does nothing at tables that don't belong to a server, as in tests. */
  tell: (message: Message) => void = () => {};

  private waiting: { message: Message; at: number }[] = [];
  private restsTill = 0;

  /** To be called for each catch, with the fish's kind, what it was worth in shots and in coins, and the room's level. */
  caught({ account: { profile } }: Seat, kind: number, worth: number, score: number, level: number, now: number): void {
    const name = profile.NickName ?? '';
    if (worth >= FAMOUS) {
      // There is no `SubType`, because this is a banner and not a line of text.
      const Param = [name, '0', `${kind}`, `${worth}`, `${score}`, `${level}`];
      this.waiting.push({ message: { MsgType: catchBanner, Params: [{ Param }] }, at: now + LATER - bannerWaits * 1000 });
    } else if (worth >= GREAT && now >= this.restsTill) {
      const fish = table('CfgFish').find(({ kindId }) => kindId === kind)?.fishName;
      if (!fish) return;
      const coins = score.toLocaleString('en');
      const { VipLevel = 0 } = profile;
      const Param = [name, fish, coins];
      const line =
        VipLevel < honouredVip
          ? { SubType: NewsText.Keys, MessageID: [CAUGHT], Params: [{ Param }] }
          : { SubType: NewsText.Vip, MessageID: [CAUGHT_BY_VIP], Params: [{ Param: [`${VipLevel}`, ...Param] }] };
      this.waiting.push({ message: { ...line, SpreaderID: [-1] }, at: now + LATER });
      this.restsTill = now + APART;
    }
  }

  advance(now: number): void {
    const due = this.waiting.filter(({ at }) => at <= now);
    if (due.length === 0) return;
    this.waiting = this.waiting.filter(({ at }) => at > now);
    for (const { message } of due) this.tell(message);
  }
}
