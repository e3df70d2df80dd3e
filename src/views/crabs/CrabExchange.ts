import type { Rows } from '#common/forms/Rows';
import { awardItems } from '#common/items/awardItems';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { ItemId } from '#rules/ItemId';
import type { Tables } from '#rules/Tables';
import { suits as kinds } from './suits';

type Set = Tables['CfgCrabExchange'][number];

/** Seconds until the page is fully open. */
const soon = 0.5;

/** Exchanges sets of the player's suits for prizes. */
export class CrabExchange extends PageBase {
  readonly suits!: readonly CommProp[];
  readonly labelItem!: readonly Label[];
  readonly fullNode!: readonly Node[];
  readonly btnAll!: Button;
  readonly sets!: Rows<Set>;

  override onLoad(): void {
    for (const [i, item] of this.suits.entries()) item.setData({ id: kinds[i] ?? 0 }, true);
    this.earns('ConvertCrab', ({ Award, CrabScore = 0 }) => [...awardItems(Award), ...pointsOf([CrabScore])]);
    this.earns('ConvertCrabAll', ({ Award, CrabScore }) => [...awardItems(Award), ...pointsOf(CrabScore)]);
    // The room's panel counts the suits again when it gets the same message, so this page waits for the next frame.
    this.hears('ConvertCrab', () => this.scheduleOnce(() => this.show()));
    this.hears('ConvertCrabAll', () => this.scheduleOnce(() => this.show()));
    this.show();
    this.scheduleOnce(() => this.explain(), soon);
  }

  exchange({ id }: Set): void {
    this.sends('ConvertCrab', { ConvertID: id });
  }

  exchangeAll(): void {
    this.sends('ConvertCrabAll');
  }

  /** The second step of the guide, for players who have seen the first one when they got their first suit. */
  private explain(): void {
    const counts = PlayerRecord.getCrabInfo() ?? [];
    const suit = kinds.find((_, i) => (counts[i] ?? 0) > 0);
    const guide = suit && FuncCfg.getNewHandCfgByItemId(suit);
    if (!guide || NewHandData.readLocalReocde(guide.voiceid, guide.id) !== 1) return;
    const { node } = this.btnAll;
    Mgr.showWin4('Win4NewHand', (_window, hand) => hand.init(() => node.worldPosition, guide, this.node));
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
    this.sets.fill(FuncCfg.findCfg('CfgCrabExchange'));
  }
}

/** The bounty points as an item, so that lists of awards can show them. */
const pointsOf = (points: readonly number[]) => points.filter((one) => one > 0).map((Counts) => ({ ID: ItemId.OctopusPoints, Counts }));
