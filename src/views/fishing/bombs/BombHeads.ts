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
/** The explosion of each bomb head. */
const blasts: Readonly<Record<number, string>> = {
  [ItemId.BronzeBullet]: 'bronze',
  [ItemId.SilverBullet]: 'silver',
  [ItemId.GoldBullet]: 'gold',
};

/** Players choose a bomb head and throw it at certain fish, which they then catch. */
export class BombHeads {
  /** The gold that the player's bomb heads have won in this room, by item. */
  readonly won = new Map<number, number>();
  /** Whether the player has chosen a bomb head and can throw it now. */
  canSendFish = false;
  /** The ids of fish to which a bomb head is flying. */
  private readonly doomed = new Set<number>();
  private readonly marks: BombMarks;

  /** `clear` ends the items that are active at a seat, except split shots, which continue after the throw. */
  constructor(
    private readonly room: Room,
    private readonly clear: (chair: number) => void,
  ) {
    this.marks = BombMarks.over(room.camera, room.fish);
    observe(room.control, 'SelectBomb', (answer) => this.onSelectBomb(answer));
    observe(room.control, 'SendBomb', (answer) => this.onSendBomb(answer));
    room.follow({ begins: () => this.reset() });
  }

  /** Called when a scene begins. It says which players hold a bomb head. */
  private reset(): void {
    this.doomed.clear();
    this.arm(GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId()));
  }

  /** Throws the player's bomb head at the fish under the finger. */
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
    // The second number is 0 if nothing was thrown. It may also be missing.
    const [target = 0, marked = target] = answer.FishID;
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
    // The win is paid when the bomb head arrives, or when its flight is cut off.
    const claim = ledger.owe(chair, Score);
    const KindID = this.room.fish.getFishKindIdById(target);
    seats.playShoot(chair);
    // Loads the explosion while the bomb head flies.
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
