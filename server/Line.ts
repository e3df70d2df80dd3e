import type { RawData, WebSocket } from 'ws';
import type { AnswerOf } from '#proto/answers';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { type Frame, readFrames } from '#proto/frame';
import { type MessageName, messageAt } from '#proto/messages';
import type { Account } from './accounts/Account';
import { addDays } from './days';
import type { Features } from './Features';
import { limits } from './limits';
import { Player } from './Player';
import { Refusal } from './Refusal';
import type { World } from './World';

/** Milliseconds for which one connection may be served before the others have their turn. */
const TURN = 4;

/** The connection of one client. Its messages are handled one after the other, with pauses in which other connections have their turn. Answers are sent in a later tick. */
export class Line {
  /** The player who is logged in here. */
  player?: Player;
  /** The end of the day for which `cameToday` was last called for that player. */
  private dayEnds = 0;
  /** While it is true, messages are handled but nothing is sent. */
  silent = false;
  private outbox: Uint8Array[] = [];
  /** Seconds since the client's last message. */
  private quiet = 0;
  /** How many packets the client has sent. */
  packets = 0;
  private work: Promise<unknown> = Promise.resolve();
  /** How many messages wait to be handled. */
  private waiting = 0;
  /** The bytes of their packets. A packet stays in memory until its last message has been handled. */
  private bytes = 0;
  /** When the current turn of this connection began. */
  private turn = 0;
  /** Whether either side has closed the connection. Messages that still wait are dropped then. */
  private isGone = false;

  constructor(
    private readonly socket: WebSocket,
    readonly world: World,
    private readonly features: Features,
    /** The address of the client's machine, if it is known. */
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

  /** Logs a player in. The player who was logged in here leaves, and any other connection with the same account is dismissed. */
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

  /** Logs the player out, because somebody with a better right to the account has come. */
  dismiss(): void {
    // The client shows the reason and closes the connection itself. If the server closed it, the client would reconnect and throw the other one out.
    this.send('OperateError', { ErrorCode: ErrorCodeType.OtherMachineLogin });
    this.leave();
  }

  /** Cuts the connection without a word, and resolves when the message that is being handled is done. */
  async drop(): Promise<void> {
    this.socket.terminate();
    await this.work;
    this.end();
  }

  /** To be called every second. */
  tick(): void {
    if (++this.quiet > limits.silence) this.giveUp('fell silent');
    this.noticeDay();
  }

  /** Players who stay online over midnight are treated as if they had just come. */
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

  /** Saves the accounts before anything is sent, so that players never hear of something that a crash could undo. */
  private flush(): void {
    this.world.accounts.saveFound();
    if (this.player) this.world.accounts.save(this.player.account);
    for (const frame of this.outbox.splice(0)) this.socket.send(frame);
    if (this.socket.bufferedAmount > limits.unsentBytes) this.giveUp('takes too long to hear');
  }

  private receive(packet: RawData, isBinary: boolean): void {
    if (this.isGone) return;
    this.quiet = 0;
    this.packets++;
    const { frames, fault } = isBinary ? readFrames(packet as Buffer) : { frames: [], fault: 'a text where frames are expected' };
    const { length } = packet as Buffer;
    if (this.waiting + frames.length > limits.waitingMessages || this.bytes + length > limits.waitingBytes) {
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
      if (isRefusal) this.log(`refused ${name}: ${fault.message}`);
      else this.world.log(`${this.who}: failed at ${name}: ${(fault as Error).stack}`);
      this.send('OperateError', { ErrorCode: isRefusal ? fault.code : ErrorCodeType.Retry });
    }
  }

  private log(line: string): void {
    this.world.logCall(this.address, `${this.who}: ${line}`);
  }

  private get who(): string {
    return this.player ? `player ${this.player.account.id}` : 'guest';
  }
}
