import { ShopType } from '#common/charges/ShopManager';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { say } from '#i18n/say';
import { SocketMananger } from '#network/socket/SocketMananger';
import { packCannonWing } from '#rules/cannonWing';
import type { Wardrobe } from './Wardrobe';
import { finestFirst, type Wearable, wearables } from './wearables';

type Category = 'all' | 'own' | 'notown';
type Action = 'equip' | 'unequip' | 'obtain';

const wingTab = '2';
const names = { equip: 'tip_388', unequip: 'tip_390', obtain: 'tip_389' } as const;
/** Prizes of festivals. No button leads to them, because they can't be had at other times. */
const eventPrizes = [10212, 10213, 10214, 10215, 10216, 10217, 10218, 10219, 10220, 10221, 10311];
/** Where other cannons and wings can be had, by their `JumpType`. For all other types, only a text says how. */
const ways: Partial<Record<number, () => void>> = {
  1: () => Mgr.showWin1('Win1VipPower'),
  2: () => Mgr.showShop(ShopType.weekly),
};

/** Changes the player's cannon and wings at the table. */
export class Win1ChangeCannon extends WinBase {
  readonly wardrobe!: Wardrobe;
  readonly allToggle!: Toggle;
  readonly btnEquip!: Node;
  readonly labEquip!: Label;

  private isWing = false;
  private chosen: Wearable | null = null;

  override onLoad(): void {
    this.wardrobe.onChosen = (item) => this.crtLeftPaoInfo(item);
    this.hears('ChangeBulletType', () => this.close());
    this.showCategory('all');
  }

  /** The player's automatic fire goes on while the window is open. */
  override onEnable(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
  }

  changeShowBtn(_event: TouchEvent, tab: string): void {
    this.isWing = tab === wingTab;
    for (const label of this.allToggle.node.getComponentsInChildren(Label)) say(label, this.isWing ? 'tip_387' : 'tip_386');
    this.allToggle.isChecked = true;
    this.showCategory('all');
  }

  doClickCategory(_event: TouchEvent, category: Category): void {
    this.showCategory(category);
  }

  doEquip(): void {
    const { chosen, isWing } = this;
    const action = chosen && actionFor(chosen);
    if (!action) return;
    const { ItemId, JumpType, JumpPrompt } = chosen.row;
    if (action === 'obtain') {
      const go = ways[JumpType] ?? (() => Mgr.alertTxt(JumpPrompt));
      go();
      return;
    }
    const [cannon, wing] = worn();
    const wingThen = action === 'unequip' ? null : isWing ? ItemId : wing;
    SocketMananger.send('ChangeBulletType', { BulletType: packCannonWing(isWing ? cannon : ItemId, wingThen) });
  }

  private showCategory(category: Category): void {
    const { isWing } = this;
    const [cannon, wing] = worn();
    const rows = isWing ? CannonData.getAllWing() : finestFirst(CannonData.getAllCannon());
    const shown = rows.filter((row) => category === 'all' || CannonData.chkIsValid(row) === (category === 'own'));
    // If the category is empty, the list stays as it was.
    if (shown.length === 0) return;
    const other = isWing ? CannonData.getCannonCfg(cannon) : CannonData.getWingCfg(wing ?? 0);
    this.wardrobe.fill(wearables(shown, isWing ? wing : cannon), other);
  }

  private crtLeftPaoInfo(item: Wearable): void {
    this.chosen = item;
    const action = actionFor(item);
    this.btnEquip.active = action !== null;
    if (action) say(this.labEquip, names[action]);
  }
}

/** The cannon and the wings at the player's seat. */
function worn(): [cannon: number, wing: number | null] {
  const own = GameSceneData.getUserChairId();
  return [GameSceneData.getPaoId(own) ?? CannonData.getPaoId(), GameSceneData.getWingId(own)];
}

/** What the button offers for this cannon or wing. Wings can be taken off, but a cannon can only be replaced by another one. */
function actionFor({ row, isWorn }: Wearable): Action | null {
  if (isWorn) return row.CannonType === 1 ? 'unequip' : null;
  if (CannonData.chkIsValid(row)) return 'equip';
  return eventPrizes.includes(row.ItemId) ? null : 'obtain';
}
