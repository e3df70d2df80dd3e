import type { BoxTrack } from '#common/forms/BoxTrack';
import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import { delay, repeatForever, rotateTo, sequence } from '#engine/actions/index';
import type { Toggle } from '#engine/controls/Toggle';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { dayNames } from '#rules/dayNames';
import { ItemId } from '#rules/ItemId';
import { luckyBags } from '#rules/moon';

/** The fortune of the moon festival: packs for each of seven days, and lucky bags for the energy that comes with these packs. */
export class ModuleHHYYZhongQiuYingFu extends PageBase {
  readonly days!: Toggle[];
  readonly packs!: Rows<Pack>;
  readonly points!: Label;
  readonly bags!: BoxTrack;
  /** The largest bag that can be opened, or the first one if there is none yet. */
  readonly bag!: Sprite;
  readonly ready!: Node;
  /** The area that opens the bag when it is tapped. */
  readonly opening!: Node;

  private openDays = -1;
  private day = 1;
  /** The index of the largest bag that can be opened, or -1. */
  private best = -1;

  override onLoad(): void {
    this.asks('CSGetOpenDay', ({ Day = 1 }) => {
      if (Day === this.openDays) return;
      Object.assign(this, { openDays: Day, day: dayNames[Day - 1] ? Day : 1 });
      this.showDays();
      this.refresh();
    });
    // Opening a bag has taken its energy, so the page is out of date.
    LNotificationCenter.addObserver(this, NotifyKey.HHYYJiXiangYingfu, () => this.refresh());
    this.asks(
      'CSGetZhongQiuYingFu',
      ({ GiftInfo, MyEnergy = 0 }) => {
        this.packs.fill(
          GiftInfo.map(({ GiftId = 0, BuyTimes = 0, LimitTimes = 0 }) => {
            const offer = FuncCfg.getPaymentCfgById(GiftId);
            const limit = [BuyTimes, LimitTimes] as const;
            // Several days sell the same goods, so the server must be told the day.
            return { goods: GiftId, awards: [], ...(offer && packFrom(offer)), limit, purpose: this.day };
          }),
        );
        say(this.points, 'game_1263', MyEnergy);
        // Only the largest bag that the energy is enough for can be opened, and it takes that energy.
        const best = luckyBags.findLastIndex(({ energy }) => MyEnergy >= energy);
        this.showBag(best);
        this.bags.fill(
          MyEnergy,
          luckyBags.map(({ energy, gold, experience }, i) => ({
            at: energy,
            awards: [
              { ID: ItemId.Gold, Words: `≤${shortNumber(gold)}` },
              { ID: ItemId.CeremonyExperience, Words: `≤${shortNumber(experience)}` },
            ],
            taken: false,
            passed: i < best,
          })),
        );
      },
      () => ({ Id: this.day }),
    );
  }

  onDay(_event: unknown, day: string): void {
    this.day = Number(day);
    this.refresh();
  }

  onBag(): void {
    Mgr.showWin2('Win2HHYYZhongQiuYingFuFD', (_window, bag) => bag.setWinInfo(this.best + 1));
  }

  onHelp(): void {
    Mgr.showWin2('Win2HHYYZhongQiuYingFuHelp');
  }

  /** Shows the bag. It shakes if it can be opened. */
  private showBag(best: number): void {
    const { node } = this.bag;
    this.best = best;
    setSpriteFrame(this.bag, `res/img/zhongqiuyingfu/${Math.max(0, best) + 1}`);
    this.ready.active = best >= 0;
    this.opening.active = best >= 0;
    node.stopAllActions();
    node.angle = 0;
    if (best < 0) return;
    node.runAction(repeatForever(sequence(rotateTo(0.2, 10), rotateTo(0.2, 0), rotateTo(0.1, 8), rotateTo(0.1, 0), delay(1))));
  }

  private showDays(): void {
    this.days.forEach((toggle, i) => {
      const isOpen = i < this.openDays;
      toggle.isChecked = i + 1 === this.day;
      toggle.interactable = isOpen;
      for (const label of toggle.node.getComponentsInChildren(Label)) {
        if (isOpen) say(label, dayNames[i] ?? '');
        else say(label, 'game_1265', i + 1);
      }
    });
  }
}
