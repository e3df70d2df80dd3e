import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { Draws } from '#common/forms/Draws';
import type { Lights } from '#common/forms/Lights';
import { awardItems } from '#common/items/awardItems';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { ScrollView } from '#engine/controls/ScrollView';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { towerBoxes, towerFloors, treasures } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';

/** The ids of the pages that bring hourglasses: the doll machine and the rebate. */
const [dolls, rebate] = [2, 4];
const full = 100;
/** The place at which no prize is lit. */
const DARK = -1;
/**
 * Seconds: how long the light runs on the first floor, how long a single prize stays lit, how long each later fight takes, and how long
 * the blessing takes.
 */
const [run, lit, next, blessing] = [2, 0.4, 0.8, 3.4];

/** The carnival's tower of prizes. Some prizes lead up, some lead down, and on the top there are four treasures. */
export class QXTZInfo extends PageBase {
  readonly view!: ScrollView;
  /** The lights, signs and marks of all floors, the highest floor first. */
  readonly lights!: Lights[];
  readonly levels!: Faces[];
  readonly marks!: Node[];
  /** The bird that marks the player's floor, once for each floor. */
  readonly birds!: Node[];
  /** All prizes, the highest floor first. */
  readonly prizes!: CommProp[];
  readonly treasures!: CommProp[];
  readonly stamps!: Node[];
  readonly energy!: ProgressBar;
  readonly energyText!: Label;
  readonly draws!: Draws;
  readonly times!: Label;
  readonly boxes!: BoxTrack;
  /** The two lovers who bless the player. */
  readonly blessing!: Skeleton;

  /** Whether the server has said how many hourglasses the player has. */
  private isKnown = false;

  override onLoad(): void {
    for (const [i, id] of treasures.entries()) this.treasures[i]?.setData({ id }, true);
    this.asks('QiXiTiaoZhanInfoResp', (info) => this.show(info));
    this.earns(
      'QiXiTiaoZhanReq',
      ({ TiaoZhanRes, CiFuRes }) => [...TiaoZhanRes.map(({ RealAward }) => RealAward), ...awardItems(CiFuRes?.RealAward)],
      { refusals: 'game_1054' },
    );
    this.earns('QiXiGetBoxAwardReq', undefined, { refusals: { early: 'game_1051', taken: 'game_1052' } });
  }

  onDraw(Times: number): void {
    this.plays(async () => {
      const { ResCode = 0, TiaoZhanRes, CiFuRes } = await this.ask('QiXiTiaoZhanReq', { Times });
      const [first, ...others] = TiaoZhanRes;
      if (ResCode !== 0 || !first) return;
      this.draws.spend(Times);
      this.lookAt(first.BeforeFloorNum);
      await this.lightsOn(first.BeforeFloorNum)?.stopAt(first.AwardID ?? 0, { seconds: run, rounds: 2 });
      for (const { BeforeFloorNum, AwardID = 0 } of others) {
        await this.wait(next);
        this.lookAt(BeforeFloorNum);
        this.lightsOn(BeforeFloorNum)?.put(AwardID);
      }
      await this.wait(others.length > 0 ? next : lit);
      await this.celebrate(TiaoZhanRes.length);
      if (awardItems(CiFuRes?.RealAward).length === 0) return;
      await this.bless();
      await this.celebrate();
    });
  }

  onLacks(isWish = false): void {
    const leadTo = (tab: number) => LNotificationCenter.postNotification(NotifyKey.ChangeActivity, tab);
    if (isWish) leadTo(rebate);
    else if (this.isKnown) Alert.confirm('game_1055', () => leadTo(dolls));
  }

  onBox({ id }: BoxWithId): void {
    this.sends('QiXiGetBoxAwardReq', { BoxID: id });
  }

  onRankBtnClicked(): void {
    Mgr.showWin2('Win2JNHTiaoZhanPaiHang');
  }

  private show(info: ResponseOf<'QiXiTiaoZhanInfoResp'>): void {
    const { FloorNum = 0, ShaLouCnts = 0, NengLiang = 0, DayTimes = 0, GotBoxAward, GotBaoZangAward } = info;
    const all = towerFloors(GotBaoZangAward.length === treasures.length)
      .toReversed()
      .flat();
    for (const [i, { award, leads }] of all.entries()) this.prizes[i]?.setData({ id: award[0], num: award[1], markt: leads }, true);
    this.lookAt(FloorNum);
    this.isKnown = true;
    BagData.setItemCnt(ItemId.FateHourglass, ShaLouCnts);
    this.draws.have = ShaLouCnts;
    this.energy.progress = NengLiang / full;
    this.energyText.string = `${NengLiang}/${full}`;
    this.times.string = `${DayTimes}`;
    this.boxes.fill(
      DayTimes,
      towerBoxes.map(({ at, awards }, i): BoxWithId => ({ id: i + 1, at, awards, taken: GotBoxAward.includes(i + 1) })),
    );
    for (const [i, item] of treasures.entries()) {
      const stamp = this.stamps[i];
      if (stamp) stamp.active = GotBaoZangAward.includes(item);
    }
  }

  /** Marks this floor as the player's, and scrolls to it. */
  private lookAt(floor = 0): void {
    for (const light of this.lights) light.put(DARK);
    const last = this.marks.length - 1;
    const place = last - floor;
    for (const signs of [this.marks, this.birds]) for (const [i, sign] of signs.entries()) sign.active = i === place;
    for (const [i, level] of this.levels.entries()) level.shown = i === place ? 'now' : i > place ? 'reached' : 'ahead';
    this.view.scrollToPercent(0, place / last, 0.3);
  }

  private lightsOn(floor = 0): Lights | undefined {
    return this.lights[this.lights.length - 1 - floor];
  }

  private async bless(): Promise<void> {
    AudioManager.sound('effect/jianianhua/cifu');
    this.blessing.node.active = true;
    this.blessing.setAnimation(0, 'animation');
    await this.wait(blessing);
    this.blessing.node.active = false;
  }
}
