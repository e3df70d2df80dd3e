/*
 * Fires shots in a made-up room and checks which fish are hit, how bullets are numbered and which
 * messages go out. The clock, the seats, the node tree and the list of fish are built anew before
 * each test, while the tables and pictures are loaded once. A test puts fish into the sea with
 * `add`, fires through `room.shooting` or straight into the bullet layer, and lets time pass with
 * `play`. Then it reads the counters of the fish and the recorded messages.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { GameScene } from '#cache/proto/schema';
import { useContent } from '#common/testing/content';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { BoxCollider } from '#engine/collision/BoxCollider';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { SocketMananger } from '#network/socket/SocketMananger';
import { fading } from '../fish/ends';
import { ModuleFishBase } from '../fish/ModuleFishBase';
import type { Room } from '../room/parts';
import { fakeRoom } from '../testing/fakeRoom';
import { Hits } from './Hits';
import { ModuleBulletLayer } from './ModuleBulletLayer';
import { ModuleNetLayer } from './ModuleNetLayer';

const own = 7;
const lists = { BulletType: [0, 0], BulletTimes: [10, 10], UserScore: [1000, 1000], GameType: [], BombPID: [], FishInfo: [] };
const scene: GameScene = { ...lists, MatchBullet: [], MatchScore: [], MatchIntegral: [], RechInfo: [], BuffInfo: [] };

/**
 * A fish with just enough behaviour to be a target. `hits` counts the calls of `playHited`, so it
 * shows a flash even if no bullet touched this fish itself.
 */
class TestFish extends ModuleFishBase {
  protected readonly group = 'uvfish';
  protected readonly hitColor = 0;
  override isLive = true;
  hits = 0;
  protected makePicture = () => this.node.addComponent(Sprite);
  protected die = () => fading();
  show(): void {}
  override chkIsSpecialCallFish = () => false;
  override playHited(): void {
    this.hits++;
  }
}

let clock: ManualClock;
let sent: [string, object][];
let sea: Node;
let all: TestFish[];
let room: Room;
let bullets: ModuleBulletLayer;
let nets: ModuleNetLayer;

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  // Looks up `sent` at each call, so tests may replace the list to forget earlier messages.
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void sent.push([name, body as object]));
  await loadTables();
  useContent({ atlases: { 'res/ui/zidan': ['v_zidan0dan', 'v_zidan0shuang', 'v_zidan51'], 'res/ui/wang': ['wang_v0_1'] } });
});

beforeEach(() => {
  clock = ManualClock.install();
  sent = [];
  all = [];
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Cannon: 50 });
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1 });
  GameSceneData.onPlayerSitDown({
    Info: [
      { ChairID: 0, UserID: own },
      { ChairID: 1, UserID: 8 },
    ],
  });
  // Cloned so that no change to the scores in one test can reach the scene that all tests start
  // from.
  GameSceneData.onReceiveData(structuredClone(scene));

  const canvas = new Node();
  stage.show('test', canvas);
  const layer = new Node();
  // The two layers start at opposite corners, 750 apart in height: y counts down from 0 in this
  // one, and up from 0 in the sea.
  layer.setPosition(-667, 375);
  sea = new Node();
  sea.setPosition(-667, -375);
  canvas.addChild(sea);
  canvas.addChild(layer);
  bullets = layer.addComponent(ModuleBulletLayer);
  nets = layer.addComponent(ModuleNetLayer);
  room = fakeRoom({
    bullets,
    nets,
    fish: {
      // Several fish may share a number, and then all of them are returned. The next method simply
      // takes the first live fish in the order of adding.
      getFishById: (id: number) => all.filter((fish) => fish.fishId === id),
      getMaxFishById: () => all.find(({ isLive }) => isLive) ?? null,
      getWorldPos: (id: number) => all.find((fish) => fish.fishId === id)?.node.worldPosition,
    },
    ui: { getNeedScore: () => 400, onTouch() {}, doRotCannon() {}, doShoot() {} },
    seats: {},
  });
  // `Hits` needs the finished room, so it can't be among the parts given to `fakeRoom`.
  Object.assign(room, { hits: new Hits(room) });
  bullets.join(room);
});

/** Adds a fish whose middle is at a point of the screen. */
function add(x: number, y: number, values: Partial<TestFish> = {}): TestFish {
  const node = new Node('fish');
  node.group = 'uvfish';
  node.setPosition(x, y);
  node.addComponent(BoxCollider).size = [60, 60];
  // Numbers run from 100 in the order of adding. `values` comes last, so a test can override the
  // number as well.
  const fish = Object.assign(node.addComponent(TestFish), { fishId: 100 + all.length, ...values });
  sea.addChild(node);
  all.push(fish);
  return fish;
}

function play(seconds: number): void {
  for (let i = 0; i < seconds * 60; i++) {
    // Bullets and clock advance in turn by a sixtieth of a second; `play(0.5)` makes 30 such
    // rounds.
    bullets.doUpdate(1 / 60);
    clock.play(1 / 60);
  }
}

const told = (name: string) => sent.filter(([message]) => message === name).map(([, body]) => body);
/**
 * Where most shots start: 300 below a fish at (400, 400), which a heading of 0 leads straight to.
 */
const up = { x: 400, y: 100 };

test('a shot is paid for, hits the first fish on its way, and opens a net there', () => {
  const [near, far] = [add(400, 400), add(400, 600)];
  room.shooting.onShoot(up, 0);
  const [fire] = told('GameFire');
  // Each shot reserves three numbers and the first shot begins at 3, whose remainder 0 makes it
  // the middle bullet. `Cannon` matches the seat's 10 in `BulletTimes`, not the 50 of the player's
  // record.
  expect(fire).toMatchObject({ BulletID: [3], Cannon: 10, FishID: 0 });
  play(0.5);
  expect([near.hits, far.hits, bullets.getAllBullets().length]).toEqual([1, 0, 0]);
  expect(told('GameCrash')).toEqual([{ BulletID: 3, FishID: near.fishId, Attach: [] }]);
});

test('fish that are caught together flash together', () => {
  // The second fish is far from the bullet's way. It is only reached through the number 5 that
  // both have.
  const [one, other] = [add(400, 400, { fishId: 5 }), add(900, 600, { fishId: 5 })];
  room.shooting.onShoot(up, 0);
  play(0.5);
  expect([one.hits, other.hits]).toEqual([1, 1]);
});

// Kind 319 differs by who fired, because its row is only for own bullets. 6270 and 6271 lie on
// either side of the end of the last range, so the second gets the usual message.
test.each([
  [319, 'FiveColourFishCrashReq', 'GameCrash'],
  [1810, 'DragonFishCrashReq', 'DragonFishCrashReq'],
  [6100, 'WorldBossCrashReq', 'WorldBossCrashReq'],
  [6270, 'WorldBossXuanWuCrashReq', 'WorldBossXuanWuCrashReq'],
  [6271, 'GameCrash', 'GameCrash'],
])('a hit of kind %i is sent as %s, and as %s when a robot has fired', (kindId, byOwn, byHelp) => {
  add(400, 400, { kindId });
  const fire = (chair: number, isHelp: boolean) => {
    sent = [];
    bullets.addFirendBullet(up, 0, 3, 20, null, chair, isHelp, false);
    play(0.5);
    return sent.map(([name]) => name);
  };
  // The shots run one after the other, each with an empty list. The last one comes from another
  // player and isn't a helper's, so its hit is not sent at all.
  expect([fire(0, false), fire(1, true), fire(1, false)]).toEqual([[byOwn], [byHelp], []]);
});

test('a bullet flies past other fish to the locked one, as long as that is on the screen', () => {
  const [near, locked] = [add(400, 400), add(420, 600)];
  room.items.states.start(0, 'lock', 60);
  room.items.lock.fish = locked;
  room.shooting.onShoot(up, 0);
  play(0.6);
  expect([near.hits, locked.hits]).toEqual([0, 1]);
  // Far above the screen, the fish stays locked but no longer guides the bullet, which now hits
  // the near one.
  locked.node.y = 2000;
  room.shooting.onShoot(up, 0);
  play(0.6);
  expect([near.hits, locked.hits]).toEqual([1, 1]);
  // With a dead fish locked, nothing is fired, although the near fish is still alive.
  locked.isLive = false;
  sent = [];
  room.shooting.onShoot(up, 0);
  expect(sent).toEqual([]);
});

test("while the lock item runs, a touch doesn't fire, but locks the fish there or the next one that comes there", () => {
  const [lost, next] = [add(400, 400), add(900, 500)];
  const { lock, states } = room.items;
  const fire = vi.spyOn(room.ui, 'doShoot');
  states.start(0, 'lock', 60);
  lock.choose();
  expect(lock.fish).toBe(lost);
  lost.isLive = false;
  lock.step();
  expect(lock.fish).toBeNull();
  room.shooting.doTouchesBegin([{ x: 600, y: 500 }]);
  play(0.5);
  expect([lock.fish, fire.mock.calls]).toEqual([null, []]);
  // The fish is 60 wide, so it now covers 580 to 640 and with that the touched point at 600.
  next.node.x = 610;
  play(0.1);
  lock.step();
  expect(lock.fish).toBe(next);
});

test.each([
  ['in the temple', () => GameSceneData.cacheRoomInfo({ GameName: 'temple', Level: 2 })],
  ['while it runs by itself', () => Object.assign(G, { SUODINGAUTO: true })],
])('%s, the lock item finds the next fish by itself, even behind the cannon', (_, prepare) => {
  const behind = add(320, 20);
  room.items.states.start(0, 'lock', 60);
  prepare();
  room.items.lock.step();
  // `G` outlives the test and isn't set again before the next one. Resetting it ahead of the check
  // keeps a failure from spreading.
  G.SUODINGAUTO = false;
  expect(room.items.lock.fish).toBe(behind);
});

test.each([
  ['a dragon that turns into its god', 1810],
  ['a year beast that is still to appear', 1400],
  ['a beaten boss that strikes for its catcher', 600],
])('bullets fly through %s, and stop following it', (_what, kindId) => {
  const boss = add(400, 400, { kindId, inVisible: true });
  bullets.addFirendBullet(up, 0, 3, 20, boss.fishId, 0, false, false);
  play(0.4);
  // The bullet must still be flying: if it were gone, the second value would be undefined instead
  // of null.
  expect([boss.hits, bullets.getAllBullets()[0]?.fishId]).toEqual([0, null]);
});

test.each([
  [399, 1],
  [1000, 2],
  [1200, 3],
])('a split shot with %i coins has %i bullets', (coins, count) => {
  room.items.states.start(0, 'split', 60);
  // A bullet needs 400 coins here, so 1000 pay for two and 1200 for three. With 399 the middle one
  // is still fired.
  GameSceneData.updatePlayerScore(0, coins);
  room.shooting.onShoot(up, 10);
  const headings = bullets.getAllBullets().map((bullet) => Math.round(bullet.rotation()));
  // The numbers 3, 4 and 5 leave the remainders 0, 1 and 2 when divided by three, which turn the
  // heading of 10 by 0, 20 and -20 degrees.
  expect(headings).toEqual([10, 30, -10].slice(0, count));
  expect(told('GameFire')).toMatchObject([{ BulletID: [3, 4, 5].slice(0, count) }]);
});

test('the numbers of bullets start again after the last one, and the nodes of bullets are used again', () => {
  add(400, 400);
  // The shots start inside the fish, so their bullets hit as soon as time passes. The last shot
  // begins at 3334 * 3 = 10002.
  for (let i = 0; i < 3334; i++) room.shooting.onShoot({ x: 400, y: 395 }, 0);
  expect(told('GameFire').at(-1)).toMatchObject({ BulletID: [10002] });
  play(0.1);
  const nodes = bullets.node.children.length;
  room.shooting.onShoot(up, 0);
  expect(told('GameFire').at(-1)).toMatchObject({ BulletID: [3] });
  // An unchanged number of children means that the new bullet took a node that an earlier one had
  // left.
  expect(bullets.node.children.length).toBe(nodes);
  expect(bullets.chkCanShoot()).toBe(true);
});
