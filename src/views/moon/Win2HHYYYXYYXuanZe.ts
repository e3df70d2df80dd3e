/*
 * Keeps a draft of the selection in `chosen`, which starts from what `setWinInfo` receives and
 * changes with each tap. After a change, `show` rebuilds the top row, the candidates and the save
 * button from it. The server learns of the draft only in `onSave`, which then runs the caller's
 * callback.
 */
import type { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { alertTxt } from '#common/navigation/overlays';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { ResponseOf } from '#proto/messages';
import { TOUR_CHOICES, tourAward, tourAwards } from '#rules/moonTour';

interface Candidate extends Slot {
  readonly id: number;
}

/** Lets the player choose three of a floor's six ultimate treasures. */
export class Win2HHYYYXYYXuanZe extends WinBase {
  readonly topItems!: Rows<Slot>;
  readonly choices!: Rows<Candidate>;
  readonly saveBtn!: Node;

  private floor = 1;
  private chosen: number[] = [];
  private saved: () => void = () => {};

  setWinInfo({ FloorNum = 1, ChooseBigAward }: ResponseOf<'YueXiaYouYuanInfoResp'>, saved: () => void): void {
    // The list is copied so that taps don't alter the caller's answer. Nothing is redrawn here, so
    // this has to run before `onLoad`.
    Object.assign(this, { floor: FloorNum, chosen: [...ChooseBigAward], saved });
  }

  override onLoad(): void {
    this.show();
  }

  /**
   * A tap on a chosen treasure removes it. With three chosen, a fourth is refused until one has
   * been removed.
   */
  onChoice({ id }: Candidate): void {
    if (this.chosen.includes(id)) this.chosen = this.chosen.filter((one) => one !== id);
    else if (this.chosen.length < TOUR_CHOICES) this.chosen.push(id);
    else alertTxt('game_1229');
    this.show();
  }

  async onSave(): Promise<void> {
    const { ResCode } = await this.ask('YueXiaYouYuanChangeBigAwardReq', { ChooseBigAward: this.chosen });
    alertTxt(ResCode ? 'game_1230' : 'game_1231');
    // The window also closes after a refusal. It means that the tour has changed meanwhile, and the player could do nothing else here.
    this.saved();
    this.close();
  }

  private show(): void {
    // Places without a choice look up id 0 and stay in the row.
    this.topItems.fill(Array.from({ length: TOUR_CHOICES }, (_, i) => ({ award: tourAward(this.chosen[i] ?? 0)?.award })));
    this.choices.fill(
      tourAwards
        .filter(({ floor, isUltimate }) => isUltimate && floor === this.floor)
        .map(({ id, award }) => ({ id, award, state: this.chosen.includes(id) ? 'now' : undefined })),
    );
    this.saveBtn.active = this.chosen.length === TOUR_CHOICES;
  }
}
