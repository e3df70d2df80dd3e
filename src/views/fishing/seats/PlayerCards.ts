import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { UserConfigData } from '#data/UserConfigData';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { aboveItems } from '../room/freePlaces';
import { besideCannon } from '../room/seatPlaces';
import type { ModuleFishUIPlayerInfo } from './ModuleFishUIPlayerInfo';

/** The card's distance from the cannon: towards the middle, so that it doesn't cover the side buttons, and into the sea. */
const away = { aside: 90, inward: 190 };
/** How far the card reaches to each side, and below its middle. */
const reach = { half: 195, below: 142 };

/** Shows the card of a player at the table. Only one card can be open. */
export class PlayerCards {
  private card: Node | null = null;
  private chair = -1;
  private isComing = false;

  constructor(private readonly layer: Component) {}

  /** Opens the card of another player, if the server allows it. */
  askFor(chair: number): void {
    const isOpen = UserConfigData.findCfg('userinfo') !== 0 && UserConfigData.findCfg('otheruserinfo') !== 0;
    if (isOpen) this.toggle(chair);
    else Mgr.alertTxt('tip_71');
  }

  /** Closes the card of a player who has left. */
  leave(chair: number): void {
    if (this.card?.isValid && this.chair === chair) ResManager.instance().destroyNode(this.card);
  }

  /** Opens a player's card. If any card is open, closes it instead. */
  toggle(chair: number): void {
    if (this.card?.isValid) {
      ResManager.instance().destroyNode(this.card);
      return;
    }
    if (this.isComing) return;
    this.isComing = true;
    ResManager.instance().loadPrefab('Prefabs/ModuleFishUIPlayerInfo', (_error, prefab) => {
      this.isComing = false;
      // The card is added to the seats' parent, so that it covers the coins that are won meanwhile.
      const over = this.layer.node.parent;
      if (!prefab || !over?.isValid) return;
      this.chair = chair;
      this.card = ResManager.instance().instantiateNode(prefab);
      this.card.position = over.convertToNodeSpace(aboveItems(besideCannon(chair, away.aside, away.inward), reach));
      over.addChild(this.card);
      (this.card.getComponent('ModuleFishUIPlayerInfo') as ModuleFishUIPlayerInfo).ctor(chair);
    });
  }
}
