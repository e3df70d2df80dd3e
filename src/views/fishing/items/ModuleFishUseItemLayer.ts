import { Mgr } from '#common/Mgr';
import { Res } from '#common/res/Res';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeIn, fadeOut, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Widget } from '#engine/controls/Widget';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { i18nMgr } from '#i18n/i18nMgr';
import { keepsBusy } from '#rules/room/SpecialGame';
import { itemsRise, secondLine } from '../room/freePlaces';
import type { Room } from '../room/parts';
import { isFree } from '../seats/buffs';
import type { Buying } from './Buying';
import type { LockMarker } from './LockMarker';
import type { ModuleItemBtn } from './ModuleItemBtn';
import { type Prop, props } from './props';
import type { WeaponBar } from './WeaponBar';

/** The height of the items above the screen's lower edge. */
const itemsAbove = 90;
/** The height of the temple's weapons above the items. */
const weaponsAbove = 92;
/** The height of the tip above its button. */
const tipAbove = 92;

/** The bar at the bottom of the screen with the items that the player can use. */
export class ModuleFishUseItemLayer extends Component {
  /** Holds the items and everything around them. */
  place!: Widget;
  /** The plate behind the buttons. */
  bar!: Node;
  buttons!: ModuleItemBtn[];
  weapons!: WeaponBar;
  marker!: LockMarker;
  /** A tip that a long press uses an item again and again. It is shown once a day. */
  skillTip!: Node;

  private room!: Room;
  private buying!: Buying;
  /**
   * Whether the player has begun to play in this room. Automatic use stays switched on from room to room, but doesn't use up items before
   * that.
   */
  private hasBegun = false;
  private width = 0;

  join(room: Room, buying: Buying): void {
    this.room = room;
    this.buying = buying;
    this.weapons.join(room);
  }

  override onLoad(): void {
    const { ON_UPDATE_USER_INFO, ON_CRAB_BUFFER } = G.NotifyKey;
    for (const key of [ON_UPDATE_USER_INFO, ON_CRAB_BUFFER]) LNotificationCenter.addObserver(this, key, this.refreshUI);
    for (const [i, prop] of props.entries()) {
      const button = this.buttons[i] as ModuleItemBtn;
      button.callFunc = () => this.doPropTap(prop);
      if (prop.auto) button.touchTapFunc = () => (prop.auto?.isOpen() ? this.beginAuto(prop) : this.doPropTap(prop));
      button.init(Res.imgItemPath(prop.item));
      button.nameLabel.string = i18nMgr._getLabel(FuncCfg.getItemDataByID(prop.item)?.Name ?? '');
    }
  }

  /** Shows the items that this room allows. Called when the scene has arrived. */
  crtItemMenu(): void {
    this.hasBegun = false;
    this.arrange();
    this.weapons.begin();
    this.refreshUI();
  }

  /** Called when the player touches the sea. */
  onTouch(): void {
    this.hasBegun = true;
  }

  buttonOf(item: number): ModuleItemBtn | undefined {
    return this.buttons[props.findIndex((prop) => prop.item === item)];
  }

  refreshUI(): void {
    this.weapons.refresh();
    for (const [i, prop] of props.entries()) {
      const { item, cannon } = prop;
      const button = this.buttons[i] as ModuleItemBtn;
      const count = BagData.getItemCnt(item);
      if (count > 0) button.updateItemCounts(count);
      else if (isFree(item)) button.showFree();
      else button.showPrice(FuncCfg.getItemDataByID(item)?.BuyPrice ?? 0);
      if (mayUse(prop)) button.clearLock();
      else button.initLock(`${cannon}${i18nMgr._getLabel('game_113')}`);
    }
  }

  override update(dt: number): void {
    if (stage.width !== this.width || itemsAbove + itemsRise() !== this.place.bottom) this.arrange();
    const { fish, seats } = this.room;
    for (const [i, prop] of props.entries()) {
      const { state } = prop;
      const button = this.buttons[i] as ModuleItemBtn;
      const left = this.room.items.timeLeft(state);
      if (left <= 0) this.useAgain(prop);
      button.auto.active = isAutomatic(prop);
      if (left > 0) button.showTime(left, this.room.items.timeOf(state));
      else button.clearTimerBar();
    }
    const own = GameSceneData.getUserChairId();
    const locked = this.room.items.lock.fish;
    const cannon = locked && own !== null ? seats.getCannonWorldPos(own) : null;
    if (!locked || !cannon) {
      if (this.marker.node.active) this.marker.hide();
      return;
    }
    const space = this.marker.node;
    this.marker.follow(locked, space.convertToNodeSpace(fish.getWorldPos(locked.fishId)), space.convertToNodeSpace(cannon), dt);
  }

  /**
   * Handles the server's answer to the player's use of an item. If the server refused it, automatic use is switched off, so that it doesn't
   * ask again and again.
   */
  doUsePropBack({ PID = 0, ResCode = 0 }: { PID?: number; ResCode?: number }): void {
    const auto = props.find(({ item }) => item === PID)?.auto;
    if (auto && ResCode > 0) G[auto.flag] = false;
  }

  closeTip(): void {
    this.skillTip.stopAllActions();
    this.skillTip.active = false;
  }

  private doPropTap(prop: Prop): void {
    const { auto } = prop;
    if (auto) this.hintAtAuto(prop.item);
    if (auto && G[auto.flag]) {
      G[auto.flag] = false;
      Mgr.alertTxt(auto.off);
      return;
    }
    // The rage item locks fish itself, so the automatic lock is switched off.
    if (prop.state === 'double') G.SUODINGAUTO = false;
    this.doPropClick(prop);
  }

  private beginAuto(prop: Prop): void {
    const { auto, item, state } = prop;
    if (!auto || G[auto.flag] || (BagData.getItemCnt(item) < 2 && !isFree(item)) || !mayUse(prop)) return;
    if (state === 'lock' && this.room.items.timeLeft('double') > 0) return;
    this.hintAtAuto(item);
    G.SUODINGAUTO = G.KUANGBAOAUTO = false;
    G[auto.flag] = this.hasBegun = true;
    Mgr.alertTxt(auto.on);
  }

  /** Uses an automatic item again. Switches it off when none is left, or when the player may no longer use it. */
  private useAgain(prop: Prop): void {
    if (!this.hasBegun || !prop.auto || !isAutomatic(prop)) return;
    if (keepsBusy(GameSceneData.getSpecialGameType(GameSceneData.getUserChairId()))) return;
    if (mayUse(prop) && (BagData.getItemCnt(prop.item) > 0 || isFree(prop.item))) this.use(prop);
    else G[prop.auto.flag] = false;
  }

  private hintAtAuto(item: number): void {
    const key = `HASPOP${PlayerRecord.UserID()}`;
    const today = GlobalTimer.today();
    if (LS.get(key, '') === today) return;
    LS.set(key, today);
    const { skillTip } = this;
    const { x = 0, y = 0 } = this.buttonOf(item)?.node ?? {};
    Object.assign(skillTip, { active: true, opacity: 0, x, y: y + tipAbove });
    skillTip.runAction(
      sequence(
        fadeIn(0.5),
        delay(1.5),
        fadeOut(0.5),
        call(() => this.closeTip()),
      ),
    );
  }

  private doPropClick(prop: Prop): void {
    const { item, state, blocked } = prop;
    // While the player steers a rocket, only the freeze item has any effect.
    if (GameSceneData.getRocketSwitch() && state !== 'freeze') return;
    if (this.room.items.timeLeft(state) > 0 || (this.room.seats.isjgping && state !== 'freeze')) {
      if (blocked) Mgr.alertTxt(blocked);
      return;
    }
    if (!mayUse(prop)) Mgr.alertTxt('tip_167');
    else if (BagData.getItemCnt(item) > 0 || isFree(item)) this.use(prop);
    else if (state === 'freeze' && this.room.pushes.hasFormation) Mgr.alertTxt('tip_575');
    else this.buying.buy({ item, vip: prop.vip, use: () => this.use(prop) });
  }

  private use({ item, point, sound }: Prop): void {
    if (!this.room.items.ask({ PID: item, Counts: 1 })) return;
    if (BagData.getItemCnt(item) > 0) RecodeData.sendRecodeById(point);
    if (sound) AudioManager.sound(sound);
  }

  private arrange(): void {
    this.width = stage.width;
    const isWide = secondLine() === 0;
    const isMatch = GameSceneData.isRoom('match');
    this.bar.active = isWide;
    for (const [i, { x, narrow, matchX }] of props.entries()) {
      const { node, nameArea } = this.buttons[i] as ModuleItemBtn;
      nameArea.active = isWide;
      node.active = !isMatch || matchX !== null;
      if (isMatch) node.setPosition(matchX ?? 0, 0);
      else if (isWide) node.setPosition(x, 0);
      else node.setPosition(...narrow);
    }
    this.weapons.node.y = weaponsAbove + secondLine();
    this.place.bottom = itemsAbove + itemsRise();
    this.place.updateAlignment();
  }
}

/** Whether the player's multiple is high enough for an item. Players who have bought free rage for this room can use it at any multiple. */
const mayUse = ({ item, state, cannon }: Prop) => PlayerRecord.Cannon() >= cannon || (state === 'double' && isFree(item));

function isAutomatic({ auto }: Prop): boolean {
  return auto !== undefined && G[auto.flag];
}
