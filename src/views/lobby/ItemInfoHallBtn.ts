import { RedPointManager } from '#common/redPoints/RedPointManager';
import { findEntry } from '#common/windows/entries';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { ActivityData } from '#data/ActivityData';
import { PlayerRecord } from '#data/PlayerRecord';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { i18nSprite } from '#i18n/i18nSprite';
import { type HallBtnRow, HallBtnType } from '#rules/lobby';

/** A button of the lobby's bars. */
export class ItemInfoHallBtn extends Component {
  readonly spIcon!: Node;
  config: HallBtnRow | null = null;
  /** Called when the button is tapped. */
  tap: ((button: ItemInfoHallBtn) => void) | null = null;
  private hasContent = true;

  /** Shows the button that this row describes. It is hidden while its feature is off. */
  setData(row: HallBtnRow): void {
    this.config = row;
    this.node.name = row.NodeName;
    this.show(row);
    // Preloads the picture, because a button in a drawer needs it only when the drawer is opened.
    assets.wish('frame', i18nMgr.getSpritePath(this.picture));
  }

  override onEnable(): void {
    const icon = this.spIcon.getComponent(i18nSprite);
    if (icon && this.config) icon.string = this.picture;
  }

  private get picture(): string {
    return `hall/btn/${this.config?.ResName}`;
  }

  /** Shows or hides the button again, because an activity may have begun or ended, or a purchase may have unlocked it. */
  follow(): void {
    const { config } = this;
    if (!config) return;
    const { activeId, MultipleLimit, VipLimit, NodeName } = config;
    const mayChange = activeId || MultipleLimit || VipLimit || FunSwitchManager.switchName[NodeName];
    if (mayChange) this.show(config);
  }

  /** Hides the button while there is nothing behind it for this player, even if all conditions of its row are met. */
  showIf(hasContent: boolean): void {
    this.hasContent = hasContent;
    if (this.config) this.show(this.config);
  }

  /** For a drawer: lights its red point if one of the buttons in it has something for the player. */
  gathers(buttons: readonly Node[]): void {
    const isLit = ({ active, name }: Node) => {
      const { red } = findEntry(name) ?? {};
      return active && red !== undefined && RedPointManager.getRedState(red);
    };
    const point = this.node.getChildByName('spRedPoint');
    if (point) point.active = buttons.some(isLit);
  }

  checkVisible(): boolean {
    const button = this.config?.NodeName ?? '';
    const name = FunSwitchManager.switchName[button];
    return name === undefined || FunSwitchManager.getSwitchState(name);
  }

  onClick(): void {
    this.tap?.(this);
  }

  private show(row: HallBtnRow): void {
    const isUsable = this.checkVisible();
    this.node.active = this.hasContent && isUsable && isOpen(row);
    const { red, redAt = [] } = findEntry(row.NodeName) ?? {};
    if (red && isUsable) RedPointManager.onSetItemRedIcon(this.node, red, 0, ...redAt);
  }
}

/** Buttons in a drawer are always open: the drawer's own button decides. */
function isOpen({ Type, activeId = 0, MultipleLimit, VipLimit }: HallBtnRow): boolean {
  if (Type === HallBtnType.inside) return true;
  const isSeason = activeId <= 0 || ActivityData.isActivityOpen(activeId);
  return isSeason && PlayerRecord.Cannon() >= MultipleLimit && PlayerRecord.VipLevel() >= VipLimit;
}
