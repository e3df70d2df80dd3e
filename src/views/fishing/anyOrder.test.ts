import { afterAll, beforeAll, expect, test } from 'vitest';
import type { FishItemInfo } from '#cache/proto/schema';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import { host } from '#engine/host/Host';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import type { ManualClock } from '#engine/time/ManualClock';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { finales } from './bosses/finaleSteps';
import { hear, openRoom, own, prepareRooms } from './testing/openRoom';
import type { ViewFishing } from './ViewFishing';

/** `RUNS=5000 SEED=1000 npx vitest run fishing/anyOrder` plays more games, and others. */
const runs = Number(process.env.RUNS ?? 60);
const firstSeed = Number(process.env.SEED ?? 1);

const chairs = [0, 1, 2, 3];
/** All prefabs that can open above the sea. */
const shows = import.meta.glob<Prefab>('/resources/{Prefabs,Win1,Win2,Win3,Win4}/**/*.tsx', { eager: true, import: 'default' });
const pathOf = (file: string) => file.slice('/resources/'.length, -'.tsx'.length);
/** Fish of all sizes and kinds: small ones, prize fish, bosses and bombs. */
const kinds = [
  1, 5, 12, 17, 23, 33, 39, 54, 58, 59, 71, 80, 310, 311, 318, 350, 1100, 1200, 1300, 1400, 1810, 4200, 4300, 6000, 6001, 6100, 6200, 6210,
];
const deaths = [0, 0, 0, 14, 16, 19, 20, 22, 30, 31, 36, 37, 41, 42, 46, 50, 51, 52, 53, 62, 67, 68];
const bombHeads = [10016, 10017];
/** An error that the test causes on purpose. */
class Fault extends Error {}

let session: Session;
const sent: MessageName[] = [];

/** The game of one player at a table where everything happens at random. The same seed always gives the same game. */
class Session {
  readonly clock: ManualClock;
  /** The coins that each player must have in the end, by chair. Null for a free chair. */
  private readonly due: (number | null)[] = [null, null, null, null];
  private readonly room: ViewFishing;
  private readonly random: () => number;
  private readonly finger: Finger;
  /** The special game that each chair is playing, by its number in messages. */
  private readonly games = new Map<number, number>();
  /** The beaten boss that strikes for each chair: its type in messages, and the number of its strikes so far. */
  private readonly finales = new Map<number, { type: number; blows: number }>();
  /** The fish that are alive on the server. */
  private sea: FishItemInfo[] = [];
  private lastId = 0;
  /** Messages that are delayed. */
  private readonly late: (() => void)[] = [];

  constructor(seed: number) {
    this.random = pseudoRandom(seed);
    ({ room: this.room, clock: this.clock } = openRoom({ Level: 1 + this.below(4) }, 100, 2));
    this.finger = new Finger(this.clock);
    this.room.setParams({ UserID: own, ServerID: 101, BulletTimes: 10 });
  }

  fails(): boolean {
    return this.below(4) === 0;
  }

  act(): void {
    this.pick(this.acts)();
  }

  wait(): void {
    this.clock.play(this.below(20) / 10, 20);
  }

  /** Answers the client's requests as the server would. A player with an invalid cannon gets the plain one. */
  answer(request: MessageName): void {
    const answers: { [Name in MessageName]?: () => void } = {
      ChangeBulletType: () => hear('UserInfoPush', { ChairID: this.ownChair, CannonID: 0, Cannon: 10 }),
      DrakanConfig: () => hear('DrakanConfig'),
      DrakanResqWheel: () => this.turns(this.ownChair ?? 0),
      TurnTableResq: () => this.turns(this.ownChair ?? 0, 'TurnTableResq'),
      TurnTableNSResq: () => this.turns(this.ownChair ?? 0, 'TurnTableNSResq'),
    };
    const answer = answers[request];
    if (answer && !this.fails()) this.clock.after(50, answer);
  }

  /** Shows the page again, delivers all delayed messages, ends everything that is going on and closes all windows. */
  calmDown(): void {
    host.events.emit('show');
    this.finger.up();
    this.room.room.cannon.doAutoShoot(false);
    if (this.ownChair === null) this.enter();
    for (const arrive of this.late.splice(0)) arrive();
    for (const chair of chairs) {
      this.ends(chair);
      while (this.finales.has(chair)) this.strikes(chair);
    }
    for (const PID of bombHeads) hear('SelectBomb', { ChairID: this.ownChair ?? 0, PID, SelectType: false });
    for (let i = 0; i < 100; i++) {
      this.clock.play(1, 20);
      this.closeAll();
    }
  }

  private closeAll(): void {
    for (const close of [Mgr.closeWin4, Mgr.closeWin3, Mgr.closeWin2, Mgr.closeWin1]) close();
  }

  /** Lets shows and windows go on that have only loaded now. They may load or open more things in turn, so this is called several times. */
  goOn(): void {
    this.clock.play(10, 20);
    this.closeAll();
  }

  get isPlaying(): boolean {
    return this.room.room.cannon.isPaused;
  }

  /** Returns everything that can be wrong in the end. */
  faults(): object {
    sent.length = 0;
    // Bullets fly on in an empty sea, and the player can't fire if there are too many.
    this.room.bulletLayer.clearAllBullet();
    const fires = () => sent.some((name) => name === 'GameFire');
    // An open column of side buttons may cover the sea, and a tap may open a window. So several places are tried.
    for (const x of [0.5, 0.4, 0.6, 0.75]) {
      if (fires()) break;
      this.finger.down({ x: stage.width * x, y: 400 });
      this.clock.play(1, 60);
      this.finger.up();
      if (!fires()) this.goOn();
    }
    const has = chairs.map((chair) => GameSceneData.getPlayerData(chair)?.Score ?? null);
    return {
      fires: fires(),
      coins: has.map((coins, chair) => (coins ?? 0) - (this.due[chair] ?? 0)),
      account: PlayerRecord.Score() - (this.due[this.ownChair ?? 0] ?? 0),
    };
  }

  private readonly acts: (() => void)[] = [
    () => this.enter(),
    () => this.sit(this.below(4)),
    () => this.standUp(this.below(4)),
    () => this.comes(this.pick([1, 1, 6])),
    () => this.comes(this.pick([1, 1, 6])),
    () => this.catches(),
    () => this.catches(),
    () => this.catches(),
    () => this.late.push(() => this.catches()),
    () => this.guesses(),
    () => this.late.shift()?.(),
    () => this.fires(this.below(4)),
    () => this.uses(this.pick([10000, 10001, 10002, 10003, 10006, 10022, 10512, 10804])),
    () => this.uses(this.pick([10041, 10061, 10062, 10522, 10743]), 100 * this.below(90)),
    () => this.begins(this.pick([6, 9, 11, 13, 14, 15])),
    () => this.beatsKing(),
    () => this.turns(this.below(4), this.pick(['DrakanResqWheel', 'TurnTableResq'])),
    () => this.scores(),
    () => this.tellsKing(),
    () => this.hatches(),
    () => this.findsChest(),
    () => this.angers(),
    () => this.findsBox(),
    () => this.shoots(this.below(4), this.below(2) === 0),
    () => this.plays(),
    () => this.plays(),
    () => this.ends(),
    () => hear('SelectBomb', { ChairID: this.below(4), PID: this.pick(bombHeads), SelectType: this.below(2) === 0 }),
    () => this.throws(),
    () => this.bets(),
    () => this.visits(),
    () => this.visits(),
    () => this.competes(),
    () => this.strikes(this.below(4)),
    () => this.strikes(this.below(4)),
    () => hear('FishArrayPre'),
    () => hear('ChangeSceneResp', { SceneID: this.below(3), RetainFishID: [this.pick(kinds), this.pick(kinds)] }),
    () => hear('UserInfoPush', { ChairID: this.below(4), CannonID: this.pick([0, 3, 10201, 1020110305]), Cannon: 10 }),
    () => hear('PoolInfoResp', { AwardPool: this.below(999), FishCounts: 9, TotalFishCounts: 5 }),
    () => hear('RedundantResp', { Type: this.below(14), SubType: 0, ChairID: this.below(4) }),
    () => hear('DoubleDanTimeListResp', { Info: [{ ID: this.pick([101, 105, 108]), StartTime: 0, EndTime: this.below(2) * 2 ** 32 }] }),
    () => hear('YearMonsterInfoResp', { IsOutYearMonster: this.below(2) === 0, CurExp: this.below(9), MaxExp: this.below(9) }),
    () => hear('SCGetQiXiGift', { IsComplete: this.below(2) === 0 }),
    () => hear(this.pick(['SCOpenQHSD', 'SCZCJBGoldRate', 'LongnvSurpriseGiftResp'] as const)),
    () => hear('XinShouActivityStatusResp', { Open: this.below(2) === 0 }),
    () => hear('XinShouTotalBulletsResp', { LeftBullets: this.below(3), TotalBullets: this.below(3), MinCannon: this.pick([10, 50]) }),
    () => host.events.emit(this.pick(['hide', 'show'])),
    () => this.finger.down({ x: this.below(1334), y: 150 + this.below(450) }),
    () => this.finger.up(),
    () => this.room.room.cannon.doAutoShoot(this.below(2) === 0),
    () => Mgr.showWin1('Win1Setting'),
    () => this.pick([Mgr.closeWin1, Mgr.closeWin3])(),
  ];

  private get ownChair(): number | null {
    return GameSceneData.getUserChairId();
  }

  /** Sends the scene, after the player has got a seat. */
  private enter(): void {
    if (this.ownChair === null) this.sit(this.below(4), own);
    const four = [0, 0, 0, 0];
    hear('GameScene', {
      BulletType: [0, 1, 2, 3],
      BulletTimes: this.due.map((balance) => (balance === null ? 0 : 10)),
      UserScore: this.due.map((balance) => balance ?? 0),
      GameType: chairs.map((chair) => this.games.get(chair) ?? 0),
      BombPID: four,
      FishInfo: this.sea,
      FreezeTime: this.below(5),
    });
    for (const [chair, GameType] of this.games) this.starts(chair, GameType);
  }

  private sit(chair: number, UserID = 100 + chair): void {
    const before = this.due[chair] ?? null;
    if (before !== null && UserID !== own) return;
    const Score = 1000 * (1 + this.below(9));
    this.due[chair] = Score;
    hear('PlayerSitDown', { Info: [{ ChairID: chair, UserID, Score, NickName: `${UserID}` }] });
  }

  private standUp(chair: number): void {
    this.ends(chair);
    if (this.finales.has(chair)) this.strikes(chair, true);
    this.due[chair] = null;
    hear('PlayerStandUp', { ChairID: chair });
  }

  private comes(count: number): void {
    const CreateTime = this.clock.now() - 1000 * this.below(4);
    const kind = this.pick(kinds);
    const Info = Array.from({ length: count }, () => ({
      ID: ++this.lastId,
      KindID: kind,
      Path: 1 + this.below(70),
      LifeTime: 20,
      CreateTime,
      Params: [],
    }));
    this.sea.push(...Info);
    const [first] = Info;
    const tell = () =>
      count === 1 && first ? hear('FishOut', { Info: first }) : hear('FishArrayOut', { ArrayType: this.pick([1, 2, 3]), Info });
    if (this.below(4) > 0) tell();
    else this.late.push(tell);
  }

  /** A player catches up to three fish. The server's message may arrive twice. */
  private catches(): void {
    const chair = this.below(4);
    const caught = this.sea.splice(0, 1 + this.below(3));
    const DeadInfo = caught.map((fish) => ({ ...fish, Type: this.pick(deaths), Score: 10 * (1 + this.below(90)), Times: 5 }));
    const balance = this.due[chair] ?? null;
    // The hammer is paid for by its strikes.
    const worth = (type: number, Score: number) => (type === FishRole.ThorsHammer ? 0 : Score);
    if (balance !== null) this.due[chair] = DeadInfo.reduce((sum, { Type, Score }) => sum + worth(Type, Score), balance);
    for (let i = this.below(8) === 0 ? 2 : 1; i > 0; i--) hear('GameCrash', { ChairID: chair, Cannon: 10, DeadInfo });
  }

  /** The server says what a player's game has won. */
  private guesses(): void {
    const [chair, WinScore] = [this.below(4), 10 * (1 + this.below(90))];
    const balance = this.due[chair] ?? null;
    if (balance !== null) this.due[chair] = balance + WinScore;
    hear('LuckBoxGainAwardReq', { ChairID: chair, WinScore });
  }

  private fires(chair: number): void {
    const balance = this.due[chair] ?? null;
    const ResCode = this.below(4) === 0 ? 1 : 0;
    if (balance !== null && ResCode === 0) this.due[chair] = balance - 10;
    hear('GameFire', {
      ResCode,
      ChairID: chair,
      UserScore: 10,
      BulletID: [this.below(9999)],
      Speed: 1176,
      Angle: this.below(6),
      FishID: 0,
    });
  }

  /** A chair wins a special game, maybe while it is still playing another one. */
  private begins(GameType: number): void {
    const chair = this.below(4);
    this.ends(chair);
    this.games.set(chair, GameType);
    this.starts(chair, GameType);
  }

  private starts(chair: number, GameType: number): void {
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameCounts: 20, GameTime: 3, GameTimes: 1, Cannon: 10 });
  }

  /** The dragon king or a golden pig was caught. Their win is known at once. */
  private beatsKing(): void {
    const GameType = this.pick([23, 32]);
    const [chair, GameScore] = [this.below(4), 10 * this.below(90)];
    this.ends(chair);
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameScore, GameIntegral: 1, PokeValue: 234 });
    this.wins(chair, GameScore);
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameOver: 1 });
  }

  /** The dragon strikes for its catcher. The contents of its box are already known. */
  private findsBox(): void {
    const [chair, Counts] = [this.below(4), 1000 * this.below(90)];
    const Prop = { Info: [{ ID: 1, Counts }] };
    hear('GameCrash', { ChairID: chair, DeadInfo: [{ ID: this.lastId + 1000, KindID: 1810, Type: 62, Params: [5, 5, -1], Prop }] });
    this.wins(chair, Counts);
  }

  /** The dragon girl's wheel has stopped. If another player has turned it, that player's client tells the table what it has won. */
  private turns(chair: number, name: 'DrakanResqWheel' | 'TurnTableResq' | 'TurnTableNSResq' = 'DrakanResqWheel'): void {
    const Counts = 1000 * this.below(90);
    const result = { ChairID: chair, TurntableID: 1 + this.below(8), Times: 300, Award: { Info: [{ Counts }] } };
    if (name === 'DrakanResqWheel') hear(name, { ...result, EventID: this.below(6) });
    else hear(name, { ...result, Additon: this.below(6) });
    if (chair !== this.ownChair) hear('RedundantResp', { Type: 7, SubType: Counts, ChairID: chair });
    this.wins(chair, Counts);
  }

  private tellsKing(): void {
    const [chair, LeftTime] = [this.below(4), this.below(400)];
    hear('onHyperionLeftTimeResp', { FishType: this.pick([23, 24]), LeftTime });
    hear(this.pick(['onHyperionScoreResp', 'onHyperionCallScoreResp'] as const), { ChairID: chair, HyperionScore: this.below(9e6) });
    hear('onHyperionHarmResq', { Info: [{ ChairID: chair, DayExtraScore: this.below(9) }] });
  }

  /** Another player's egg has hatched. That player's client tells the table how much gold was in it. */
  private hatches(): void {
    const chair = this.below(4);
    if (chair === this.ownChair) return;
    const Counts = 1000 * this.below(90);
    hear('getHyperionAwardReq', { ChairID: chair, Integral: 9, Info: { Info: [{ Counts }, { ID: 10017, Counts: 1 }] } });
    hear('RedundantResp', { Type: 7, SubType: Counts, ChairID: chair });
    this.wins(chair, Counts);
  }

  /** The player's wheel has brought a chest. It is paid whether its window is open or not. */
  private findsChest(): void {
    const Counts = 1000 * this.below(90);
    const Award = { Info: [{ ID: 0, Counts }] };
    hear('LongNvHuangShiBoxResp', { Award, LeftSeconds: this.below(3), LeftTimes: 1 });
    hear('HuangShiBoxRandReq', { ResCode: this.below(3), ID: this.below(5), Count: Counts });
    if (this.ownChair === null) return;
    hear('HuangShiBoxReceiveResq', { ResCode: 0, Award });
    this.wins(this.ownChair, Counts);
  }

  private angers(): void {
    const FightCDEndTime = Math.floor(this.clock.now() / 1000) + this.below(150);
    hear('DragonLadyFightInfoResp', {
      CurStage: this.below(5),
      NowSysScore: this.below(999),
      StageMaxScore: [900, 500, 200],
      FightCDEndTime,
    });
    hear('BossBillBoardResp', { BossType: 48, Count: this.below(6) - 1 });
  }

  /** A chair gets points from the god of wealth or the beast, but no coins. */
  private scores(): void {
    const [chair, GameType] = [this.below(4), this.pick([20, 22])];
    this.ends(chair);
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameScore: 50, GameIntegral: this.below(9999) });
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameOver: 1 });
  }

  private plays(chair = this.below(4)): void {
    const game = this.games.get(chair);
    const DeadInfo = this.sea.splice(0, this.below(3)).map((fish) => ({ ...fish, Type: 0, Score: 10 * this.below(90) }));
    if (game === 14) {
      hear('RocketFire', { ChairID: chair, Angle: this.below(6), GameTime: 2 + this.below(4) });
      hear('RocketCrash', { ChairID: chair, GameScore: 50, DeadInfo });
    } else if (game === 15) {
      hear('FireRain', {
        ChairID: chair,
        FishID: DeadInfo.map(({ ID = 0 }) => ID),
        DeadInfo,
        Score: this.due[chair] ?? 0,
        PosX: 600,
        PosY: 300,
      });
    } else if (game === 13) {
      hear('ThunderCrashReq', {
        ChairID: chair,
        Angle: this.below(80),
        Score: this.due[chair] ?? 0,
        GameCounts: this.below(20),
        DeadInfo,
      });
      this.wins(
        chair,
        DeadInfo.reduce((sum, { Score }) => sum + Score, 0),
      );
    }
  }

  private ends(chair = this.below(4)): void {
    const GameType = this.games.get(chair);
    if (!GameType) return;
    this.games.delete(chair);
    const GameScore = 10 * this.below(90);
    if (GameType === 14) hear('RocketAward', { ChairID: chair, VarScore: GameScore });
    if ([6, 9, 14, 15].includes(GameType)) this.wins(chair, GameScore);
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameOver: 1, GameScore });
  }

  /** A beaten boss strikes for a chair. The win is paid with the third strike. */
  private strikes(chair: number, UserOut = false): void {
    const { type, blows } = this.finales.get(chair) ?? { type: this.pick(Object.keys(finales).map(Number)), blows: 0 };
    const CurHitCount = UserOut ? 3 : blows + 1;
    const isLast = CurHitCount === 3;
    const finale = finales[type];
    const number = finale?.isTogether ? 2 * CurHitCount : CurHitCount;
    const shown = [100, 300, 900].slice(0, CurHitCount);
    const step = { ChairId: chair, FishType: type, TotalHitCount: 3, FinalWinScore: 900, IsKill: true, UserOut };
    const ShowScoreArray = finale?.isFromNought ? [0, ...shown] : shown;
    if (!UserOut) hear('GhostKingOnDeadResq', { ...step, CurHitCount: number - 1, ShowScoreArray, Params: [0, 0] });
    const FishInfo = this.sea.splice(0, this.below(3)).map((fish) => ({ ...fish, Type: 0, Score: 10 }));
    hear('GhostKingOnDeadResq', { ...step, CurHitCount: number, ShowScoreArray, FishInfo, Params: [1, 1] });
    if (isLast) this.finales.delete(chair);
    else this.finales.set(chair, { type, blows: CurHitCount });
    if (isLast && !UserOut) this.wins(chair, 900);
  }

  /** The moon lady shoots for a chair. The win is paid with the last volley. */
  private shoots(chair: number, isLast: boolean): void {
    const step = { ChairId: chair, FishType: 68, CurHitCount: isLast ? 3 : 1, TotalHitCount: 3, ShowScoreArray: [100, 300, 900] };
    hear('GhostKingOnDeadResq', { ...step, Params: [1, 9, 900, 0, 0] });
    if (isLast) this.wins(chair, 900);
  }

  /** Contests begin, send results and end in any order. */
  private competes(): void {
    const won = 100 * this.below(9);
    const award = { Info: [{ ID: 0, Counts: won }] };
    this.pick([
      () => hear('PhoneBillFishResq', { Info: [{ KindID: 1 + this.below(9), FishScore: 20 }] }),
      () => hear('PhoneBillScoreResq', { ChairID: this.below(4), FishScore: this.below(900) }),
      () => hear('PhoneBillRankResp', { Type: 0, Info: [{ ID: 1, Integral: 900 }], UserRank: this.below(9) }),
      () => hear('FishKingCompeteBeginResp', { Status: this.below(3), LeftTime: this.below(600), TaskID: 100 + this.below(15) }),
      () => hear('FishKingCompeteRankResp', { RankList: [{ ID: 1, TaskValue: 9 }] }),
      () => {
        this.wins(this.ownChair ?? -1, won);
        hear('PhoneBillRankResp', { Type: 1, Info: [{ ID: 1, Integral: 900 }], UserValue: 900, UserRankAward: award });
      },
      () => {
        this.wins(this.ownChair ?? -1, won);
        hear('FishKingCompeteResultResp', { UserInfo: { ID: 1 }, RealAward: award, CfgAward: award });
      },
    ])();
  }

  /** World bosses come, leave and pay in any order. */
  private visits(): void {
    const chair = this.below(4);
    const AwardScore = 100 * this.below(9);
    const guard = this.pick([6210, 6240, 6270]);
    this.pick([
      () => hear('WorldBossNoticeResp', { Type: 1 + this.below(4), Countdown: this.below(9) }),
      () => hear('XuanWuAdvanceNoticeResp', { ResType: 1 + this.below(2), Duration: this.below(9) }),
      () => hear('XuanWuShouHuOutResp'),
      () => hear('XuanWuShouHuStatusResp', { FishID: guard, FishHP: this.below(1000) }),
      () => hear('XuanWuHPResp', { FishHP: 10 * this.below(100) }),
      () => hear('XuanWuStage1OverResp', { OverType: 1 + this.below(2) }),
      () => hear('XuanWuRankInfoResp', { IsLaterRank: this.below(2) === 0 }),
      () => hear('WorldBossAccountsResp', { UserRank: 1 }),
      () => hear('XuanWuXingTieInfoResp', { XingTieFishID: [guard] }),
      () => {
        this.wins(this.ownChair ?? -1, AwardScore);
        hear('XuanWuOpenXingTieReq', { AwardScore, FishID: guard });
      },
      () => {
        this.wins(chair, AwardScore);
        hear('WorldBossCrashReq', { ChairID: chair, AwardScore, BloodValue: 10 });
      },
      () => {
        this.wins(chair, AwardScore);
        hear('XuanWuShouHuBreakAwardResp', { ChairID: chair, AwardScore, FishID: guard });
      },
      () => {
        this.wins(chair, AwardScore);
        hear('XuanWuBreakAwardResp', { ChairID: chair, AwardScore });
      },
      () => {
        this.wins(chair, AwardScore);
        hear('XuanWuShouHuDeadResp', { ChairID: chair, Score: AwardScore, FishID: guard, NickName: 'someone' });
      },
      () => {
        this.wins(chair, AwardScore);
        hear('GhostKingReturnScoreResp', { ChairID: chair, Score: AwardScore, CfgMul: 30, ShowPoolVal: 999 });
      },
    ])();
  }

  /** Bets open, are placed and end in any order, even while a window still shows the last result. */
  private bets(): void {
    const [BetAward, ExtraAward] = [1000 * this.below(3), 10 * this.below(2)];
    this.pick([
      () => hear('FiveColourBetStateResp', { BetType: 1 + this.below(2), LeftTime: this.pick([0, 30, 40]) }),
      () => hear('FiveColourBetReq', { ResCode: this.below(4), UserID: 99, ElementID: this.below(6), BetID: this.below(5) }),
      () => {
        this.wins(this.ownChair ?? -1, BetAward + ExtraAward);
        hear('FiveColourAwardResp', { ElementID: this.below(6), NickName: this.pick(['', 'someone']), BetAward, ExtraAward });
      },
      () => hear('YearMonsterMissOrDeadTipsResp', { BKill: this.below(2) === 0 }),
    ])();
  }

  private throws(): void {
    const chair = this.below(4);
    const [target] = this.sea.splice(0, 1);
    const Score = 1000 * this.below(90);
    const FishID = [target?.ID ?? 0, target?.ID ?? 0];
    hear('SendBomb', { ChairID: chair, PID: 10016, SelectType: false, FishID, Counts: 1, Score: target ? Score : 0 });
    if (target) this.wins(chair, Score);
  }

  private wins(chair: number, score: number): void {
    const balance = this.due[chair] ?? null;
    if (balance !== null) this.due[chair] = balance + score;
  }

  /** A player uses an item. Some items catch fish, whose worth is already part of `WinScore`. */
  private uses(PID: number, WinScore = 0): void {
    const chair = this.below(4);
    const ResCode = this.below(4) === 0 ? this.below(8) : 0;
    const DeadInfo = WinScore && ResCode === 0 ? this.sea.splice(0, this.below(4)).map((fish) => ({ ...fish, Type: 0, Score: 10 })) : [];
    if (ResCode === 0) this.wins(chair, WinScore);
    hear('UseProp', { ChairID: chair, PID, Duration: this.below(9), ResCode, WinScore: ResCode === 0 ? WinScore : 0, DeadInfo });
  }

  private below(end: number): number {
    return Math.floor(((this.random() + 1) / 2) * end);
  }

  private pick<T>(from: readonly T[]): T {
    return from[this.below(from.length)] as T;
  }
}

const errors: unknown[] = [];

beforeAll(async () => {
  GlobalManager.init();
  await prepareRooms(Object.fromEntries(Object.entries(shows).map(([file, prefab]) => [pathOf(file), prefab])));
  const load = assets.load.bind(assets);
  assets.load = (kind, path, done) => {
    if (session?.fails()) done(new Fault(path), null);
    else load(kind, path, done);
  };
  SocketMananger.send = (name) => {
    sent.push(name);
    session?.answer(name);
  };
  for (const method of ['debug', 'log'] as const) console[method] = () => {};
  reportErrorsTo((error) => {
    const isMissing = ['nothing at', 'no prefab', 'no picture'].some((text) => `${error}`.includes(text));
    if (!(error instanceof Fault) && !isMissing) errors.push(error);
  });
});
afterAll(() => stage.scene?.destroy());

test('whatever happens at the table, and in whatever order, the player can go on playing, and every catch is paid once', async () => {
  for (let seed = firstSeed; seed < firstSeed + runs; seed++) {
    session = new Session(seed);
    for (let i = 0; i < 60; i++) {
      session.act();
      session.wait();
    }
    session.calmDown();
    // The games of caught fish open one after the other.
    for (let i = 0; i < 3 || (session.isPlaying && i < 30); i++) {
      await arrival();
      session.goOn();
    }
    expect({ ...session.faults(), errors }, `SEED=${seed}`).toEqual({ fires: true, coins: [0, 0, 0, 0], account: 0, errors: [] });
  }
}, 0);
