/*
 * Shows how full the piggy bank is and plays its breaking. The server's info picks the row for the
 * player's VIP level, and that row supplies the limits, the skin and the highlighted pig. Breaking
 * asks the server first, and the hammer, sound and celebration follow only if it agrees.
 */
import { PageBase } from '#common/page/PageBase';
import { ConfigTables } from '#data/ConfigTables';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { VoyagePig } from './VoyagePig';

/** Seconds between the hammer's blow and the gold. */
const bursts = 1;

/** The voyage's piggy bank. It fills in three ways until the player breaks it. */
export class ModuleQHSDZhaoCaiJinBao extends PageBase {
  readonly chuiziAni!: Skeleton;
  readonly coinLabel!: Label;
  readonly tipLabel!: Label;
  /** The progress by fishing, by time and by payments. */
  readonly bars!: ProgressBar[];
  readonly pros!: Label[];
  readonly zaBtn!: Node;
  readonly pigs!: VoyagePig[];

  override onLoad(): void {
    this.asks('CSZCJBInfo', (info) => this.show(info));
    // The reply holds a bare sum, so it is turned into an item pair of gold and count.
    this.earns('CSZCJBGetGold', ({ ToalScore = 0 }) => [ItemId.Gold, ToalScore], { refusals: 'game_1078' });
  }

  onZaBtnClikced(): void {
    this.plays(async () => {
      const { ErrorCode } = await this.ask('CSZCJBGetGold');
      // A refusal ends here, before the button is hidden, so the player can still press it.
      if (ErrorCode) return;
      this.zaBtn.active = false;
      this.chuiziAni.setAnimation(0, 'blow');
      AudioManager.sound(AudioManager.GAME_SFX.act_za_egg);
      // Holds the celebration back until the hammer has struck.
      await this.wait(bursts);
      await this.celebrate();
    });
  }

  private show(info: ResponseOf<'CSZCJBInfo'>): void {
    const { Vip = 0, ToalScore = 0, FishScore = 0, OnlineScore = 0, RechargeScore = 0, Can = false } = info;
    const all = ConfigTables.find('cfgzcjb');
    // The level is used as a row index, so the table's order matters: level 0 takes the first row.
    // Without a matching row the page stays as it was.
    const pig = all[Vip];
    if (!pig) return;
    this.pigs.forEach((card, i) => {
      // Cards and rows are paired by position, and a card without a row is left untouched.
      const row = all[i];
      if (row) card.show(row, pig.Id);
    });
    this.coinLabel.string = fullNumber(ToalScore);
    say(this.tipLabel, 'game_1077', fullNumber(pig.LoadNum));
    const parts = [
      [FishScore, pig.CanNum],
      [OnlineScore, pig.OnlNum],
      [RechargeScore, pig.MoneyNum],
    ] as const;
    parts.forEach(([score, most], i) => {
      const [bar, label] = [this.bars[i], this.pros[i]];
      // The bar stops at full, but the label keeps the real number: 150 of 100 fills the bar and
      // is still shown as 150.
      if (bar) bar.progress = Math.min(1, score / most);
      if (label) label.string = `${shortNumber(score)}/${shortNumber(most)}`;
    });
    this.zaBtn.active = Can;
    this.chuiziAni.setSkin(`${pig.Id}`);
    // This animation loops, unlike the single blow, and tells whether the bank can be broken now.
    this.chuiziAni.setAnimation(0, Can ? 'ready' : 'waits', true);
  }
}
