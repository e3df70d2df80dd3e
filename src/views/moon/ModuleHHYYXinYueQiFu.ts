import type { Draws } from '#common/forms/Draws';
import type { Lights } from '#common/forms/Lights';
import type { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { showItemTipsByDes } from '#common/navigation/tips';
import { PageBase } from '#common/page/PageBase';
import { Alert } from '#common/windows/Alert';
import { blink } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { blessingStars, blessings, fortunes } from '#rules/moon';
import { announceLevel } from './announceLevel';
import { blessingGuide } from './blessingGuide';
import { blessingRefusals } from './blessingRefusals';

/** The page that sells mooncakes. */
const mooncakes = 5;
/** Seconds after which all nodes have their final places. */
const calm = 0.5;
/** Number of prizes that are always there. The next light belongs to the super prize, and those after it to the chosen prizes. */
const fixed = 14;
/** Number of random places that light up before the prizes are shown. */
const flits = 15;

/** Blessings for mooncakes: a light runs over the prizes, six of which the player has chosen. */
export class ModuleHHYYXinYueQiFu extends PageBase {
  readonly slots!: Rows<Slot>;
  readonly prizes!: CommProp[];
  readonly lights!: Lights;
  readonly draws!: Draws;
  readonly bar!: ProgressBar;
  readonly fortune!: Label;
  readonly open!: Button;
  /** True while the light runs. The chosen prizes can't be changed then, because the light may be about to show them. */
  isResting = false;

  private info: ResponseOf<'CSXinYueQiFuInfo'> | null = null;

  override onLoad(): void {
    this.prizes.forEach((cell, i) => {
      const [id, num] = blessings[i]?.award ?? [0, 0];
      cell.setData({ id, num }, true);
    });
    this.asks('CSXinYueQiFuInfo', (info) => this.show(info));
    this.earns('CSQiFu', undefined, { refusals: blessingRefusals });
    this.earns('CSSelectOptionReward', undefined, { refusals: blessingRefusals });
  }

  onSlot(): void {
    if (this.isResting) return;
    if (this.isFull) alertTxt('game_1468');
    else Mgr.showWin2('Win2XYQFInitAward', (_window, choice) => choice.setWinInfo(this.chosen, () => this.refresh()));
  }

  onSuper({ target }: TouchEvent): void {
    showItemTipsByDes(target, i18nMgr._getLabel('game_1470'));
  }

  onDraw(count: number): void {
    if (this.chosen.includes(0)) alertTxt('game_1469');
    else if (this.isFull) alertTxt('game_1468');
    else {
      this.plays(async () => {
        const { ErrorCode, AwardID } = await this.ask('CSQiFu', { Times: count === 1 ? 0 : 1 });
        if (ErrorCode) return;
        this.draws.spend(count);
        this.showFortune((this.info?.MyLuckyValue ?? 0) + count);
        await this.light(AwardID);
        await this.celebrate();
        announceLevel();
      });
    }
  }

  onLacks(isWish = false): void {
    const lead = () => LNotificationCenter.postNotification(NotifyKey.ChangeActivity, mooncakes);
    if (isWish) lead();
    else if (this.chosen.includes(0)) alertTxt('game_1469');
    else Alert.confirmAuto('game_1290', 'common_6', 'common_7', lead);
  }

  onOpen(): void {
    if (this.isResting) return;
    if (!this.isFull) {
      alertTxt('tip_1043');
      return;
    }
    const step = (fortunes as readonly number[]).indexOf(this.info?.LimitLuckyValue ?? 0);
    const stars = step < 0 ? 2 : step + 1;
    const options = this.chosen.filter((_, i) => blessingStars[i] === stars);
    Mgr.showWin2('Win2XYQFSelectAward', (_window, choice) => choice.setWinInfo(options, stars, (ID) => this.plays(() => this.take(ID))));
  }

  private get chosen(): number[] {
    return blessingStars.map((_, i) => this.info?.SlotInfo.find(({ SlotIdx = 0 }) => SlotIdx === i)?.ID ?? 0);
  }

  private get isFull(): boolean {
    const { MyLuckyValue = 0, LimitLuckyValue = 1 } = this.info ?? {};
    return MyLuckyValue >= LimitLuckyValue;
  }

  private async take(ID: number): Promise<void> {
    await this.ask('CSSelectOptionReward', { ID });
    await this.celebrate();
    announceLevel();
  }

  /** Shows new players the first place that they must fill, and every player the prize that they can take for free. */
  private readonly guide = (): void => {
    if (Mgr.getWin2() || !this.draws.node.awake) return;
    if (this.isFull) blessingGuide.pointsAt(this.open.node, () => this.onOpen());
    else if (!blessingGuide.isDone && this.chosen.includes(0)) blessingGuide.pointsAt(this.slots.content?.children[0], () => this.onSlot());
  };

  /** Lights up random places and then the prizes, one after the other. Chosen prizes are preceded by the super prize. */
  private async light(won: readonly number[]): Promise<void> {
    const { lights } = this;
    for (let step = 0; step < flits; step++) {
      lights.put(Math.floor(Math.random() * (fixed + 1)));
      lights.passes();
      await this.wait(0.1);
    }
    for (const place of won.flatMap((id) => (id <= fixed ? [id - 1] : [fixed, fixed + 1 + this.chosen.indexOf(id)]))) {
      lights.put(place);
      lights.passes();
      lights.mark.runAction(blink(1, 4));
      await this.wait(1.1);
    }
    lights.mark.active = false;
  }

  private showFortune(value: number): void {
    const limit = this.info?.LimitLuckyValue || 1;
    this.bar.progress = Math.min(1, value / limit);
    this.fortune.string = `${value}/${limit}`;
  }

  private show(info: ResponseOf<'CSXinYueQiFuInfo'>): void {
    this.info = info;
    const { MyCakeNum = 0, MyLuckyValue = 0 } = info;
    this.draws.have = MyCakeNum;
    this.showFortune(MyLuckyValue);
    this.open.interactable = this.isFull;
    this.scheduleOnce(this.guide, calm);
    this.slots.fill(this.chosen.map((id, i): Slot => ({ stars: blessingStars[i], award: blessings[id - 1]?.award })));
  }
}
