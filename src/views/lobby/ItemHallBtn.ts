import { coveredSides } from '#common/screen/coveredSides';
import { FitsScreen } from '#common/screen/FitsScreen';
import { HallBtnManager } from '#data/HallBtnManager';
import { RecodeData } from '#data/RecodeData';
import { StepPaymentData } from '#data/StepPaymentData';
import { makeNode } from '#engine/clone';
import type { Edge, ScrollView } from '#engine/controls/ScrollView';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { type HallBtnRow, HallBtnType, hallButtonIds } from '#rules/lobby';
import type { Beckoning } from './Beckoning';
import type { HallDrawer } from './HallDrawer';
import { actHallBtn } from './hallActions';
import { ItemInfoHallBtn } from './ItemInfoHallBtn';

type Covered = ReturnType<typeof coveredSides>;
/** Width that is free for the lower bar (beside the start button) and for the upper bar (beside the news, smaller on a tablet). */
const rooms = [
  ({ left, right }: Covered) => stage.width - left - right - 460,
  ({ right }: Covered) => stage.width / 2 - right + 227 - 410 * Math.min(1, stage.width / 1280),
];
/** Number of buttons from which the left bar has to be scrolled. */
const longBar = 6;
/** The id of the drawer with free gifts. Opening it is tracked. */
const freeGifts = hallButtonIds.goldBtn;
const freeGiftsPoint = 44;

/** The lobby's bars of buttons, as the channel's table describes them. */
export class ItemHallBtn extends FitsScreen {
  readonly scrollLeft!: ScrollView;
  /** The lower bar and the upper right one. */
  readonly btnPack: Node[] = [];
  /** Shown when the left bar can be scrolled down. */
  readonly nodeLeftArrow!: Node;
  readonly drawer!: HallDrawer;
  readonly beckoning!: Beckoning;
  /** The template for all buttons. */
  readonly preItemInfoHallBtn!: ItemInfoHallBtn;

  private readonly btnNodeListById = new Map<number, Node>();
  private readonly btnNodeListByNodeName = new Map<string, Node>();

  override onLoad(): void {
    this.beckoning.bars = this;
    this.scrollLeft.node.events.on('reached', (edge: Edge) => {
      if (edge === 'bottom') this.nodeLeftArrow.active = false;
    });
    this.scrollLeft.node.events.on('scrollstart', () => {
      this.nodeLeftArrow.active = true;
      this.drawer.close();
    });
    // On a slow connection the lobby may be shown before the list of activities has arrived. Some also begin while the player is here.
    observe(this, 'ActivityList', this.follow);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, this.follow);
    LNotificationCenter.addObserver(this, NotifyKey.ON_ORIENTATION_CHANGE, this.fit);
  }

  /** Whether the buttons exist. False until the table of buttons has arrived. */
  get isBuilt(): boolean {
    return this.btnNodeListById.size > 0;
  }

  btnsInit(): void {
    const left = this.scrollLeft.content;
    const bars = [left, ...this.btnPack];
    bars.forEach((bar, i) => {
      for (const row of HallBtnManager.getConfigBySection(i + 1)) bar?.addChild(this.make(row));
    });
    for (const button of left?.children ?? []) button.x = this.scrollLeft.node.width / 2;
    this.arrange();
  }

  private follow(): void {
    for (const button of this.btnNodeListById.values()) button.getComponent(ItemInfoHallBtn)?.follow();
    this.arrange();
  }

  private arrange(): void {
    this.fit();
    const left = this.scrollLeft.content;
    const isLong = (left?.children.filter((button) => button.active).length ?? 0) >= longBar;
    this.nodeLeftArrow.active = isLong;
    this.scrollLeft.enabled = isLong;
  }

  protected fit(): void {
    const covered = coveredSides();
    this.btnPack.forEach((bar, i) => {
      const width = bar.children.reduce((sum, button) => sum + (button.active ? button.width : 0), 0);
      bar.scale = Math.min(1, (rooms[i]?.(covered) ?? 0) / Math.max(width, 1));
    });
  }

  /** Shows what the player can buy, one offer after the other, and at the end the shop. */
  onShop(): void {
    RecodeData.sendRecodeById(1);
    StepPaymentData.openRechargeShow();
  }

  getBtnNodeById(id: number): Node | null {
    return this.btnNodeListById.get(id) ?? null;
  }

  getBtnNodeByNodeName(name: string): Node | null {
    return this.btnNodeListByNodeName.get(name) ?? null;
  }

  private make(row: HallBtnRow): Node {
    const node = makeNode(this.preItemInfoHallBtn.node);
    const button = node.getComponent(ItemInfoHallBtn) as ItemInfoHallBtn;
    button.setData(row);
    this.btnNodeListById.set(row.Id, node);
    this.btnNodeListByNodeName.set(row.NodeName, node);
    if (row.Type !== HallBtnType.drawer) {
      button.tap = () => {
        this.drawer.close();
        actHallBtn(row.Id);
      };
      return node;
    }
    const buttons = HallBtnManager.getDrawer(row).map((one) => this.make(one));
    const content = this.drawer.take(buttons);
    // The drawer of free gifts has a red point of its own.
    if (row.Id !== freeGifts) button.schedule(() => button.gathers(buttons), 1);
    button.tap = () => {
      this.drawer.toggle(content, node);
      if (row.Id === freeGifts) RecodeData.sendRecodeById(freeGiftsPoint);
    };
    return node;
  }
}
