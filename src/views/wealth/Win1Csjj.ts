import { Swipe } from '#common/forms/Swipe';
import { WinBase } from '#common/windows/WinBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import type { CaishenJjStr } from './CaishenJjStr';

/** The funds of the god of wealth, one for each tier. They pay when he reaches new levels. Those that have paid all are hidden. */
export class Win1Csjj extends WinBase {
  readonly txt_level!: Label;
  readonly tier!: Label;
  readonly HaoHua!: CaishenJjStr;
  readonly PuTong!: CaishenJjStr;
  /** Holds both tracks. The player can also turn the pages by swiping here. */
  readonly page!: Node;
  readonly leftNode!: Node;
  readonly rightNode!: Node;

  /** The tier whose fund is shown. */
  private order = 0;

  /** For the funds there are only the room's messages. The lobby's server accepts them, too. */
  override onLoad(): void {
    const swipe = this.page.getComponent(Swipe);
    if (swipe) swipe.turned = (by) => this.turn(by);
    this.asks('WealthfundItem_BY', () => this.show());
    // The server also sends this after a purchase.
    this.hears('WealthfundItem_BY', () => this.show());
    this.hears('WealthFundAwardReq_BY', () => this.refresh());
  }

  onBtnLeft(): void {
    this.turn(-1);
  }

  onBtnRight(): void {
    this.turn(1);
  }

  private turn(by: number): void {
    const funds = CaiShenData.getJijinShowInfo();
    const next = funds[funds.findIndex(({ Order }) => Order === this.order) + by];
    if (next) this.order = next.Order;
    this.show();
  }

  private show(): void {
    const funds = CaiShenData.getJijinShowInfo();
    const place = Math.max(
      0,
      funds.findIndex(({ Order }) => Order === this.order),
    );
    const fund = funds[place];
    if (!fund) {
      this.close();
      return;
    }
    this.order = fund.Order;
    this.leftNode.active = place > 0;
    this.rightNode.active = place < funds.length - 1;
    this.txt_level.string = `${i18nMgr._getLabel('game_1561')}: ${CaiShenData.getNowData()?.Level ?? 1}`;
    this.tier.string = i18nMgr._getLabel('game_1555', [fund.Order]);
    this.HaoHua.setInfo(fund, 0);
    this.PuTong.setInfo(fund, 1);
  }
}
