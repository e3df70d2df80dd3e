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

/** Seconds on each prize that the light passes, and its rounds before the first one that is won. */
const [step, rounds] = [0.075, 2];
/** Seconds for which it blinks on each that is won, and then rests there. */
const [blinks, rests] = [0.4, 0.4];

/** The voyage's draws, which points of deeds buy. Some prizes are only for higher VIP levels: the light passes them by. */
export class ModuleQHSDChengJiuShop extends PageBase {
  readonly lights!: Lights;
  /** The prizes in the table's order. */
  readonly cells!: Node[];
  readonly items!: ItemStrip[];
  readonly limits!: Label[];
  readonly masks!: Node[];
  readonly draws!: Draws;
  /** What has been drawn so far, in place of the buttons. */
  readonly drawn!: ItemStrip;
  readonly record!: Rows<LogEntry>;

  override onLoad(): void {
    this.showBoard();
    this.asks('CSBYCJInfo', ({ CurAchievePoint = 0 }) => {
      // A pack of the next page may have raised the VIP level.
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
