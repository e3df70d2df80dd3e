/*
 * Fills the wardrobe with cannons or wings, as the tab says, and fills it again when the worn
 * cannon changes, a purchase succeeds or the bag's data arrives. Opening an item shows its window;
 * asking for one that isn't owned leads to where it can be had.
 */
import type { PageTab } from '#common/forms/Pages';
import { Mgr } from '#common/Mgr';
import { jump } from '#common/navigation/jump';
import { PageBase } from '#common/page/PageBase';
import { CannonData } from '#data/CannonData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { Wardrobe } from './Wardrobe';
import { finestFirst, type Wearable, wearables } from './wearables';

interface WearTab extends PageTab {
  readonly isWing?: boolean;
}

/** Lists all cannons or all wings. What is worn comes first. */
export class WingScript extends PageBase {
  readonly wardrobe!: Wardrobe;

  private isWing = false;

  setTab({ isWing = false }: WearTab): void {
    this.isWing = isWing;
    // Before loading, only the choice is kept, and `onLoad` shows the items later.
    if (this.life.loaded) this.showItems();
  }

  override onLoad(): void {
    this.wardrobe.onOpened = open;
    this.wardrobe.onAsked = (item) => {
      if (CannonData.chkIsValid(item.row)) open(item);
      else jump(item.row.Get);
    };
    LNotificationCenter.addObserver(this, NotifyKey.changePao, this.showItems);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, this.showItems);
    this.hears('BackPackResp', () => this.showItems());
    this.showItems();
  }

  private showItems(): void {
    const { isWing } = this;
    const [cannon, wing] = [CannonData.getPaoId(), CannonData.getWingId()];
    const all = finestFirst(isWing ? CannonData.getAllWing() : CannonData.getAllCannon());
    // The sort is stable, so the rest stay finest first: A, B (worn), C becomes B, A, C.
    const items = wearables(all, isWing ? wing : cannon).sort((a, b) => Number(b.isWorn) - Number(a.isWorn));
    // The second argument is the worn counterpart: the cannon for a list of wings, the wing for a
    // list of cannons.
    this.wardrobe.fill(items, isWing ? CannonData.getCannonCfg(cannon) : CannonData.getWingCfg(wing));
  }
}

function open({ row, isWorn }: Wearable): void {
  Mgr.showWin2('Win2NewBagItem', (_window, card) => card.setItemInfo(row, isWorn));
}
