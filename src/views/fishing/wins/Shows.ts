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
import { showPrefab } from '../effects/showPrefab';
import { rowOf } from '../fish/BossWatch';
import { bowlBursts } from '../fish/great/ModuleTreasureBowl';
import { dropAxe } from '../prizes/bullAxe';
import { PrizeShow } from '../prizes/PrizeShow';
import { PrizeWindow } from '../prizes/PrizeWindow';
import { type GameStep, isGameStep, isShowStep, prizeGames, prizeShows } from '../prizes/prizeShows';
import { SeatSign } from '../prizes/SeatSign';
import { aboveItems } from '../room/freePlaces';
import type { Room, Winnings } from '../room/parts';
import { besideCannon, overCannon, plateAt } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { Celebrations } from './Celebrations';
import { ModuleQiCaiJinLi } from './ModuleQiCaiJinLi';
import { Plates } from './Plates';
import type { CatchStep } from './steps';

/** The place of a rolling multiple. The player's own is beside the cannon, because it takes a while. Others are above their cannons. */
const digitsPlace = { aside: 262, up: 160, others: 150 };
/** How far the player's own rolling multiple reaches to each side, and below its middle. */
const digitsReach = { half: 160, below: 132 };
const ownDigits = 0.86;
const othersDigits = 0.45;

/** Seconds until the plate appears, for fish whose own show is in its place first. */
const latePlates: Readonly<Record<number, number>> = { [GreatFish.GoldenPig]: 8.5, [GreatFish.TreasureBowl]: 3 };

/** Seconds for which the plate of the Rock Star's song is shown. */
export const songLasts = 4;

/** The height of the sign that another player is playing a game, above that player's cannon. */
const signAt = 185;

/** The height and size of a gain above the cannon: for a small one, and for a great one. */
const gains = [
  { distance: 60, size: 0.8 },
  { distance: 120, size: 1.2 },
] as const;

/** Seconds between a boss's plate in the third room and the offer of the day's surprise. */
const surpriseAfter = 2.5;

/** Seconds for which the dragon roars when it was hit, and for which the Rock Star stamps. */
const [roars, stamps] = [1.6, 2];

/** Everything about a catch that may be shown. */
export interface Win {
  claim: Winnings;
  chair: number;
  score: number;
  /** The part of the score that a rune has added. */
  runeScore: number;
  /** The fish's multiple, its id and its kind. */
  times: number;
  fishId: number;
  kind: number;
  /** The key of the text on the plate. Empty for a catch without a plate. */
  name: string;
  /** The plate makes no sound if it appears before this moment, because the catch itself was loud. */
  quietUntil: number;
  /** More numbers from the server. What they mean depends on the way the fish died. */
  params: readonly number[];
  /** The point of the screen where the last step has ended. The coins fly from there. */
  at: Point;
}

/** Plays the steps that a catch shows beside its coins, one after the other. The catcher is paid at the end, even if a step fails. */
export class Shows {
  readonly plates: Plates;
  private readonly celebrations: Celebrations;
  /** The catches whose game or show is still running, so that their score can change. */
  private readonly played = new Set<Win>();

  /** `layer` is above the seats. */
  constructor(
    private readonly layer: Node,
    private readonly room: Pick<Room, 'control' | 'fish' | 'high' | 'cannon' | 'ledger' | 'scenery' | 'turns'>,
  ) {
    this.plates = new Plates(layer);
    this.celebrations = new Celebrations(room.turns);
  }

  play(win: Win, steps: readonly CatchStep[]): void {
    const [step, ...further] = steps;
    const next = () => this.play(win, further);
    const { turns } = this.room;
    // If the player has left, the win is paid but not shown.
    if (!step || !this.layer.isValid || !GameSceneData.getPlayerData(win.chair)) {
      win.claim.pay();
      turns.end(win.chair, win);
      return;
    }
    const isOwn = GameSceneData.isOwnChair(win.chair);
    if (waits(step, isOwn) && !turns.isFree(win.chair, win)) {
      if (isOwn) {
        // While the win waits between two of its steps, it doesn't keep others waiting.
        turns.end(win.chair, win);
        turns.whenFree(() => this.play(win, steps));
      } else {
        next();
      }
      return;
    }
    if (fillsPlace(step)) turns.begin(win.chair, win);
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

  /** Offers the day's surprise. Its window waits until all wins have been shown. */
  private readonly surprise = (): void => LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);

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

  /** Sets what a game or a striking boss has won. The amount is paid when the game or the strikes have ended. */
  tellWon(claim: Winnings, kind: number): void {
    const win = this.running(claim.chair, kind);
    if (win) Object.assign(win, { claim, score: claim.score });
    else claim.pay();
  }

  /** Whether a game or a show for catching such a fish is running at a chair. */
  isPlaying(chair: number, kind: number): boolean {
    return this.running(chair, kind) !== undefined;
  }

  private running(chair: number, kind: number): Win | undefined {
    return [...this.played].find((one) => one.chair === chair && one.kind === kind);
  }

  private game(step: GameStep, win: Win, next: () => void): void {
    const game = prizeGames[step];
    const over = this.plays(win, next);
    if (!GameSceneData.isOwnChair(win.chair)) {
      win.at = plateAt(win.chair, signAt);
      showPrefab(this.room.high.signs, 'room/seatGame', win.at, (node) => {
        node?.getComponent(SeatSign)?.init(game, win, this.room);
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

  /** Marks a catch as running until the returned function is called. Meanwhile `tellWon` can change its score. */
  private plays(win: Win, next: () => void): () => void {
    this.played.add(win);
    return () => {
      this.played.delete(win);
      next();
    };
  }

  private show(path: string, win: Win, goOn: () => void): void {
    const next = this.plays(win, goOn);
    this.room.turns.showInMiddle(win.chair, path, win.at, (node, taken) => {
      const show = node?.getComponent(PrizeShow as ComponentClass<PrizeShow>);
      show?.init(win, this.room);
      taken.isWanted = show?.isLarge === true;
      if (node && path === prizeShows.pool) this.room.turns.holdWinsFor(node);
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

  /** Nothing is shown if a game has won nothing. */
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

  /** Shows a multiple that flies to a seat, where its digits roll. `fishId` is null for the multiple of a game, which is there at once. */
  rollTimes({ chair, times, fishId, kind }: Pick<Win, 'chair' | 'times' | 'kind'> & { fishId: number | null }, next: () => void): void {
    const display = ModuleQiCaiJinLi.new(times, fishId, kind);
    const { node } = display;
    const { aside, up, others } = digitsPlace;
    const isOwn = GameSceneData.isOwnChair(chair);
    const place = isOwn ? aboveItems(besideCannon(chair, aside, up), digitsReach) : overCannon(chair, others, others);
    const to = this.layer.convertToNodeSpace(place);
    const goes = () => node.runAction(sequence(delay(2), removeSelf()));
    const isGame = fishId === null;
    display.isOwn = isOwn;
    node.position = isGame ? to : this.layer.convertToNodeSpace(middle());
    node.scale = isOwn ? ownDigits : othersDigits;
    this.layer.addChild(node);
    node.runAction(
      sequence(
        moveTo(isGame ? 0 : 1, to.x, to.y),
        call(() => display.showNumbers(goes)),
      ),
    );
    // Keeps other players' shows away from the middle, where they would cover the digits.
    const taken = isOwn ? this.room.turns.takeMiddle(chair) : null;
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

/** Whether a step is shown above the seat or in the middle of the player's screen. Only one such step can be shown at a time. */
const fillsPlace = (step: CatchStep): boolean => isShowStep(step) || isGameStep(step) || step === 'digits';

/**
 * Whether a step must wait for its turn. The moon lady's volleys don't wait, because the server decides when they come. Neither do other
 * players' games, which take as long as they play, and the reel of the Rock Star's pool, which all players see together.
 */
const waits = (step: CatchStep, isOwn: boolean): boolean =>
  fillsPlace(step) && step !== 'volleys' && (isOwn || !(isGameStep(step) || step === 'pool'));
