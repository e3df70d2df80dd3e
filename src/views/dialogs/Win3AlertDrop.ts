import type { AwardOptions } from '#common/items/awards';
import { addTeXiao } from '#common/items/decorations';
import { wear } from '#common/items/wear';
import { asItem } from '#common/res/cannons';
import { Res } from '#common/res/Res';
import { ResManager } from '#common/res/ResManager';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { backOut, call, delay, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Layout } from '#engine/controls/Layout';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { AwardItem } from '#rules/AwardItem';

const itemsInLine = 6;
const itemWidth = 150;
const gap = 60;
const lineGap = 30;
/** Seconds after which the window closes by itself. */
const closesAfter = 3;
/** The height of the band behind the items and their greatest scale, each for one line of items and for two. */
const [bandHeights, sizes] = [[300, 386] as const, [1.5, 1] as const];

/** Ids of points that come with an award and aren't shown. */
const hidden = [100, 101, 102];
/** Ids of items whose pictures already have a frame. */
const framed = [10800, 10801, 10802];

/** "You received": one page of awards. The queue in `Mgr` opens it, and opens the next page when this one has closed. */
export class Win3AlertDrop extends WinBase {
  /** The template for an item. It is hidden itself. */
  readonly itemNode!: Node;
  readonly parentNode!: Node;
  readonly title!: Skeleton;
  /** The title's text, which moves with the title's plate. */
  readonly titleText!: Node;
  readonly band!: Node;

  onSetDropInfos(items: AwardItem[], { isDoubleVip = false }: AwardOptions = {}): void {
    const columns = items.length > itemsInLine ? Math.ceil(items.length / 2) : items.length;
    const width = itemWidth * columns + gap * (columns - 1);
    const layout = this.parentNode.getComponent(Layout);
    if (layout && columns < items.length) {
      layout.direction = 'grid';
      layout.spacingY = lineGap;
      layout.node.width = width;
    }
    const lines = columns < items.length ? 1 : 0;
    this.parentNode.setScale(Math.min(sizes[lines], (stage.width - gap) / width));
    this.band.height = bandHeights[lines];
    for (const item of items) if (!hidden.includes(item.ID ?? 0)) this.addItem(item, isDoubleVip);
    this.scheduleOnce(this.close, closesAfter);
  }

  override onLoad(): void {
    this.title.attach(this.titleText, 'plate');
  }

  /** The title and the items appear when the window is fully open. */
  override onEnterComplete(): void {
    const { title, parentNode } = this;
    AudioManager.sound(AudioManager.GAME_SFX.reward);
    title.node.active = true;
    title.setAnimation(0, 'open');
    title.addAnimation(0, 'idle', true);
    parentNode.children.forEach((cell, i) => {
      const shine = call(() => {
        const frame = cell.getChildByName('bg');
        if (frame?.getComponent(Sprite)) addTeXiao(frame, 1, 1);
      });
      cell.runAction(sequence(delay(0.1 + 0.05 * i), scaleTo(0.25, 1).easing(backOut), shine));
    });
  }

  private addItem(item: AwardItem, isDoubleVip: boolean): void {
    const { itemNode, parentNode } = this;
    const cell = ResManager.instance().instantiateNode(itemNode);
    cell.active = true;
    cell.setScale(0);
    const { ID = 0 } = item;
    const frame = cell.getChildByName('bg');
    const icon = Res.imgItem(ID);
    icon.setScale(CannonData.isCannonorWing(ID) ? asItem : 0.8);
    frame?.addChild(icon);
    if (framed.includes(ID)) frame?.getComponent(Sprite)?.destroy();
    const [place, text] = describe(item);
    const label = cell.getChildByName(place)?.getComponent(Label);
    if (label) label.string = text;
    const double = cell.getChildByName('vipDouble');
    if (double) double.active = isDoubleVip;
    parentNode.addChild(cell);
    wear(ID);
  }
}

/** Returns how many of the item there are or how long it lasts, and the label that shows this. */
function describe({ ID = 0, Counts = 0, Expire = 0, ShowExpire = 0 }: AwardItem): [label: 'numLabel' | 'desLabel', text: string] {
  const row = Counts === 0 ? FuncCfg.getItemDataByID(ID) : undefined;
  if (row?.Title) return ['desLabel', i18nMgr._getLabel(row.Title)];
  const expire = ShowExpire || Expire;
  if (expire > 0) return ['desLabel', fmtSecToLnDHM(GlobalTimer.endOf(expire) - GlobalTimer.getServerTimeM())];
  return ['numLabel', shortNumber(Counts)];
}
