import { Mgr } from '#common/Mgr';
import { assets } from '#engine/assets/Assets';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { BossNotice, GuardsEnd } from '#proto/BossNotice';
import { GreatFish } from '#rules/GreatFish';
import { payingHit } from '../catches/lives';
import { middle, placeOfKind } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import { showPrefab } from '../effects/showPrefab';
import { ModuleGuard } from '../fish/great/ModuleGuard';
import { ModuleTortoise } from '../fish/great/ModuleTortoise';
import type { Fish, Room } from '../room/parts';
import { GuardFallen } from './GuardFallen';
import { HarmNumbers } from './HarmNumbers';
import { guards } from './worldBossKinds';

/** The strength at which the tortoise is weak. */
const weak = 10;
/** Seconds for which a line announces the boss before it comes. */
const told = 2;

/** The white tiger and the black tortoise, which all players at the table fight together: how they come, change, pay and leave. */
export class WorldBosses {
  private harm: HarmNumbers | null = null;
  private isHarmAsked = false;
  /** The note about the guard that fell last. It replaces the one before. */
  private fallen: Node | null = null;

  constructor(private readonly room: Room) {
    const { control } = room;
    observe(control, 'WorldBossNoticeResp', ({ Type }) => {
      if (Type === BossNotice.Soon) assets.preload('prefab', 'Prefabs/BaihuComming');
      if (Type === BossNotice.Here) this.baihuBossComing();
      if (Type === BossNotice.Gone) this.baihuDead();
    });
    observe(control, 'WorldBossCrashReq', (hit) => this.bloodReduce(hit, GreatFish.WhiteTiger));
    observe(control, 'WorldBossXuanWuCrashReq', (hit) => this.bloodReduce(hit, hit.KindID ?? GreatFish.BlackTortoise));
    observe(control, 'XuanWuAdvanceNoticeResp', ({ ResType }) => {
      if (ResType === BossNotice.Soon) assets.preload('prefab', 'Prefabs/XuanWuComming');
      else if (!GlobalManager.isEnterBackGround) control.scheduleOnce(() => this.xuanwuBossComing(), told);
    });
    observe(control, 'XuanWuShouHuStatusResp', ({ FishID = 0, FishHP = 0 }) => {
      for (const guard of this.ofKind(FishID)) if (guard instanceof ModuleGuard) guard.setXuanwuTPro(FishHP);
    });
    observe(control, 'XuanWuShouHuBreakAwardResp', ({ FishID = 0, AwardScore = 0, ChairID = 0 }) => this.pay(FishID, AwardScore, ChairID));
    observe(control, 'XuanWuBreakAwardResp', ({ AwardScore = 0, ChairID = 0 }) => this.pay(GreatFish.BlackTortoise, AwardScore, ChairID));
    observe(control, 'XuanWuShouHuDeadResp', ({ FishID = 0, Score = 0, NickName = '', ChairID = 0 }) => {
      // -1 if nobody at this table has beaten the guard.
      if (ChairID >= 0) this.pay(FishID, Score, ChairID);
      this.tellFallen(FishID, Score, NickName);
      for (const guard of this.ofKind(FishID)) this.take(guard, () => guard.onDead(ChairID));
    });
    observe(control, 'XuanWuHPResp', ({ FishHP = 0 }) => this.upXuanWuHp(FishHP));
    observe(control, 'XuanWuStage1OverResp', ({ OverType }) => this.upXuanWuStateChange(OverType === GuardsEnd.Beaten));
    LNotificationCenter.addObserver(control, NotifyKey.onSceneInited, () => this.upSealed());
    // The player gets the prizes whether the window that shows them is opened or not.
    observe(control, 'WorldBossAccountsResp', ({ UserAWard }) => Mgr.credit(UserAWard?.Info ?? []));
    observe(control, 'XuanWuRankInfoResp', ({ IsLaterRank, Self }) => {
      Mgr.credit(Self?.Award?.Info ?? []);
      AudioManager.sound('effect/xuanwu/X_Die');
      // If the result is only shown later, the tortoise first strikes for the player who has beaten it.
      if (!IsLaterRank) for (const tortoise of this.ofKind(GreatFish.BlackTortoise)) this.take(tortoise, () => tortoise.onDead(-1));
    });
  }

  /** Shows clouds out of which the tiger leaps. */
  private baihuBossComing(): void {
    AudioManager.sound('effect/WbossComing0');
    AudioManager.music('effect/WbossComing');
    if (!GlobalManager.isEnterBackGround) showPrefab(this.room.high.plates, 'BaihuComming', middle());
  }

  /** Shows a number for each hit. */
  private bloodReduce({ ChairID = 0, BloodValue = 0 }: { ChairID?: number; BloodValue?: number }, kind: number): void {
    const { fish } = this.room;
    if (BloodValue <= 0) return;
    if (this.harm) this.harm.show(BloodValue, placeOfKind(fish, kind), ChairID, guards.has(kind));
    else if (!this.isHarmAsked) {
      this.isHarmAsked = true;
      showPrefab(this.room.camera, 'room/harm', middle(), (node) => {
        this.harm = node?.getComponent(HarmNumbers) ?? null;
      });
    }
  }

  private baihuDead(): void {
    playOnce(this.room.high.plates, 'res/ani/holyMonster/fishDead/xiaoshi', 'xiaoshi', placeOfKind(this.room.fish, GreatFish.WhiteTiger));
    for (const tiger of this.ofKind(GreatFish.WhiteTiger)) this.take(tiger, () => tiger.onDead(-1));
  }

  private xuanwuBossComing(): void {
    AudioManager.sound('effect/xuanwu/X_Chu');
    showPrefab(this.room.high.plates, 'XuanWuComming', middle());
  }

  private upXuanWuHp(strength: number): void {
    // The tortoise can only be hunted when its guards are gone. If some are still here, the message of their end was missed.
    if (this.guards().length > 0) {
      this.upXuanWuStateChange(true);
      return;
    }
    for (const tortoise of this.ofKind(GreatFish.BlackTortoise)) {
      if (!(tortoise instanceof ModuleTortoise)) continue;
      // Shows that the next blow beats the tortoise, or that it has lost another part of its strength.
      if (strength === weak) tortoise.xuanwuXR();
      else if (strength % 10 === 0) tortoise.xuanwuJP();
    }
  }

  /** A player who comes while the seal breaks has missed the message that the guards are gone. */
  private upSealed(): void {
    const isSealed = this.ofKind(GreatFish.BlackTortoise).some((tortoise) => tortoise instanceof ModuleTortoise && tortoise.isSealed);
    if (isSealed && this.guards().length === 0) this.upXuanWuStateChange(true);
  }

  /** Called when the guards are beaten and the seal breaks, or when the tortoise escapes together with the remaining guards. */
  private upXuanWuStateChange(isUnsealed: boolean): void {
    for (const guard of this.guards()) this.take(guard, () => guard.onDeadSelf());
    for (const tortoise of this.ofKind(GreatFish.BlackTortoise)) {
      if (!isUnsealed) this.take(tortoise, () => tortoise.onDeadSelf(), true);
      else if (tortoise instanceof ModuleTortoise) tortoise.xuanwuJF();
    }
    if (!isUnsealed) AudioManager.sound('effect/xuanwu/X_Pao');
  }

  /** Shows and pays what a boss gives for a hit. */
  private pay(kind: number, score: number, chair: number): void {
    const { fish, ledger, low } = this.room;
    const claim = ledger.owe(chair, score);
    const win = { ...payingHit, KindID: kind, Score: score, ownerChairId: chair, Cannon: 0, claim };
    if (GlobalManager.isEnterBackGround) claim.pay();
    else low.tellWin(win, placeOfKind(fish, kind));
  }

  private tellFallen(kind: number, score: number, name: string): void {
    const guard = guards.get(kind);
    const { x, y } = middle();
    if (!guard || GlobalManager.isEnterBackGround) return;
    showPrefab(this.room.high.plates, 'guardFallen', { x, y: y + 190 }, (node) => {
      if (this.fallen?.isValid) this.fallen.destroy();
      this.fallen = node;
      node?.getComponent(GuardFallen)?.init(guard, score, name);
    });
  }

  private take(fish: Fish, end: () => void, isFleeing = false): void {
    this.room.fish.removeDeadFish(fish, isFleeing);
    end();
    this.room.items.lock.drop(fish.fishId);
  }

  private guards(): Fish[] {
    return [...guards.keys()].flatMap((kind) => this.ofKind(kind));
  }

  private ofKind(kind: number): readonly Fish[] {
    return this.room.fish.getFishByKindId(kind);
  }
}
