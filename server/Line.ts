import type { RawData, WebSocket } from 'ws';
import type { AnswerOf } from '#proto/answers';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { type Frame, readFrames } from '#proto/frame';
import { type MessageName, messageAt } from '#proto/messages';
import type { Account } from './accounts/Account';
import { addDays } from './days';
import type { Features } from './Features';
import { Player } from './Player';
import { Refusal } from './Refusal';
import type { World } from './World';

/** Seconds without a message after which nobody is believed to be there. Clients beat every eight. */
const PATIENCE = 30;

/** The most that may wait for a slow client, in bytes. */
const LONGEST_QUEUE = 1 << 20;

/** The most messages that may wait for their turn: what a client has to say in half a minute for which its line was stuck. */
const MOST_WAITING = 1000;

/** The most that the packets in which they came may hold, also a single one, in bytes. */
export const MOST_BYTES = 1 << 18;

/** Milliseconds after which others have their turn. */
const TURN = 4;

/** One client's connection. Its messages are handled one after the other, and others have their turn in between; what it is sent leaves in a later tick. */
export class Line {
  /** Who is logged in here. */
  player?: Player;
  /** When the day ends on which that player was last told to have come. */
  private dayEnds = 0;
  /** A silent line goes on listening but sends nothing. */
  silent = false;
  private outbox: Uint8Array[] = [];
  /** Seconds since the client was last heard. */
  private quiet = 0;
  private work: Promise<unknown> = Promise.resolve();
  /** Messages that wait for their turn. */
  private waiting = 0;
  /** Bytes of their packets. Each stays whole until its last message is done. */
  private bytes = 0;
  /** When its turn has begun. */
  private turn = 0;
  /** Cut, by whichever side: what still waits is for nobody. */
  private isGone = false;

  constructor(
    private readonly socket: WebSocket,
    readonly world: World,
    private readonly features: Features,
    /** Of the client's machine, as far as it is known. */
    readonly address = '',
  ) {
    world.lines.add(this);
    socket.on('message', (packet, isBinary) => this.receive(packet, isBinary));
    socket.on('error', (fault) => this.log(`socket error: ${fault.message}`));
    socket.on('close', () => {
      this.isGone = true;
      this.work = this.work.then(() => this.end());
    });
    features.connected(this);
  }

  send<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    if (this.silent) return;
    if (this.outbox.push(this.world.codec.writeResponse(name, body)) === 1) setImmediate(() => this.flush());
  }

  /** Logs a player in. Whoever was here leaves, and so does this player from any other line. */
  enter(account: Account): Player {
    this.world.dismiss(account, this);
    this.leave();
    const player = new Player(account, this);
    this.player = player;
    this.dayEnds = 0;
    this.features.entered(player);
    setImmediate(() => {
      if (this.player !== player) return;
      this.noticeDay();
      this.features.welcomed(player);
    });
    return player;
  }

  /** Lets the player go for whoever has a better right. */
  dismiss(): void {
    // The client shows why and hangs up itself. If the server did, it would reconnect and throw the other one out.
    this.send('OperateError', { ErrorCode: ErrorCodeType.OtherMachineLogin });
    this.leave();
  }

  /** Cuts the connection without a word, and ends when the message that is being handled is done. */
  async drop(): Promise<void> {
    this.socket.terminate();
    await this.work;
    this.end();
  }

  /** For every second. */
  tick(): void {
    if (++this.quiet > PATIENCE) this.giveUp('fell silent');
    this.noticeDay();
  }

  /** Whoever stays over midnight is treated like one who comes then. */
  private noticeDay(): void {
    const now = this.world.clock.now();
    if (!this.player || now < this.dayEnds) return;
    this.dayEnds = addDays(now, 1);
    this.features.cameToday(this.player);
  }

  private giveUp(why: string): void {
    this.log(why);
    this.isGone = true;
    this.socket.terminate();
  }

  private end(): void {
    this.leave();
    this.world.lines.delete(this);
  }

  private leave(): void {
    const player = this.player;
    if (!player) return;
    this.player = undefined;
    this.features.left(player);
    this.world.accounts.save(player.account);
  }

  /** What a player hears about is saved before they hear it, also what others have got from them. */
  private flush(): void {
    this.world.accounts.saveFound();
    if (this.player) this.world.accounts.save(this.player.account);
    for (const frame of this.outbox.splice(0)) this.socket.send(frame);
    if (this.socket.bufferedAmount > LONGEST_QUEUE) this.giveUp('takes too long to hear');
  }

  private receive(packet: RawData, isBinary: boolean): void {
    if (this.isGone) return;
    this.quiet = 0;
    const { frames, fault } = isBinary ? readFrames(packet as Buffer) : { frames: [], fault: 'a text where frames are expected' };
    const { length } = packet as Buffer;
    if (this.waiting + frames.length > MOST_WAITING || this.bytes + length > MOST_BYTES) {
      this.giveUp('says too much at once');
      return;
    }
    this.bytes += length;
    for (const frame of frames) this.enqueue(frame);
    this.work = this.work.then(() => {
      this.bytes -= length;
    });
    if (fault) this.log(`refused ${fault}`);
  }

  private enqueue(frame: Frame): void {
    if (this.waiting++ === 0) this.turn = performance.now();
    this.work = this.work.then(async () => {
      if (!this.isGone) await this.handle(frame);
      if (--this.waiting === 0 || this.isGone || performance.now() - this.turn < TURN) return;
      await this.world.nextTurn();
      this.turn = performance.now();
    });
  }

  private async handle({ main, sub, body }: Frame): Promise<void> {
    const name = messageAt(main, sub);
    if (!name) return this.log(`refused the unknown message ${main}_${sub}`);
    const toLine = this.features.lineMessages.get(name);
    const toPlayer = this.features.messages.get(name);
    if (!toLine && !toPlayer) return this.log(`no feature answers ${name}`);
    if (!toLine && !this.player) return this.log(`refused ${name} before the login`);
    let request: object;
    try {
      request = this.world.codec.readRequest(name, body);
    } catch (fault) {
      return this.log(`refused a broken ${name}: ${fault}`);
    }
    try {
      if (toLine) await toLine(this, request);
      else if (toPlayer && this.player) {
        const { player } = this;
        this.noticeDay();
        const answer = await toPlayer(player, request);
        if (answer) player.send(name, answer as object);
      }
    } catch (fault) {
      const isRefusal = fault instanceof Refusal;
      this.log(isRefusal ? `refused ${name}: ${fault.message}` : `failed at ${name}: ${(fault as Error).stack}`);
      this.send('OperateError', { ErrorCode: isRefusal ? fault.code : ErrorCodeType.Retry });
    }
  }

  private log(line: string): void {
    this.world.log(`${this.player ? `player ${this.player.account.id}` : 'guest'}: ${line}`);
  }
}
