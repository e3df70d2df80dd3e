/*
 * Shows the player's cannons or wings as a list with a preview. The tab decides which of the two,
 * showItems() builds the list anew from CannonData, and showChosen() brings name, description and
 * preview in line with the chosen item. A change of cannon or a new bag answer leads through
 * showItems() again, which resets the choice to the first item.
 */
import type { Label } from '#engine/text/Label';
import type { PageTab } from '../../../common/forms/Pages';
import type { Rows } from '../../../common/forms/Rows';
import { Mgr } from '../../../common/Mgr';
import { PageBase } from '../../../common/page/PageBase';
import { jump } from '../../../common/utilFunc/jump';
import { CannonData } from '../../../data/CannonData';
import { LNotificationCenter } from '../../../GameUtils/LNotificationCenter';
import { say } from '../../../i18n/say';
import type { CannonStage } from '../userInfo/CannonStage';
import { type Wearable, wardrobe } from './wardrobe';

interface WearTab extends PageTab {
  readonly isWing?: boolean;
}

/** All cannons, or all wings, what is worn first; and how the chosen one looks with the rest of what is worn. */
export class WingScript extends PageBase {
  readonly mList!: Rows<Wearable>;
  readonly aniNode!: CannonStage;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;

  private isWing = false;
  private items: Wearable[] = [];

  setTab({ isWing = false }: WearTab): void {
    this.isWing = isWing;
    // The tab can be set before the page has loaded. Then only the kind is kept, and onLoad()
    // shows the items.
    if (this.life.loaded) this.showItems();
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, 'changePao', this.showItems);
    this.hears('BackPackResp', () => this.showItems());
    this.showItems();
  }

  /** A second tap opens it. */
  onItemClicked(item: Wearable): void {
    if (item.isChosen) this.open(item);
    else this.choose(item);
  }

  /** Its own button. */
  onBtnClicked(item: Wearable): void {
    // An item that the player can't use now leads to where it can be got.
    if (CannonData.chkIsValid(item.row)) this.open(item);
    else jump(item.row.Get);
  }

  private showItems(): void {
    const [rows, worn] = this.isWing
      ? [CannonData.getAllWing(), CannonData.getWingId()]
      : [CannonData.getAllCannon(), CannonData.getPaoId()];
    this.items = wardrobe(rows, worn);
    this.mList.fill(this.items);
    this.mList.scrollTo(0);
    this.showChosen();
  }

  private choose(chosen: Wearable): void {
    // Compares the objects themselves, so the chosen one must come from the current list, not from
    // one before the last showItems().
    for (const item of this.items) item.isChosen = item === chosen;
    this.mList.fill(this.items);
    this.showChosen();
  }

  private showChosen(): void {
    const { row } = this.items.find(({ isChosen }) => isChosen) ?? {};
    // With an empty list nothing is chosen, and the former labels and preview stay.
    if (!row) return;
    say(this.nameLabel, row.Name);
    say(this.desLabel, row.Desc);
    // The preview needs both parts: the chosen item replaces its own kind, and the other part is
    // what the player wears.
    const cannon = this.isWing ? CannonData.getCannonCfg(CannonData.getPaoId()) : row;
    const wing = this.isWing ? row : CannonData.getWingCfg(CannonData.getWingId());
    this.aniNode.show(cannon, wing);
  }

  private open({ row, isWorn }: Wearable): void {
    Mgr.showWin2('Win2NewBagItem', (_window, card) => card.setItemInfo(row, isWorn));
  }
}
