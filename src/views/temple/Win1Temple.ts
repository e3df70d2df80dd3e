import { ShopType } from '#common/charges/ShopManager';
import { hasFault } from '#common/forms/input';
import type { PayButton } from '#common/forms/PayButton';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { TempleRow } from '#rules/Tables';
import { templeMaterials } from '#rules/temple';
import type { ExchangePanel, ExchangeType } from './ExchangePanel';

const steps = () => FuncCfg.findCfg('CfgTempleOfTime');

/** Raises the highest multiple with which the player can shoot in the time temple, and exchanges bullets for its jade. */
export class Win1Temple extends WinBase {
  readonly connon_time!: Label;
  /** For each material, how many the player has and how many an attempt costs. */
  readonly slots: Label[] = [];
  readonly Text_1!: Label;
  readonly btn_level!: PayButton;
  readonly panel!: ExchangePanel;

  override onLoad(): void {
    this.panel.exchange = (type, bullet, count) => this.change(type, bullet, count);
    this.btn_level.lacks = () => hasFault([this.isShort, 'game_566']) || this.leadsToShop();
    this.asks('TempleInfo', (info) => this.show(info));
    this.showStep();
  }

  /** Tries to raise the multiple. The costs are subtracted even if the window closes before the answer. */
  onBtnLevelClicked(): void {
    const { step } = this;
    const answered = ({ Tag, Cannon = step.Times }: ResponseOf<'TempleUnlock'>) => {
      const isDone = Tag === 1;
      for (const { column, item } of templeMaterials) BagData.addItemCnt(item, -step[column]);
      if (isDone) PlayerRecord.setTimeCannon(Cannon);
      BagData.updateItem(ItemId.Diamonds, -step.Diomends);
      if (isDone) Mgr.alertTxt(i18nMgr._getLabel('game_561', [Cannon]));
      else Mgr.alertTxt('game_562');
      if (this.isValid) this.showStep();
    };
    request({ owner: this, name: 'TempleUnlock', answered });
  }

  private show({ LeftTimes = 0, Cannon, Info }: ResponseOf<'TempleInfo'>): void {
    for (const { ID = 0, Counts = 0 } of Info?.Info ?? []) BagData.setItemCnt(ID, Counts);
    if (Cannon) PlayerRecord.setTimeCannon(Cannon);
    this.panel.show(BagData.getItemCnt(ItemId.Jade), LeftTimes);
    this.showStep();
  }

  /** The row of the player's present multiple, which also has the costs of the next one. */
  private get step(): TempleRow {
    return steps().findLast(({ Times }) => Times <= PlayerRecord.TimeCannon()) ?? (steps()[0] as TempleRow);
  }

  private get isShort(): boolean {
    const { step } = this;
    return templeMaterials.some(({ column, item }) => ownedOf(item) < step[column]);
  }

  /** Leads players who have too few diamonds to the shop. */
  private leadsToShop(): boolean {
    const isShort = PlayerRecord.Diamond() < this.step.Diomends;
    if (isShort) Mgr.showShop(ShopType.diamonds);
    return isShort;
  }

  private showStep(): void {
    const { step } = this;
    this.connon_time.string = `${PlayerRecord.TimeCannon()}${i18nMgr._getLabel('game_874')}`;
    // The last row has no next multiple.
    this.btn_level.node.active = step !== steps().at(-1);
    this.Text_1.string = `${i18nMgr._getLabel('game_563')} ${step.Diomends}`;
    this.btn_level.cost = [ItemId.Diamonds, step.Diomends];
    for (const [place, { column, item }] of templeMaterials.entries()) {
      const slot = this.slots[place];
      if (slot) slot.string = `${ownedOf(item)}/${step[column]}`;
    }
  }

  private change(Type: ExchangeType, PropId: number, Counts: number): void {
    const answered = ({ Bullet = 0, Bomb = 0, LeftTimes = 0 }: ResponseOf<'TempleChange'>) => {
      BagData.setItemCnt(ItemId.Jade, Bullet);
      BagData.setItemCnt(PropId, Bomb);
      if (this.isValid) this.panel.show(Bullet, LeftTimes);
      Mgr.alertTxt('game_565');
    };
    request({ owner: this, name: 'TempleChange', body: { Type, PropId, Counts }, answered });
  }
}
