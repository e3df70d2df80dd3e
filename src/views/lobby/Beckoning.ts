import { RedPointManager } from '#common/redPoints/RedPointManager';
import type { EntryName } from '#common/windows/entries';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { NewPlayerTaskData } from '#data/NewPlayerTaskData';
import { delay, repeatForever, rotateTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { ItemHallBtn } from './ItemHallBtn';
import { ItemInfoHallBtn } from './ItemInfoHallBtn';

type Button = EntryName | 'goldBtn';

/** What may be waiting for the player, the best first. Lucky money has no button here, because it draws attention to itself. */
const rewards: readonly (readonly [button: Button | null, waits: () => boolean])[] = [
  [null, () => [1, 2, 3].some((type) => LuckyMoneyManager.instance.checkCanGetByType(type))],
  ['goldBtn', () => RedPointManager.getRedState('freeBtn')],
  ['newPlayerTaskBtn', () => NewPlayerTaskData.getInstance().getAllWarn()],
  ['taskBtn', () => RedPointManager.getRedState('task')],
  ['vipBtn', () => RedPointManager.getRedState('vipPower')],
  ['mailBtn', () => RedPointManager.getRedState('mail')],
];

/** If something waits for the player, makes the button that leads to the best of it ring like a bell, with a light turning behind it. */
export class Beckoning extends Component {
  readonly light!: Node;
  /** The lobby's bars of buttons. */
  bars: ItemHallBtn | null = null;

  private icon: Node | null = null;

  override start(): void {
    this.schedule(this.choose, 1);
  }

  private readonly choose = (): void => {
    const [name] = rewards.find(([, waits]) => waits()) ?? [];
    const button = name ? this.bars?.getBtnNodeByNodeName(name) : null;
    const icon = (button?.active && button.getComponent(ItemInfoHallBtn)?.spIcon) || null;
    if (icon === this.icon) return;
    this.icon?.stopAllActions();
    if (this.icon) this.icon.angle = 0;
    this.icon = icon;
    this.light.active = icon !== null;
    if (!icon || !button) return;
    button.addChild(this.light);
    this.light.zIndex = -1;
    icon.runAction(rings());
  };
}

/** Swings a node like a bell now and then. */
export const rings = () => repeatForever(sequence(delay(1.6), ...[12, -10, 7, -4, 0].map((angle) => rotateTo(0.1, angle))));
