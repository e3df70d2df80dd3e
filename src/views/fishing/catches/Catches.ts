import type { FishItemInfo, PropItemInfo } from '#cache/proto/schema';
import { BagData } from '#data/BagData';
import { boxPrizes } from '#data/boxPrizes';
import { bookDrops } from '#data/room/drops';
import { GameSceneData } from '#data/room/GameSceneData';
import { saveOpenBox } from '#data/room/savedCatches';
import type { Point } from '#engine/Matrix';
import { report } from '#engine/report';
import { clock } from '#engine/time/Clock';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { observe } from '#network/message/observe';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { placeOfCatch, placeOfKind } from '../effects/placeOfCatch';
import { boxHolder, opensBox } from '../prizes/dragonDeaths';
import type { DeadFish, Room } from '../room/parts';
import { stroke } from '../wins/catchLooks';
import { strikeAll } from '../wins/lightning';
import { livesOn, strikesFirst } from './lives';

/** The server's answer when fish were killed by a hit, an item or a strike. */
export interface CrashAnswer {
  ChairID?: number;
  DeadInfo: readonly FishItemInfo[];
  /** The gold and the item for a hit of the white tiger. */
  AwardScore?: number;
  Award?: PropItemInfo;
  /** The multiple of the shot. */
  Cannon?: number;
}

const hitRequests = ['GameCrash', 'FiveColourFishCrashReq', 'WorldBossCrashReq', 'WorldBossXuanWuCrashReq', 'DragonFishCrashReq'] as const;

/** Seconds for which a fish that was caught before it arrived is still expected. */
const mayStillCome = 10;

/** What caught fish are worth together. */
export const sumOf = (caught: readonly FishItemInfo[]): number => caught.reduce((sum, { Score = 0 }) => sum + Score, 0);

/** Handles the consequences of a catch: the win is noted in the ledger and shown, and the fish dies. */
export class Catches {
  /** Fish that were caught before they arrived, and the times until which they are expected. */
  private early: { dead: DeadFish; until: number }[] = [];
  /** The ids of all fish that were caught in this scene. Each fish dies once, even if the server says it again. */
  private readonly caught = new Set<number>();

  constructor(private readonly room: Room) {
    room.follow({
      begins: () => this.clear(),
      tidies: () => {
        this.killEarly();
        // A fish that is alive now has got the id of one that was caught before.
        for (const { fishId } of room.fish.getAllFishes()) this.caught.delete(fishId);
      },
    });
    for (const name of hitRequests) {
      observe(room.control, name, (answer) => {
        GameSceneData.onCrashBack(answer);
        this.deal(answer);
      });
    }
    // Answers with a `Type` are handled by the shows that have asked for them.
    observe(room.control, 'WestBossKillFish', (answer) => answer.Type || this.deal(answer));
  }

  /** Handles an answer. If `pays` is false, the fish aren't paid for here, because their worth is part of another win. */
  deal(answer: CrashAnswer, pays = true): void {
    const { ChairID: chair = 0, AwardScore = 0, Award, DeadInfo, Cannon = 0 } = answer;
    const { fish, low, ledger, ui } = this.room;
    if (AwardScore > 0) this.payHit(chair, AwardScore);
    if (Award?.Counts) this.drop(chair, [Award], placeOfKind(fish, GreatFish.WhiteTiger));
    for (const { ID = 0, Prop } of DeadInfo.filter(strikesFirst)) this.drop(chair, Prop?.Info ?? [], placeOfCatch(fish, ID));
    const dead = DeadInfo.filter((entry) => !strikesFirst(entry) && this.isNew(entry)).map((entry): DeadFish => {
      const { ID = 0, KindID = 0, Score = 0 } = entry;
      const claim = ledger.owe(chair, pays ? Score : 0);
      return { ...entry, KindID: fish.getFishKindIdById(ID) || KindID, ownerChairId: chair, Cannon, claim };
    });
    for (const one of dead) {
      if (opensBox(one)) this.keepBox(one);
      bookDrops(chair, one.Prop?.Info);
      low.dropBox(boxHolder(one));
    }
    if (GlobalManager.isEnterBackGround) for (const { claim } of dead) claim.pay();
    else this.show(dead);
    for (const [place, one] of dead.entries()) {
      if (livesOn(one)) for (const struck of fish.getFishById(one.ID ?? 0)) struck.playStruck(one.Params);
      else if (!this.kill(one, place === 0)) this.early.push({ dead: one, until: clock.now() + mayStillCome * 1000 });
    }
    // The buttons show how many of each item the player has.
    if (GameSceneData.isOwnChair(chair) && DeadInfo.some(({ Prop }) => Prop?.Info.length)) ui.refreshUI();
  }

  /**
   * Handles the fish that a beaten boss has killed with a strike. They are part of its win, so their coins fly to `heap`, the point where
   * that win is counted.
   */
  takeAlong(chair: number, victims: readonly FishItemInfo[], heap: Point): void {
    for (const one of victims) this.room.high.heapUp(one, chair, heap);
    if (victims.length > 0) this.deal({ ChairID: chair, DeadInfo: victims.map((one) => ({ ...one, Score: 0 })) }, false);
  }

  /**
   * Notes what is in the dragon's treasure box, which is opened later. The player gets items at once, but gold only when the box has been
   * opened.
   */
  private keepBox(dead: DeadFish): void {
    const [{ ID: slot = 0, Counts = 0, Expire } = {}, ...further] = dead.Prop?.Info ?? [];
    dead.Prop = { Info: further };
    const { ownerChairId: chair } = dead;
    const { item } = boxPrizes()[slot] ?? {};
    if (item === undefined) return;
    if (item !== ItemId.Gold && GameSceneData.isOwnChair(chair)) BagData.updateItem(item, Counts, Expire);
    saveOpenBox(chair, { slot, item, claim: item === ItemId.Gold ? this.room.ledger.owe(chair, Counts) : null });
  }

  /** Pays and shows what the white tiger gives for a hit. */
  private payHit(ownerChairId: number, Score: number): void {
    const { fish, low, ledger } = this.room;
    const claim = ledger.owe(ownerChairId, Score);
    if (GlobalManager.isEnterBackGround) claim.pay();
    else
      low.tellWin(
        { KindID: GreatFish.WhiteTiger, Score, ownerChairId, Cannon: 0, claim, Params: [] },
        placeOfKind(fish, GreatFish.WhiteTiger),
      );
  }

  /** Gives the player items that a fish has dropped without dying. */
  private drop(chair: number, items: readonly PropItemInfo[], from: Point): void {
    bookDrops(chair, items);
    if (!GlobalManager.isEnterBackGround) this.room.high.dropItems(items, chair, from);
  }

  /** Lets fish die that were caught before they arrived. */
  private killEarly(): void {
    const { early } = this;
    if (early.length === 0) return;
    this.early = early.filter(({ dead, until }) => !this.kill(dead) && until > clock.now());
  }

  /** Forgets all caught fish, because a new scene only contains living ones. */
  private clear(): void {
    this.early = [];
    this.caught.clear();
  }

  private isNew(entry: FishItemInfo): boolean {
    const { ID = 0 } = entry;
    if (this.caught.has(ID)) return false;
    if (!livesOn(entry)) this.caught.add(ID);
    return true;
  }

  private show(dead: readonly DeadFish[]): void {
    const { fish, low, high } = this.room;
    const net = dead.find(({ ID = 0 }) => fish.chkFishIsYiWangDaJin(ID));
    const leader = net ?? dead.find(({ ID = 0 }) => fish.chkFishIsNewZhaDan(ID));
    // The win of all fish that died with it is shown as its own.
    if (leader) leader.Score = sumOf(dead);
    if (net) this.strike(net, dead);
    for (const one of dead) {
      const quiet = leader !== undefined && one !== leader;
      try {
        low.onFishDead(one, quiet);
        high.onFishDead(one, quiet);
      } catch (error) {
        report(error, 'show of a catch');
        one.claim.pay();
      }
    }
  }

  /** Shows lightning that runs from the fish that has caught all others to them. */
  private strike(net: DeadFish, dead: readonly DeadFish[]): void {
    const { fish, high } = this.room;
    const places = dead.filter((one) => one !== net).map(({ ID = 0 }) => placeOfCatch(fish, ID));
    net.Type = stroke;
    strikeAll(high.plates, placeOfCatch(fish, net.ID ?? 0), places);
    if (GameSceneData.isOwnChair(net.ownerChairId)) AudioManager.sound(AudioManager.GAME_SFX.yiwangdajin);
  }

  /** Lets all fish with this id die. Returns false if there are none. */
  private kill({ ID = 0, ownerChairId }: DeadFish, isHeard = false): boolean {
    const { fish } = this.room;
    const caught = [...fish.getFishById(ID)];
    for (const one of caught) {
      one.ownerChairId = ownerChairId;
      fish.removeDeadFish(one);
      if (isHeard) one.chkAudio();
      one.onDead(ownerChairId);
    }
    this.room.items.lock.drop(ID);
    return caught.length > 0;
  }
}
