import type { Lights } from '#common/forms/Lights';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { showShop } from '#common/navigation/features';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import { tellRefusal } from '#common/page/refusals';
import { ResManager } from '#common/res/ResManager';
import { Alert } from '#common/windows/Alert';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';
import { LuckyGiftItemScr } from './LuckyGiftItemScr';

type Month = ResponseOf<'VipMonthBagInfoResp'>;
type Drawn = ResponseOf<'VipMonthBagAwardResp'>;

/** The states of the monthly draw. */
const { ahead, claimed } = rewardStates;
/** The lowest VIP level that can draw, and the level from which on players aren't advised to raise it first. */
const [lowest, generous] = [3, 10];
/** The number of rounds of the light, and the seconds in which it runs over all cells. */
const [rounds, pass] = [3, 0.5];
/** Seconds between the result and its overlay, and seconds for which the overlay is shown. */
const [look, overlay] = [1, 2.3];

/** Once a month, VIP players can draw an award and a multiple, which says how many times they get it. */
export class LuckyGiftScr extends PageBase {
  /** The template for the cells. It is hidden itself. */
  readonly cell!: Node;
  readonly awards!: Node;
  readonly multiples!: Node;
  readonly awardLight!: Lights;
  readonly multipleLight!: Lights;
  readonly state!: Faces;

  private month: Month | null = null;

  override onLoad(): void {
    this.asks('VipMonthBagInfoResp', (month) => this.getMonthData(month));
    this.earns('VipMonthBagAwardResp', wonBy);
  }

  onGetBtnClicked(): void {
    const level = PlayerRecord.VipLevel();
    const rise = () => showShop();
    const claim = () => this.plays(() => this.draw());
    if (this.month?.GotState === claimed) alertTxt('tip_332');
    else if (this.month?.GotState === ahead) alertTxt('tip_335');
    else if (level < lowest) Alert.confirmAuto('tip_336', 'tip_337', 'common_7', rise);
    else if (level < generous) Alert.confirmAuto('tip_338', 'tip_339', 'tip_340', rise, claim, true);
    else claim();
  }

  private getMonthData(month: Month): void {
    this.month = { GotState: ahead, ...month };
    this.state.shown = month.GotState === claimed ? 'done' : 'claim';
    this.fill(
      this.awards,
      month.AwardInfo.map((award) => [award, null] as const),
    );
    this.fill(
      this.multiples,
      month.MultipleInfo.map((multiple) => [null, multiple] as const),
    );
  }

  private fill(row: Node, infos: readonly Parameters<LuckyGiftItemScr['onSetItemInfo']>[]): void {
    infos.forEach((info, i) => {
      const cell = row.children[i] ?? ResManager.instance().instantiateNode(this.cell);
      if (!cell.parent) row.addChild(cell);
      cell.active = true;
      cell.getComponent(LuckyGiftItemScr)?.onSetItemInfo(...info);
    });
    for (const cell of row.children.slice(infos.length)) cell.active = false;
  }

  private async draw(): Promise<void> {
    const drawn = await this.ask('VipMonthBagAwardResp');
    const isRefused = tellRefusal('VipMonthBagAwardResp', drawn, { early: 'tip_342', taken: 'tip_343' });
    if (isRefused || !this.month) return;
    const { AwardInfo, MultipleInfo } = this.month;
    this.month.GotState = claimed;
    this.state.shown = 'done';
    const [first] = drawn.Award?.Info ?? [];
    const award = AwardInfo.findIndex(({ Award }) => Award?.ID === first?.ID && Award?.Counts === first?.Counts);
    await light(this.awardLight, this.awards, AwardInfo, award);
    const multiple = MultipleInfo.findIndex(({ Multiple }) => Multiple === drawn.Multiple);
    await light(this.multipleLight, this.multiples, MultipleInfo, multiple);
    await this.wait(look);
    this.awardLight.things = this.multipleLight.things = [];
    this.awardLight.put(0);
    this.multipleLight.put(0);
    Mgr.showWin3('Win3VipEffect', (_window, effect) => effect.setEffInfo(drawn));
    await this.wait(overlay);
    await this.celebrate();
  }
}

/** All awards that were won. The first one is repeated as often as the multiple says. */
function wonBy({ Award, Multiple = 1 }: Drawn) {
  const [first, ...more] = awardItems(Award);
  return first ? [...Array.from({ length: Multiple }, () => first), ...more] : [];
}

/** Lets the light run over the unlocked cells and stop at `stop`. */
async function light(lights: Lights, row: Node, infos: readonly { UnLockState?: number }[], stop: number): Promise<void> {
  const ring = row.children.filter((_, i) => infos[i]?.UnLockState === 1);
  const place = ring.indexOf(row.children[stop] as Node);
  if (place < 0) return;
  lights.things = ring;
  lights.passes = () => AudioManager.sound(AudioManager.GAME_SFX.diamond_get);
  await lights.run(0, rounds, pass / Math.max(1, ring.length - 1));
  lights.put(place);
}
