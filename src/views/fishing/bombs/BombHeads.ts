import { Mgr } from '#common/Mgr';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { gamestate } from '#GameUtils/gamestate';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { bombTargets } from '#rules/room/bombTargets';
import { playOnce } from '../effects/playOnce';
import type { Fish, Room } from '../room/parts';
import { flyBomb } from './BombFlight';
import { BombMarks } from './BombMarks';

const blast = 'res/ani/blast';
/** What each does to its fish. */
const blasts: Readonly<Record<number, string>> = {
  [ItemId.BronzeBullet]: 'bronze',
  [ItemId.SilverBullet]: 'silver',
  [ItemId.GoldBullet]: 'gold',
};

/** Bomb heads: a seat chooses one, and throws it at a fish that it can catch. */
export class BombHeads {
  /** Gold that the own ones have won in this room, by item. */
  readonly won = new Map<number, number>();
  /** The own one may be thrown. */
  private canSendFish = false;
  /** Fish that somebody's bomb head flies to. */
  private readonly doomed = new Set<number>();
  private readonly marks: BombMarks;

  /** `clear` ends what runs at a seat; its shots scatter again after the throw. */
  constructor(
    private readonly room: Room,
    private readonly clear: (chair: number) => void,
  ) {
    this.marks = BombMarks.over(room.camera, room.fish);
    observe(room.control, 'SelectBomb', (answer) => this.onSelectBomb(answer));
    observe(room.control, 'SendBomb', (answer) => this.onSendBomb(answer));
    room.follow({ begins: () => this.reset() });
  }

  /** The new scene tells who holds one. */
  private reset(): void {
    this.doomed.clear();
    this.arm(GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId()));
  }

  /** The player touches the sea: the own one flies to the fish there. */
  throwAt(point: Point): void {
    const fish = this.room.hits.fishAt(point).find(isTarget);
    if (!this.canSendFish || !fish || !gamestate.chkCanSendInFishing()) return;
    if (this.doomed.has(fish.fishId)) {
      Mgr.alertTxt('tip_570');
      return;
    }
    const PID = GameSceneData.getCurUseDanTouByChairId(GameSceneData.getUserChairId());
    if (PID === null) return;
    this.arm(false);
    SocketMananger.send('SendBomb', { PID, FishID: [fish.fishId], Counts: this.room.ui.useCount });
  }

  private onSelectBomb(answer: ResponseOf<'SelectBomb'>): void {
    const { ui } = this.room;
    const { ChairID: chair = 0, PID = 0, SelectType = false } = answer;
    this.hold(chair, PID, SelectType);
    ui.onUserDanToucBack(answer);
    if (GameSceneData.isOwnChair(chair)) {
      this.arm(SelectType);
      if (!SelectType) this.room.cannon.setAutoPause(false);
    } else if (SelectType) {
      this.clear(chair);
      this.room.bullets.onClearBulletFishId(chair);
    }
  }

  private onSendBomb(answer: ResponseOf<'SendBomb'>): void {
    const { ui, ledger, seats } = this.room;
    const { ChairID: chair = 0, PID = 0, Score = 0, Counts = 0, SelectType = false } = answer;
    const [target = 0, marked = 0] = answer.FishID;
    if (GameSceneData.isOwnChair(chair)) {
      this.arm(false);
      this.room.cannon.setAutoPause(false);
      if (marked) {
        BagData.addItemCnt(PID, -Counts);
        this.won.set(PID, (this.won.get(PID) ?? 0) + Score);
      } else Mgr.alertTxt('ui_bomb_kept');
    }
    ui.onUserDanToucBack(answer);
    if (!marked) {
      this.hold(chair, PID, SelectType);
      return;
    }
    this.doomed.add(target);
    // Paid when it arrives, and also when it never does.
    const claim = ledger.owe(chair, Score);
    const KindID = this.room.fish.getFishKindIdById(target);
    seats.playShoot(chair);
    // The flight is long enough for that.
    assets.preload('skeleton', blast);
    flyBomb(this.room, chair, target, (place) => {
      playOnce(this.room.high.plates, blast, blasts[PID] ?? 'bronze', place);
      AudioManager.sound(AudioManager.GAME_SFX.dantou_boom);
      this.room.scenery.shakeScreenAct();
      claim.pay();
      this.hold(chair, PID, SelectType);
      this.doomed.delete(target);
      this.room.catches.deal({ ChairID: chair, DeadInfo: [{ ID: target, KindID, Score, Params: [] }] }, false);
    });
  }

  private hold(chair: number, item: number, isHeld: boolean): void {
    const { seats, ui } = this.room;
    GameSceneData.setPlayerZhaDanToucState(chair, item, isHeld);
    seats.crtPlayerInfoView(chair, false);
    seats.onUserDataRefresh();
    ui.refreshUI();
  }

  private arm(canSend: boolean): void {
    const { high } = this.room;
    this.canSendFish = canSend;
    this.marks.isOn = canSend;
    if (canSend) high.showZhaDanTouTips();
    else high.hideZhaDanTouTips();
  }
}

function isTarget(fish: Fish): boolean {
  return bombTargets.includes(fish.kindId) && fish.chkIsLive() && !fish.chkIsSpecialCallFish();
}
