import { Res } from '#common/res/Res';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { i18nMgr } from '#i18n/i18nMgr';

export interface TipInfo {
  /** A text key or a text. If it is empty, the item's card is shown. */
  desc?: string;
  itemid?: number;
}

/** Space around the bubble's text: left and right together, or top and bottom together. */
const padding = 56;
/** Height of the card without its description, and its smallest height. */
const cardHead = 108;
const lowestCard = 168;
/** The smallest distance between the bubble and the edges of the screen. */
const margin = 12;
/** Distance from the point above an item to the point below it. */
const item = 108;

/** Explains an item, or anything else, at a point of the screen. */
export class Win3Tips extends WinBase {
  override isBlockInput = false;

  readonly destipNode!: Node;
  readonly desRichText!: RichText;
  readonly itemNode!: Node;
  /** Holds the item's picture. */
  readonly parentNode!: Node;
  readonly nameLabel!: Label;
  readonly typeLab!: RichText;
  readonly desTxt!: Label;
  readonly arrow!: Node;

  private worldPos: Point | null = null;

  onShowTips(info: TipInfo | null, position: Point | null = null): void {
    const { desc = '', itemid = 0 } = info ?? {};
    this.destipNode.active = desc !== '';
    this.itemNode.active = desc === '';
    if (desc) this.showText(desc);
    else this.showItem(itemid);
    this.worldPos = position;
  }

  override onEnable(): void {
    const { node, worldPos } = this;
    node.position = worldPos && node.parent ? node.parent.convertToNodeSpace(worldPos) : { x: 0, y: 0 };
    if (!worldPos) return;
    const bubble = this.itemNode.active ? this.itemNode : this.destipNode;
    const { arrow } = this;
    // If there is no space above the item, the bubble is shown below it.
    if (worldPos.y + bubble.y + bubble.height + margin > stage.height) {
      arrow.scaleY = -1;
      arrow.y = -item - arrow.y;
      bubble.y = -item - bubble.y - bubble.height;
    }
    // The arrow stays at the point, while the bubble is moved into the screen.
    const room = stage.width / 2 - bubble.width / 2 - margin;
    bubble.x = Math.max(-room, Math.min(worldPos.x - stage.width / 2, room)) - (worldPos.x - stage.width / 2);
    bubble.y = Math.max(bubble.y, margin - worldPos.y);
  }

  private showText(text: string): void {
    const { destipNode, desRichText } = this;
    desRichText.string = i18nMgr._getLabel(text);
    const { width, height } = desRichText.node;
    destipNode.setSize(Math.max(width + padding, 120), height + padding);
    desRichText.node.y = destipNode.height / 2;
  }

  private showItem(id: number): void {
    const row = FuncCfg.getItemDataByID(id);
    const { itemNode, nameLabel, typeLab, desTxt } = this;
    if (!row) return;
    const icon = Res.imgItem(id);
    icon.setScale(0.8);
    this.parentNode.addChild(icon);
    nameLabel.string = i18nMgr._getLabel(row.Name);
    typeLab.string = i18nMgr._getLabel('tip_350', [row.TypeTitle]);
    desTxt.string = i18nMgr._getLabel(row.Description);
    itemNode.height = Math.max(lowestCard, cardHead + desTxt.node.height);
  }
}
