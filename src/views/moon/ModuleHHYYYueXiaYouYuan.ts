/*
 * Shows one floor of the tour and handles taps on its cells, which pass them on to this page. The
 * last answer about the floor is the shared state: prices, the number of covered cells and the
 * reaction to a tap are derived from it. A floor goes through stages: the player chooses the big
 * awards, opens it, uncovers cells for tickets, and moves on once it is locked. Requests that are
 * refused show a message and skip their animation.
 */
import type { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { Alert } from '#common/windows/Alert';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { TOUR_CHOICES, tourAward, tourCosts } from '#rules/moonTour';
import { announceLevel } from './announceLevel';
import type { Cell, YXYYItem } from './YXYYItem';

/** The page that sells tickets. */
const packs = 8;
const refusals: Refusals<'YueXiaYouYuanSeekReq'> = {
  tooFew: 'game_1219',
  again: 'game_1220',
  failed: 'game_1157',
  allFound: 'game_1221',
};

/** A tour through the moonlit garden: the player uncovers cells for tickets, and an ultimate treasure opens the way to the next floor. */
export class ModuleHHYYYueXiaYouYuan extends PageBase {
  readonly cengshuLab!: Label;
  readonly numLab!: Label;
  readonly tenCost!: Label;
  readonly leftItems!: Rows<Slot>;
  readonly cells!: YXYYItem[];
  readonly openBtn!: Node;
  readonly tenBtn!: Node;

  /**
   * Null until the first answer. The getters then fall back to the first floor, and no cell counts
   * as covered.
   */
  private info: ResponseOf<'YueXiaYouYuanInfoResp'> | null = null;

  override onLoad(): void {
    // Each cell needs the page before it can report a tap to onCell.
    for (const cell of this.cells) cell.setController(this);
    this.asks('YueXiaYouYuanInfoResp', (info) => this.show(info));
    this.earns('YueXiaYouYuanSeekReq', ({ SeekRes }) => SeekRes.flatMap(({ Award }) => Award ?? []));
  }

  /**
   * Once the floor is locked, the choice of big awards is final and a tap does nothing.
   */
  onChoose(): void {
    const { info } = this;
    if (info && !info.IsLock) Mgr.showWin2('Win2HHYYYXYYXuanZe', (_window, choice) => choice.setWinInfo(info, () => this.refresh()));
  }

  onPreview(): void {
    Mgr.showWin2('Win2HHYYYXYYJLYL');
  }

  onOpen(): void {
    this.plays(async () => {
      const answer = await this.ask('YueXiaYouYuanOpenReq', { ChooseBigAward: this.info?.ChooseBigAward ?? [] });
      const isRefused = tellRefusal('YueXiaYouYuanOpenReq', answer, { unchosen: 'game_1218', failed: 'game_1217' }, 'game_1217');
      // The cards turn one after another, each 0.1 seconds later than the one before: the fourth
      // starts after 0.3 seconds.
      if (!isRefused) await Promise.all(this.cells.map((cell, i) => cell.openCard(0.1 * i)));
    });
  }

  /** Uncovers a cell. The player needn't wait until the previous one has turned. */
  async onCell({ ID, Award, IsBigAward }: Cell): Promise<void> {
    const { IsLock, IsOpen } = this.info ?? {};
    // The big award of a locked floor is the way onward, so this case comes before the others.
    if (IsLock && IsBigAward) Alert.confirmAuto('tip_1044', 'common_6', 'common_7', () => this.goOn());
    else if (!IsOpen) {
      // An award with ID -1 marks a covered cell. Before the floor is opened, tapping one leads to
      // the choice of awards.
      if (Award?.ID === -1) this.onChoose();
    } else if (this.canPay(1)) {
      // Runs outside plays so that several cells can turn at once, and therefore refreshes the
      // page itself.
      await this.seek(1, ID);
      this.refresh();
    }
  }

  onTen(): void {
    if (this.canPay(10)) this.plays(() => this.seek(2));
  }

  onLacks(): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, packs);
  }

  /**
   * Floors count from 1 and the price table from 0, so floor 3 reads entry 2. A floor beyond the
   * table costs 0.
   */
  private get cost(): number {
    return tourCosts[(this.info?.FloorNum ?? 1) - 1] ?? 0;
  }

  /** The price for uncovering so many cells. If fewer cells are left, only those are charged. */
  private costOf(count: number): number {
    // With 4 covered cells left, a request for ten costs four times the price.
    const left = this.info?.FloorInfo.filter(({ Award }) => Award?.ID === -1).length ?? 0;
    return this.cost * Math.min(count, left);
  }

  /**
   * Also offers the way to the ticket page when the tickets don't suffice, so callers needn't tell
   * the player. With no covered cell left the price is 0 and the check passes, which leaves the
   * verdict to the server.
   */
  private canPay(count: number): boolean {
    const canPay = (this.info?.PropCnt ?? 0) >= this.costOf(count);
    if (!canPay) Alert.confirmAuto('game_1223', 'common_6', 'common_7', () => this.onLacks());
    return canPay;
  }

  /** Uncovers one cell (`SeekType` 1) or ten cells (`SeekType` 2). */
  private async seek(SeekType: 1 | 2, ID?: number): Promise<void> {
    const answer = await this.ask('YueXiaYouYuanSeekReq', { SeekType, ID });
    // A refusal ends here, before a cell turns or an award is celebrated.
    if (tellRefusal('YueXiaYouYuanSeekReq', answer, refusals, 'game_1157')) return;
    const { SeekRes } = answer;
    // Results are matched to cells by ID, not by their order in the answer. A result without a
    // cell on the page is skipped.
    await Promise.all(SeekRes.map((found, i) => this.cells.find(({ cell }) => cell?.ID === found.ID)?.seakCard(0.1 * i, found)));
    await this.wait(0.4);
    await this.celebrate(SeekRes.length);
    announceLevel();
  }

  /**
   * Asks for the next floor. The answer is used here just to report a refusal.
   */
  private goOn(): void {
    this.plays(async () => {
      tellRefusal('YueXuaYouYuanTpResp', await this.ask('YueXuaYouYuanTpResp'), { failed: 'game_1222' }, 'game_1222');
    });
  }

  private show(info: ResponseOf<'YueXiaYouYuanInfoResp'>): void {
    // Must be stored first, because cost and costOf below read it.
    this.info = info;
    const { FloorNum = 1, IsOpen = false, IsLock, PropCnt = 0, ChooseBigAward } = info;
    say(this.cengshuLab, 'game_1224', FloorNum);
    // Gives a fixed number of places, even if fewer awards are chosen. The places left over stay
    // without an award.
    const chosen = Array.from({ length: TOUR_CHOICES }, (_, i) => tourAward(ChooseBigAward[i] ?? 0)?.award);
    this.leftItems.fill(
      chosen.map((award): Slot => ({ award, state: IsLock ? 'now' : undefined, canChange: !IsLock && award !== undefined })),
    );
    this.numLab.string = `${fullNumber(PropCnt)}/${this.cost}`;
    // With 3 cells left this shows three times the price. With none left costOf gives 0, and the
    // full price for ten is shown instead.
    this.tenCost.string = `${this.costOf(10) || 10 * this.cost}`;
    this.openBtn.active = !IsOpen;
    this.tenBtn.active = IsOpen;
    for (const [i, cell] of this.cells.entries()) cell.setItemInfo(info, i);
  }
}
