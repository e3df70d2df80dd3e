import { Mgr } from '#common/Mgr';
import { setLabelFont } from '#common/res/loading';
import { ResManager } from '#common/res/ResManager';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeOut, moveBy, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { assets } from '#engine/assets/Assets';
import type { ComponentClass } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { GreatFish } from '#rules/GreatFish';
import { TreasureKind } from '../dragonGirl/treasureAwards';
import { middle } from '../effects/placeOfCatch';
import { SharedMiddle } from '../effects/SharedMiddle';
import { showPrefab } from '../effects/showPrefab';
import { rowOf } from '../fish/BossWatch';
import { bowlBursts } from '../fish/great/ModuleTreasureBowl';
import { dropAxe } from '../prizes/bullAxe';
import { PrizeShow } from '../prizes/PrizeShow';
import { PrizeWindow } from '../prizes/PrizeWindow';
import { type GameStep, isGameStep, isShowStep, prizeGames, prizeShows } from '../prizes/prizeShows';
import { SeatSign } from '../prizes/SeatSign';
import type { Room, Winnings } from '../room/parts';
import { besideCannon, overCannon, overItems } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { Celebrations } from './Celebrations';
import { ModuleQiCaiJinLi } from './ModuleQiCaiJinLi';
import { Plates } from './Plates';
import type { CatchStep } from './steps';

/** Where a multiple's digits roll: the player's own beside the cannon, for they take a while, others' above theirs. */
const digitsPlace = { aside: 262, up: 160, others: 150 };
const ownDigits = 0.86;
const othersDigits = 0.45;

/** Fish whose plates come up late, after so many seconds: the pig's reels or banner stand there first, and the bowl has to burst. */
const latePlates: Readonly<Record<number, number>> = { [GreatFish.GoldenPig]: 8.5, [GreatFish.TreasureBowl]: 3 };

/** Seconds for which the plate of one of the Rock Star's songs stands. */
export const songLasts = 4;

/** How high above another player's cannon the sign of their game stands. */
const signAt = 185;

/** How high above the cannon a gain rises and how large it is: a small one, then a great one. */
const gains = [
  { distance: 60, size: 0.8 },
  { distance: 120, size: 1.2 },
] as const;

/** Seconds from the plate of a boss in the third room to the day's surprise. */
const surpriseAfter = 2.5;

/** Seconds for which the dragon roars when it was hit, and the Rock Star stamps the beat. */
const [roars, stamps] = [1.6, 2];

/** What there is to tell of a catch. */
export interface Win {
  claim: Winnings;
  chair: number;
  score: number;
  /** The part of it that a rune has added. */
  runeScore: number;
  /** The fish's multiple, its id and its kind. */
  times: number;
  fishId: number;
  kind: number;
  /** Text key for its plate; "" for a catch that has none. */
  name: string;
  /** Before this moment the plate comes up without its gong. */
  quietUntil: number;
  /** More numbers from the server. What they mean depends on the way the fish died. */
  params: readonly number[];
  /** The screen's point where the last thing was shown: coins fly from there. */
  at: Point;
}

/** Plays what a catch shows beside its coins, step by step, and pays the catcher when it is over, however it ends. */
export class Shows {
  readonly plates: Plates;
  private readonly celebrations: Celebrations;
  /** Catches whose worth is still being played for. */
  private readonly played = new Set<Win>();

  /** The layer lies over the seats. */
  constructor(
    private readonly layer: Node,
    private readonly room: Pick<Room, 'control' | 'fish' | 'high' | 'cannon' | 'scenery' | 'turns'>,
  ) {
    this.plates = new Plates(layer);
    this.celebrations = new Celebrations(layer, room.turns);
  }

  play(win: Win, steps: readonly CatchStep[]): void {
    const [step, ...further] = steps;
    const next = () => this.play(win, further);
    const turns = this.room.turns.of(win.chair);
    // The wins of a player who has left are paid, and no longer shown.
    if (!step || !this.layer.isValid || !GameSceneData.getPlayerData(win.chair)) {
      win.claim.pay();
      turns?.end(win);
      return;
    }
    const isOwn = GameSceneData.isOwnChair(win.chair);
    if (waits(step, isOwn) && turns?.isFree(win) === false) {
      // Another player's show is left out: it is enough to see what they have won.
      if (isOwn) turns.wait(() => this.play(win, steps), win);
      else next();
      return;
    }
    if (fillsPlace(step)) turns?.begin(win);
    if (isShowStep(step)) this.show(prizeShows[step], win, next);
    else if (isGameStep(step)) this.game(step, win, next);
    else this[step](win, next);
  }

  private pay({ claim }: Win, next: () => void): void {
    claim.pay();
    next();
  }

  private plate(win: Win, next: () => void): void {
    if (GameSceneData.isOwnChair(win.chair) && rowOf(win.kind) && GameSceneData.getCacheRoomInfo()?.Level === 3) {
      this.room.control.scheduleOnce(this.surprise, surpriseAfter);
    }
    this.hitPlate(win, next);
  }

  private hitPlate({ chair, score, name, quietUntil, kind }: Win, next: () => void): void {
    const show = () => this.plates.show(chair, score, name, clock.now() >= quietUntil);
    const later = latePlates[kind];
    if (name && later) this.room.control.scheduleOnce(show, later);
    else if (name) show();
    next();
  }

  private song({ chair, score }: Win, next: () => void): void {
    soundAt(chair, 'effect/kulou/rock_baoji_k');
    this.room.scenery.shakeScreen(2);
    this.plates.showOwn('room/songPlate', chair, score, true);
    this.rest(songLasts, next);
  }

  private bull({ chair, score }: Win, next: () => void): void {
    this.plates.showOwn('room/bullPlate', chair, score);
    next();
  }

  /** Waits until the player's wins have been shown, for it would cover them. */
  private readonly surprise = (): void => {
    if (this.room.turns.of()?.isFree() === false) this.room.control.scheduleOnce(this.surprise, surpriseAfter);
    else LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
  };

  private gain(win: Win, next: () => void): void {
    const { distance, size } = gains[win.params[0] === 0 ? 0 : 1];
    const node = new Node('gain');
    const label = node.addComponent(Label);
    label.fontSize = 40;
    label.string = `+${win.score}`;
    setLabelFont(label, GameSceneData.isOwnChair(win.chair) ? 'res/font/jin25' : 'res/font/yin25');
    node.position = this.layer.convertToNodeSpace(overCannon(win.chair, distance, distance));
    node.setScale(0.5 * size);
    this.layer.addChild(node);
    node.runAction(
      sequence(
        scaleTo(0.3, 1.6 * size),
        parallel(scaleTo(0.5, 1.2 * size), moveBy(0.2, 0, 20)),
        parallel(scaleTo(0.2, size), moveBy(0.6, 0, 60), fadeOut(0.6)),
        removeSelf(),
      ),
    );
    whenGone(node, () => this.pay(win, next));
  }

  private coins(win: Win, next: () => void): void {
    this.room.high.payOut(win);
    next();
  }

  /** What a game has won, or a boss that strikes for its catcher. It is paid when the game or the strikes are over. */
  tellWon(claim: Winnings, kind: number): void {
    const win = [...this.played].find((one) => one.chair === claim.chair && one.kind === kind);
    if (win) Object.assign(win, { claim, score: claim.score });
    else claim.pay();
  }

  private game(step: GameStep, win: Win, next: () => void): void {
    const game = prizeGames[step];
    const over = this.plays(win, next);
    if (!GameSceneData.isOwnChair(win.chair)) {
      win.at = overCannon(win.chair, signAt, signAt);
      showPrefab(this.room.high.signs, 'room/seatGame', win.at, (node) => {
        node?.getComponent(SeatSign)?.init(game, win);
        whenGone(node, over);
      });
      return;
    }
    const { control } = this.room;
    assets.load('prefab', `Win1/${game.window}`, (_error, prefab) => {
      const window = prefab && control.isValid ? ResManager.instance().instantiateNode(prefab) : null;
      window?.getComponent(PrizeWindow as ComponentClass<PrizeWindow>)?.init(win, this.room);
      if (window) control.node.addChild(window, G.DEPTH.WIN1);
      whenGone(window, over);
    });
  }

  /** Until the function that this returns is called, `tellWon` can change what the catch is worth. */
  private plays(win: Win, next: () => void): () => void {
    this.played.add(win);
    return () => {
      this.played.delete(win);
      next();
    };
  }

  private show(path: string, win: Win, goOn: () => void): void {
    const next = this.plays(win, goOn);
    SharedMiddle.show(this.layer, win.chair, path, win.at, (node, taken) => {
      const show = node?.getComponent(PrizeShow as ComponentClass<PrizeShow>);
      show?.init(win, this.room);
      taken.isWanted = show?.isLarge === true;
      if (node && path === prizeShows.pool) this.room.turns.holdFor(node);
      whenGone(node, next);
    });
  }

  private bigWin(win: Win, next: () => void): void {
    if (GameSceneData.isOwnChair(win.chair)) this.bigWinForAll(win, next);
    else this.pay(win, next);
  }

  private bigWinForAll(win: Win, next: () => void): void {
    this.celebrations.count(win, next);
  }

  /** A game may have won nothing. */
  private phoenix(win: Win, next: () => void): void {
    if (GameSceneData.isOwnChair(win.chair) && win.score > 0) this.celebrations.openPhoenix(win, next);
    else this.pay(win, next);
  }

  private bursts(win: Win, next: () => void): void {
    if (!GameSceneData.isOwnChair(win.chair)) {
      next();
      return;
    }
    win.at = middle();
    this.rest(bowlBursts, next);
  }

  private struck({ kind }: Win, next: () => void): void {
    this.rest(kind === GreatFish.ThunderDragon ? roars : stamps, next);
  }

  private rest(seconds: number, next: () => void): void {
    const pause = new Node('pause');
    this.layer.addChild(pause);
    pause.runAction(sequence(delay(seconds), removeSelf()));
    whenGone(pause, next);
  }

  private axe({ chair }: Win, next: () => void): void {
    if (GameSceneData.isOwnChair(chair)) dropAxe(this.layer, this.room.cannon, next);
    else next();
  }

  private ownWin(win: Win, next: () => void): void {
    if (GameSceneData.isOwnChair(win.chair) && this.celebrations.hasRoom(win)) this.bigWinForAll(win, next);
    else this.plate(win, () => this.pay(win, next));
  }

  private digits(win: Win, next: () => void): void {
    this.rollTimes(win, next);
  }

  /** A multiple flies to a seat, where its digits roll. `fishId` is null for the multiple of a game. */
  rollTimes({ chair, times, fishId, kind }: Pick<Win, 'chair' | 'times' | 'kind'> & { fishId: number | null }, next: () => void): void {
    const display = ModuleQiCaiJinLi.new(times, fishId, kind);
    const { node } = display;
    const { aside, up, others } = digitsPlace;
    const isOwn = GameSceneData.isOwnChair(chair);
    const to = this.layer.convertToNodeSpace(isOwn ? besideCannon(chair, aside, up + overItems()) : overCannon(chair, others, others));
    const goes = () => node.runAction(sequence(delay(2), removeSelf()));
    display.isOwn = isOwn;
    node.position = this.layer.convertToNodeSpace(middle());
    node.scale = isOwn ? ownDigits : othersDigits;
    this.layer.addChild(node);
    node.runAction(
      sequence(
        moveTo(1, to.x, to.y),
        call(() => display.showNumbers(goes)),
      ),
    );
    // Other players' shows keep out of the middle meanwhile: they would cover the digits.
    const taken = isOwn ? SharedMiddle.take(this.layer, chair) : null;
    whenGone(node, () => {
      taken?.node.destroy();
      next();
    });
  }

  private treasure({ chair, score }: Win, next: () => void): void {
    LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, score, TreasureKind.killing, chair);
    next();
  }

  private pirate({ chair, score }: Win, next: () => void): void {
    if (!GameSceneData.isOwnChair(chair)) next();
    else Mgr.showWin3('Win3AlertHaidaoCatch', (_window, script) => script?.init(score, next));
  }
}

/** Steps that are shown above the seat, or in the middle of the player's own screen: only one of them at a time. */
const fillsPlace = (step: CatchStep): boolean => isShowStep(step) || isGameStep(step) || step === 'digits';

/**
 * Whether a step waits for its turn. The moon lady's volleys don't, for the server sets their time; nor do other players' games,
 * which take as long as they play, nor their reel of the Rock Star, which all seats see.
 */
const waits = (step: CatchStep, isOwn: boolean): boolean =>
  fillsPlace(step) && step !== 'volleys' && (isOwn || !(isGameStep(step) || step === 'pool'));
