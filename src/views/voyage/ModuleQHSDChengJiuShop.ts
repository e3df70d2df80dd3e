import type { Draws } from '#common/forms/Draws';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Lights } from '#common/forms/Lights';
import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { done } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { ConfigTables } from '#data/ConfigTables';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { blink } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { dataFormat2 } from '#GameUtils/dates';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { DRAWS } from '#rules/voyage';

/** Seconds for which the light stays on each prize that it passes, and the number of its rounds before the first prize that is won. */
const [step, rounds] = [0.075, 2];
/** Seconds for which the light blinks on each prize that is won, and then stays there. */
const [blinks, rests] = [0.4, 0.4];

/** The voyage's draws, which cost points for deeds. Some prizes require a VIP level: for other players the light skips them. */
export class ModuleQHSDChengJiuShop extends PageBase {
  readonly lights!: Lights;
  /** For each prize, in the table's order: the cell, the item, the required VIP level, and the mask. */
  readonly cells!: Node[];
  readonly items!: ItemStrip[];
  readonly limits!: Label[];
  readonly masks!: Node[];
  readonly draws!: Draws;
  /** Shows what has been drawn so far. It replaces the buttons during a draw. */
  readonly drawn!: ItemStrip;
  readonly record!: Rows<LogEntry>;

  override onLoad(): void {
    this.showBoard();
    this.asks('CSBYCJInfo', ({ CurAchievePoint = 0 }) => {
      // The VIP level may have risen because of a pack from the next page.
      this.showBoard();
      this.draws.have = CurAchievePoint;
      this.draws.node.active = true;
      this.drawn.fill([]);
    });
    this.hears('SCBYCJRecord', ({ Records }) => this.showRecord(Records));
    this.asks('CSBYCJTaskInfo', () => {}, { TaskType: DRAWS });
    this.earns('CSBYCJBuy', ({ Reward }) => Reward.map(({ ID }) => this.prizes.find((prize) => prize.ID === ID)?.ItemContent));
  }

  onBuyBtnClicked(Num: number): void {
    this.plays(async () => {
      const { Reward } = await this.ask('CSBYCJBuy', { Num });
      this.draws.node.active = false;
      const drawn: (typeof this.prizes)[number]['ItemContent'][] = [];
      for (const [i, { ID }] of Reward.entries()) {
        const at = this.prizes.findIndex((prize) => prize.ID === ID);
        const [prize, cell] = [this.prizes[at], this.cells[at]];
        const place = cell ? this.lights.things.indexOf(cell) : -1;
        if (!prize || place < 0) continue;
        if (i === 0) await this.lights.run(place, rounds, step);
        else this.lights.put(place);
        await done(this.lights.mark, blink(blinks, 2));
        drawn.push(prize.ItemContent);
        this.drawn.fill(drawn);
        await this.wait(rests);
      }
      await this.celebrate();
    });
  }

  onLacking(): void {
    Mgr.alertTxt('server_26');
  }

  private get prizes() {
    return ConfigTables.find('cfgcjsd');
  }

  private showBoard(): void {
    const vip = PlayerRecord.VipLevel();
    this.prizes.forEach(({ NeedVip, ItemContent }, i) => {
      const [limit, mask] = [this.limits[i], this.masks[i]];
      this.items[i]?.fill(ItemContent);
      if (limit) limit.string = NeedVip > 0 ? `VIP${NeedVip}` : '';
      if (mask) mask.active = vip < NeedVip;
    });
    this.lights.things = this.cells.filter((_, i) => vip >= (this.prizes[i]?.NeedVip ?? 0));
  }

  private showRecord(records: ResponseOf<'SCBYCJRecord'>['Records']): void {
    this.record.fill(
      records.map(({ NickName = '', GoodsId, Ts = 0 }) => {
        const [item = 0, count = 0] = this.prizes.find(({ ID }) => ID === GoodsId)?.ItemContent ?? [];
        const name = i18nMgr._getLabel(FuncCfg.getItemDataByID(item)?.Name ?? '');
        return { text: 'voyage_won', params: [hideNickStr(NickName), `${name} ×${count}`, dataFormat2(Ts, 'Y.m.d H:i:s')] };
      }),
    );
  }
}
