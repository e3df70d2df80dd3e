import { vi } from 'vitest';
import { Codec } from '#proto/codec';
import { buildProto } from '../../tools/proto/build';
import { seeded } from '../../tools/seeded';
import { Accounts } from '../accounts/Accounts';
import { Clock } from '../Clock';
import { Features } from '../Features';
import { World } from '../World';
import { HttpError } from '../web/HttpError';
import { temporaryFolder, testDay } from './startTestServer';

const codec = new Codec(await buildProto());

/** A whole server without a network. Time passes only when the test says so, and the same seed always gives the same game. */
export class WholeServer {
  readonly random: () => number;
  readonly world: World;
  /** Everything that the server has logged. */
  readonly lines: string[] = [];

  private constructor(
    readonly features: Features,
    seed: number,
  ) {
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'], now: testDay });
    this.random = seeded(seed);
    const log = (line: string) => void this.lines.push(line);
    this.world = new World(codec, new Accounts(temporaryFolder(), log), new Clock(Date.now), this.random, log);
  }

  static async start(seed = 1): Promise<WholeServer> {
    return new WholeServer(new Features(await Features.load()), seed);
  }

  pass(seconds: number): void {
    for (let second = 0; second < seconds; second++) {
      vi.advanceTimersByTime(1000);
      for (const line of this.world.lines) line.tick();
      this.features.everySecond(this.world);
    }
  }

  /** Lets all players leave, and so many hours pass without anybody. */
  async sleep(hours: number): Promise<void> {
    for (const line of this.world.lines) await line.drop();
    // Until then the seats of lost connections are kept.
    this.pass(31);
    vi.setSystemTime(Date.now() + hours * 3600_000);
    this.pass(1);
  }

  /** Calls the web backend. Returns undefined if it refuses. */
  async call(path: string, body: Record<string, unknown>, query = {}): Promise<unknown> {
    try {
      const called = { path: path.split(' ')[1] ?? '', address: '', origin: 'http://localhost', query, body };
      return await this.features.web.get(path)?.(called, this.world);
    } catch (fault) {
      if (!(fault instanceof HttpError)) this.lines.push(`${path} failed: ${(fault as Error).stack}`);
      return undefined;
    }
  }
}
