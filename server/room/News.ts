import type { Draft, ResponseOf } from '#proto/messages';
import { honouredVip } from '#rules/honoured';
import { bannerWaits } from '#rules/news';
import { table } from '../tables';
import type { Seat } from './seats/Seat';

type Message = Draft<ResponseOf<'BroastcastMessage'>>;

/** So many times its price a shot must win to be told of in a line, and to get a banner in the rooms. */
const GREAT = 100;
const FAMOUS = 300;

/** Milliseconds until a catch is told, so that its own show tells first how it ends, and from one line to the next. */
const LATER = 24_000;
const APART = 30_000;

const KILL = 5;
const [ON_LAMP, IN_STRIP] = [1, 2];
/** "server_310": who, which fish, how many coins. "server_311" tells the VIP level first. */
const [CAUGHT, CAUGHT_BY_GUEST] = [310, 311];

/** What a table lets the whole server know. */
export class News {
  /** To everybody; a table that stands alone has nobody to tell. */
  tell: (message: Message) => void = () => {};

  private waiting: { message: Message; at: number }[] = [];
  private restsTill = 0;

  caught({ account: { profile } }: Seat, kind: number, worth: number, score: number, level: number, now: number): void {
    const name = profile.NickName ?? '';
    if (worth >= FAMOUS) {
      // It names no channel: it is no line for the strip.
      const Param = [name, '0', `${kind}`, `${worth}`, `${score}`, `${level}`];
      this.waiting.push({ message: { MsgType: KILL, Params: [{ Param }] }, at: now + LATER - bannerWaits * 1000 });
    } else if (worth >= GREAT && now >= this.restsTill) {
      const fish = table('CfgFish').find(({ kindId }) => kindId === kind)?.fishName;
      if (!fish) return;
      const coins = score.toLocaleString('en');
      const { VipLevel = 0 } = profile;
      const Param = [name, fish, coins];
      const line =
        VipLevel < honouredVip
          ? { SubType: IN_STRIP, MessageID: [CAUGHT], Params: [{ Param }] }
          : { SubType: ON_LAMP, MessageID: [CAUGHT_BY_GUEST], Params: [{ Param: [`${VipLevel}`, ...Param] }] };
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
