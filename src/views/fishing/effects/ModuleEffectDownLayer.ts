import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { moveBy, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { clock } from '#engine/time/Clock';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { girlsRooms } from '#rules/rooms';
import type { FishRow } from '#rules/Tables';
import { showAttack } from '../bosses/bossAttacks';
import type { FinaleStep } from '../bosses/finaleSteps';
import { layIceEgg } from '../bosses/iceEgg';
import { livesOn } from '../catches/lives';
import { GirlsWheels } from '../dragonGirl/GirlsWheels';
import { fortunes } from '../dragonGirl/Win1CaiShenWheels';
import { bowlBursts } from '../fish/great/ModuleTreasureBowl';
import { flyToPaoTai } from '../games/puffer';
import { Frosts } from '../items/Frosts';
import { Bursts } from '../payout/Bursts';
import { DragonBoxes } from '../prizes/DragonBoxes';
import type { DeadFish, LowEffects, Part, Room } from '../room/parts';
import { overCannon } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { kindOfCatch, lookOf, stroke } from '../wins/catchLooks';
import { SeatDiscs } from '../wins/SeatDiscs';
import { Shows } from '../wins/Shows';
import { gameOver, stepsOf } from '../wins/steps';
import { showFor } from './Fleeting';
import { middle, placeOfCatch } from './placeOfCatch';
import { sendWave, wavePath } from './sendWave';

const othersBurst = 0.7;
/** The ways of death that bring wheels: those of the dragon girl, of the god of wealth and of the dragon. */
const wheels: readonly number[] = [FishRole.GirlsWheels, ...Object.values(fortunes)];
/** Seconds for which the banner of a golden pig is shown at its catcher's seat. */
const pigBanner = 8;
/** Seconds after which the dragon's treasure boxes disappear when the dragon has gone. */
const lastBoxes = 4;
/** The animations that burst out of caught fish: gold, or jade in the time temple. */
const [gold, jade] = ['res/ani/fishcoin/gfx_baojinbi_feichu', 'res/ani/fishcoin/gfx_baoyushi_feichu'];

/** Kinds that share one name on their plates. */
const families: readonly (readonly [first: number, last: number, name: string])[] = [
  [651, 658, 'game_1351'],
  [659, 662, 'game_1352'],
  [663, 664, 'game_1353'],
  [GreatFish.JadeKirin, GreatFish.RedFireKirin, 'game_1350'],
];

/** Shows what catches bring, in a layer below the seats. */
export class ModuleEffectDownLayer extends Component implements Part, LowEffects {
  /** The animation that is copied for every catch. */
  effect2Ani!: Skeleton;

  protected room!: Room;
  private bursts: Bursts | null = null;
  private shows!: Shows;
  private frosts!: Frosts;
  private discs!: SeatDiscs;
  private boxes!: DragonBoxes;
  private wheels!: GirlsWheels;
  /** The seconds since the dragon has left. */
  private withoutDragon = 0;

  join(room: Room): void {
    this.room = room;
    room.follow({
      begins: () => this.resetEffects(),
      leaves: (chair) => !GameSceneData.isOwnChair(chair) && this.onPlayerStandUp(chair),
    });
  }

  override onLoad(): void {
    assets.wish('skeleton', wavePath);
    this.burstIn(GameSceneData.isTimeTemple() ? jade : gold);
    this.shows = new Shows(this.room.high.plates, this.room);
    this.frosts = new Frosts(this.node);
    this.boxes = new DragonBoxes(this.node);
    this.wheels = new GirlsWheels(this.room);
    this.schedule(() => this.keepBoxes(), 1);
    this.discs = new SeatDiscs(this, this.room.high.signs);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CITUN_CHANGESCORE, (score: number, chair: number) =>
      this.discs.changeScore(chair, score),
    );
    observe(this, 'BossDeadCallNotice', () => layIceEgg(this));
    observe(this, 'LuckBoxGainAwardReq', ({ ChairID = 0, WinScore = 0, AwardProps }) => {
      if (GameSceneData.isOwnChair(ChairID)) Mgr.credit(AwardProps?.Info ?? []);
      this.shows.tellWon(this.room.ledger.owe(ChairID, WinScore), GreatFish.SurpriseBox);
    });
    observe(this, 'GhostKingOnDeadResq', (step) => {
      if (step.FishType === FishRole.MoonLady) this.doChangeEDead(step);
      else showAttack(this, this.room.cont, step);
    });
  }

  /** The moon lady kills fish for her catcher. What she has won is known with her last shot. */
  private doChangeEDead({ ChairId: chair = 0, FishInfo, Params, CurHitCount = 0, TotalHitCount = 0, UserOut }: FinaleStep): void {
    const { catches, ledger } = this.room;
    const { MoonLady } = GreatFish;
    catches.takeAlong(chair, FishInfo, middle());
    if (UserOut) return;
    if (CurHitCount >= TotalHitCount) this.shows.tellWon(ledger.owe(chair, Params[2] ?? 0), MoonLady);
    else if (!this.shows.isPlaying(chair, MoonLady) && !GlobalManager.isEnterBackGround) {
      // Players who have sat down since she was beaten see her from her next shot on.
      const win = { KindID: MoonLady, Type: FishRole.MoonLady, ownerChairId: chair, Cannon: 0, Params: [] };
      this.tellWin({ ...win, claim: ledger.owe(chair, 0) }, middle());
    }
  }

  onFishDead(dead: DeadFish, quiet = false): void {
    const { ID = 0, ownerChairId: chair } = dead;
    const look = lookOf(FuncCfg.getFishCfg(kindOfCatch(dead)));
    const isOwn = GameSceneData.isOwnChair(chair);
    const at = placeOfCatch(this.room.fish, ID);
    this.bursts?.play(look.burst, at, isOwn ? 1 : othersBurst);
    if (quiet) {
      dead.claim.pay();
      return;
    }
    if (isOwn || look.isLoud) soundAt(chair, look.sound);
    if (isOwn && look.shakes) this.room.camera.runAction(tremble());
    if (dead.KindID === GreatFish.CrazyPuffer && dead.Type !== gameOver) flyToPaoTai(this.room.high.plates, at, chair);
    this.tellWin(dead, at, look.fanfare);
  }

  tellWin(dead: DeadFish, at: Point, fanfare = 0): void {
    const { claim, ownerChairId: chair, Score: score = 0, PlusAddScore: runeScore = 0, Times: times = 0, Params: params } = dead;
    const kind = kindOfCatch(dead);
    if (kind === GreatFish.ThunderDragon && !livesOn(dead)) this.boxes.clear();
    const row = FuncCfg.getFishCfg(kind);
    const name = dead.Type === stroke ? 'prizes_sweep' : row?.effect3 ? nameOnPlate(row) : '';
    if (GameSceneData.isIn(girlsRooms) && wheels.includes(dead.Type ?? 0)) this.turnWheel(dead);
    const quietUntil = clock.now() + fanfare * 1000;
    const win = { claim, chair, score, runeScore, times, fishId: dead.ID ?? 0, kind, name, quietUntil, params, at };
    this.shows.play(win, stepsOf(kind, dead.Type ?? 0, GameSceneData.isRoom('temple'), livesOn(dead)));
  }

  /** Shows a plate with a score and a name over a seat. */
  showPlate(chair: number, score: number, name: string): void {
    this.shows.plates.show(chair, score, name, true);
  }

  /** Shows the plate of a special game that has won something. Called by shells and pages outside of this repository. */
  chkWanFaEffect3(kind: number, score: number, chair: number): void {
    const row = FuncCfg.getFishCfg(kind);
    if (row?.effect3) this.showPlate(chair, score, row.fishName);
  }

  /**
   * Opens the window with the wheel if the player has caught the fish. If another player has, only the dragon girl's wheel is shown, as a
   * disc above the seat.
   */
  private turnWheel({ ownerChairId: chair, KindID = 0, Type = 0, Cannon }: DeadFish): void {
    const isOwn = GameSceneData.isOwnChair(chair);
    if (Type !== FishRole.GirlsWheels) isOwn && this.wheels.openFortune(Type, Cannon);
    else if (isOwn) this.wheels.open(KindID, Cannon);
    else this.discs.show(chair);
  }

  doCiTunZhuanPanAni(chair: number, score: number): void {
    this.discs.showPuffer(chair, score);
  }

  crtQicaiJinliTip(times: number, chair: number): void {
    this.shows.rollTimes({ chair, times, fishId: null, kind: 0 }, () => {});
  }

  Jubaop(): void {
    this.scheduleOnce(() => showFor(2, this.room.high.plates, 'room/bowlGone', middle()), bowlBursts);
  }

  sendWave(after: number): void {
    AudioManager.sound('effect/warning');
    sendWave(this.node, after, () => {
      AudioManager.sound(AudioManager.GAME_SFX.paopao);
      this.room.scenery.shakeScreen(2);
    });
  }

  glodScroll(chair: number): void {
    showFor(pigBanner, this.room.high.plates, 'room/pigBanner', overCannon(chair, 160, 110));
  }

  dropBox(user: number, atOnce = false): void {
    this.boxes.dropBox(user, atOnce);
  }

  stopZhuanpan(chair: number, event: number, count: number, times?: number): void {
    this.discs.stop(chair, event, count, times);
  }

  stopZhuanpanExit(chair: number): void {
    this.discs.end(chair);
  }

  /** Removes everything that is shown at the seats. Called when a new scene begins. */
  resetEffects(): void {
    this.discs.end();
    this.frosts.clear();
    this.boxes.clear();
  }

  onPlayerStandUp(chair: number): void {
    this.discs.end(chair);
    this.boxes.clear(chair);
  }

  /** Removes the treasure boxes when the dragon has left without being beaten. */
  private keepBoxes(): void {
    if (this.boxes.isEmpty) return;
    this.withoutDragon = this.room.fish.chkFishIsAlone(GreatFish.ThunderDragon) ? this.withoutDragon + 1 : 0;
    if (this.withoutDragon > lastBoxes) this.boxes.clear();
  }

  doBingDong(seconds: number): void {
    this.frosts.begin(GameSceneData.getUserChairId() ?? 0, seconds);
  }

  onBingDongEnd(): void {
    this.frosts.end(GameSceneData.getUserChairId() ?? 0);
  }

  onOtherBingDong({ ChairID = 0, Duration = 0 }: { ChairID?: number; Duration?: number }): void {
    this.frosts.begin(ChairID, Duration);
  }

  onOtherBingDongEnd(chair: number): void {
    this.frosts.end(chair);
  }

  /** Loads the burst's animation late, because no fish can be caught before the first shots. */
  private burstIn(path: string): void {
    assets.loadLate('skeleton', path, this, (data) => {
      this.effect2Ani.data = data;
      this.bursts = new Bursts(this.node, this.effect2Ani);
    });
  }
}

/** Shakes the screen for a quarter of a second. It ends where it began. */
const tremble = () => sequence(moveBy(0.05, 6, -4), moveBy(0.07, -11, 7), moveBy(0.07, 8, -5), moveBy(0.06, -3, 2));

function nameOnPlate({ kindId, fishName }: FishRow): string {
  return families.find(([first, last]) => kindId >= first && kindId <= last)?.[2] ?? fishName;
}
