/*
 * Runs the page on which the player sends out ships, waits for them and collects what they bring.
 * The server's answer is kept in `fleet`, and together with the chosen ship and duration it
 * determines everything in the lower part. An answer goes through show(), which updates the ships
 * and, the first time after opening, chooses one. Choices by the player lead to setBottomInfo()
 * directly. Actions are sent to the server, and the page refreshes instead of changing a ship's
 * state itself.
 */
import { Mgr } from '#common/Mgr';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { dataFormat2 } from '#GameUtils/dates';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { back, inPort, passes } from '#rules/idleVoyage';
import { ActivityPage } from '../activities/ActivityPage';
import type { ActivityTab } from '../activities/ActivityTab';
import type { Activity3062Item, Ship } from './Activity3062Item';
import { chestOf } from './ChestCell';

const activity = 3062;
const { a3062bg, a3062go, a3062get } = AudioManager.GAME_SFX;
/** The messages for the server's reasons not to let a ship leave. */
const refusals: Refusals<'GuaJiStartReq'> = {
  tooFew: 'voyage_no_pass',
  sailing: 'voyage_at_sea',
  laden: 'voyage_laden',
  unknown: 'tip_23',
  closed: 'voyage_closed',
};

/** The idle voyage: three ships that sail while the player does something else. Longer voyages bring more. */
export class Activity3062 extends ActivityPage {
  readonly deadline!: Label;
  /**
   * One label for each kind of certificate, in the order of `passes`.
   */
  readonly counts!: Label[];
  /**
   * In the order of the server's ShipInfo. The same index is used for `passes` and `held`.
   */
  readonly ships!: Activity3062Item[];
  /** The possible durations of a voyage, and their prices. */
  readonly choices!: Toggle[];
  /**
   * The hours, costs and kinds run parallel to the choices: index i belongs to the ship's
   * SelectInfo[i].
   */
  readonly hours!: Label[];
  readonly costs!: Label[];
  readonly kinds!: Sprite[];
  readonly aimNumLab!: Label;
  readonly aimBaoXiangNumLab!: Label;
  readonly aimBaoXiang!: Sprite;
  readonly go!: Faces;

  /**
   * Null until the first answer. Until then there is no ship, and the buttons do nothing that
   * needs one.
   */
  private fleet: ResponseOf<'GuaJiInfoResp'> | null = null;
  private current = 0;
  /**
   * An index in the ship's SelectInfo, not a SelectID.
   */
  private option = 0;
  /** Whether no ship has been chosen since the page was shown. */
  private isNew = true;
  /** The music that was playing before: the lobby's or the room's. */
  private before = '';

  override setTab(tab: ActivityTab): void {
    super.setTab(tab);
    say(this.deadline, 'voyage_deadline', dataFormat2(this.ends, 'Y.m.d H:i:s'));
  }

  override onLoad(): void {
    // An item takes its state only from an answer. Without this refresh, a ship whose countdown
    // has ended would still be shown at sea.
    for (const ship of this.ships) ship.home = () => this.refresh();
    this.asks('GuaJiInfoResp', (fleet) => this.show(fleet));
    // Certificates are made in a window above this page.
    this.hears('GuaJiConvertVoucherResp', () => this.refresh());
    this.hears('GuaJiStartReq', (answer) => this.started(answer));
    this.earns('GuaJiGetAwardReq', undefined, {
      refusals: { early: 'tip_141', unknown: 'tip_23', over: 'tip_60' },
      // The player may have chosen another ship since the claim.
      show: (items, { ShipID = 1 }) => {
        AudioManager.sound(a3062get);
        Mgr.showWin3('Win3GuaJiGetReward', (_window, script) => script.setRewardInfo(ShipID, items));
      },
    });
  }

  override onEnable(): void {
    this.isNew = true;
    // Must be read before the page's own music starts, or the page would later return to its own.
    this.before = AudioManager.chosenMusic;
    AudioManager.music(a3062bg);
  }

  /** Plays the previous music again, unless a boss has come into the room and brought its own. */
  override onDisable(): void {
    if (AudioManager.chosenMusic === a3062bg) AudioManager.music(this.before);
  }

  /** `place` is an index, from 0. */
  onShipChoosed(_event: unknown, place: string): void {
    this.choose(Number(place));
  }

  onTimeChoosed(_event: unknown, place: string): void {
    this.option = Number(place);
    this.setBottomInfo();
  }

  /**
   * What the button does depends on the ship, and the order of the checks matters. A ship that is
   * back is unloaded first of all, so its awards can be claimed even on the last day. A ship at
   * sea isn't stopped here: the server refuses it, and the player is told why.
   */
  onGoBtnClicked(): void {
    const { ship } = this;
    const option = ship?.SelectInfo[this.option];
    if (!ship || !option) return;
    const { ShipID } = ship;
    if (ship.State === back) this.sends('GuaJiGetAwardReq', { ShipID });
    else if (ActivityData.isActivityLastDay(activity)) Mgr.alertTxt('voyage_closed');
    else if ((option.CostVoucher ?? 0) > (this.held[this.current] ?? 0)) {
      Mgr.alertTxt('voyage_no_pass');
      this.onAddBtnClicked();
    } else this.sends('GuaJiStartReq', { ShipID, SelectID: option.SelectID });
  }

  onAddBtnClicked(): void {
    Mgr.showWin2('Win2AC3062Recharge');
  }

  /**
   * Shows what the chosen duration may bring. The chest on a ship opens the same window with 1 and
   * the ship instead.
   */
  onBaoXiangClicked(): void {
    const select = this.ship?.SelectInfo[this.option]?.SelectID;
    if (select) Mgr.showWin3('Win3GuaJiAwards', (_window, script) => script.setWinInfo(0, select));
  }

  private get ship(): Ship | undefined {
    return this.fleet?.ShipInfo[this.current];
  }

  /** How many certificates the player has for each ship. */
  private get held(): number[] {
    const { Voucher1 = 0, Voucher2 = 0, Voucher3 = 0 } = this.fleet ?? {};
    return [Voucher1, Voucher2, Voucher3];
  }

  private show(fleet: ResponseOf<'GuaJiInfoResp'>): void {
    this.fleet = fleet;
    this.held.forEach((count, i) => {
      // The bag gets the counts too, so that it agrees with the labels here.
      BagData.setItemCnt(passes[i] ?? 0, count);
      const label = this.counts[i];
      if (label) label.string = `${count}`;
    });
    fleet.ShipInfo.forEach((ship, i) => {
      this.ships[i]?.setItemInfo(ship);
    });
    // Later answers keep the ship and the duration that the player has chosen.
    if (!this.isNew) {
      this.setBottomInfo();
      return;
    }
    this.isNew = false;
    // The highest index of a ship in this state, or -1.
    const latest = (state: number) => fleet.ShipInfo.findLastIndex(({ State }) => State === state);
    // A ship that is back comes first, then one in port, then the last ship. If the first two are
    // in port and the third is at sea, the results are -1 and 1, and the second ship is chosen.
    // The comparison with 0 is needed because index 0 is valid and -1 is not.
    this.choose([latest(back), latest(inPort)].find((index) => index >= 0) ?? passes.length - 1);
  }

  private choose(index: number): void {
    this.current = index;
    this.ships.forEach((ship, i) => {
      ship.choosed.active = i === index;
    });
    const { State, SelectInfo = [], UserSelectID } = this.ship ?? {};
    const sailed = SelectInfo.findIndex(({ SelectID }) => SelectID === UserSelectID);
    // In port, the last duration is proposed: index 2 of three. Otherwise the one the ship sailed
    // with is shown, or the first if it isn't found.
    this.option = State === inPort ? SelectInfo.length - 1 : Math.max(0, sailed);
    this.setBottomInfo();
  }

  private setBottomInfo(): void {
    const { ship, current } = this;
    if (!ship) return;
    this.go.shown = `${ship.State}`;
    this.choices.forEach((choice, i) => {
      const { Hours = 0, CostVoucher = 0 } = ship.SelectInfo[i] ?? {};
      // A ship with fewer durations leaves the remaining choices hidden, because a missing one
      // counts as 0 hours.
      choice.node.active = Hours > 0;
      choice.isChecked = i === this.option;
      const [hours, cost, kind] = [this.hours[i], this.costs[i], this.kinds[i]];
      // Less than an hour is shown with two decimals: 0.5 becomes 0.50, while 8 stays 8.
      if (hours) say(hours, 'common_24', Hours < 1 ? Hours.toFixed(2) : Hours);
      if (cost) cost.string = `${CostVoucher}`;
      // The picture depends on the ship, not on the duration, as each ship has its own
      // certificates.
      if (kind) setSpriteFrame(kind, resPaths.imgItemPath(passes[current] ?? 0));
    });
    const { ExpectScore = [], BoxCount = 0 } = ship.SelectInfo[this.option] ?? {};
    // Two values become a range with a hyphen between them, and a single one stands alone.
    this.aimNumLab.string = ExpectScore.map((gold) => shortNumber(gold)).join('-');
    this.aimBaoXiangNumLab.string = `x${BoxCount}`;
    // chestOf() counts ships from 1, but `current` counts from 0.
    setSpriteFrame(this.aimBaoXiang, chestOf(current + 1));
  }

  /**
   * Handles success and refusal alike. After any refusal but `tooFew` the page refreshes too,
   * because the ship's state here may be out of date.
   */
  private started(answer: ResponseOf<'GuaJiStartReq'>): void {
    if (!tellRefusal('GuaJiStartReq', answer, refusals)) AudioManager.sound(a3062go);
    // Without certificates, also opens the window that sells them.
    if (outcomeOf('GuaJiStartReq', answer) === 'tooFew') this.onAddBtnClicked();
    else this.refresh();
  }
}
