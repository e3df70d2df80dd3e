import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { Finger } from '#engine/touch/Finger';
import { ItemId } from '../../../proto/ItemId';
import type { MessageName, RequestOf } from '../../../proto/messages';
import scene from '../../../resources/scene/ViewFishing';
import { type Account, newcomer } from '../../../server/accounts/Account';
import { bag } from '../../../server/accounts/bag';
import { Clock } from '../../../server/Clock';
import { Features } from '../../../server/Features';
import type { Line } from '../../../server/Line';
import { Player } from '../../../server/Player';
import { findRoom, type Room } from '../../../server/room/rooms';
import { purseOf } from '../../../server/room/seats/purses';
import { tablesOf } from '../../../server/room/Tables';
import type { World } from '../../../server/World';
import { seeded } from '../../../tools/seeded';
import { Mgr } from '../../common/Mgr';
import { arrival } from '../../common/testContent';
import { GameSceneData } from '../../data/room/GameSceneData';
import { GlobalManager } from '../../GameUtils/GlobalManager';
import { SocketMananger } from '../../network/socket/SocketMananger';
import { useRealContent } from '../testing/realContent';
import { hear, openRoom, own } from './testing/openRoom';
import type { ViewFishing } from './ViewFishing';

/** `MINUTES=60 npx vitest run fishing/hourAtTable` plays an hour in each room. */
const minutes = Number(process.env.MINUTES ?? 2);
/** Steps of the game in a second, fewer than a player sees. */
const pace = 30;
/** Nobody runs out of coins within an hour. */
const shotsToLose = 20_000;
/** Milliseconds that a message is under way. */
const distance = 40;

const features = new Features(await Features.load());
const problems: string[] = [];
let advanceTables = () => {};

/** The client and the server's tables on one clock, with a person between them. */
class Evening {
  readonly clock: ManualClock;
  readonly room: ViewFishing;
  /** Shots that the player has fired. */
  shots = 0;
  private readonly account: Account;
  private readonly world: World;
  private readonly random = pseudoRandom(1);
  private readonly finger: Finger;

  constructor(private readonly place: Room) {
    const { GameName, Level, MinCannon, MaxCannon, id } = place;
    ({ room: this.room, clock: this.clock } = openRoom({ GameName, Level, MinCannon, MaxCannon, ServerID: id }, 310_000));
    this.finger = new Finger(this.clock);
    const Score = shotsToLose * MaxCannon;
    const profile = { ...newcomer, NickName: 'Own', Cannon: 310_000, Diamond: 500, Score };
    this.account = { id: own, name: 'own', devices: [], created: this.clock.now(), profile, features: {} };
    bag(this.account).items = { [ItemId.Jade]: 5e6, 10000: 99, 10001: 99, 10003: 99, 10006: 99 };
    const log = (line: string) => void problems.push(line);
    this.world = { accounts: { save() {} }, clock: new Clock(() => this.clock.now()), random: seeded(1), log, broadcast() {} } as never;
    const line = { world: this.world, player: undefined as Player | undefined, send: this.tell };
    const player = new Player(this.account, line as unknown as Line);
    line.player = player;
    SocketMananger.send = (name, body) => {
      if (name === 'GameFire') this.shots++;
      this.clock.after(distance, () => {
        try {
          features.messages.get(name)?.(player, withLists(body ?? {}) as RequestOf<typeof name>);
        } catch (refusal) {
          problems.push(`${name}: ${refusal}`);
        }
      });
      return 1;
    };
    this.room.setParams({ UserID: own, ServerID: id });
  }

  /** Fires here and there, rests, and tries items and other multiples. */
  async play(seconds: number): Promise<void> {
    const end = this.clock.now() + seconds * 1000;
    while (this.clock.now() < end) {
      this.finger.down({ x: stage.width * this.between(0.2, 0.8), y: stage.height * this.between(0.35, 0.75) });
      await this.pass(this.between(0.3, 4));
      this.finger.up();
      await this.pass(this.between(0, 0.8));
      const whim = this.between(0, 30);
      if (whim < 1) this.room.ui.stepMultiple(1);
      else if (whim < 2) this.room.ui.stepMultiple(-1);
      else if (whim < 3) this.uses([10000, 10001, 10003, 10006][Math.floor(this.between(0, 4))] ?? 0);
      else if (whim < 6) for (const close of [Mgr.closeWin4, Mgr.closeWin3, Mgr.closeWin2, Mgr.closeWin1]) close();
    }
  }

  /** The sea empties, so that nobody fires any more, and all shows end. */
  async calmDown(): Promise<void> {
    this.table?.sea.still(true);
    await this.pass(100);
  }

  /** What each seat has here, less what it has on the server. */
  differences(): number[] {
    const shown = (chair: number) =>
      GameSceneData.isTimeTemple() ? GameSceneData.getPlayerTimeBulletCnt(chair) : GameSceneData.getPlayerScore(chair);
    return [...(this.table?.seats.values() ?? [])].map(({ chair, account }) => shown(chair) - purseOf(account, this.place).amount);
  }

  private get table() {
    return tablesOf(this.world).placeOf({ account: this.account })?.table;
  }

  private uses(PID: number): void {
    SocketMananger.send('UseProp', { PID, Counts: 1 });
  }

  private async pass(seconds: number): Promise<void> {
    for (let i = 0; i < seconds * 10; i++) {
      this.clock.play(0.05, pace);
      advanceTables();
      this.clock.play(0.05, pace);
      advanceTables();
      if (i % 5 === 0) await arrival();
    }
  }

  private between(least: number, most: number): number {
    return least + ((this.random() + 1) / 2) * (most - least);
  }

  private readonly tell = (name: MessageName, body?: object): void => {
    const told = structuredClone(body);
    this.clock.after(distance, () => hear(name, told as never));
  };
}

function countNodes(node: Node | null): number {
  return node?.children.reduce((sum, child) => sum + countNodes(child), 1) ?? 0;
}

/** As they come over the line, lists are there even if they are empty. */
function withLists(body: object): object {
  return { Attach: [], FishID: [], ...structuredClone(body) };
}

beforeAll(async () => {
  GlobalManager.init();
  reportErrorsTo((error, where) => problems.push(`${where}: ${error instanceof Error ? error.stack : error}`));
  await useRealContent();
  await scene.prepare();
  // The server's tables live by the test's clock.
  vi.spyOn(globalThis, 'setInterval').mockImplementation(((advance: () => void) => {
    advanceTables = advance;
    return 0;
  }) as never);
}, 120_000);
afterEach(() => stage.scene?.destroy());

test.each([101, 102, 103, 104, 113, 114])(
  'in room %i both sides count the same coins',
  async (id) => {
    problems.length = 0;
    const evening = new Evening(findRoom(id) as Room);
    await evening.play(minutes * 60);
    await evening.calmDown();
    expect(evening.shots).toBeGreaterThan(100 * minutes);
    expect(countNodes(stage.scene), 'nothing piles up').toBeLessThan(1500);
    expect([evening.differences().filter(Boolean), [...new Set(problems)]]).toEqual([[], []]);
  },
  minutes * 60_000 + 60_000,
);
