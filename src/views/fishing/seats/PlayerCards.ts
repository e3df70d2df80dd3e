import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { UserConfigData } from '#data/UserConfigData';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { besideCannon, isWideScreen, overWeapons, placeOf } from '../room/seatPlaces';
import type { ModuleFishUIPlayerInfo } from './ModuleFishUIPlayerInfo';

/** From the cannon: towards the middle, clear of the buttons at the side, and into the sea. On narrow screens the items lie below. */
const aside = 90;
const away = { wide: 190, narrow: 270 };

/** The card about a player at the table: one at a time. */
export class PlayerCards {
  private card: Node | null = null;
  private chair = -1;
  private isComing = false;

  constructor(private readonly layer: Component) {}

  /** About another player, where the server allows it. */
  askFor(chair: number): void {
    const isOpen = UserConfigData.findCfg('userinfo') !== 0 && UserConfigData.findCfg('otheruserinfo') !== 0;
    if (isOpen) this.toggle(chair);
    else Mgr.alertTxt('tip_71');
  }

  /** Nobody sits there any more. */
  leave(chair: number): void {
    if (this.card?.isValid && this.chair === chair) ResManager.instance().destroyNode(this.card);
  }

  /** Closes the card that is open, whoever's it is. */
  toggle(chair: number): void {
    if (this.card?.isValid) {
      ResManager.instance().destroyNode(this.card);
      return;
    }
    if (this.isComing) return;
    this.isComing = true;
    ResManager.instance().loadPrefab('Prefabs/ModuleFishUIPlayerInfo', (_error, prefab) => {
      this.isComing = false;
      // Over what is won meanwhile.
      const over = this.layer.node.parent;
      if (!prefab || !over?.isValid) return;
      this.chair = chair;
      this.card = ResManager.instance().instantiateNode(prefab);
      this.card.position = over.convertToNodeSpace(
        besideCannon(chair, aside, isWideScreen() || placeOf(chair).isTop ? away.wide : away.narrow + overWeapons()),
      );
      over.addChild(this.card);
      (this.card.getComponent('ModuleFishUIPlayerInfo') as ModuleFishUIPlayerInfo).ctor(chair);
    });
  }
}
