import type { Draft, ResponseOf } from '#proto/messages';
import { table } from '../tables';
import type { Seat } from './seats/Seat';

type Message = Draft<ResponseOf<'BroastcastMessage'>>;

/** So many times its price a shot must win to be told of in a line, and to get a banner in the rooms. */
const GREAT = 100;
const FAMOUS = 300;

/** Milliseconds until a line is sent, so that it doesn't tell the end of the catch's own show, and until there may be another. */
const LATER = 24_000;
const APART = 30_000;

const KILL = 5;
const FROM_KEYS = 2;
/** "server_310": who, which fish, how many coins. */
const CAUGHT = 310;

/** What a table lets the whole server know. */
export class News {
  /** To everybody; a table that stands alone has nobody to tell. */
  tell: (message: Message) => void = () => {};

  private line?: Message;
  private sendAt = 0;
  private restsTill = 0;

  caught({ account: { profile } }: Seat, kind: number, worth: number, score: number, level: number, now: number): void {
    const name = profile.NickName ?? '';
    if (worth >= FAMOUS) {
      // It names no channel: it is no line for the strip.
      this.tell({ MsgType: KILL, Params: [{ Param: [name, '0', `${kind}`, `${worth}`, `${score}`, `${level}`] }] });
    } else if (worth >= GREAT && now >= this.restsTill) {
      const fish = table('CfgFish').find(({ kindId }) => kindId === kind)?.fishName;
      if (!fish) return;
      const coins = score.toLocaleString('en');
      this.line = { SubType: FROM_KEYS, MessageID: [CAUGHT], Params: [{ Param: [name, fish, coins] }], SpreaderID: [-1] };
      this.sendAt = now + LATER;
      this.restsTill = now + APART;
    }
  }

  advance(now: number): void {
    if (!this.line || now < this.sendAt) return;
    this.tell(this.line);
    this.line = undefined;
  }
}
