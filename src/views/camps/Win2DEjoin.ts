/*
 * Asks the player for a camp while two beasts charge at each other. setActiveInfo must run before
 * onLoad, which fills the cards, names and marks from the stored values. A tap on a camp opens a
 * question first, and confirming it sends the request. If that succeeds, the window celebrates,
 * posts a notification, calls the battle back and closes.
 */
import { appear } from '#common/forms/reveal';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { delay, moveTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { beastNames } from '#rules/camps';
import type { CampCard } from './CampCard';

const grown = 5;
/** The beasts rush at each other several times. For each time: how near they come, and in how many seconds. */
const leaps = [
  [140, 0.6],
  [70, 0.2],
  [140, 0.2],
  [110, 0.15],
  [140, 0.1],
] as const;

/** Lets the player choose a camp for the whole battle. */
export class Win2DEjoin extends WinBase {
  readonly cards!: CampCard[];
  readonly names!: Label[];
  /** Mark the camp that pays more for joining. */
  readonly notes!: Node[];
  readonly versus!: Node;

  private bonus = 0;
  private beasts: readonly number[] = [];
  private joined: () => void = () => {};

  setActiveInfo(bonus: number, beasts: readonly number[], joined: () => void): void {
    Object.assign(this, { bonus, beasts, joined });
  }

  override onLoad(): void {
    this.earns('DDSnowmanChooseCampReq', undefined, { refusals: { failed: 'tip_998' } });
    this.beasts.forEach((beast, i) => {
      this.cards[i]?.show(beast, grown);
      const [name, note] = [this.names[i], this.notes[i]];
      if (name) say(name, 'game_1334', this.nameOf(beast));
      // The bonus is the number of a camp, counted from 1, so 0 marks neither.
      if (note) note.active = this.bonus === i + 1;
      const { place } = this.cards[i] ?? {};
      const { x = 0, y = 0 } = place ?? {};
      // The second beast faces the first, so it moves the opposite way.
      const to = (near: number, seconds: number) => moveTo(seconds, x + (i ? -near : near), y);
      // The leaps take 0.6 + 0.2 + 0.2 + 0.15 + 0.1 = 1.25 seconds. With the pause of 0.1 the
      // return starts at 1.35, the delay used below, so both must change together.
      place?.runAction(sequence(...leaps.map(([near, seconds]) => to(near, seconds)), delay(0.1), to(0, 0.3)));
    });
    // Appears with the last rush, while the beasts return to their places.
    this.scheduleOnce(() => appear(this.versus, 0.3), 1.35);
  }

  onBtnJoin(_event: unknown, camp: string): void {
    const name = this.nameOf(this.beasts[Number(camp) - 1] ?? 1);
    Alert.confirm(i18nMgr._getLabel('game_1335', [name]), () => this.join(Number(camp)));
  }

  private join(camp: number): void {
    this.plays(async () => {
      const { ResCode } = await this.ask('DDSnowmanChooseCampReq', { ChooseCampID: camp, AwardCampID: this.bonus });
      // After a refusal the window stays open for another choice, and the battle isn't called
      // back.
      if (ResCode) return;
      await this.celebrate();
      LNotificationCenter.postNotification(NotifyKey.DE_ACT_REFUI);
      this.joined();
      this.close();
    });
  }

  private nameOf(beast: number): string {
    return i18nMgr._getLabel(beastNames[beast]?.name ?? '');
  }
}
