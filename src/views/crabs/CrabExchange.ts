import type { Offer } from '#common/forms/BarterOffer';
import type { Rows } from '#common/forms/Rows';
import { awardItems } from '#common/items/awardItems';
import type { CommProp } from '#common/items/CommProp';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import type { Tables } from '#rules/Tables';
import { suits as kinds } from './suits';

type Set = Tables['CfgCrabExchange'][number];

interface SetOffer extends Offer {
  readonly set: number;
}

/** The player's suits, and what sets of them bring. */
export class CrabExchange extends PageBase {
  readonly suits!: readonly CommProp[];
  readonly labelItem!: readonly Label[];
  readonly fullNode!: readonly Node[];
  readonly btnAll!: Button;
  readonly sets!: Rows<SetOffer>;

  override onLoad(): void {
    for (const [i, item] of this.suits.entries()) item.setData({ id: kinds[i] ?? 0 }, true);
    this.earns('ConvertCrab', ({ Award, CrabScore = 0 }) => [...awardItems(Award), ...pointsOf([CrabScore])]);
    this.earns('ConvertCrabAll', ({ Award, CrabScore }) => [...awardItems(Award), ...pointsOf(CrabScore)]);
    // Whoever counts the suits has heard the answer before.
    this.hears('ConvertCrab', () => this.scheduleOnce(() => this.show()));
    this.hears('ConvertCrabAll', () => this.scheduleOnce(() => this.show()));
    this.show();
  }

  exchange({ set }: SetOffer): void {
    this.sends('ConvertCrab', { ConvertID: set });
  }

  exchangeAll(): void {
    this.sends('ConvertCrabAll');
  }

  private show(): void {
    const counts = PlayerRecord.getCrabInfo() ?? [];
    const most = PlayerRecord.getMaxCrabInfo() ?? [];
    for (const [i, label] of this.labelItem.entries()) {
      label.string = `${counts[i] ?? 0}/${most[i] ?? 0}`;
      const full = this.fullNode[i];
      if (full) full.active = (counts[i] ?? 0) > 0 && (counts[i] ?? 0) >= (most[i] ?? 0);
    }
    this.btnAll.interactable = counts.some((count) => count > 0);
    const hasPack = GameSceneData.getExampleRechargeType(GameSceneData.getUserChairId()).length > 0;
    this.sets.fill(FuncCfg.findCfg('CfgCrabExchange').map((set) => offerOf(set, counts, hasPack)));
  }
}

/** Who has bought one of the room's packs gets more. */
function offerOf(
  { id, title, need_tools, prize1, prize2, prize2_desc1, prize2_desc2, prize3 }: Set,
  counts: number[],
  hasPack: boolean,
): SetOffer {
  const have = need_tools.map(([suit]) => counts[kinds.indexOf(suit)] ?? 0);
  const isSure = prize2.some(([item]) => item === ItemId.OctopusPoints);
  const awards = hasPack ? prize1.map(([item, count], i) => [item, count + (prize3[i]?.[1] ?? 0)] as const) : prize1;
  return {
    set: id,
    cost: need_tools,
    have,
    awards,
    chance: prize2.length > 0 ? prize2.map(([item, count]) => (isSure ? [item] : [item, count])) : undefined,
    hope: prize2_desc1 && `${i18nMgr._getLabel(prize2_desc1)} ${isSure ? prize2_desc2 : ''}`.trim(),
    title: i18nMgr._getLabel(title),
    isClosed: need_tools.some(([, count], i) => (have[i] ?? 0) < count),
  };
}

/** Bounty points stand in lists of awards as an item. */
const pointsOf = (points: readonly number[]) => points.filter((one) => one > 0).map((Counts) => ({ ID: ItemId.OctopusPoints, Counts }));
