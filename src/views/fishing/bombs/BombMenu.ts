import { Mgr } from '#common/Mgr';
import { Res } from '#common/res/Res';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeIn, fadeOut, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import { keepsBusy } from '#rules/room/SpecialGame';
import { middle } from '../effects/placeOfCatch';
import { showPrefab } from '../effects/showPrefab';
import type { Buying } from '../items/Buying';
import type { ModuleItemBtn } from '../items/ModuleItemBtn';
import { buttonsReach, onScreen } from '../room/freePlaces';
import type { Room } from '../room/parts';
import { overCannon } from '../room/seatPlaces';
import { BanthuseBombNode } from './BanthuseBombNode';
import type { BombPicker } from './BombPicker';

interface Bomb {
  item: number;
  /** The number that is sent to the statistics when the bomb is chosen. */
  point: number;
  /** The text that is shown if the player has none. The nuclear bomb has no such text, because it can be bought. */
  none?: string;
}

const bombs: readonly Bomb[] = [
  { item: ItemId.NuclearBomb, point: 100 },
  { item: ItemId.GoldBullet, point: 99, none: 'tip_163' },
  { item: ItemId.SilverBullet, point: 98, none: 'tip_161' },
  { item: ItemId.BronzeBullet, point: 97, none: 'tip_93' },
];
/** Milliseconds after a choice in which nothing else can be chosen. */
const cools = 2000;
/** Seconds for which the row opens by itself: when the player has come into the room, and when the player has got a bomb. */
const opensFor = 5;
const dropOpensFor = 10;
/** Milliseconds for which the row then ignores taps, because it may open where the player is firing. */
const untouchable = 1000;
/** If the player has so many nuclear bombs or more, a window asks how many are dropped. */
const several = 3;
/** The distance of the number's picker from the player's cannon, and the space that it needs to each side. */
const picker = { distance: 195, half: 150 };

/** The menu with the player's bombs. It also shows which bomb is chosen. */
export class BombMenu extends Component {
  total!: Label;
  arrow!: Node;
  row!: Node;
  buttons!: ModuleItemBtn[];
  /** The sign that a tap puts the chosen bomb away. */
  cancelSp!: Node;
  timerBar!: Node;
  timerSp!: Sprite;
  picker!: BombPicker;

  private room!: Room;
  private buying!: Buying;
  private danTouFold = true;
  private usableFrom = 0;
  /** The time of the last choice. Null if something else can be chosen again. */
  private chosenAt: number | null = null;
  private pid = 0;
  /** The number of bombs at the last update. */
  private known = Number.POSITIVE_INFINITY;

  join(room: Room, buying: Buying): void {
    this.room = room;
    this.buying = buying;
  }

  get useCount(): number {
    return this.picker.useCount;
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.refreshUI);
    for (const [i, bomb] of bombs.entries()) {
      const button = this.buttons[i] as ModuleItemBtn;
      button.callFunc = () => {
        if (clock.now() < this.usableFrom) return;
        if (bomb.item === ItemId.NuclearBomb) this.domineClick();
        else this.choose(bomb);
      };
      button.init(Res.imgItemPath(bomb.item));
      button.nameArea.active = false;
    }
  }

  /** Opens the row for a moment if the player has bombs. Called when the scene has arrived. */
  crtDanToucMenu(): void {
    this.node.active = !GameSceneData.isTimeTemple() && !GameSceneData.isRoom('match');
    this.known = Number.POSITIVE_INFINITY;
    this.refreshUI();
    const own = GameSceneData.getUserChairId();
    this.pid = GameSceneData.getCurUseDanTouByChairId(own) ?? 0;
    this.cancelSp.active = this.pid > 0;
    // If the connection was lost while a bomb head was chosen, the picker may still be open.
    if (this.pid === 0) this.picker.close();
    if (this.node.active && this.countAll() > 0 && this.danTouFold) this.dantouFold(opensFor);
  }

  refreshUI(): void {
    for (const [i, { item }] of bombs.entries()) {
      const button = this.buttons[i] as ModuleItemBtn;
      const count = BagData.getItemCnt(item);
      if (count > 0 || item !== ItemId.NuclearBomb) button.updateItemCounts(count);
      else button.showPrice(FuncCfg.getItemDataByID(item)?.BuyPrice ?? 0);
    }
    const count = this.countAll();
    this.total.string = String(count);
    // The player has just got a bomb.
    if (count > this.known && this.danTouFold) this.dantouFold(dropOpensFor);
    this.known = count;
  }

  /** Opens the row until it is closed by a tap, and returns the nuclear bomb's button, so that a hand can point at it. */
  showNuclear(): Node {
    if (this.danTouFold) this.dantouFold();
    this.row.stopAllActions();
    this.row.opacity = 255;
    return (this.buttons[0] as ModuleItemBtn).node;
  }

  doDanTouClick(): void {
    if (this.chosenAt !== null) Mgr.alertTxt('tip_91');
    else if (this.cancelSp.active) {
      // A second request, or one after a throw, would choose the bomb head again.
      this.cancelSp.active = false;
      if (this.room.bombs.canSendFish) SocketMananger.send('SelectBomb', { PID: this.pid });
    } else this.dantouFold();
  }

  /** Called when a player has chosen a bomb head, put it away or thrown it. */
  onUserDanToucBack({ ChairID, PID = 0, SelectType = false }: { ChairID?: number; PID?: number; SelectType?: boolean }): void {
    if (!GameSceneData.isOwnChair(ChairID)) return;
    this.refreshUI();
    if (SelectType) {
      this.pid = PID;
      this.cool();
      return;
    }
    this.pid = 0;
    this.chosenAt = null;
    this.cancelSp.active = this.timerBar.active = false;
    this.picker.close();
  }

  override update(): void {
    if (this.chosenAt === null) return;
    const left = 1 - (clock.now() - this.chosenAt) / cools;
    this.timerSp.fillRange = left;
    if (left > 0) return;
    this.chosenAt = null;
    this.timerBar.active = false;
    this.cancelSp.active = this.pid > 0;
  }

  private countAll(): number {
    return bombs.reduce((sum, { item }) => sum + BagData.getItemCnt(item), 0);
  }

  private choose({ item, point, none = '' }: Bomb): void {
    const own = GameSceneData.getUserChairId();
    if (GameSceneData.chkPlayerZhaDanTou(own) || !gamestate.chkCanSendInFishing()) return;
    if (keepsBusy(GameSceneData.getSpecialGameType(own))) Mgr.alertTxt('tip_92');
    else if (BagData.getItemCnt(item) <= 0) Mgr.alertTxt(none);
    else {
      RecodeData.sendRecodeById(point);
      GameSceneData.setDantouid(item);
      const { x, y } = overCannon(own, picker.distance, picker.distance);
      const place = onScreen(x, y, buttonsReach.row + picker.half, 0);
      this.picker.open(item, BagData.getItemCnt(item), this.node.convertToNodeSpace(place));
      this.cool();
      SocketMananger.send('SelectBomb', { PID: item });
      this.dantouFold();
    }
  }

  private domineClick(): void {
    RecodeData.sendRecodeById(100);
    if (PlayerRecord.Cannon() === 20) RecodeData.sendRecodeById(158);
    const own = GameSceneData.getUserChairId();
    const count = BagData.getItemCnt(ItemId.NuclearBomb);
    if (keepsBusy(GameSceneData.getSpecialGameType(own)) || GameSceneData.chkPlayerZhaDanTou(own)) Mgr.alertTxt('tip_92');
    else if (!this.room.pushes.mineAble) Mgr.alertTxt('tip_162');
    else if (count === 0) this.buying.buy({ item: ItemId.NuclearBomb, vip: 0, use: () => this.domineClick() });
    else if (count < several) this.drop(1);
    else this.askHowMany(count);
  }

  private askHowMany(count: number): void {
    const layer = this.room.ui.node;
    showPrefab(layer, 'banthuseBombNode', middle(), (node) =>
      node?.getComponent(BanthuseBombNode)?.init(count, (chosen) => this.drop(chosen)),
    );
  }

  private drop(Counts: number): void {
    if (!this.room.items.ask({ PID: ItemId.NuclearBomb, Counts })) return;
    this.cool();
    if (!this.danTouFold) this.dantouFold();
  }

  private cool(): void {
    this.chosenAt = clock.now();
    this.timerBar.active = true;
    this.cancelSp.active = false;
  }

  /** Opens or closes the row. If `seconds` are given, it closes again by itself after that time. */
  private dantouFold(seconds?: number): void {
    const { row, arrow } = this;
    this.danTouFold = !this.danTouFold;
    LNotificationCenter.postNotification(NotifyKey.ON_SHOW_NEWPLAYER_JUMP_FISHERY, this.danTouFold);
    this.usableFrom = seconds ? clock.now() + untouchable : 0;
    arrow.scaleX *= -1;
    row.stopAllActions();
    if (this.danTouFold) {
      row.runAction(
        sequence(
          fadeOut(0.1),
          call(() => {
            row.active = false;
          }),
        ),
      );
      return;
    }
    row.active = true;
    row.opacity = 0;
    row.runAction(
      seconds
        ? sequence(
            fadeIn(0.1),
            delay(seconds),
            call(() => this.dantouFold()),
          )
        : fadeIn(0.1),
    );
  }
}
