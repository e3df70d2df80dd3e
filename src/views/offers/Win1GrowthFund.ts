import type { BuyButton } from '#common/forms/BuyButton';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { RecodeData } from '#data/RecodeData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { StepState } from '#rules/offers/growthFunds';
import type { FundStep } from '#rules/schemas/offers';
import type { FundRow } from './Win1GrowthFundItem';

interface Fund {
  readonly ID: number;
  readonly Name: string;
  readonly Status: readonly number[];
  readonly AwardInfo: readonly FundStep[];
}

/** The tracking point of the first tab. Those of the others follow. */
const tabPoint = 21;

/** Sells growth funds: packs that bring gold at once, and more for each multiple that the player's cannon reaches. */
export class Win1GrowthFund extends WinBase {
  readonly tabs!: Toggle[];
  readonly fundName!: Label;
  readonly atOnce!: Label;
  readonly buy!: BuyButton;
  /** Shown instead of `buy` when the fund is bought. */
  readonly bought!: Node;
  readonly list!: Rows<FundRow>;

  private funds: Fund[] = [];
  private chosen = 0;

  override onLoad(): void {
    this.asks('GrowthfundInfoResp', ({ Info }) => this.showFunds(Info));
    this.earns('GrowthfundAwardReq', awardsOf);
  }

  onToggleChecked(_event: unknown, tab: string): void {
    this.chosen = Number(tab);
    this.showFund();
    RecodeData.sendRecodeById(tabPoint + this.chosen);
  }

  onGetBtnClicked({ step }: FundRow): void {
    this.sends('GrowthfundAwardReq', { GoodsID: this.funds[this.chosen]?.ID, AwardIndex: step.ID });
  }

  /** Shows the funds. The server leaves out those that have been claimed completely. */
  private showFunds(infos: ResponseOf<'GrowthfundInfoResp'>['Info']): void {
    const rows = ConfigTables.find('CfgGrowthfund');
    this.funds = infos.flatMap(({ GoodsID, Status }) => {
      const row = rows.find(({ ID }) => ID === GoodsID);
      return row ? [{ ID: row.ID, Name: row.Name, Status, AwardInfo: row.Award.AwardInfo }] : [];
    });
    if (this.funds.length === 0) {
      this.close();
      return;
    }
    if (this.chosen >= this.funds.length) this.chosen = 0;
    this.tabs.forEach((tab, i) => {
      const fund = this.funds[i];
      tab.node.active = fund !== undefined;
      for (const label of fund ? tab.node.getComponentsInChildren(Label) : []) say(label, fund?.Name ?? '');
    });
    const tab = this.tabs[this.chosen];
    if (tab) tab.isChecked = true;
    this.showFund();
  }

  private showFund(): void {
    const fund = this.funds[this.chosen];
    if (!fund) return;
    const { ID, Name, Status, AwardInfo } = fund;
    say(this.fundName, Name);
    this.atOnce.string = fullNumber(AwardInfo[0]?.Award[0]?.[1] ?? 0);
    this.buy.goods = ID;
    const isBought = Status[0] !== StepState.locked;
    this.buy.node.active = !isBought;
    this.bought.active = isBought;
    this.list.fill(AwardInfo.map((step, i) => ({ step, state: Status[i] ?? StepState.locked })).slice(1));
  }
}

/** The server's award says when an item expires. The message should say how long it lasts, which only the configured award tells. */
function awardsOf({ Award, CfgAward }: ResponseOf<'GrowthfundAwardReq'>): AwardItem[] {
  return (Award?.Info ?? []).map((item) => ({ ...item, ShowExpire: CfgAward?.Info.find(({ ID }) => ID === item.ID)?.Expire ?? 0 }));
}
