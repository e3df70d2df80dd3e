/*
 * Feeds the server's messages about bosses to a whole fishing room and checks what the player then
 * sees and owns. Each test gets a fresh room and a clock that moves only when told to. It sends
 * messages with `hear`, lets time run with `pass`, and reads the fish layer, the panels and the
 * score of chair 0. That score starts at 500, so an expected total is 500 plus what has to be paid
 * exactly once. Messages build on the state that earlier ones left, so their order within a test
 * matters, as do the seconds between them.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import { starPosts } from '#data/room/starPosts';
import type { TrackEntry } from '#engine/animation/Track';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { BossNotice, GuardsEnd } from '#proto/BossNotice';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { FishRole } from '#rules/room/FishRole';
import BaihuComming from '../../../../resources/Prefabs/BaihuComming';
import dragonBox from '../../../../resources/Prefabs/dragonBox';
import guardFallen from '../../../../resources/Prefabs/guardFallen';
import hitPanel from '../../../../resources/Prefabs/hitPanel';
import kingPool from '../../../../resources/Prefabs/kingPool';
import ModuleChangEDeadAni from '../../../../resources/Prefabs/ModuleChangEDeadAni';
import ModuleFishUIBossDragonLayer from '../../../../resources/Prefabs/ModuleFishUIBossDragonLayer';
import ModuleFishUIholyMonter from '../../../../resources/Prefabs/ModuleFishUIholyMonter';
import ModuleFishUIxuanWu from '../../../../resources/Prefabs/ModuleFishUIxuanWu';
import dragonSinks from '../../../../resources/Prefabs/room/dragonSinks';
import XuanWuComming from '../../../../resources/Prefabs/XuanWuComming';
import Win2XuanWuResult from '../../../../resources/Win2/Win2XuanWuResult';
import { Fleeting } from '../effects/Fleeting';
import { ModuleFishUseItemLayer } from '../items/ModuleFishUseItemLayer';
import { boxOpens } from '../prizes/dragonDeaths';
import { KingPool } from '../prizes/KingPool';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';
import { Plates } from '../wins/Plates';
import { HitPanel } from './HitPanel';
import { ModuleFishUIxuanWu as ModulePanel } from './ModuleFishUIxuanWu';
import { guards } from './worldBossKinds';

let room: ViewFishing;
let clock: ManualClock;

beforeAll(() =>
  prepareRooms({
    'Prefabs/BaihuComming': BaihuComming,
    'Prefabs/ModuleFishUIBossDragonLayer': ModuleFishUIBossDragonLayer,
    'Prefabs/ModuleChangEDeadAni': ModuleChangEDeadAni,
    'Prefabs/ModuleFishUIholyMonter': ModuleFishUIholyMonter,
    'Prefabs/ModuleFishUIxuanWu': ModuleFishUIxuanWu,
    'Prefabs/XuanWuComming': XuanWuComming,
    'Prefabs/dragonBox': dragonBox,
    'Prefabs/guardFallen': guardFallen,
    'Prefabs/hitPanel': hitPanel,
    'Prefabs/kingPool': kingPool,
    'Prefabs/room/dragonSinks': dragonSinks,
    'Win2/Win2XuanWuResult': Win2XuanWuResult,
  }),
);
beforeEach(() => {
  ({ room, clock } = openRoom({ Level: 4 }));
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
});
afterAll(() => stage.scene?.destroy());

const tortoise = GreatFish.BlackTortoise;
/**
 * Counts on through all tests, so no two fish from `comes` share an ID. Right after a call it
 * holds the ID of the latest fish, which tests use to name that fish in later messages.
 */
let id = 0;
const comes = (KindID: number, more = {}) =>
  hear('FishOut', { Info: { ID: ++id, KindID, Path: 75, LifeTime: 180, CreateTime: clock.now(), ...more } });
const kindsThere = () => room.fishLayer.getAllFishes().map(({ kindId }) => kindId);
/**
 * Gives undefined if no such fish is there, so an expected `false` also proves that the fish is
 * still in the room.
 */
const isHidden = (kind: number) =>
  room.fishLayer
    .getAllFishes()
    .find(({ kindId }) => kindId === kind)
    ?.chkInVisible();
const coins = () => GameSceneData.getPlayerScore(0);
/** The number of plates and great wins that are shown. The layer also holds the hidden chat bubbles. */
const shownWins = () => room.effectLayer.plates.children.filter(({ active }) => active).length;
/**
 * Plays the clock second by second and awaits `arrival()` before each, so that content requested
 * during one second can arrive before the next. Playing all the seconds in one call would give
 * pending promises no turn in between.
 */
async function pass(seconds: number) {
  for (let i = 0; i < seconds; i++) {
    await arrival();
    clock.play(1, 20);
  }
}

/**
 * Sends the message that the guards come out, then the tortoise and each guard as a fish with
 * `XuanWuHP` 1000. No time passes here, so callers that need the animated scene call `pass` next.
 */
function tortoiseComes(): void {
  hear('XuanWuShouHuOutResp');
  for (const kind of [tortoise, ...guards.keys()]) comes(kind, { XuanWuHP: 1000 });
}

test('the tortoise can be hunted when its guards are gone, and only players at this table are paid', async () => {
  tortoiseComes();
  await pass(2);
  const told = [...guards.keys()];
  // Each of the seven guards pays chair 0 a hit of 10. Their deaths are worth 20 each, but the
  // first goes to chair -1, which is nobody at this table. The other six name no chair, which
  // counts as chair 0. So 500 + 70 + 120 = 690 is expected.
  for (const FishID of told) {
    hear('XuanWuShouHuBreakAwardResp', { FishID, AwardScore: 10, ChairID: 0 });
    // Some servers leave out a chair that is 0.
    hear('XuanWuShouHuDeadResp', { FishID, Score: 20, ChairID: FishID === told[0] ? -1 : undefined, NickName: 'someone' });
  }
  const way = () => Math.round(room.fishLayer.getWorldPosNew(tortoise).x - stage.width / 2);
  expect([kindsThere(), isHidden(tortoise), way()]).toEqual([[tortoise], true, 0]);
  hear('XuanWuStage1OverResp', { OverType: GuardsEnd.Beaten });
  await pass(12);
  expect([isHidden(tortoise), coins()]).toEqual([false, 500 + 7 * 10 + 6 * 20]);
  expect(way()).toBeGreaterThan(200);
  hear('XuanWuHPResp', { FishHP: 800 });
  expect(isHidden(tortoise)).toBe(false);
});

test.each(['falls', 'has fallen before the player came'])('a guard that %s stays as a stone until all guards are gone', async (how) => {
  const KindID = GreatFish.WaterPorcupine;
  // A stone is a node in the fish layer with a child named `seal`. It isn't among the fish that
  // `getAllFishes` returns, so the test expects one stone and no fish of that kind.
  const stones = () => room.fishLayer.node.children.filter(({ children }) => children.some(({ name }) => name === 'seal')).length;
  // In the first case the guard falls while the player watches. In the other it is in the list
  // that the player gets when sitting down, and `XuanWuHP` 0 marks it as fallen.
  if (how === 'falls') {
    tortoiseComes();
    hear('XuanWuShouHuDeadResp', { FishID: KindID, ChairID: 0 });
  } else sitDown({ FishInfo: [{ ID: 1, KindID, Path: 75, LifeTime: 180, CreateTime: clock.now(), XuanWuHP: 0 }] });
  await pass(5);
  expect([stones(), kindsThere().includes(KindID)]).toEqual([1, false]);
  hear('XuanWuStage1OverResp', { OverType: GuardsEnd.Beaten });
  await pass(2);
  expect(stones()).toBe(0);
});

test('players who lose the connection while the beaten tortoise still strikes see the result when they are back', async () => {
  tortoiseComes();
  await pass(1);
  hear('XuanWuHPResp', { FishHP: 500 });
  hear('XuanWuRankInfoResp', { IsLaterRank: true, List: [{ ID: 1, NickName: 'someone' }] });
  await pass(2);
  sitDown();
  await pass(5);
  expect(Mgr.getwinName()[1]).toBe('Win2XuanWuResult');
});

test('the panel of the tortoise stays away from players who come while it strikes for the player who has beaten it', async () => {
  const striking = {
    ID: 1,
    KindID: tortoise,
    Path: 75,
    LifeTime: 180,
    CreateTime: clock.now(),
    Type: FishRole.BlackTortoise,
    Params: [1, 1],
  };
  sitDown({ FishInfo: [striking] });
  await pass(2);
  expect(stage.scene?.getComponentInChildren(ModulePanel)?.panel.proNode.active).toBe(false);
});

const { DragonGod, ThunderDragon } = GreatFish;
test.each([
  [ThunderDragon, DragonGod, false],
  [DragonGod, ThunderDragon, true],
])(
  'if dragon %i is beaten, dragon %i stays until its time is over, and only the thunder dragon has a farewell',
  async (beaten, other, hasFarewell) => {
    comes(beaten);
    // Its lifetime of 10 ends within the 1 + 9 seconds played below, so it leaves by itself and
    // not because the other dragon was beaten.
    comes(other, { LifeTime: 10 });
    await pass(1);
    const step = { ChairId: 0, FishType: FishRole.Dragon, TotalHitCount: 1, ShowScoreArray: [0, 700], FinalWinScore: 700 };
    // Both steps belong to one strike. The dragon's attacks and results are numbered together, so
    // counts 1 and 2 both give blow 1, which is the last one with `TotalHitCount` 1. Phase 0
    // strikes, phase 1 shows the win.
    for (const phase of [0, 1]) hear('GhostKingOnDeadResq', { ...step, CurHitCount: 1 + phase, Params: [phase, beaten] });
    expect(kindsThere()).toEqual([other]);
    await pass(9);
    expect(room.effectLayer.plates.getComponentsInChildren(Fleeting).length).toBe(hasFarewell ? 1 : 0);
  },
);

test('a player who sits down while the moon lady strikes sees her, and her win is paid once', async () => {
  // The scores are running totals: the second step takes the win from 300 to 700, so 500 coins
  // become 1200 and not 1500.
  const step = { ChairId: 0, FishType: FishRole.MoonLady, TotalHitCount: 2, ShowScoreArray: [300, 700] };
  hear('GhostKingOnDeadResq', { ...step, CurHitCount: 0, Params: [0, 0, 0] });
  await pass(1);
  expect(shownWins()).toBe(1);
  for (const [i, won] of step.ShowScoreArray.entries()) {
    hear('GhostKingOnDeadResq', { ...step, CurHitCount: i + 1, Params: [1, 5, won] });
    await pass(7);
  }
  await pass(10);
  expect([shownWins(), coins()]).toEqual([0, 1200]);
});

test.each(['escapes with those who are left', 'is beaten'])('nothing is left of the tortoise when it %s', async (how) => {
  tortoiseComes();
  await pass(1);
  if (how === 'is beaten') {
    hear('XuanWuHPResp', { FishHP: 500 });
    hear('XuanWuRankInfoResp', { IsLaterRank: true, List: [{ ID: 1, NickName: 'someone' }] });
    for (const phase of [0, 1]) {
      const step = {
        ChairId: 0,
        FishType: FishRole.BlackTortoise,
        CurHitCount: phase,
        TotalHitCount: 1,
        ShowScoreArray: [700],
        FinalWinScore: 700,
      };
      hear('GhostKingOnDeadResq', { ...step, Params: [phase] });
    }
  }
  if (how !== 'is beaten') hear('XuanWuStage1OverResp', { OverType: GuardsEnd.Fled });
  await pass(25);
  expect([kindsThere(), shownWins()]).toEqual([[], 0]);
  expect(Mgr.getwinName()[1]).toBe(how === 'is beaten' ? 'Win2XuanWuResult' : null);
  Mgr.closeWin2();
  expect(coins()).toBe(how === 'is beaten' ? 1200 : 500);
});

test.each([
  ['its end, which its panel has told, has none', tortoise, FishRole.BlackTortoise, []],
  ['the end of a dragon has none', GreatFish.ThunderDragon, FishRole.Dragon, []],
  ['the end of a palace maiden has one, too', GreatFish.PalaceMaiden, FishRole.Palace, [[0, 700]]],
])('a hit that the tortoise pays for has a plate; %s', async (_what, kind, FishType, last) => {
  // The spy sits on the prototype, so it sees the calls on the room's own `Plates`. It still runs
  // the real method, so the room behaves as usual.
  const show = vi.spyOn(Plates.prototype, 'show');
  comes(kind);
  hear('XuanWuBreakAwardResp', { AwardScore: 30, ChairID: 0 });
  await pass(1);
  // Count 2 reaches `TotalHitCount` 1 whether or not the role halves it, and each place where
  // `readStep` may look up the win gives 700. So the same step is the last one for all three
  // roles.
  const step = { ChairId: 0, FishType, CurHitCount: 2, TotalHitCount: 1, ShowScoreArray: [700, 700], FinalWinScore: 700 };
  hear('GhostKingOnDeadResq', { ...step, Params: [1] });
  await pass(12);
  expect(show.mock.calls.map(([chair, score]) => [chair, score])).toEqual([[0, 30], ...last]);
  expect(coins()).toBe(1230);
  show.mockRestore();
});

test("the Rock Star of an encore strikes even if the message doesn't name his type", async () => {
  comes(GreatFish.RockStarEncore, { Params: [2, 3, 0, 0, 0] });
  await pass(1);
  hear('GhostKingOnDeadResq', { ChairId: 0, IsKill: true, CurHitCount: 1, TotalHitCount: 2, ShowScoreArray: [0, 100] });
  expect(isHidden(GreatFish.RockStarEncore)).toBe(true);
});

test.each([
  [GreatFish.RockStar, FishRole.RockStar, []],
  [GreatFish.ThunderDragon, FishRole.Dragon, [3]],
])('fish that the boss %i kills before it is beaten are paid for, and the boss can still be hit', async (kind, FishType, Params) => {
  comes(kind);
  // Dated back, so that this fish is already further on its way. It comes after the boss, so `id`
  // in the step below names this fish and not the boss.
  comes(1, { CreateTime: clock.now() - 8000 });
  await pass(3);
  // Without `IsKill`, or with 3 as the phase, `readStep` reports neither a strike nor a count.
  // What remains is the list of killed fish, which pays 40.
  hear('GhostKingOnDeadResq', { ChairId: 0, FishType, Params, FishInfo: [{ ID: id, Score: 40 }] });
  await pass(3);
  expect([kindsThere(), isHidden(kind), coins()]).toEqual([[kind], false, 540]);
});

test.each([
  [GreatFish.RagingBull, FishRole.RagingBull, []],
  [GreatFish.RockStar, FishRole.RockStar, [3, 3]],
])('boss %i strikes before it dies, and is paid once, also if the answer to the last hit names it', async (kind, Type, Params) => {
  comes(kind);
  await pass(3);
  // The answer already names the boss with its score of 700. The boss must still be there a second
  // later, and the win must count once: 1200 in the end, not 1900.
  hear('GameCrash', { ChairID: 0, DeadInfo: [{ ID: id, Type, Params, Score: 700 }] });
  await pass(1);
  const there = kindsThere();
  const step = { ChairId: 0, FishType: Type, IsKill: true, CurHitCount: 1, TotalHitCount: 1, FinalWinScore: 700 };
  hear('GhostKingOnDeadResq', { ...step, Params: [0, 1] });
  await pass(20);
  expect([there, kindsThere(), coins()]).toEqual([[kind], [], 1200]);
});

test('two bosses at once, with another scene during their end, leave nothing behind and pay once', async () => {
  // The announcing band disappears when its skeleton's animation ends, but the test doesn't have that skeleton.
  const isShown = ({ awake, name }: Node) => awake && name !== 'ani';
  const layers = () =>
    [room.effectLayer.plates, room.fishLayer.node, room.cont].map(({ children }) => children.filter(isShown).map(({ name }) => name));
  // The names of what stands in the three layers before the bosses come. Finding the same lists at
  // the end shows that no boss, panel or banner was left.
  const before = layers();
  hear('WorldBossNoticeResp', { Type: BossNotice.Here, Countdown: 90 });
  comes(GreatFish.WhiteTiger);
  comes(GreatFish.RockStar, { Params: [2, 3, 0, 0, 0] });
  await pass(3);
  const step = { ChairId: 0, FishType: FishRole.RockStar, IsKill: true, TotalHitCount: 2, FinalWinScore: 300 };
  hear('GhostKingOnDeadResq', { ...step, CurHitCount: 1, ShowScoreArray: [0, 100] });
  await pass(1);
  // The scene changes between the two strikes and keeps no fish, yet the second strike must still
  // count. The Rock Star's scores start with 0, so this strike takes the win from 100 to 300, and
  // the coins end at 800.
  hear('ChangeSceneResp', { SceneID: 2, RetainFishID: [] });
  hear('GhostKingOnDeadResq', { ...step, CurHitCount: 2, ShowScoreArray: [0, 100, 300] });
  hear('WorldBossNoticeResp', { Type: BossNotice.Gone });
  await pass(5);
  hear('ChangeSceneResp', { SceneID: 0, RetainFishID: [] });
  await pass(25);
  expect([layers(), coins(), room.room.cannon.isPaused]).toEqual([before, 800, false]);
});

test("the panel with a boss's win disappears if no more strikes come, and comes back with the next strike", async () => {
  const step = {
    ChairId: 0,
    FishType: FishRole.ThorsHammer,
    TotalHitCount: 2,
    FinalWinScore: 300,
    ShowScoreArray: [100, 300],
    Params: [1],
  };
  hear('GhostKingOnDeadResq', { ...step, CurHitCount: 1 });
  await pass(2);
  const stands = shownWins();
  await pass(20);
  const gone = shownWins();
  // The panel has gone by now and has to be shown again. The scores are totals, so the two strikes
  // together pay 300, not 400.
  hear('GhostKingOnDeadResq', { ...step, CurHitCount: 2 });
  await pass(1);
  expect([stands, gone, shownWins()]).toEqual([1, 0, 1]);
  await pass(10);
  expect([shownWins(), coins()]).toEqual([0, 800]);
});

test('the dragon’s first strike lets its win fly out of the panel once', async () => {
  comes(GreatFish.ThunderDragon);
  await pass(2);
  // Count 2 halves to blow 1, and the latest score in the list is 9000, so the strike's win is
  // 9000 and not the final 90,000. A second flight would leave more than 15 `gain` nodes in the
  // panel.
  hear('GhostKingOnDeadResq', {
    ...{ ChairId: 0, FishType: FishRole.Dragon, CurHitCount: 2, TotalHitCount: 3, ShowScoreArray: [0, 9000], FinalWinScore: 90_000 },
    Params: [1],
  });
  const panel = room.node.getComponentsInChildren(HitPanel)[0]?.node;
  expect(panel?.children.filter(({ name }) => name === 'gain')).toHaveLength(15);
});

test.each([
  ['at once if they look away', true, 2],
  ['after its show if the dragon had left already', false, 60],
])('the catcher of the dragon gets the gold from its treasure box %s', async (_when, looksAway, seconds) => {
  if (looksAway) comes(GreatFish.ThunderDragon);
  const box = { Info: [{ ID: 1, Counts: 1_000_000 }] };
  // If no dragon has come in this test, `id` isn't the ID of any fish in the fresh room, just as
  // if the dragon had left.
  const dragon = { ID: id, KindID: GreatFish.ThunderDragon, Type: FishRole.Dragon };
  hear('GameCrash', { ChairID: 0, DeadInfo: [{ ...dragon, Params: [1, 1, boxOpens], Prop: box }] });
  GlobalManager.isEnterBackGround = looksAway;
  hear('GhostKingOnDeadResq', {
    ...{ ChairId: 0, FishType: FishRole.Dragon, CurHitCount: 2, TotalHitCount: 1, ShowScoreArray: [0, 700], FinalWinScore: 700 },
    Params: [1, GreatFish.ThunderDragon],
  });
  await pass(seconds);
  // Reset before the check, so that a failing `expect` can't leave the flag set for the tests that
  // follow.
  GlobalManager.isEnterBackGround = false;
  expect(coins()).toBe(1_001_200);
});

test('the buttons show items that a beaten boss has dropped at once', () => {
  hear('DropPropResp', { ChairID: 0, Prop: { Info: [{ ID: ItemId.Lock, Counts: 77 }] } });
  expect(room.node.getComponentInChildren(ModuleFishUseItemLayer)?.buttonOf(ItemId.Lock)?.txt.string).toBe('77');
});

test('the white tiger leaps out of its own announcement, and there is no second one', async () => {
  hear('WorldBossNoticeResp', { Type: BossNotice.Here, Countdown: 90 });
  comes(GreatFish.WhiteTiger);
  await pass(2);
  const tiger = room.fishLayer.getAllFishes()[0]?.node;
  expect(tiger?.y).toBeLessThan(-200);
  await pass(6);
  expect([(tiger?.y ?? 0) > 300, room.effectLayer.bossComing.node.active]).toEqual([true, false]);
});

test('the white tiger’s panel leaves when the time is over, even if the server doesn’t say that the tiger has gone', async () => {
  await pass(1);
  hear('WorldBossNoticeResp', { Type: BossNotice.Leaves, Countdown: 3 });
  // `foot` is above 0 as long as the panel takes up room at the edge. It is read right after the
  // notice and again 5 seconds later, when the countdown of 3 has run out without a `Gone`.
  const seen = [room.edge.foot > 0];
  await pass(5);
  expect([...seen, room.edge.foot > 0]).toEqual([true, false]);
});

test('a star post that was opened isn’t offered again, even if the server doesn’t send the list again', () => {
  const [first, second] = [GreatFish.WaterPorcupine, GreatFish.FirePig];
  // The same kind is listed twice. Opening a post takes away a single entry and not the whole
  // kind, so one `first` remains.
  hear('XuanWuXingTieInfoResp', { XingTieFishID: [first, first, second] });
  hear('XuanWuOpenXingTieReq', { ResCode: 0, FishID: first, AwardScore: 50 });
  expect(starPosts.kinds).toEqual([first, second]);
});

test('the tortoise’s panel counts down to its arrival, then shows that the hunt has begun', async () => {
  await pass(1);
  hear('XuanWuAdvanceNoticeResp', { ResType: BossNotice.Soon, Duration: 3 });
  // Fetched once and kept, so the second that passes above is needed for the panel to be there.
  // Without it both readings would be undefined and the test would fail.
  const { panel } = room.node.getComponentInChildren(ModulePanel) ?? {};
  const told = () => [panel?.panel.title.string, panel?.scoreLabel.string];
  await pass(3);
  const before = told();
  await pass(2);
  expect([before, told()]).toEqual([
    ['game_64', '00:00'],
    ['game_1354', ''],
  ]);
});

test("a guard's picture that was flying when the last hunt ended is in its place at the next one", async () => {
  const icons = () => room.node.getComponentInChildren(ModulePanel)?.icons.map(({ node }) => [node.x, node.y, node.scale]);
  tortoiseComes();
  await pass(1);
  const before = icons();
  hear('XuanWuShouHuDeadResp', { FishID: [...guards.keys()][0], ChairID: 0 });
  await pass(2);
  // Stops 2.3 seconds after the guard's death, while its picture is on the way. The next check
  // makes sure of that; otherwise the last one would prove nothing.
  clock.play(0.3, 20);
  expect(icons()).not.toEqual(before);
  hear('XuanWuStage1OverResp', { OverType: GuardsEnd.Fled });
  await pass(5);
  tortoiseComes();
  // Read before any time passes, so the picture has to be back in its place as soon as the new
  // hunt starts.
  expect(icons()).toEqual(before);
});

test('players who join during the hunt see how strong the tortoise still is', async () => {
  const panel = () => room.node.getComponentInChildren(ModulePanel)?.panel;
  const hangs = () => room.edge.foot > 0;
  await pass(1);
  sitDown({ FishInfo: [{ ID: 1, KindID: tortoise, LifeTime: 180, CreateTime: clock.now(), XuanWuHP: 500 }] });
  expect([hangs(), panel()?.proNode.active, panel()?.bloodBarTxt.string]).toEqual([true, true, 'X2']);
  sitDown();
  expect([hangs(), panel()?.proNode.active]).toEqual([false, false]);
});

test('players who join while the tortoise’s seal breaks can hunt it, too', async () => {
  await pass(1);
  // The tortoise still has 1000 and the list holds no guards: they are gone, but the seal isn't
  // broken yet. So the tortoise is hidden at first, and the guards' pictures aren't shown.
  sitDown({ FishInfo: [{ ID: 1, KindID: tortoise, LifeTime: 180, CreateTime: clock.now(), XuanWuHP: 1000 }] });
  const panel = room.node.getComponentInChildren(ModulePanel);
  expect([isHidden(tortoise), panel?.iconsNode.active, panel?.panel.bloodBarTxt.string]).toEqual([true, false, 'X3']);
  await pass(12);
  expect(isHidden(tortoise)).toBe(false);
});

test.each([0, 1])('all players see the reel of the Rock Star’s pool in full size in the middle, when chair %i has won', async (ChairID) => {
  hear('PlayerSitDown', { Info: [{ ChairID: 1, UserID: 8, Score: 500 }] });
  // The panel with the win of his strikes is still at that seat then.
  hear('GhostKingOnDeadResq', {
    ChairId: ChairID,
    FishType: FishRole.RockStar,
    IsKill: true,
    CurHitCount: 1,
    TotalHitCount: 1,
    ShowScoreArray: [0, 0],
  });
  hear('GhostKingReturnScoreResp', { ChairID, CfgMul: 5, ShowPoolVal: 10_000, Score: 500 });
  const reel = () => room.node.getComponentsInChildren(KingPool)[0]?.node;
  await pass(3);
  expect(reel()).toBeUndefined();
  await pass(2);
  const { x, y } = reel()?.parent?.convertToWorldSpace(reel() as Node) ?? {};
  expect([x, y, reel()?.scaleX]).toEqual([stage.width / 2, expect.any(Number), 1]);
  await pass(17);
  // After 22 seconds the reel still stands and the share isn't paid. After 28 it is gone, and 500
  // has become 1000.
  expect([reel()?.isValid, GameSceneData.getPlayerScore(ChairID)]).toEqual([true, 500]);
  await pass(6);
  expect([reel(), GameSceneData.getPlayerScore(ChairID)]).toEqual([undefined, 1000]);
});

test.each([
  ['as amounts', 10_000, ['100', '500', '10%']],
  ['in per cent if the server hasn’t told the pool', undefined, ['1%', '5%', '10%']],
])('the reel of the Rock Star’s pool shows the smallest shares %s', async (_, ShowPoolVal, texts) => {
  // The score of 500 is 5 % of the pool of 10,000. With the pool known, 1 % and 5 % are written as
  // 100 and 500, while the third share stays `10%` in both cases.
  hear('GhostKingReturnScoreResp', { ChairID: 0, CfgMul: 5, ShowPoolVal, Score: 500 });
  await pass(5);
  expect(
    room.node
      .getComponentsInChildren(KingPool)[0]
      ?.shares.slice(0, 3)
      .map(({ string }) => string),
  ).toEqual(texts);
});

test('the reel of the Rock Star’s pool waits for his last strike if the server has sent the share before', async () => {
  const isShown = () => room.node.getComponentsInChildren(KingPool).length > 0;
  const seen: boolean[] = [];
  hear('GhostKingReturnScoreResp', { ChairID: 0, CfgMul: 5, ShowPoolVal: 10_000, Score: 500 });
  for (const CurHitCount of [1, 2, 3]) {
    hear('GhostKingOnDeadResq', {
      ChairId: 0,
      FishType: FishRole.RockStar,
      IsKill: true,
      CurHitCount,
      TotalHitCount: 3,
      ShowScoreArray: [0],
    });
    // Even three seconds after the last strike the reel isn't there yet. It has to follow within
    // the two seconds after the loop.
    await pass(3);
    seen.push(isShown());
  }
  await pass(2);
  expect([...seen, isShown()]).toEqual([false, false, false, true]);
});

test('on narrow screens the buttons above the tortoise’s guards are hidden as long as the guards are there', async () => {
  const { width, height } = stage;
  const seen: boolean[] = [];
  // The second round sets the old width again, so it checks the wide screen and also leaves the
  // stage as it was for the next tests.
  for (const wide of [1000, width]) {
    stage.resize(wide, height);
    for (const tell of [() => hear('XuanWuShouHuOutResp'), () => hear('XuanWuStage1OverResp', { OverType: GuardsEnd.Beaten })]) {
      tell();
      await pass(1);
      seen.push(room.ui.extraLayer.left2.node.active);
    }
  }
  expect(seen).toEqual([false, true, true, true]);
});

test('the buttons are hidden while the banner of a boss is shown', async () => {
  const { left2 } = room.ui.extraLayer;
  comes(GreatFish.FallenAngel);
  await pass(1);
  expect(left2.node.active).toBe(false);
  // The banner goes when its skeleton's animation ends. That animation doesn't run here, so the
  // test calls the handler itself.
  room.effectLayer.bossComing.ani.onEnd?.({} as TrackEntry);
  await pass(1);
  expect(left2.node.active).toBe(true);
});

test('windows that open by themselves wait until a win has been shown in the middle', async () => {
  const opens = vi.fn();
  const seen: boolean[] = [];
  hear('GhostKingReturnScoreResp', { ChairID: 0, CfgMul: 5, ShowPoolVal: 10_000, Score: 500 });
  // The checks fall at 6, 18 and 36 seconds. The callback is handed over at 6, while the reel is
  // shown, and must still be waiting at 18.
  for (const seconds of [6, 12, 18]) {
    await pass(seconds);
    if (seconds === 6) room.room.turns.whenCalm(opens);
    seen.push(opens.mock.calls.length > 0);
  }
  expect(seen).toEqual([false, false, true]);
});
