import { PageBase } from '#common/page/PageBase';
import { ResManager } from '#common/res/ResManager';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { LuckyCode } from './LuckyCode';
import { periodName } from './periodName';

type Period = ResponseOf<'CSGetMyAllLottery'>['Info'][number];
type Codes = Pick<Period, 'AwardNumber' | 'AwardLable' | 'Length'>;

const [waits, drawn] = ['waits', 'drawn'];

/** A period of the lucky bags' draw, with one page of the player's codes. */
export class Win3MyFuDaiMaItem extends PageBase {
  readonly timeLab!: Label;
  readonly typeImg!: Faces;
  /** The template for a code. It is hidden itself. */
  readonly itemNode!: LuckyCode;
  readonly moreBtn!: Node;
  readonly noneTip!: Node;

  private period: Period | null = null;
  private codes: Node[] = [];
  /** The next page to request, from 1, and the number of codes on all pages so far. */
  private page = 1;
  private seen = 0;

  override onLoad(): void {
    this.hears('CSGetMyLottery', (codes) => {
      if (codes.Date !== this.period?.Date || codes.Number !== this.period?.Number) return;
      this.page += 1;
      this.show(codes);
      // The first page follows after the last one.
      if (this.seen >= (codes.Length ?? 0)) Object.assign(this, { page: 1, seen: 0 });
    });
  }

  setItemInfo(period: Period): void {
    this.period = period;
    say(this.timeLab, 'game_1508', periodName(period));
    this.typeImg.shown = period.Status ? drawn : waits;
    this.show(period);
    this.seen = 0;
  }

  onMoreBtnClicked(): void {
    const { period, page } = this;
    this.sends('CSGetMyLottery', { Date: period?.Date, Number: period?.Number, Index: page });
  }

  private show({ AwardNumber, AwardLable, Length = 0 }: Codes): void {
    const end = AwardNumber.indexOf(0);
    const codes = end < 0 ? AwardNumber : AwardNumber.slice(0, end);
    for (const node of this.codes) node.destroy();
    this.codes = codes.map((code, i) => {
      const node = ResManager.instance().instantiateNode(this.itemNode.node);
      node.getComponent(LuckyCode)?.show(code, AwardLable[i]);
      node.active = true;
      this.itemNode.node.parent?.addChild(node);
      return node;
    });
    this.seen += codes.length;
    this.noneTip.active = Length === 0;
    this.moreBtn.active = Length > AwardNumber.length;
  }
}
